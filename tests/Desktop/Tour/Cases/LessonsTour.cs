using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The first lessons with the real mouse: the pickers in a portrait window, truck and tank in a wide one.</summary>
public sealed class LessonsTour : LessonTourCase
{
    protected override GameSetup Setup => new() { Lessons = true };

    protected override void Play()
    {
        Attend(TutorialStep.HirePickers);
        Game.Resize(RealGame.Wide * .75f);
        Game.Cheat(static () => EntryPoint.Controllers.Get<IBerryFieldStorage>().AddToStorage(0, 1));
        Attend(TutorialStep.HireBerryTruck);
        Game.Cheat(RaiseTank);
        Attend(TutorialStep.UpgradeTank);
        Game.Click($"{nameof(ManufacturePanelView)}/WindowCloser");
        Game.SeeNo(nameof(ManufacturePanelView));
        Game.See(nameof(ActivateProductionWindowButton));
    }

    /// <summary>Leaves two of the lesson's nine clicks on the same button.</summary>
    private static void RaiseTank()
    {
        EntryPoint.Controllers.Get<IInitCurrency>().InitForTutorial(100);
        for (int level = 1; level < 8; level++) EntryPoint.Controllers.Get<ISyrupTanksController>().UpgradeManufacturer(0);
    }
}
