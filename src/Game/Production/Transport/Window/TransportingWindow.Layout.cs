/*
 * Lays out the transport window from the Rows table: one view for each entry, then a hidden block
 * with the managers' cards. Tabs listed in ManagedRows get the view that has a manager's panel,
 * the others the plain one. ShowManagers later casts those views and pairs the cards by position,
 * so ManagedRows, the cards and the managers it is given must keep one order.
 */
namespace Velmora.Game;

public sealed partial class TransportingWindow : ILayout
{
    /// <summary>
    /// The order here is the order on screen. Where a fleet has two rows, the buying one must come
    /// first, because NameOf takes the last match to reach the upgrade row's name.
    /// </summary>
    internal static readonly (Tab Tab, TransportType Type, string Icon)[] Rows =
    [
        (Tab.BuyBerryTruck, TransportType.FieldToBoxesDepotTransport, "transport/truck.full"),
        (Tab.UpgradeBerryTruck, TransportType.FieldToBoxesDepotTransport, "transport/truck.full"),
        (Tab.UpgradeTankLoader, TransportType.BoxesDepotToTankTransport, "transport/loader.red.full"),
        (Tab.UpgradePitLoader, TransportType.TankToPitTransport, "transport/barrel_loader"),
        (Tab.BuyOvenLoader, TransportType.PitToOvenTransport, "transport/loader.orange.full"),
        (Tab.UpgradeOvenLoader, TransportType.PitToOvenTransport, "transport/loader.orange.full"),
        (Tab.BuyWarehouseLoader, TransportType.ProductToWarehouseTransport, "transport/loader.gold.full"),
        (Tab.UpgradeWarehouseLoader, TransportType.ProductToWarehouseTransport, "transport/loader.gold.full"),
        (Tab.UpgradeOrderLoader, TransportType.WarehouseToExitTransport, "transport/loader.blue.full"),
        (Tab.UpgradeWorkshopLoader, TransportType.WarehouseToWorkshopTransport, "transport/loader.teal.full"),
    ];

    /// <summary>
    /// Throws for a type without a row, such as WorkshopExitTransport.
    /// </summary>
    internal static string IconOf(TransportType type) => Rows.First(row => row.Type == type).Icon;

    /// <summary>The row of its levels has its name.</summary>
    internal static Phrase NameOf(TransportType type) => $"{Rows.Last(row => row.Type == type).Tab}.equip";

    /// <summary>In the order in which <see cref="ShowManagers"/> is given their managers.</summary>
    private static readonly Tab[] ManagedRows = [Tab.UpgradeBerryTruck, Tab.UpgradeOrderLoader, Tab.UpgradeWorkshopLoader];

    public void Build(Area area)
    {
        var list = BuildFrame(area, 1);
        _allViews = Array.ConvertAll(Rows, row =>
        {
            var view = ManagedRows.Contains(row.Tab) ? list.Add<ManagedTransportParametersView>() : list.Add<TransportParametersView>();
            view.Init(row.Tab, row.Type, row.Icon);
            return view;
        });
        _managerBlock = list.Centred().Hidden();
        // Gaps lie only between cards, so the one after the last is taken off: three cards need
        // three widths and two gaps.
        var cards = _managerBlock.Column().Sized(ManagedRows.Length * (ManagerPanel.Width + Gap.Medium) - Gap.Medium)
            .Section("head.transportations.managers", Tint.Blue, ManagedRows.Length, ManagerPanel.Width, ManagerPanel.Height, Gap.Medium);
        _managerCards = Array.ConvertAll(ManagedRows, _ => cards.Add<ManagerPanel>());
    }
}
