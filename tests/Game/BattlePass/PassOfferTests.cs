/*
 * Follows the two bundles of the battle pass from the moment they are due until they are gone from
 * the shop. The tests move the level or the end of the season, let time run, and then compare the
 * open window with the banner in the shop. The order matters: an offer's window comes only after
 * the other windows have been closed.
 */
using static Velmora.Game.Tests.PassPlay;

namespace Velmora.Game.Tests;

public sealed class PassOfferTests
{
    [Fact]
    public void The_bundle_comes_with_the_third_level_once_the_window_has_closed_and_is_sold_once()
    {
        using var game = new GameDriver(WithPass());
        var content = game.Tables<BattlePassContainer>().SpecialOffers[BattlePassOfferFamily.Action].StageContentData;
        // Single throws if the sheet names a reward twice or not at all.
        int Count(string reward) => content.Single(item => item.RewardType == reward).RewardCount;
        // Bought before it is due, the bundle must give nothing; the totals at the end have room
        // for one bundle only.
        game.Shop.OnProductPurchase(BattlePassOfferFamily.Action);
        game.OpenPass();
        game.RiseTo(3);
        game.Pass(1);
        Assert.IsType<BattlePassWindow>(game.Window);
        Assert.True(IsInShop(game, BattlePassOfferFamily.Action));

        game.Click($"{Window}/WindowCloser");
        game.Until(() => game.Window is BattlePassActionOfferWindow);
        // Buying also fulfils the task for a purchase in the shop, so its reward is part of the
        // expected points.
        int points = game.PassPoints + game.PassTask(TaskTypesBP.buyShop).Reward;
        game.Click($"{nameof(BattlePassActionOfferWindow)}/buy");
        game.Skip(2);
        game.Kill();
        game.Shop.OnProductPurchase(BattlePassOfferFamily.Action);

        // The purse began with no crystals, so the bundle's own are all there may be, even after
        // the second purchase.
        Assert.Equal((Count("hard"), points + Count("rank")), (game.Purse.Crystals, game.PassPoints));
        Assert.Equal(Count("PremiumLootbox"), game.Held.GetStackCount("PremiumLootbox"));
        Assert.False(IsInShop(game, BattlePassOfferFamily.Action));
    }

    [Fact]
    public void The_big_bundle_comes_in_the_last_hours_and_goes_with_the_season()
    {
        using var game = new GameDriver(WithPass());
        int hours = game.Tables<BattlePassContainer>().BattlePassBigActionData.HoursUntilEndTrigger;
        game.RiseTo(3);
        game.Restart();
        game.SkipUntil(() => game.Window is BattlePassActionOfferWindow, within: 10);
        game.CloseWindows();

        // The big bundle is due once less than one hour more than the sheet's number is left. Five
        // of the ten spare seconds pass first, so it must still be absent; the next ten cross the
        // mark.
        game.Season.End = GameTime.Now.AddHours(hours + 1).AddSeconds(10);
        game.Skip(5);
        Assert.False(IsInShop(game, BattlePassOfferFamily.BigAction));
        ShopController.EndPause();
        game.SkipUntil(() => game.Window is BattlePassBigActionOfferWindow, within: 10);
        Assert.True(IsInShop(game, BattlePassOfferFamily.BigAction));

        game.Restart();
        game.SkipUntil(() => game.Window is BattlePassBigActionOfferWindow, within: 10);
        // The season ends while the offer's window is open, which must close it and take both
        // banners away.
        game.Season.End = GameTime.Now;
        game.Skip(3);
        Assert.Null(game.Window);
        Assert.False(IsInShop(game, BattlePassOfferFamily.Action) || IsInShop(game, BattlePassOfferFamily.BigAction));
        Assert.True(game.Get<IWelcomeReward>().IsWelcomeDialogTakenOrSkipped);
    }

    private static bool IsInShop(GameDriver game, string offerId) => game.Shop.GetOfferPanel<OfferBanner>(offerId)!.IsShown;
}
