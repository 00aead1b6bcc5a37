namespace Velmora.Game;

public abstract partial class ProductionWindowBase
{
    /// <param name="tab">The window's own: 0 for the machines, 1 for the transport.</param>
    /// <returns>The list in it.</returns>
    protected Area BuildFrame(Area area, int tab)
    {
        var frame = area.Window("production.hud", height: 1690, ribbon: 560).At(22, 190);
        var tabs = frame.AddTabs(("production/oven", "machines.equip"), ("transport/truck.full", "transport.equip"));
        (tabs.Chosen, tabs.LeadsElsewhere) = (tab, true);
        ManufacturingTabToggle = Lead<ActivateManufactureTabButton>(tabs, 0);
        TransportTabToggle = Lead<ActivateTransportTabButton>(tabs, 1);
        area.SmallTile("menu/statistics", iconSize: 70, top: 12).At(30, 164, 104, 104).Object.Add(new ActivateStatisticsWindowButton());
        return tabs.Page(tab).List();
    }

    private static T Lead<T>(TabBar tabs, int tab) where T : ButtonWithAttentionSticker, new() =>
        tabs[tab].Object.Add(new T { AttentionSticker = tabs[tab].Badge("").At(-4, -14, from: Corner.TopRight) });
}
