/*
 * Plays one group of tasks in an event city and checks which card lies in front after a click, a
 * completion and a claim.
 */
namespace Velmora.Game.Tests;

/// <summary>The tasks of an event city, which lie behind one another.</summary>
public sealed class TaskTabsTests
{
    private const string Tasks = nameof(TasksWindowView);

    [Fact]
    public void A_tab_brings_its_task_to_the_front_and_one_that_is_done_comes_by_itself()
    {
        using var game = new GameDriver(new GameSetup { City = CityEventType.Sky });
        var cards = game.Get<TasksWindowView>().Views;
        // Fails on two visible cards as well as on none.
        string InFront() => Assert.Single(cards, static card => card.Object.ActiveInScene).Object.Name;
        Assert.Equal("primary", InFront());

        game.Click($"{Tasks}/secondary tab");
        game.Pass(1.5);
        Assert.Equal("secondary", InFront());

        // The third task completes as time passes, and its card must come forward without a click.
        game.SkipUntil(() => cards[2].CanClaim);
        game.Pass(.1);
        Assert.Equal("tertiary", InFront());

        game.Get<ITask>().HandleTaskRewardClaim(game.Get<ITaskBehaviour>().GetAllTasks()[2]!);
        game.Pass(.1);
        Assert.False(cards[2].Object.ActiveInScene);
    }
}
