namespace Velmora.Game;

/// <summary>What the two windows of the production share: the frame, the tabs that lead from one to the other, and the way to the statistics.</summary>
internal static class ProductionFrame
{
    /// <param name="tab">The window's own: 0 for the machines, 1 for the transport.</param>
    public static (ButtonWithAttentionSticker Machines, ButtonWithAttentionSticker Transport, Area List) Build(Area area, int tab)
    {
        var frame = area.Window("Production", height: 1690, ribbon: 560).At(22, 190);
        var tabs = frame.AddTabs(("production/oven", "Machines"), ("transport/truck.full", "Transport"));
        (tabs.Chosen, tabs.LeadsElsewhere) = (tab, true);
        var statistics = area.SmallTile("menu/statistics", iconSize: 70, top: 12).At(30, 164, 104, 104);
        statistics.Object.Add(new ActivateStatisticsWindowButton());
        return (Lead<ActivateManufactureTabButton>(tabs, 0), Lead<ActivateTransportTabButton>(tabs, 1), tabs.Page(tab).List());
    }

    private static T Lead<T>(TabBar tabs, int tab) where T : ButtonWithAttentionSticker, new() =>
        tabs[tab].Object.Add(new T { AttentionSticker = tabs[tab].Badge("").At(-4, -14, from: Corner.TopRight) });
}
