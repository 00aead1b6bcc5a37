using static Velmora.Game.Tests.ChestPlay;

namespace Velmora.Game.Tests;

public sealed class ChestOfferTests
{
    private const int Hour = 3600;

    private static GameSetup OneGameShort =>
        ChestSetup(tickets: 9, sessions: 5).Hiding("KK").Saved("shop.miniGameOffers", new MiniGameOffersSnapshot { MiniGameSessionCount = 2 }).Unspared();

    [Fact]
    public void The_third_game_brings_the_bundles_and_each_is_sold_once()
    {
        using var game = new GameDriver(OneGameShort);
        PlayOnce(game);
        game.Until(() => game.Window is MiniGameOfferWindow);
        int modules = game.OfficeThings.Modules.Count;
        Buy(game, 1);
        Assert.Equal((8 + 3, modules + 2), (game.ChestTickets, game.OfficeThings.Modules.Count));
        Assert.True(game.Sees("MiniGameOfferWindow/miniGameOffer1/bought"));

        game.Kill();
        game.Until(() => game.Window is MiniGameOfferWindow);
        Assert.False(game.Sees("MiniGameOfferWindow/miniGameOffer1/buy"));
        Buy(game, 2);
        Buy(game, 3);
        Assert.Equal((8 + 3 + 8 + 20, false), (game.ChestTickets, game.Window is MiniGameOfferWindow));
        Assert.Null(State(game).EndTimestamp);
        Assert.InRange(GameTime.Now.HoursUntil(State(game).CooldownTimestamp!.Value), 71, 72);
    }

    [Fact]
    public void Games_count_again_only_after_the_rest()
    {
        using var game = new GameDriver(OneGameShort);
        PlayOnce(game);
        game.Restart(away: 25 * Hour);
        PlayOnce(game);
        Assert.Equal((0, 0), (State(game).ActiveOffers!.Count, State(game).MiniGameSessionCount));

        game.Restart(away: 72 * Hour);
        PlayOnce(game);
        Assert.Equal((0, 1), (State(game).ActiveOffers!.Count, State(game).MiniGameSessionCount));
    }

    private static MiniGameOffersSnapshot State(GameDriver game) => game.Get<IShop>().Family<MiniGameOfferFamily>().State;

    private static void PlayOnce(GameDriver game)
    {
        game.Skip(3);
        game.CloseWindows();
        game.Click(nameof(ActivateMiniGameButton));
        game.Click($"{Table}/play");
        game.FinishChestGame();
        game.Click($"{Table}/close");
    }

    private static void Buy(GameDriver game, int bundle)
    {
        game.Click($"MiniGameOfferWindow/miniGameOffer{bundle}/buy");
        game.Skip(30); // a card for every thing, one after the other
    }
}
