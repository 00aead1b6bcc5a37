namespace Velmora.Game.Tests;

public sealed class GiftTests
{
    [Fact]
    public void The_free_crystals_come_once_a_day_and_no_moved_clock_repeats_them()
    {
        using var game = new GameDriver(new GameSetup { Crystals = 0 });
        game.OpenShop(ShopTabSwitcherType.Others);
        game.Press("Hard1", "free");
        Assert.False(game.Sees("ShopWindow/Hard1/free"));
        void TryAgain()
        {
            game.Pass(4);
            game.Shop.OnProductPurchase("Hard1");
            Assert.Equal(10, game.Purse.Crystals);
        }
        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(3);
        TryAgain();
        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(-6);
        game.Kill();
        TryAgain();
        game.OpenShop(ShopTabSwitcherType.Others);
        Assert.Contains("11h 59min", game.Texts("ShopWindow/Hard1"));

        game.Host.DeviceTime = game.Host.DeviceTime.AddDays(3);
        game.Kill();
        TryAgain();
        game.PassMidnight();
        game.OpenShop(ShopTabSwitcherType.Others);
        game.Press("Hard1", "free");
        Assert.Equal(20, game.Purse.Crystals);
    }

    [Fact]
    public void The_first_box_is_free_and_adverts_bring_five_a_day_half_an_hour_apart()
    {
        var boxes = ShopPlay.UnseenBoxes();
        using var game = new GameDriver(new GameSetup { Tier = 2 }.Replace(boxes));
        game.PassMidnight();
        Assert.Equal(1, game.Held.GetStackCount("FreeLootbox"));
        Assert.Equal(-1, game.Shop.TimeUntilLootboxAppear);
        game.OpenShop(ShopTabSwitcherType.Lootboxes);
        game.Press("FreeLootbox", "use");
        Assert.True(game.Shop.IsFreeLootboxClaimed);

        for (int taken = 1; taken <= 5; taken++)
        {
            game.OpenShop(ShopTabSwitcherType.Lootboxes);
            game.Press("FreeLootbox", "advert");
            game.Shop.OnProductPurchase("FreeLootbox");
            Assert.Equal(1 + taken, boxes.Filled());
            Assert.Contains($"Today {taken}/5", game.Texts("ShopWindow/FreeLootbox"));
            Assert.Equal(taken < 5 ? 1800 : DayChecker.GetSecondsUntilNextDay(), game.Shop.TimeUntilLootboxAppear, 5d);
            game.Restart(away: 1801);
            game.Skip(3);
        }
        game.OpenShop(ShopTabSwitcherType.Lootboxes);
        Assert.False(game.Sees("ShopWindow/FreeLootbox/advert"));

        game.PassMidnight();
        game.OpenShop(ShopTabSwitcherType.Lootboxes);
        Assert.Contains("Today 0/5", game.Texts("ShopWindow/FreeLootbox"));
        Assert.True(game.Sees("ShopWindow/FreeLootbox/advert"));
    }

    [Fact]
    public void No_wait_for_a_gift_is_longer_than_a_day_after_a_start()
    {
        using var game = new GameDriver(new GameSetup());
        foreach (var (key, type) in (ReadOnlySpan<(string, SaveType)>)
            [("AdLootboxCooldownEnd", SaveType.CityDependent), ("freeHardOfferEndTime", SaveType.CityIndependent)])
            new DbValue<GameTimestamp?>(game.Get<IDataBase>(), key, null, type).Save(GameTime.Now.AddHours(72));
        game.Kill();
        Assert.Equal(TimeSpan.SecondsPerDay, game.Shop.TimeUntilLootboxAppear, 60d);
        game.OpenShop(ShopTabSwitcherType.Others);
        Assert.Contains("23h 59min", game.Texts("ShopWindow/Hard1"));
    }

    [Fact]
    public void The_automatic_player_takes_the_gifts_keeps_a_few_crystals_and_pays_no_money()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2, Money = 1e6, Crystals = 300 });
        var player = new AutoPlayer(game, new Manner { Style = Style.Free });
        player.PlayUntil(() => player.Diary.Entries.Any(entry => entry.What == "box for crystals"), withinMinutes: 3);
        Assert.Superset(new HashSet<string> { "free crystals", "box for an advert" }, player.Diary.Entries.Select(entry => entry.What).ToHashSet());
        Assert.True(game.Purse.Crystals >= 50);
        Assert.False(game.Get<IPayer>().IsPayer);
    }
}
