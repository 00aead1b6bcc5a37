using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class TransportWindowTests : IDisposable
{
    private readonly PlayedGame game = new();
    private readonly Fleets fleets = EntryPoint.DirectInjectNow<Fleets>();

    public void Dispose() => game.Dispose();

    private static TransportingWindow Window => ViewHolder.GetView<TransportingWindow>()!;

    [Fact]
    public void A_held_price_makes_a_fleet_better_until_the_money_is_gone()
    {
        game.Game.Soft.AddSoftCurrency("", "", fleets.Loaders.UpgradePrice * 20);
        OpenFromHud();
        var price = Window[Tab.UpgradeTankLoader].BuyButton;
        game.Host.Press(price.Object);
        game.Host.Pass(8);
        game.Host.Release(TestHost.PointOf(price.Object));
        Assert.True(fleets.Loaders.Level > 5);
        Assert.True(game.Money < fleets.Loaders.UpgradePrice);
    }

    [Fact]
    public void A_tapped_vehicle_leads_to_its_fleet_and_the_window_opens_there_again()
    {
        fleets.Production.SnapToTransportingWindowItem(TransportType.WarehouseExitTransport);
        Assert.False(Window.Activated);
        fleets.Production.SnapToTransportingWindowItem(TransportType.ProductToWarehouseTransport);
        game.Host.Pass(1);
        Assert.InRange(TestHost.PointOf(Window[Tab.BuyWarehouseLoader].Object).Y, 300, 1500);
        Window.Close();
        game.Host.Pass(1);
        game.Host.Click(ViewHolder.GetView<ActivateProductionWindowButton>()!);
        Assert.True(Window.Activated);
    }

    private void OpenFromHud()
    {
        game.Host.Click(ViewHolder.GetView<ActivateProductionWindowButton>()!);
        game.Host.Pass(1);
        game.Host.Click(ViewHolder.GetView<EquipmentWindow>()!.TransportTabToggle);
        game.Host.Pass(1);
    }

    private sealed class Fleets
    {
        [Inject] public ISyrupTankStoragesLoader Loaders { get; private set; } = null!;
        [Inject] public IProductionPanelController Production { get; private set; } = null!;
    }
}
