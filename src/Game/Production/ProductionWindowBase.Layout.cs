/*
 * Builds the frame for either window of the production and fills the toggles, the statistics
 * button and the scroll view on the way. Initialize uses the toggles and the button, so BuildFrame
 * has to run before it.
 */
using Velmora.Engine;

namespace Velmora.Game;

public abstract partial class ProductionWindowBase
{
    /// <param name="tab">The window's own: 0 for the machines, 1 for the transport.</param>
    /// <returns>The list in it.</returns>
    protected Area BuildFrame(Area area, int tab)
    {
        var frame = area.FullWindow("production.hud");
        var tabs = frame.AddProductionTabs(tab);
        ManufacturingTabToggle = tabs.Lead<ActivateManufactureTabButton>(0);
        TransportTabToggle = tabs.Lead<ActivateTransportTabButton>(1);
        _statisticsButton = area.SmallTile("menu/statistics", iconSize: 70, top: 12)
            .At(30, 164, 104, 104).Hint("head.statistics").Object.Add(new ActivateStatisticsWindowButton());
        var list = tabs.Page(tab).List();
        // The list lies directly inside its scroll view, so the view is found on the parent.
        _scrollRect = list.Object.Parent!.Get<ScrollView>()!;
        tabs.Page(tab).SayWhileEmpty(list, tab == 0 ? "production/oven" : "transport/truck.full", tab == 0 ? "empty.machines" : "empty.transport");
        return list;
    }
}
