/*
 * Attends the two office lessons, meeting the modules and then upgrading one. Setup and Prepare
 * bring the conditions for them, six modules among these, and Play closes the two windows the
 * first lesson leaves open before it attends the second.
 */
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>After three chests: a module is equipped, and another is upgraded.</summary>
public sealed class OfficeLessonsTour : LessonTourCase
{
    private const string Modules = "MayorWall ArtistCharacter EngineerCharacter SurvivorFurniture ActorGarden CourierCharacter";

    protected override GameSetup Setup => new GameSetup { Tier = 5 }
        .Switch("0.9", static row => row.A1 = true)
        .Saved("miniGameSnapshot", new MiniGameSnapshot { SessionCount = 3 });

    /// <summary>The lessons are due from the next start on.</summary>
    protected override void Prepare(GameDriver game)
    {
        foreach (string id in Modules.Split(' ')) game.Get<IPlayerOfficeInventory>().CollectPlayerOfficeModuleItem("tour", id, 1);
        // Both lessons are stored as not finished, each under a key ending in its enum name, such
        // as tutorialFinished.OfficeModulesMeetStep.
        foreach (var lesson in (TutorialStep[])[TutorialStep.OfficeModulesMeetStep, TutorialStep.OfficeModulesUpgradeStep])
            new DbValue<bool>(game.Get<IDataBase>(), $"tutorialFinished.{lesson}", false, SaveType.CityIndependent).Save(false);
    }

    protected override void Play()
    {
        Attend(TutorialStep.OfficeModulesMeetStep);
        Close<PlayerOfficeModuleItemWindow>();
        Close<PlayerOfficeInventoryWindow>();
        Attend(TutorialStep.OfficeModulesUpgradeStep);
        Read("upgraded");
    }
}
