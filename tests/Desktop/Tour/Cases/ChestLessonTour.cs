/*
 * Follows two lessons in a row: the first ends in a game of chests, the second in the office.
 * Prepare marks both as unfinished, and Play hands out a single ticket to set off the first.
 * Attend goes through each lesson, while the cubes between them are clicked by hand. The closing
 * check reads the office collection for an equipped module.
 */
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The first ticket leads to the chest, and what the chest gives is equipped in the office.</summary>
public sealed class ChestLessonTour : LessonTourCase
{
    private const string Table = nameof(MiniGameUILayout), Show = nameof(LootboxOpenAnimationView);

    protected override GameSetup Setup => new() { Tier = 5 };

    /// <summary>The lessons are due from the next start on.</summary>
    protected override void Prepare(GameDriver game)
    {
        foreach (var lesson in (TutorialStep[])[TutorialStep.MiniGameMeetStep, TutorialStep.OfficeModulesMeetStep])
            new DbValue<bool>(game.Get<IDataBase>(), $"tutorialFinished.{lesson}", false, SaveType.CityIndependent).Save(false);
    }

    protected override void Play()
    {
        // The ticket is given only once nothing is left in ViewAhead, which may take up to 120.
        Game.Wait("the room to be lit", () => Game.Ask(static () => ViewAhead.Next is null), within: 120);
        Game.Cheat(static () => Purse.Now.ChestTickets = 1);
        Game.Wait("the tutor", () => Game.Ask(Pupil.Awaited) is not null);
        Attend(TutorialStep.MiniGameMeetStep);
        // The number of cubes comes from the running session, so the loop opens as many as were
        // rolled.
        int items = Game.Ask(static () => ViewHolder.GetView<LocationView>()!.GetMiniGameRoot()!.Session!.Roll.Items.Length);
        for (int cube = 1; cube <= items; cube++)
        {
            // The blocker has to be gone before each click on a cube.
            Game.SeeNo($"{Table}/cubes blocker");
            Game.Click($"{Table}/cube {cube}");
            Game.See($"{Table}/cube {cube}/ChestItemPicture");
        }
        Game.See($"{Show}/close");
        Game.Picture("prize");
        Game.Click($"{Show}/close");
        Game.Click($"{Table}/close");

        Attend(TutorialStep.OfficeModulesMeetStep);
        Read("equipped");
        Assert.True(Game.Ask(static () => ((PlayerOfficeController)EntryPoint.Controllers.Get<IPlayerOfficeInventory>()).Collection.Modules
            .Any(static module => module.IsEquipped)));
    }
}
