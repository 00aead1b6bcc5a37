/*
 * Here the real game is loaded from its main scene, and its transport window is worked through the
 * same buttons a player uses. Before the game starts, the host registers scenes and view templates
 * and arranges for Roads to be created with each loaded scene. Roads decides which fleets can
 * exist, by returning a path or null. The constructor waits for the load and then injects Fleets,
 * through which the tests give money, read levels and jump to a fleet.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>A whole game in which trucks, tank loaders and warehouse loaders have roads and vehicles, and the other fleets have none.</summary>
public sealed class TransportWindowTests : IDisposable
{
    private readonly TestHost host = new(start: static () =>
    {
        GameScenes.Register();
        Offer<BerryTruckView>("Transport/TransportView");
        Offer<TankStorageLoaderView>("Transport/TankStorageLoaderView");
        Offer<ManufacturingLoaderView>("Transport/ManufacturingLoaderView");
        // Roads is made anew for each scene, since the game asks it for paths while it builds that
        // scene's fleets.
        Scenes.SceneLoaded += static (_, _) => EntryPoint.DirectCreate<Roads>();
    });

    private readonly Fleets fleets;

    public TransportWindowTests()
    {
        // Fleets can be injected only once the game has loaded, so the wait comes first. The two
        // extra seconds let the opening settle, and a load that takes over 60 seconds fails the
        // test.
        host.Load(LoadCanvas.MainSceneName);
        host.StepUntil(static () => EntryPoint.GameLoaded, within: 60);
        host.Pass(2);
        fleets = EntryPoint.DirectInjectNow<Fleets>();
    }

    public void Dispose() => host.Dispose();

    private static TransportingWindow Window => ViewHolder.GetView<TransportingWindow>()!;

    [Fact]
    public void The_fleets_of_the_city_are_for_sale_and_with_the_trucks_the_next_field()
    {
        // 2,500 is just the price asserted for the second field further down, so that field can be
        // paid for.
        fleets.Soft.AddSoftCurrency("", "", 2500);
        OpenFromHud();
        // Hidden rows are filtered out, so this list also proves that fleets without a road show
        // no row. The tank loaders appear with their upgrade only.
        Assert.Equal([Tab.BuyBerryTruck, Tab.UpgradeBerryTruck, Tab.UpgradeTankLoader, Tab.BuyWarehouseLoader, Tab.UpgradeWarehouseLoader],
            Window.AllViews.Where(static row => row.Object.ActiveSelf).Select(static row => row.Tab));
        Assert.True(Window.OffersVehicle);

        var panel = ViewHolder.GetView<BerryGenerationPanelView>()!;
        panel.Activate(BerryGenerationTabType.Fields);
        var fields = panel.Object.GetAllBelow<BuyBerryFieldView>(inactiveToo: true);
        // One field alone is on sale, the second. The last one names the field that has to be
        // bought before it.
        Assert.Equal([false, true, false, false], fields.Select(static field => field.IsBuyable));
        Assert.Equal(2500, fields[1].BuyButton.CurrentPrice);
        Assert.Contains(fields[3].Object.GetAllBelow<TextLabel>(), static label => label.Text == "Buy field 3 first");
    }

    [Fact]
    public void A_held_price_makes_a_fleet_better_until_the_money_is_gone()
    {
        // Twenty times the first price pays for several upgrades, but not for twenty if the price
        // climbs with the level.
        fleets.Soft.AddSoftCurrency("", "", fleets.Loaders.UpgradePrice * 20);
        OpenFromHud();
        var price = Window[Tab.UpgradeTankLoader].BuyButton;
        // One press is held for eight seconds without a second click, so every level beyond the
        // first purchase comes from the button repeating itself.
        host.Press(price.Object);
        host.Pass(8);
        host.Release(TestHost.PointOf(price.Object));
        Assert.True(fleets.Loaders.Level > 5);
        // The balance being below the next price shows that the repeating stopped for lack of
        // money and not because the button was let go.
        Assert.True(fleets.Soft.SoftCurrBalance < fleets.Loaders.UpgradePrice);
    }

    [Fact]
    public void A_tapped_vehicle_leads_to_its_fleet_and_the_window_opens_there_again()
    {
        // Neither of these two fleets has a road in Roads, so the requests must leave the window
        // shut. The third has one and opens it.
        fleets.Production.SnapToTransportingWindowItem(TransportType.WarehouseExitTransport);
        fleets.Production.SnapToTransportingWindowItem(TransportType.PitToOvenTransport);
        Assert.False(Window.Activated);
        fleets.Production.SnapToTransportingWindowItem(TransportType.ProductToWarehouseTransport);
        host.Pass(1);
        // The row has to be scrolled into the visible part of the screen. The range is wide
        // because only being in view matters, not the exact place.
        Assert.InRange(TestHost.PointOf(Window[Tab.BuyWarehouseLoader].Object).Y, 300, 1500);
        Window.Close();
        host.Pass(1);
        // One click is enough here, without the tab toggle that OpenFromHud needs, because the
        // window comes back on the tab it was closed on.
        host.Click(ViewHolder.GetView<ActivateProductionWindowButton>()!);
        Assert.True(Window.Activated);
    }

    /// <summary>
    /// The first click opens the equipment window and the second chooses its transport tab. Each is
    /// followed by a second of waiting so that the next target is in place.
    /// </summary>
    private void OpenFromHud()
    {
        host.Click(ViewHolder.GetView<ActivateProductionWindowButton>()!);
        host.Pass(1);
        host.Click(ViewHolder.GetView<EquipmentWindow>()!.TransportTabToggle);
        host.Pass(1);
    }

    private static void Offer<TView>(string template) where TView : TransportViewBase, new() =>
        Resources.Add(template, static () => new SceneObject(typeof(TView).Name).Add<TView>().Object);

    /// <summary>
    /// A null path means that the fleet has no road and is not offered. Giving one of these a road
    /// changes the list of rows expected in the first test.
    /// </summary>
    private sealed class Roads : IGetPath
    {
        public RoadPath? GetTransportPath() => Yard.BuildRoad();
        public RoadPath? GetTankStorageLoaderPath() => Yard.BuildRoad();
        public RoadPath? GetWarehouseLoaderPath(int locationTier) => Yard.BuildRoad();
        public RoadPath? GetTankToPitPath() => null;
        public RoadPath? GetOvenToStoragePath() => null;
        public RoadPath? GetOrderLoaderPath() => null;
        public RoadPath? GetOrderTruckPath() => null;
        public RoadPath? GetWorkshopLoaderPath() => null;
        public RoadPath? GetWorkshopTruckPath() => null;
    }

    private sealed class Fleets
    {
        [Inject] public ISoftCurrency Soft { get; private set; } = null!;
        [Inject] public ISyrupTankStoragesLoader Loaders { get; private set; } = null!;
        [Inject] public IProductionPanelController Production { get; private set; } = null!;
    }
}
