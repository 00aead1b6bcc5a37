/*
 * Plays the task list through: the third task leads to its window, the first is claimed, and the
 * box it pays is opened. The tour ends when the second task can be followed in town.
 */
using System.Numerics;
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>A task leads to its window, is done and claimed, and pays a box, which is opened card by card.</summary>
public sealed class TasksTour() : TourCase(typeof(LootboxOpenAnimationView))
{
    private const string Show = nameof(LootboxOpenAnimationView);

    /// <summary>
    /// The block's first task is replaced but keeps its TaskNumber. Play claims it without doing
    /// anything for it, so it has to be met from the start.
    /// </summary>
    protected override GameSetup Setup => new GameSetup { Money = 1e4 }.Sheet<TaskBlockData>(static block => block.Tasks[0] = new TaskData
    {
        TaskNumber = block.Tasks[0].TaskNumber, Object = "syrup1", MainAction = "Increase", Progression = "Macro", Levels = 1,
        RewardType = "PremiumLootbox", Reward = 1,
    });

    protected override Vector2 Shape => RealGame.Wide;

    protected override void Play()
    {
        Game.Click("TasksWindowView/tertiary/go");
        LookAt<BerryGenerationPanelView>();
        Close<BerryGenerationPanelView>();
        Game.Picture("tasks");

        Game.Click("TasksWindowView/primary/claim");
        Game.See($"{Show}/LootCard");
        Game.Picture("card");
        // The view is only closed after its cards are through.
        SkipCards();
        LookAt<LootboxOpenAnimationView>();
        Game.Click($"{Show}/close");
        Game.SeeNo(Show);
        Game.See("TasksWindowView/secondary/go");
        Game.Picture("back in town");
    }
}
