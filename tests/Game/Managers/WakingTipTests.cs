namespace Velmora.Game.Tests;

public sealed class WakingTipTests
{
    [Fact]
    public void Whoever_wakes_the_drivers_again_hears_once_who_keeps_them_awake_and_finds_him_in_the_list()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 });
        Wake();
        Assert.Null(game.Window);
        game.Until(IsTold, within: 20);
        game.Click(nameof(ActivateManagersWindowButton));
        game.Pass(1);
        Assert.True(game.Sees($"{nameof(ManagersWindow)}/Otis"));

        game.Kill();
        Wake();
        game.Pass(15);
        Assert.False(IsTold());

        void Wake()
        {
            game.Get<IBerryTruckController>().SendToSleep();
            game.Pass(1);
            game.Tap(nameof(BerryTruckView));
            game.Pass(.5);
            Assert.False(game.Get<IBerryTruckController>().NeedsAwaking());
        }

        bool IsTold() => game.Texts(nameof(ActivateManagersWindowButton)).Any(static text => text.Contains("With Otis on your team"));
    }
}
