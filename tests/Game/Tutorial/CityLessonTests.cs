/*
 * Plays the lessons of the event cities from a save in which chosen steps are marked as
 * unfinished. Enter starts such a game, and Attend waits for a lesson, follows it to its end and
 * counts its clicks.
 */
using Velmora.Driver;

namespace Velmora.Game.Tests;

public sealed class CityLessonTests
{
    /// <summary>Of the welcome. The tutor's words stay while the camera moves, but ask for no more clicks.</summary>
    private const int Lines = 3;

    [Theory]
    [InlineData(CityEventType.Space)]
    [InlineData(CityEventType.Sky)]
    [InlineData(CityEventType.Asia)]
    [InlineData(CityEventType.Water)]
    public void A_city_welcomes_the_player_and_gives_him_his_first_dice_once(CityEventType city)
    {
        // Step names are put together from the city's name, so a new city needs steps of the same
        // pattern or Parse throws.
        var (welcome, dice) = (Enum.Parse<TutorialStep>($"{city}EventStart"), Enum.Parse<TutorialStep>($"{city}EventDiceGameMoveClaim"));
        using var game = Enter(city, welcome, dice);
        Assert.Equal(Lines, Attend(game, welcome));
        Attend(game, dice);

        Assert.True(DiceGameController.IsGameActive && game.Get<IShopController>().IsFreeLootboxClaimed);
        game.Pass(1);
        game.Kill();
        // A killed game has to be sent into the city again before the silence of the lessons
        // proves anything.
        game.Enter(city);
        game.Pass(1);
        Assert.False(game.Get<ITutorialBehaviour>().IsShowingTutorial);
    }

    [Fact]
    public void The_second_piece_in_stock_leads_to_the_orders()
    {
        using var place = new Depository(Teaching(CityEventType.Sky, TutorialStep.SkyEventOrders));
        // Two pieces at once pass the point at which the lesson is due.
        place.Store(0, Depository.Panel, 2);

        Attend(place.Game, TutorialStep.SkyEventOrders);
        Assert.IsType<WarehouseUiView>(place.Game.Window);
    }

    [Theory]
    [InlineData(CityEventType.Space)]
    [InlineData(CityEventType.Sky)]
    [InlineData(CityEventType.Asia)]
    [InlineData(CityEventType.Water)]
    public void The_emblem_that_keeps_the_rewards_shows_them(CityEventType city)
    {
        using var game = Enter(city);
        game.Pass(2);
        game.Tap(CityTown.Emblem);
        game.Until(() => game.Window is CityEventsRewardsWindow);
    }

    private static GameDriver Enter(CityEventType city, params TutorialStep[] due) => new(Teaching(city, due));

    /// <summary>
    /// Lessons not listed keep the setup's own state; with none given, nothing is marked as due.
    /// </summary>
    private static GameSetup Teaching(CityEventType city, params TutorialStep[] due) =>
        due.Aggregate(new GameSetup { City = city }, static (setup, lesson) => setup.Saved($"tutorialFinished.{lesson}", false));

    /// <returns>The clicks that the lesson has asked for.</returns>
    private static int Attend(GameDriver game, TutorialStep lesson)
    {
        var (tutorial, clicks) = (game.Get<ITutorialBehaviour>(), 0);
        game.Until(() => tutorial.CurrentStep == lesson);
        for (int frame = 0; frame < 2000 && tutorial.CurrentStep == lesson; frame++)
        {
            // Asked before Follow, which may answer the click and move the lesson on.
            if (Pupil.Awaited() is not null) clicks++;
            Pupil.Follow(game);
        }
        // A lesson still running after 2000 frames ends the loop too, and fails here.
        Assert.NotEqual(lesson, tutorial.CurrentStep);
        return clicks;
    }
}
