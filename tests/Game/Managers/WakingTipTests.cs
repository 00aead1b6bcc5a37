/*
 * Puts a tier 2 game's drivers to sleep, wakes them with a tap on the truck, and checks what the
 * tip about Otis then changes. Wake does the first part through the controller and the view;
 * IsTold then reads the tip from the texts of the managers button. One test measures how long the
 * list opens scrolled to him, the other that a second waking brings no second tip.
 */
namespace Velmora.Game.Tests;

public sealed class WakingTipTests
{
    [Theory]
    [InlineData(1, true)]
    [InlineData(30, true)]
    [InlineData(70, false)]
    public void The_list_opens_at_him_for_a_minute_after_he_was_named(int seconds, bool isShown)
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 });
        Wake(game);
        game.Until(() => IsTold(game), within: 20);
        game.Pass(seconds);
        game.Click(nameof(ActivateManagersWindowButton));
        game.Pass(1);
        // A Y below .99 counts as scrolled down to Otis. After 70 seconds the tip no longer steers
        // the list, so Y must be .99 or more.
        Assert.Equal(isShown, game.Find($"{nameof(ManagersWindow)}/Otis").GetAbove<Engine.ScrollView>()!.NormalisedPosition.Y < .99);
    }

    [Fact]
    public void Whoever_wakes_the_drivers_again_hears_once_who_keeps_them_awake_and_finds_him_in_the_list()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 });
        Wake(game);
        Assert.Null(game.Window);
        game.Until(() => IsTold(game), within: 20);
        game.Click(nameof(ActivateManagersWindowButton));
        game.Pass(1);
        Assert.True(game.Sees($"{nameof(ManagersWindow)}/Otis"));

        game.Kill();
        Wake(game);
        game.Pass(15);
        Assert.False(IsTold(game));
    }

    private static void Wake(GameDriver game)
    {
        game.Get<IBerryTruckController>().SendToSleep();
        game.Pass(1);
        game.Tap(nameof(BerryTruckView));
        game.Pass(.5);
        Assert.False(game.Get<IBerryTruckController>().NeedsAwaking());
    }

    private static bool IsTold(GameDriver game) =>
        game.Texts(nameof(ActivateManagersWindowButton)).Any(static text => text.Contains("With Otis on your team"));
}
