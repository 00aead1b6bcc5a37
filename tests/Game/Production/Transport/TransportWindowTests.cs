namespace Velmora.Game.Tests;

public sealed class TransportWindowTests : IDisposable
{
    private readonly GameDriver _game = new(new GameSetup { Money = 10_000 });

    private TransportingWindow Window => _game.Get<TransportingWindow>();

    private IEnumerable<TransportParametersView> Shown => Window.AllViews.Where(static view => view.Object.ActiveSelf);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_click_buys_one_truck_at_its_own_price_until_the_yard_is_full_and_a_killed_game_keeps_them()
    {
        Open();
        _game.Click(Window[Tab.BuyBerryTruck].BuyButton);
        Assert.Equal((1, 9900, 6000),
            (_game.Get<IBerryTruckController>().Count, _game.Purse.Money, Window[Tab.BuyBerryTruck].BuyButton.CurrentPrice));

        _game.Purse.Money = 1e15;
        for (int i = 0; i < 3; i++) _game.Click(Window[Tab.BuyBerryTruck].BuyButton);
        Assert.False(Window[Tab.BuyBerryTruck].BuyButton.Object.ActiveSelf);
        double money = _game.Purse.Money;
        _game.Get<ITransportPurchase>().PurchaseBerryLoader();
        Assert.Equal(money, _game.Purse.Money);
        _game.Get<ITransportingWindow>().OpenAt(TransportType.FieldToBoxesDepotTransport);
        Assert.True(Window.TruckRow.IsHighlighted); // now only the manager makes them better

        _game.Get<ITransportingWindow>().OpenAt(TransportType.BoxesDepotToTankTransport);
        Assert.True(Window[Tab.UpgradeTankLoader].IsHighlighted);
        _game.Click(Window[Tab.UpgradeTankLoader].BuyButton);
        _game.Pass(.1);
        Assert.DoesNotContain(Window.AllViews, static view => view.IsHighlighted);

        _game.Pass(1.5);
        _game.Kill();
        Assert.Equal(4, _game.Get<IBerryTruckController>().Count);
    }

    [Fact]
    public void The_fleet_that_holds_up_the_factory_is_advised_as_soon_as_it_can_be_paid()
    {
        Open();
        Assert.Null(Advised());

        var trucks = _game.Get<IBerryTruckController>();
        _game.Get<IBerryFieldStorage>().AddToStorage(0, 1);
        Assert.Equal(Tab.BuyBerryTruck, AdvisedAnew());
        _game.Click(Window[Tab.BuyBerryTruck].BuyButton);
        trucks.WakeByHand();

        _game.Get<IBoxesDepotStorages>().FillStorageAtEventStart();
        Assert.Equal(Tab.UpgradeTankLoader, AdvisedAnew());
        _game.Purse.Money = 59;
        Assert.Null(Advised());
        _game.Purse.Money = 60;
        Assert.Equal(Tab.UpgradeTankLoader, Advised());

        _game.CloseWindows();
        _game.Purse.Money = 1e6;
        _game.Get<ITransportingWindow>().OpenAt(Tab.BuyBerryTruck, static () => true);
        Assert.Equal(Tab.BuyBerryTruck, Advised()); // whoever was led to a row looks for that one

        Tab? AdvisedAnew()
        {
            _game.CloseWindows();
            _game.Click(nameof(ActivateProductionWindowButton));
            return Advised();
        }

        Tab? Advised()
        {
            _game.Pass(.1);
            return Window.AllViews.SingleOrDefault(static view => view.IsAdvised)?.Tab;
        }
    }

    [Theory]
    [InlineData(1, 1e6, Tab.UpgradeOvenLoader)]
    [InlineData(11, 1e6, Tab.BuyOvenLoader)]
    [InlineData(11, 39_000, Tab.UpgradeOvenLoader)]
    [InlineData(11, 10, Tab.UpgradeOvenLoader)]
    public void Of_all_that_can_be_paid_for_a_fleet_the_best_buy_helps_most_for_its_price(int level, double money, Tab best)
    {
        var fleet = _game.All<ITransportsController>().Single(fleet => fleet.Type == Window[best].Type);
        while (fleet.Level < level) fleet.UpgradeTransport();
        _game.Get<IOven>().PurchaseManufacturer(0, isFromEquipmentWindow: false);
        _game.Purse.Money = money;
        Open();
        Assert.Equal(best, Window.BestBuyOf(fleet.Type).Tab);
    }

    [Fact]
    public void A_new_truck_sets_out_awake_and_a_fleet_that_sleeps_is_woken_in_its_row()
    {
        Open();
        var trucks = _game.Get<IBerryTruckController>();
        for (int count = 0; count < 2; count++)
        {
            trucks.SendToSleep();
            _game.Click(Window[Tab.BuyBerryTruck].BuyButton);
            Assert.False(trucks.NeedsAwaking());
            Assert.Equal([false, false], AreToldAsleep());
        }
        trucks.SendToSleep();
        _game.Pass(.1);
        Assert.Equal([false, true], AreToldAsleep());

        _game.Click(Window.TruckRow.WakeButton);
        _game.Pass(.1);
        Assert.Equal([false, false], AreToldAsleep());
        Assert.False(trucks.NeedsAwaking());
        trucks.SendToSleep();
        _game.Pass(.1);
        Assert.True(_game.Sees($"{nameof(TransportingWindow)}/wake"));

        IEnumerable<bool> AreToldAsleep() => new[] { Tab.BuyBerryTruck, Tab.UpgradeBerryTruck }
            .Select(row => _game.Texts($"{nameof(TransportingWindow)}/{row}").Any(static text => text.Contains("Asleep")));
    }

    [Fact]
    public void A_new_truck_works_its_full_time_and_so_does_the_fleet_that_it_joins()
    {
        Open();
        var trucks = _game.Get<IBerryTruckController>();
        for (int count = 0; count < 2; count++)
        {
            _game.Click(Window[Tab.BuyBerryTruck].BuyButton);
            _game.Skip(600);
            Assert.False(trucks.NeedsAwaking());
        }
        _game.Skip(350);
        Assert.True(trucks.NeedsAwaking());
    }

    [Fact]
    public void Any_other_window_tells_of_sleeping_drivers_and_wakes_them()
    {
        const string Warning = "CurrencyPanelView/drivers.asleep.hud";
        var trucks = _game.Get<IBerryTruckController>();
        trucks.AddTransport(0);
        trucks.SendToSleep();
        _game.Skip(10);
        Assert.False(_game.Sees(Warning));
        Open();
        _game.Skip(10);
        Assert.False(_game.Sees(Warning));
        _game.CloseWindows();
        _game.Click(nameof(ActivatePrestigeWindowButton));
        _game.Skip(10);
        _game.Click(Warning);
        _game.Pass(1);
        Assert.False(_game.Sees(Warning));
        Assert.False(trucks.NeedsAwaking());
        Assert.IsType<PrestigeWindow>(_game.Window);
    }

    [Fact]
    public void Boosters_that_pass_stand_beside_the_speed_which_stays_while_they_come_and_go()
    {
        BuildOven();
        Open();
        string[] rows = [.. Rows()];
        Assert.All(rows, static row => Assert.DoesNotContain("×", row));

        var sale = _game.Get<ISuddenSale>();
        sale.SetActiveSuddenSale(true, 60);
        Assert.Equal([Tab.UpgradePitLoader, Tab.UpgradeOrderLoader],
            Shown.Where((view, i) => Rows().ElementAt(i) != rows[i]).Select(static view => view.Tab));
        AssertSays(Tab.UpgradePitLoader, "7 km/h ", "×2");

        _game.Get<ISpeedMod>().SetActiveSpeedUpBooster(true);
        AssertSays(Tab.UpgradePitLoader, "7 km/h ", "×4");
        AssertSays(Tab.UpgradeTankLoader, "6.5 km/h ", "×2");

        _game.Get<ISpeedMod>().SetActiveSpeedUpBooster(false);
        sale.SetActiveSuddenSale(false, 0);
        Assert.Equal(rows, Rows());

        IEnumerable<string> Rows() => Shown.Select(view => string.Join('|', _game.Texts($"{nameof(TransportingWindow)}/{view.Tab}")));

        void AssertSays(Tab row, string speed, string boost) =>
            Assert.Contains(_game.Texts($"{nameof(TransportingWindow)}/{row}"), text => text.Contains(speed) && text.Contains(boost));
    }

    [Fact]
    public void A_row_names_the_level_that_lets_a_loader_carry_more()
    {
        Open();
        var loaders = (TransportsController)_game.Get<ISyrupTankStoragesLoader>();
        AssertSays("Carries 1 (2 at Lv 10)");
        _game.Purse.Money = 1e15;
        while (loaders.Level < 10) _game.Click(Window[Tab.UpgradeTankLoader].BuyButton);
        AssertSays("Carries 2 (3 at Lv 20)");
        while (!loaders.IsMaxUpgradeLevel) loaders.UpgradeTransport();
        Assert.Equal((6, null), (loaders.Capacity, loaders.NextCapacity));

        void AssertSays(string words) =>
            Assert.Contains(_game.Texts($"{nameof(TransportingWindow)}/{Tab.UpgradeTankLoader}"), text => text.Contains(words));
    }

    [Fact]
    public void Fleets_with_a_manager_sell_no_levels_and_lead_to_the_manager()
    {
        BuildOven();
        Open();
        Assert.Equal([Tab.UpgradeTankLoader, Tab.UpgradePitLoader, Tab.UpgradeOvenLoader, Tab.UpgradeWarehouseLoader],
            Window.AllViews.Where(static view => !view.Buys && view.BuyButton.Object.ActiveSelf).Select(static view => view.Tab));

        _game.Get<ITransportPurchase>().PurchaseBerryLoader();
        double money = _game.Purse.Money;
        ((TransportingPanelController)_game.Get<IGetTransportByType>()).UpgradeLoader(TransportType.FieldToBoxesDepotTransport);
        Assert.Equal((1, money), (_game.Get<IBerryTruckController>().Level, _game.Purse.Money));

        _game.Click($"{nameof(ManagedTransportParametersView)}/{nameof(TransportWindowManagerPanel)}");
        _game.Pass(1);
        Assert.IsType<ManagerWindow>(_game.Window);
    }

    [Fact]
    public void A_tapped_vehicle_leads_to_its_row_and_the_window_opens_there_again()
    {
        BuildOven();
        _game.Tap(nameof(OrderTruckView));
        Assert.Null(_game.Window);

        _game.Tap(nameof(ManufacturingLoaderView));
        _game.Pass(1);
        Assert.InRange(Engine.TestHost.PointOf(Window[Tab.BuyWarehouseLoader].Object).Y, 150, 1600);
        _game.CloseWindows();
        _game.Click(nameof(ActivateProductionWindowButton));
        Assert.True(Window.Activated);
    }

    [Fact]
    public void A_sleeping_truck_calls_for_the_player_and_wakes_at_a_tap()
    {
        _game.Get<ITransportPurchase>().PurchaseBerryLoader();
        _game.Get<IBerryTruckController>().SendToSleep();
        _game.Click(nameof(IdleTransportButton));
        _game.Pass(1);
        Assert.True(_game.Get<IBerryTruckController>().NeedsAwaking());

        _game.Tap(nameof(BerryTruckView));
        _game.Pass(.5);

        Assert.False(_game.Get<IBerryTruckController>().NeedsAwaking());
        Assert.Null(_game.Window);
        Assert.False(_game.Sees(nameof(IdleTransportButton)));
    }

    [Fact]
    public void Fleets_come_into_the_list_with_the_first_machine_that_gives_them_work()
    {
        Tab[] early = [Tab.BuyBerryTruck, Tab.UpgradeBerryTruck, Tab.UpgradeTankLoader, Tab.UpgradePitLoader];
        Open();
        Assert.Equal(early, Shown.Select(static view => view.Tab));
        _game.CloseWindows();

        BuildOven();
        Open();
        Tab[] withPanels = [Tab.BuyOvenLoader, Tab.UpgradeOvenLoader, Tab.BuyWarehouseLoader, Tab.UpgradeWarehouseLoader, Tab.UpgradeOrderLoader];
        Assert.Equal([.. early, .. withPanels], Shown.Select(static view => view.Tab));
    }

    private void BuildOven() => _game.Get<IOven>().PurchaseManufacturer(0, isFromEquipmentWindow: false);

    private void Open()
    {
        _game.Click(nameof(ActivateProductionWindowButton));
        _game.Click(nameof(ActivateTransportTabButton));
        _game.Pass(.5);
    }
}
