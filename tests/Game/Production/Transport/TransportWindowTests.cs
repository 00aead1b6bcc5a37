/*
 * Plays the game through its buttons and vehicles to check how transport is bought, upgraded, put
 * to sleep and woken. Tests act through Click and Tap, let time go by with Pass or Skip, and then
 * compare the window's rows with the state of the controllers. Where a button is hidden, a test
 * calls the controller directly to see that the rule holds there too. Open brings up the transport
 * tab and must come before rows are read, unless a tapped vehicle has led there.
 */
namespace Velmora.Game.Tests;

public sealed class TransportWindowTests : IDisposable
{
    private readonly GameDriver _game = new(new GameSetup { Money = 10_000 });

    private TransportingWindow Window => _game.Get<TransportingWindow>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_click_buys_one_truck_at_its_own_price_until_the_yard_is_full_and_a_killed_game_keeps_them()
    {
        Open();
        _game.Click(Window[Tab.BuyBerryTruck].BuyButton);
        // The first truck costs 100 of the 10,000, and the button then asks 6000 for the next.
        Assert.Equal((1, 9900, 6000),
            (_game.Get<IBerryTruckController>().Count, _game.Purse.Money, Window[Tab.BuyBerryTruck].BuyButton.CurrentPrice));

        // With this much money the size of the yard is the one limit left: 1 truck and 3 more make
        // 4, and the button goes away.
        _game.Purse.Money = 1e15;
        for (int i = 0; i < 3; i++) _game.Click(Window[Tab.BuyBerryTruck].BuyButton);
        Assert.False(Window[Tab.BuyBerryTruck].BuyButton.Object.ActiveSelf);
        double money = _game.Purse.Money;
        // Goes past the hidden button; the unchanged purse shows that a fifth truck is refused.
        _game.Get<ITransportPurchase>().PurchaseBerryLoader();
        Assert.Equal(money, _game.Purse.Money);

        _game.Pass(1.5);
        _game.Kill();
        Assert.Equal(4, _game.Get<IBerryTruckController>().Count);
    }

    [Fact]
    public void A_new_truck_works_its_full_time_and_so_does_the_fleet_that_it_joins()
    {
        Open();
        var trucks = _game.Get<IBerryTruckController>();
        // The second truck is bought after 600, so the first has 1200 behind it at the end of the
        // loop and is still awake. Buying therefore starts the time of the whole fleet anew.
        for (int count = 0; count < 2; count++)
        {
            _game.Click(Window[Tab.BuyBerryTruck].BuyButton);
            _game.Skip(600);
            Assert.False(trucks.NeedsAwaking());
        }
        // Now 950 have gone by since the last purchase, so the working time lies between 600 and
        // 950.
        _game.Skip(350);
        Assert.True(trucks.NeedsAwaking());
    }

    [Fact]
    public void Fleets_with_a_manager_sell_no_levels_and_lead_to_the_manager()
    {
        BuildOven();
        Open();
        Assert.Equal([Tab.UpgradeTankLoader, Tab.UpgradePitLoader, Tab.UpgradeOvenLoader, Tab.UpgradeWarehouseLoader],
            Window.AllViews.Where(static view => !view.Buys && view.BuyButton.Object.ActiveSelf).Select(static view => view.Tab));

        _game.Get<ITransportPurchase>().PurchaseBerryLoader();
        // Read after the purchase, so that the price of the truck does not hide a charge for the
        // upgrade.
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

        // Keeps the next tap from counting as the second of a pair.
        _game.Pass(1);
        _game.Tap(nameof(ManufacturingLoaderView));
        _game.Pass(1);
        Assert.InRange(Engine.TestHost.PointOf(Window[Tab.BuyWarehouseLoader].Object).Y, 150, 1600);
        _game.CloseWindows();
        // One click is enough here, without the button for the tab that Open needs.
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
        // The button leads to the truck but does not wake it; that takes a tap on the truck
        // itself.
        Assert.True(_game.Get<IBerryTruckController>().NeedsAwaking());

        _game.Tap(nameof(BerryTruckView));
        _game.Pass(.5);

        Assert.False(_game.Get<IBerryTruckController>().NeedsAwaking());
        Assert.Null(_game.Window);
        Assert.False(_game.Sees(nameof(IdleTransportButton)));
    }

    [Fact]
    public void All_fleets_are_listed_from_the_start_and_a_click_on_a_vehicle_leads_to_its_row()
    {
        Open();
        var shown = Window.AllViews.Where(static view => view.Object.ActiveSelf);
        // Both sides are sorted, so the order of rows does not matter, but a missing or doubled
        // one fails.
        Assert.Equal(Enum.GetValues<Tab>().Order(), shown.Select(static view => view.Tab).Order());
        _game.CloseWindows();
        _game.Tap(nameof(ManufacturingLoaderView));
        _game.Pass(1);
        Assert.True(Window[Tab.BuyWarehouseLoader].IsHighlighted);
    }

    private void BuildOven() => _game.Get<IOven>().PurchaseManufacturer(0, isFromEquipmentWindow: false);

    private void Open()
    {
        _game.Click(nameof(ActivateProductionWindowButton));
        _game.Click(nameof(ActivateTransportTabButton));
        _game.Pass(.5);
    }
}
