namespace Velmora.Game.Tests;

public sealed class HeldOffersTests
{
    [Fact]
    public void A_held_time_skip_costs_nothing_and_tells_the_workshop_its_minutes()
    {
        using var game = new GameDriver(new GameSetup { Crystals = 500, Money = 1 }.Earning(1000));
        var skipped = new List<int>();
        game.Shop.SetOnTimeSkipPurchase(skipped.Add);
        game.Held.TryStackOffer("SkipTime2", 1, refreshShopWindowAfter: false);
        game.OpenShop(ShopTabSwitcherType.Others);
        game.Press("SkipTime2", "use");
        Assert.Equal((30001, 500, 0), (game.Purse.Money, game.Purse.Crystals, game.Held.GetStackCount("SkipTime2")));
        Assert.Equal([30], skipped);
        Assert.True(game.Sees("ShopWindow/SkipTime2/buy"));
    }

    [Fact]
    public void The_parks_card_and_the_factorys_share_their_boxes_and_open_no_more_than_there_are()
    {
        var boxes = ShopPlay.UnseenBoxes();
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Replace(boxes));
        game.Shop.ShowParkManagersLootbox();
        game.Held.TryStackOffer("PMLootbox", 4);
        game.OpenShop(ShopTabSwitcherType.Park);
        game.Press("PMLootboxPark", "use");
        game.Click("PurchaseMultipleLootboxesPopup/open one");
        Assert.Equal(3, game.Shop.GetLootboxOffer("PMLootbox")!.CollectedAmount);

        game.OpenShop(ShopTabSwitcherType.Lootboxes);
        game.Press("PMLootbox", "use");
        game.Click("PurchaseMultipleLootboxesPopup/open all");
        game.Get<IShop>().Family<LootboxFamily>().OpenHeld("PMLootbox", 1);
        Assert.Equal((4, 0), (boxes.Filled(), game.Shop.GetLootboxOffer("PMLootboxPark")!.CollectedAmount));
        game.Pass(1.5);
        game.Kill();
        Assert.Equal(0, game.Held.GetStackCount("PMLootbox"));
    }

    [Fact]
    public void Each_tab_calls_for_what_is_held_there()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Earning(1000));
        game.OpenShop(ShopTabSwitcherType.Others);
        game.Press("Hard1", "free");
        game.SeeRewards();
        Assert.False(Calls(ShopTabSwitcherType.Others));
        game.Held.TryStackOffer("PremiumLootbox", 1);
        game.Held.TryStackOffer("SkipTime1", 1);
        Assert.True(Calls(ShopTabSwitcherType.Others));
        Assert.True(Calls(ShopTabSwitcherType.Lootboxes));
        Assert.False(Calls(ShopTabSwitcherType.Park));

        bool Calls(ShopTabSwitcherType tab)
        {
            game.Pass(1.5);
            return game.Texts($"ShopWindow/{tab}").Contains("!");
        }
    }

    [Fact]
    public void Every_box_that_the_workshop_gives_can_be_opened_in_the_shop()
    {
        var boxes = ShopPlay.UnseenBoxes();
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Saved("workshop.stage", 3).Saved("workshop.anyOrderDone", true).Replace(boxes));
        string[] rewards = [.. game.Tables<WorkshopGameDataContainer>().Blueprints.Select(static row => row.LootboxReward)];
        game.OpenShop(ShopTabSwitcherType.Lootboxes);
        Assert.False(game.Sees("ShopWindow/TreesEpicLootbox"));

        foreach (string box in rewards)
        {
            game.Held.TryStackOffer(box, 1);
            game.Press(box, "use");
            Assert.Equal(0, game.Held.GetStackCount(box));
        }
        Assert.Equal(rewards, boxes.Calls(it => it.Generate("", default)).Select(static arguments => arguments[0]));
    }
}
