/*
 * Fills the transport window from a fixed table, one row for each entry, and keeps the rows in the
 * array that the window's lookups and highlights go through.
 */
namespace Velmora.Game;

public sealed partial class TransportingWindow : ILayout
{
    /// <summary>
    /// The order here is the order in which rows are added and searched, and among equally cheap
    /// vehicles the earlier row is advised. A fleet with both a Buy and an Upgrade tab has two
    /// entries of the same type.
    /// </summary>
    private static readonly (Tab Tab, TransportType Type, string Icon)[] Rows =
    [
        (Tab.BuyBerryTruck, TransportType.FieldToBoxesDepotTransport, "transport/truck.full"),
        (Tab.UpgradeBerryTruck, TransportType.FieldToBoxesDepotTransport, "transport/truck.full"),
        (Tab.UpgradeTankLoader, TransportType.BoxesDepotToTankTransport, "transport/loader.red.full"),
        (Tab.UpgradePitLoader, TransportType.TankToPitTransport, "transport/barrel_loader"),
        (Tab.BuyOvenLoader, TransportType.PitToOvenTransport, "transport/loader.orange.full"),
        (Tab.UpgradeOvenLoader, TransportType.PitToOvenTransport, "transport/loader.orange.full"),
        (Tab.BuyWarehouseLoader, TransportType.ProductToWarehouseTransport, "transport/loader.full"),
        (Tab.UpgradeWarehouseLoader, TransportType.ProductToWarehouseTransport, "transport/loader.full"),
        (Tab.UpgradeOrderLoader, TransportType.WarehouseToExitTransport, "transport/loader.blue.full"),
        (Tab.UpgradeWorkshopLoader, TransportType.WarehouseToWorkshopTransport, "transport/loader.teal.full"),
    ];

    public void Build(Area area)
    {
        var list = BuildFrame(area, 1);
        _allViews = Array.ConvertAll(Rows, row =>
        {
            // Init follows Add because it already uses the row's widgets.
            var view = list.Add<TransportParametersView>().Sized(height: ListRow.Height);
            view.Init(row.Tab, row.Type, row.Icon);
            return view;
        });
    }
}
