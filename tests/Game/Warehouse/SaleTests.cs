using static Velmora.Game.Tests.Depository;

namespace Velmora.Game.Tests;

/// <summary>The sales that the player makes in the window.</summary>
public sealed class SaleTests
{
    private const int Cooldown = 45;

    [Theory]
    [InlineData("accept", 1)]
    [InlineData("accept double", 2)]
    public void A_sale_is_taken_filled_and_paid_once(string button, int factor)
    {
        var tasks = new StandIn<ITaskBehaviour>();
        using var place = new Depository(Offering(Sale(9), Sale(3)).Replace(tasks));
        var game = place.Game;
        var (money, coins, claims) = (game.Purse.Money, game.Purse.ManagerCoins, 0);
        place.Warehouse.OnOrderComplete += () => claims++;

        place.Click("offer 2");
        place.Click(button);
        game.Get<IOrderLoader>().AwakeEntities();
        place.Deliver(2);
        Assert.Contains("66%", game.Texts(nameof(CurrentSaleOrderPanel)));
        Assert.Equal(4, place.Deliver(5).Products.Count);
        Assert.Equal(money, game.Purse.Money);

        place.Click("claim");
        place.Window.AcceptedOrders.CompletedSale.Claim();
        Assert.True(place.Shows(nameof(WaitNewOrdersPanel)));
        var counted = tasks.Calls(all => all.ProcessActiveTaskChange(default, default, "", 0)).Where(call => call[2] is "Product" or "Orders");
        Assert.Equal([3d, 1d], counted.Select(call => call[3]));

        game.Pass(1.5);
        game.Kill();
        Assert.Equal((money + 1000 * factor, coins + 3 * factor, 1), (game.Purse.Money, game.Purse.ManagerCoins, claims));
        Assert.Equal((null, false), (place.Current, place.HasOffers));
        game.SkipUntil(() => place.HasOffers, within: Cooldown);
    }

    [Fact]
    public void Each_client_shows_what_he_pays_and_how_much_more_than_the_goods_are_worth()
    {
        using var place = new Depository(Offering(Sale(3), Sale(100)));
        Assert.True(place.Shows("offer 1"));
        double piece = place.Warehouse.GetEstimatedCostByType(Panel) / place.Warehouse.GetStoredProductTypeCount(Panel);
        Assert.Equal([$"×{1000 / (3 * piece):0.#}", Money.Soft(1000)], place.Game.Texts($"{nameof(WarehouseUiView)}/offer 1"));
        Assert.Equal([$"+{100_000 / (100 * piece) - 100:N0}%", Money.Soft(1000)], place.Game.Texts($"{nameof(WarehouseUiView)}/offer 2"));
    }

    [Fact]
    public void An_offer_looks_no_better_once_the_stock_is_gone()
    {
        var pieces = new Depository.Loader(Panel, 10).Products;
        foreach (var piece in pieces) piece.CreatedAtLevel = 5; // a new one is worth less
        var stock = new WarehouseControllerSnapshot
        {
            ManualOrdersAvailable = true, SalesOrders = [Sale(3).GetSnapshot()], Snapshots = [new() { ID = 0, StackContent = [.. pieces] }],
        };
        using var place = new Depository(new GameSetup().Saved("warehouse.snapshot", stock));
        Assert.True(place.Shows("offer 1"));
        string[] offer = Offer();
        bool isTaken = false;
        place.Warehouse.TakeFromStorage(0, 10, Panel, new Depository.Loader(Panel, 0), null, () => isTaken = true);
        place.Game.Until(() => isTaken, within: 20);
        place.Game.CloseWindows();
        Assert.True(place.Shows("offer 1"));
        Assert.Equal(0, place.Warehouse.TotalStoredItems);
        Assert.Equal(offer, Offer());

        string[] Offer() => place.Game.Texts($"{nameof(WarehouseUiView)}/offer 1");
    }

    [Fact]
    public void A_sale_says_that_its_loaders_sleep_that_its_goods_are_still_to_be_made_and_when_the_first_is_in_the_van()
    {
        using var place = new Depository(Saved(new() { CurrentOrder = Accepted(Sale(30)) }, panels: 0));
        var game = place.Game;
        game.Get<IOrderLoader>().SendToSleep();
        game.Pass(.1);
        Assert.Contains("Asleep!", game.Texts(nameof(ActivateWarehousePanelButton)));

        place.Click("wake loaders");
        Assert.Contains("Waiting for goods", game.Texts(nameof(CurrentSaleOrderPanel)));
        place.Store(0, Panel, 2);
        Assert.Contains("Being prepared", game.Texts(nameof(CurrentSaleOrderPanel)));
        place.Deliver(1);
        Assert.Contains("Being loaded", game.Texts(nameof(CurrentSaleOrderPanel)));
        game.CloseWindows();
        Assert.DoesNotContain("Asleep!", game.Texts(nameof(ActivateWarehousePanelButton)));
    }

    [Fact]
    public void A_cancelled_order_takes_nothing_more_from_its_loader()
    {
        using var place = new Depository(Saved(new() { CurrentOrder = Accepted(Sale(30)) }));
        var loader = new Loader(Panel, 30);
        var order = place.Current!;
        bool isDone = false;
        place.Game.Get<IOrders>().SubmitProduct(loader.Products, loader, null, () => isDone = true);

        place.Cancel();
        int delivered = order.CollectedProduct;
        place.Game.Until(() => isDone, within: 1);
        Assert.Equal((30 - delivered, null, false), (loader.Products.Count, place.Current, place.HasOffers));
    }

    [Fact]
    public void A_VIP_order_pays_a_lootbox_and_a_trade_pays_material()
    {
        var workshop = new WorkshopStandIn { TakesDeliveries = false };
        var lootboxes = new StandIn<ILootboxes>().Instead(boxes => boxes.Open(default(LootboxInstance)!, null!, false, false));
        using (var place = new Depository(Offering(new VipOrder(1, Panel, CityEventType.None)).Replace(lootboxes)))
        {
            Assert.False(place.Shows("accept"));
            Assert.True(place.Shows("Small gift box"));
            Complete(place, "accept vip");
            Assert.Equal("FreeLootbox", Assert.Single(lootboxes.Calls(boxes => boxes.Generate("", default)))[0]);
        }
        using (var place = new Depository(workshop.In(Offering(new WorkshopMaterialOrder(1, Panel, 2.5, ProductType.BuildMaterial2)))))
        {
            Assert.False(place.Shows("accept double"));
            Complete(place, "accept");
            Assert.Equal(new() { [ProductType.BuildMaterial2] = 2 }, workshop.Received);
        }

        static void Complete(Depository place, string button)
        {
            place.Click(button);
            place.Deliver();
            place.Click("claim");
        }
    }

    [Theory]
    [InlineData(44, 100, 95, true)]
    [InlineData(26, 100, 97, true)]
    [InlineData(44, 4, 4, false)]
    [InlineData(4.9, 0, 0, true)]
    public void The_wait_costs_less_as_it_runs_down_and_ends_only_when_paid(float secondsLeft, int crystals, int crystalsAfter, bool ends)
    {
        var setup = new GameSetup { Crystals = crystals }.Sheet<OrdersBasicGameData>(row => row.OrderTimersData.NewOrderCooldown = Cooldown);
        using var place = new Depository(Saved(new() { ManualOrderCooldownRemaining = secondsLeft }, setup: setup));
        Assert.Equal(secondsLeft > 30, place.Shows("skip by advert"));
        place.Click("skip");
        Assert.Equal((crystalsAfter, ends), (place.Game.Purse.Crystals, place.HasOffers));
    }

    [Fact]
    public void Nobody_is_sold_what_he_can_have_for_nothing_beside_it()
    {
        using var place = new Depository(Offering(Sale()).Sheet<OrdersBasicGameData>(row => row.OrderTimersData.NewOrderCooldown = 900));
        place.TurnDown();
        Assert.True(place.Shows("skip"));
        place.Game.Get<IVipClub>().SetPurchased(true, restore: false);
        place.Game.Pass(1.1);
        Assert.False(place.Shows("skip"));
        place.Click("skip by advert");
        Assert.True(place.HasOffers);
    }

    [Fact]
    public void Where_the_club_limits_adverts_each_skip_locks_the_next_for_longer_until_the_game_is_closed()
    {
        var club = new StandIn<IVipClub>().Answer(vip => vip.AdRestrictionsState, true);
        using var place = new Depository(Offering(Sale()).Replace(club)
            .Sheet<OrdersBasicGameData>(row => row.OrderTimersData.NewOrderCooldown = 900));
        place.Game.GiveTickets(5);
        place.TurnDown();
        SkipAndExpectLock(seconds: 60);
        place.Game.Leave(1);
        SkipAndExpectLock(seconds: 90);
        place.Game.Restart();
        SkipAndExpectLock(seconds: 60);

        void SkipAndExpectLock(int seconds)
        {
            var advert = place.Window.WaitNewOrders.Object.GetAllBelow<RewardAdButton>(inactiveToo: true)[0];
            place.Click("skip by advert");
            place.TurnDown();
            place.Game.Skip(seconds - 5);
            Assert.False(advert.CanPress);
            place.Game.SkipUntil(() => advert.CanPress, within: 6);
        }
    }

    [Fact]
    public void During_a_sudden_sale_offers_follow_at_once_even_after_a_restart()
    {
        using var place = new Depository(Saved(new() { ManualOrderCooldownRemaining = 40 }));
        place.Game.Get<ISuddenSale>().SetActiveSuddenSale(true, 20);
        place.Game.Until(() => place.HasOffers, within: .2);
        place.Game.Restart();
        place.TurnDown();
        Assert.True(place.HasOffers);

        place.Game.SkipUntil(() => !place.Game.Get<ISuddenSale>().IsSuddenSaleActive, within: 20);
        place.TurnDown();
        Assert.False(place.HasOffers);
    }

    [Fact]
    public void Boosters_are_sold_only_where_they_are_switched_on()
    {
        var offers = new StandIn<ISideOffers>().Instead(side => side.HardBuyBooster(default));
        using (var without = new Depository(new GameSetup().Switch("0.8.2", row => row.A1 = false))) Assert.False(without.Shows("boosters"));
        using var place = new Depository(new GameSetup { Crystals = 100 }.Switch("0.8.2", row => row.A1 = true).Replace(offers));
        place.Click("icon.sale.boost/buy");
        Assert.Equal(SideOfferType.SuddenSale, Assert.Single(offers.Calls(side => side.HardBuyBooster(default)))[0]);
    }

    [Fact]
    public void Five_claims_bring_the_manager_and_testers_can_fake_them()
    {
        var menu = new StandIn<IAddCheatTab>();
        using var place = new Depository(new GameSetup().Replace(menu));
        var tab = menu.Calls(all => all.RegisterTab(null!)).Select(call => (CheatTab)call[0]!).Last(tab => tab.TabName == "Warehouse");

        Press("Add 10 Product2");
        place.Game.Until(() => place.HasOffers);
        for (int claims = 0; claims < 5; claims++)
        {
            Assert.False(place.Manager.IsUnlocked);
            Press("Fake claim order reward");
        }
        Assert.Equal((true, true, 10), (place.Manager.IsUnlocked, place.HasOffers, place.Warehouse.TotalStoredItems));
        Press("Empty");
        Assert.Equal(0, place.Warehouse.TotalStoredItems);

        void Press(string name) => tab.CheatItems.OfType<ButtonCheatItem>().Single(button => button.Name == name).OnClick();
    }

    [Fact]
    public void An_open_window_in_which_nothing_changes_leaves_no_garbage()
    {
        using var place = new Depository(Offering(Sale()));
        Assert.True(place.Shows("accept"));
        var warehouse = (ITick)place.Warehouse;
        warehouse.Tick();

        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int frame = 0; frame < 100; frame++) warehouse.Tick();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
