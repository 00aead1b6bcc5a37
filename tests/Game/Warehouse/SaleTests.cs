using static Velmora.Game.Tests.Depository;

namespace Velmora.Game.Tests;

/// <summary>The sales that the player makes in the window.</summary>
public sealed class SaleTests
{
    /// <summary>
    /// In seconds. It bounds the time a test skips while it looks for new offers, and it is written
    /// into the sheet where the price of a skip is checked.
    /// </summary>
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
        // Two of the three pieces of the second offer make 66%, so the share is cut down, not
        // rounded to 67.
        place.Deliver(2);
        Assert.Contains("66%", game.Texts(nameof(CurrentSaleOrderPanel)));
        // One piece is still missing, so of five brought the loader must keep four.
        Assert.Equal(4, place.Deliver(5).Products.Count);
        Assert.Equal(money, game.Purse.Money);

        place.Click("claim");
        // This second claim goes straight to the panel, past the button. The payment, the task
        // progress and the claim count below must still be those of one claim.
        place.Window.CompletedSaleOrder.Claim();
        Assert.True(place.Shows(nameof(WaitNewOrdersPanel)));
        // Progress calls of other kinds are dropped here. What remains must be the 3 pieces and
        // then the 1 order, each reported once.
        var counted = tasks.Calls(all => all.ProcessActiveTaskChange(default, default, "", 0)).Where(call => call[2] is "Product" or "Orders");
        Assert.Equal([3d, 1d], counted.Select(call => call[3]));

        game.Pass(1.5);
        // The purse is read after the kill, so the reward must have been stored by then. For
        // "accept double" that is 2000 money and 6 coins more.
        game.Kill();
        Assert.Equal((money + 1000 * factor, coins + 3 * factor, 1), (game.Purse.Money, game.Purse.ManagerCoins, claims));
        Assert.Equal((null, false), (place.Current, place.HasOffers));
        game.SkipUntil(() => place.HasOffers, within: Cooldown);
    }

    [Fact]
    public void An_order_that_has_goods_is_cancelled_by_the_second_click_and_takes_nothing_more_from_its_loader()
    {
        // The manager's order waits in the queue behind the sale, so cancelling the sale brings
        // that order forward and not a new set of offers.
        using var place = new Depository(Saved(new() { CurrentOrder = Accepted(Sale(30)), OrderQueue = [Accepted(new ManagerOrder(2, Panel, 70))] }));
        var loader = new Loader(Panel, 30);
        var order = place.Current!;
        bool isDone = false;
        place.Game.Get<IOrders>().SubmitProduct(loader.Products, loader, null, () => isDone = true);
        place.Game.Until(() => order.CollectedProduct > 0);
        place.Click("cancel");
        // Goods have already arrived, so the first click leaves the order in place. The loader
        // goes on delivering during the second that follows.
        Assert.Same(order, place.Current);
        place.Game.Pass(1);
        place.Click("cancel");
        // Read after the cancelling click. If 12 pieces were in by then, the loader must end with
        // 18, and its callback must still come although the order is gone.
        int delivered = order.CollectedProduct;
        place.Game.Until(() => isDone, within: 1);
        Assert.Equal((30 - delivered, false), (loader.Products.Count, place.HasOffers));

        Assert.IsType<ManagerOrder>(place.Current);
        // Nothing has been delivered to this order, so one click is enough.
        place.Click("cancel");
        Assert.Null(place.Current);
    }

    [Fact]
    public void A_VIP_order_pays_a_lootbox_and_a_trade_pays_material()
    {
        var workshop = new WorkshopStandIn { TakesDeliveries = false };
        // Opening is replaced so that no lootbox is really opened; the call to Generate is what
        // the test reads.
        var lootboxes = new StandIn<ILootboxes>().Instead(boxes => boxes.Open(default(LootboxInstance)!, null!, false, false));
        using (var place = new Depository(Offering(new VipOrder(1, Panel, CityEventType.None)).Replace(lootboxes)))
        {
            Assert.False(place.Shows("accept"));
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

    /// <summary>
    /// With 44 seconds left the skip costs 5 crystals, with 26 it costs 3, and with 4.9 it is free,
    /// so an empty purse will do. With 4 crystals the price of 5 can't be met: nothing is taken and
    /// the wait goes on.
    /// </summary>
    [Theory]
    [InlineData(44, 100, 95, true)]
    [InlineData(26, 100, 97, true)]
    [InlineData(44, 4, 4, false)]
    [InlineData(4.9, 0, 0, true)]
    public void The_wait_costs_less_as_it_runs_down_and_ends_only_when_paid(float secondsLeft, int crystals, int crystalsAfter, bool ends)
    {
        var setup = new GameSetup { Crystals = crystals }.Sheet<OrdersBasicGameData>(row => row.OrderTimersData.NewOrderCooldown = Cooldown);
        using var place = new Depository(Saved(new() { ManualOrderCooldownRemaining = secondsLeft }, setup: setup));
        // Of the four rows only those with 44 seconds show the advert; 26 and 4.9 are below the
        // limit of 30.
        Assert.Equal(secondsLeft > 30, place.Shows("skip by advert"));
        place.Click("skip");
        Assert.Equal((crystalsAfter, ends), (place.Game.Purse.Crystals, place.HasOffers));
    }

    [Fact]
    public void Where_the_club_limits_adverts_each_skip_locks_the_next_for_longer_until_the_game_is_closed()
    {
        var club = new StandIn<IVipClub>().Answer(vip => vip.AdRestrictionsState, true);
        // The wait of 900 seconds outlasts the locks of 60 and 90, so it can't end while a lock is
        // being timed.
        using var place = new Depository(Offering(Sale()).Replace(club)
            .Sheet<OrdersBasicGameData>(row => row.OrderTimersData.NewOrderCooldown = 900));
        place.Game.GiveTickets(5);
        place.TurnDown();
        SkipAndExpectLock(seconds: 60);
        // Leaving the game keeps the count of skips, so the next lock is 90 seconds; the restart
        // further down brings it back to 60.
        place.Game.Leave(1);
        SkipAndExpectLock(seconds: 90);
        place.Game.Restart();
        SkipAndExpectLock(seconds: 60);

        void SkipAndExpectLock(int seconds)
        {
            // Looked up anew on every call, because the game is restarted between calls. Inactive
            // objects are included so that a hidden button is found too.
            var advert = place.Window.WaitNewOrders.Object.GetAllBelow<RewardAdButton>(inactiveToo: true)[0];
            place.Click("skip by advert");
            // The skip has brought offers; turning them down starts the next wait, in which the
            // lock shows.
            place.TurnDown();
            // Brackets the lock: for 60 seconds the button is still dead after 55 and must work
            // within 6 more.
            place.Game.Skip(seconds - 5);
            Assert.False(advert.CanPress);
            place.Game.SkipUntil(() => advert.CanPress, within: 6);
        }
    }

    [Fact]
    public void New_offers_wake_the_loaders_until_a_lesson_has_told_how_to_and_the_player_s_own_waking_is_no_lesson()
    {
        // Every lesson counts as done except the one about loaders, which is the state in which
        // new offers wake them.
        var lessons = new StandIn<ITutorialBehaviour>()
            .Answer(tutorial => tutorial.IsTutorialStepCompleted(default), static step => step[0] is not TutorialStep.OrderLoader);
        using var place = new Depository(Offering(Sale()).Replace(lessons));
        var loaders = place.Game.Get<IOrderLoader>();
        loaders.SendToSleep();
        place.Click("accept");
        place.Click("wake loaders");
        Assert.False(loaders.NeedsAwaking());
        // The player woke the loaders by the button, and this must not mark a lesson as completed.
        Assert.Empty(lessons.Calls(static tutorial => tutorial.ForceCompleteStep(default, false)));

        loaders.SendToSleep();
        place.Click("cancel");
        place.Game.SkipUntil(() => place.HasOffers, within: Cooldown);
        Assert.False(loaders.NeedsAwaking());
    }

    [Fact]
    public void During_a_sudden_sale_offers_follow_at_once_even_after_a_restart()
    {
        using var place = new Depository(Saved(new() { ManualOrderCooldownRemaining = 40 }));
        place.Game.Get<ISuddenSale>().SetActiveSuddenSale(true, 20);
        // The saved wait has 40 seconds to run, so offers within .2 seconds can come only from the
        // sudden sale.
        place.Game.Until(() => place.HasOffers, within: .2);
        place.Game.Restart();
        place.TurnDown();
        Assert.True(place.HasOffers);

        place.Game.SkipUntil(() => !place.Game.Get<ISuddenSale>().IsSuddenSaleActive, within: 20);
        // With the sale over, turning down leads to the ordinary wait again and no offers stand.
        place.TurnDown();
        Assert.False(place.HasOffers);
    }

    [Fact]
    public void Boosters_are_sold_only_where_they_are_switched_on()
    {
        // The purchase itself is replaced, so the test sees which offer was asked for without
        // running it.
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
            // Checked before each press, so the manager is still locked after four claims and the
            // fifth unlocks him.
            Assert.False(place.Manager.IsUnlocked);
            Press("Fake claim order reward");
        }
        // The faked claims use up neither the offers on show nor the 10 pieces in store.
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
        // One tick runs before the measuring, so that work done only the first time is not
        // counted.
        warehouse.Tick();

        // The counter belongs to this thread and the limit is exactly zero bytes, so nothing that
        // allocates, not even an assertion, may be put inside the loop.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int frame = 0; frame < 100; frame++) warehouse.Tick();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
