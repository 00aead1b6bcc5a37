namespace Velmora.Game.Tests;

public sealed class TransportWindowTests : IDisposable
{
    private readonly GameDriver game = new(new GameSetup { Money = 10_000 });

    private TransportingWindow Window => game.Get<TransportingWindow>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_click_buys_one_truck_at_its_own_price_until_the_yard_is_full_and_a_killed_game_keeps_them()
    {
        Open();
        game.Click(Window[Tab.BuyBerryTruck].BuyButton);
        Assert.Equal((1, 9900, 6000), (game.Get<IBerryTruckController>().Count, game.Purse.Money, Window[Tab.BuyBerryTruck].BuyButton.CurrentPrice));

        game.Purse.Money = 1e15;
        for (int i = 0; i < 3; i++) game.Click(Window[Tab.BuyBerryTruck].BuyButton);
        Assert.False(Window[Tab.BuyBerryTruck].BuyButton.Object.ActiveSelf);
        double money = game.Purse.Money;
        game.Get<ITransportPurchase>().PurchaseBerryLoader();
        Assert.Equal(money, game.Purse.Money);

        game.Pass(1.5);
        game.Kill();
        Assert.Equal(4, game.Get<IBerryTruckController>().Count);
    }

    [Fact]
    public void A_held_price_makes_a_fleet_better_until_the_money_is_gone()
    {
        Open();
        var (loaders, price) = (game.Get<ISyrupTankStoragesLoader>(), Window[Tab.UpgradeTankLoader].BuyButton.Object);
        game.Host.Press(price);
        game.Pass(8);
        game.Host.Release(Engine.TestHost.PointOf(price));

        Assert.True(loaders.Level > 5);
        Assert.True(game.Purse.Money < loaders.UpgradePrice);
    }

    [Fact]
    public void Fleets_with_a_manager_sell_no_levels_and_lead_to_the_manager()
    {
        Open();
        Assert.Equal([Tab.UpgradeTankLoader, Tab.UpgradePitLoader, Tab.UpgradeOvenLoader, Tab.UpgradeWarehouseLoader],
            Window.AllViews.Where(static view => !view.Buys && view.BuyButton.Object.ActiveSelf).Select(static view => view.Tab));

        game.Get<ITransportPurchase>().PurchaseBerryLoader();
        double money = game.Purse.Money;
        ((TransportingPanelController)game.Get<IGetTransportByType>()).UpgradeLoader(TransportType.FieldToBoxesDepotTransport);
        Assert.Equal((1, money), (game.Get<IBerryTruckController>().Level, game.Purse.Money));

        game.Click($"{nameof(ManagedTransportParametersView)}/{nameof(TransportWindowManagerPanel)}");
        game.Pass(1);
        Assert.IsType<ManagerWindow>(game.Window);
    }

    [Fact]
    public void A_tapped_vehicle_leads_to_its_row_and_the_window_opens_there_again()
    {
        game.Tap(nameof(OrderTruckView));
        Assert.Null(game.Window);

        game.Tap(nameof(ManufacturingLoaderView));
        game.Pass(1);
        Assert.InRange(Engine.TestHost.PointOf(Window[Tab.BuyWarehouseLoader].Object).Y, 150, 1600);
        game.CloseWindows();
        game.Click(nameof(ActivateProductionWindowButton));
        Assert.True(Window.Activated);
    }

    [Fact]
    public void A_sleeping_truck_calls_for_the_player_and_wakes_at_a_tap()
    {
        game.Get<ITransportPurchase>().PurchaseBerryLoader();
        game.Click(nameof(IdleTransportButton));
        game.Pass(1);
        Assert.True(game.Get<IBerryTruckController>().NeedsAwaking());

        game.Tap(nameof(BerryTruckView));
        game.Pass(.5);

        Assert.False(game.Get<IBerryTruckController>().NeedsAwaking());
        Assert.Null(game.Window);
        Assert.False(game.Sees(nameof(IdleTransportButton)));
    }

    private void Open()
    {
        game.Click(nameof(ActivateProductionWindowButton));
        game.Click(nameof(ActivateTransportTabButton));
        game.Pass(.5);
    }
}
