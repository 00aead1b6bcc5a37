namespace Velmora.Game.Tests;

/// <summary>A scene lives for some frames after it was decided to leave it, and its machines still pay.</summary>
public sealed class LeftSceneTests
{
    private const double LastPay = 5e8;

    [Fact]
    public void A_reset_game_and_a_new_tier_begin_without_what_the_old_factory_earned_last()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2, Money = 1e9 });
        game.Get<IPrestige>().ChangeToLevel(3);
        AssertBeginsPoor(game);

        game.Purse.Money = 1e9;
        game.ExpectError("CLOUD SAVE NOT DELETED");
        game.Get<IResetProgress>().ResetPlayerProgress();
        AssertBeginsPoor(game);
        Assert.Equal(1, game.Get<IPrestige>().CurrentTier);
    }

    /// <summary>After half an hour the scene begins anew, once the time servers have answered; from a city that leads home.</summary>
    [Theory]
    [InlineData(CityEventType.None, 0, 31)]
    [InlineData(CityEventType.Space, 25, 6)]
    public void What_is_bought_before_a_long_absence_is_over_is_kept_with_its_price(CityEventType city, int minutesUntouched, int minutesHidden)
    {
        using var game = new GameDriver(new GameSetup { City = city, Money = 1e9 });
        Platform.TimeServers = [new SilentServer()];
        game.IsLeftAlone = true;
        game.Skip(minutesUntouched * 60);
        game.Host.Hide();
        game.Host.Sleep(minutesHidden * 60);
        game.Host.Show();
        game.Host.Step();

        Tanks().UpgradeManufacturer(0);
        int level = Tanks().Manufacturer(0)!.Level;
        game.Until(static () => GameController.ReloadingGame, within: 1);
        game.AwaitScene();
        if (city != CityEventType.None) game.Enter(city);
        Assert.Equal(level, Tanks().Manufacturer(0)!.Level);

        IPurchaseManufacturer Tanks() => game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling);
    }

    private static void AssertBeginsPoor(GameDriver game)
    {
        game.Get<ISoftCurrency>().AddSoftCurrency("", "", LastPay);
        game.AwaitScene();
        Assert.InRange(game.Purse.Money, 1, LastPay / 1000);
    }

    /// <summary>The game waits for its answer as long as it ever does.</summary>
    private sealed record SilentServer() : TimeServer("silent")
    {
        public override async Task<DateTime?> Ask(int milliseconds, CancellationToken stop)
        {
            await Engine.Host.Delay(milliseconds);
            return null;
        }
    }
}
