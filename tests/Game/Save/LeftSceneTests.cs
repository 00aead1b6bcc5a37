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

    private static void AssertBeginsPoor(GameDriver game)
    {
        game.Get<ISoftCurrency>().AddSoftCurrency("", "", LastPay);
        game.AwaitScene();
        Assert.InRange(game.Purse.Money, 1, LastPay / 1000);
    }
}
