/*
 * Attends four lessons in the order of the Lessons array, which Setup also uses to mark them
 * unfinished. Prepare builds the workshop and restarts the game past the building time, so that
 * Play can begin with the end of construction.
 */
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>From the opening of the workshop to the first manager of the park.</summary>
public sealed class ParkLessonsTour : LessonTourCase
{
    private static readonly TutorialStep[] Lessons =
        [TutorialStep.WorkshopConstructionEndStep, TutorialStep.ParkOpen, TutorialStep.ParkEnter, TutorialStep.ParkManagers];

    /// <summary>
    /// Aggregate starts from the tier 3 setup and adds one saved false for each lesson, for example
    /// tutorialFinished.ParkOpen.
    /// </summary>
    protected override GameSetup Setup => Lessons.Aggregate(
        new GameSetup { Tier = 3 }.Saved("workshop.stage", 2).Saved("workshop.anyOrderDone", true),
        static (setup, lesson) => setup.Saved($"tutorialFinished.{lesson}", false));

    protected override void Prepare(GameDriver game)
    {
        game.Get<IWorkshop>().CollectMaterials(ProductType.ProductType1, 500);
        game.Click(nameof(ActivateWorkshopButton));
        game.Click($"{nameof(WorkshopConstructionWindow)}/build");
        game.Restart(away: game.Get<IWorkshop>().TimeUntilComplete.Seconds + 1);
        // The restart may or may not bring up a window, and closing is only asked for when there
        // is one.
        if (game.Window is not null) game.CloseWindows();
    }

    protected override void Play()
    {
        Attend(Lessons[0]);

        // What the first order of the workshop does.
        Game.Cheat(static () => EntryPoint.Controllers.Get<IShopController>().ShowParkManagersLootbox());
        // The lootbox and the first post are given between the first lesson and the other three,
        // which is why Lessons[0] is attended on its own.
        Game.Cheat(static () => EntryPoint.Controllers.Get<IParkCityTradePosts>().UnlockTradePost(ParkCityController.FirstPost));
        foreach (var lesson in Lessons[1..]) Attend(lesson);
    }
}
