/*
 * Fills the equipment and the transport window with fixed rows and links them to each other and to
 * the statistics view through tab callbacks. The parameterless Fill fetches the views from
 * ViewHolder, passes the two windows to the private overloads and then sets the callbacks. Each
 * callback goes through Open with the window it captured, so a tab shows the instance that was
 * filled here. ViewHolder has to yield all three views, because a null result would fail at its
 * first use.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>A factory that could have its second line next.</summary>
internal static class ProductionSample
{
    /// <summary>Fills both windows, whose tabs then lead from one to the other.</summary>
    public static void Fill()
    {
        var (machines, transport) = (ViewHolder.GetView<EquipmentWindow>()!, ViewHolder.GetView<TransportingWindow>()!);
        Fill(machines);
        Fill(transport);
        machines.TransportTabToggle.SetButtonCallback(() => Open(transport));
        transport.ManufacturingTabToggle.SetButtonCallback(() => Open(machines));
        // Looked up by the base type, then cast, because the tab buttons used below are reached
        // through StatisticsView. A different subclass behind the base type would end in an
        // InvalidCastException.
        var statistics = (StatisticsView)ViewHolder.GetView<StatisticsViewBase>()!;
        statistics.EquipmentTabButton.SetButtonCallback(() => Open(machines));
        statistics.TransportTabButton.SetButtonCallback(() => Open(transport));
    }

    private static void Open(PanelBase window)
    {
        window.Activate();
        window.OpenFast();
    }

    private static void Fill(EquipmentWindow window)
    {
        // The rows go through the different looks of a panel: bought ones have no price, others
        // have a price and may be advised or not affordable, and locked ones give their condition
        // as the description.
        window.AddPanel(new("production/tank", "Syrup Tank 1", "Cooks berries into capsules") { IsBought = true });
        window.AddPanel(new("production/oven", "Oven 1", "Bakes capsules into a panel") { IsBought = true });
        window.AddPanel(new("production/oven", "Oven 2", "Opens the second line") { Price = "<sprite=0>12.5M", IsAdvised = true });
        window.AddPanel(new("production/slicer", "Slicer 1", "Cuts a panel into 4 slices") { IsBought = true });
        window.AddPanel(new("production/slicer", "Slicer 2", "Cuts for the second line") { Price = "<sprite=0>34.0M" });
        window.AddPanel(new("production/temperer", "Temperer 1", "Gives slices their shine") { Price = "<sprite=0>86.2M", IsAffordable = false });
        window.AddPanel(new("production/tank", "Syrup Tank 2", "Reach factory tier 4") { IsLocked = true });
        window.AddPanel(new("production/oven", "Oven 3", "Reach factory tier 5") { IsLocked = true });
        // The transport overload adds a single advised row, which this count agrees with.
        window.TransportTabToggle.AttentionSticker.Text = "1";
    }

    private static void Fill(TransportingWindow window)
    {
        window.AddView(new("transport/truck.full", "Berry trucks", "4 of 5 · 12 boxes each", "Lv 4", "<sprite=0>2.1M") { IsAdvised = true });
        window.AddView(new("transport/loader.red.full", "Tank loaders", "Speed 3.2 · 2 boxes", "Lv 3", "<sprite=0>860K"));
        window.AddView(new("transport/barrel_loader", "Pit loaders", "Speed 2.8 · 1 barrel", "Lv 2", "<sprite=0>1.4M"));
        window.AddView(new("transport/loader.orange.full", "Oven loaders", "2 of 6 · 4 capsules each", "Lv 2", "<sprite=0>5.6M"));
        window.AddView(new("transport/loader.full", "Warehouse loaders", "3 of 6 · 8 pieces each", "Lv 5", "<sprite=0>48.9M") { IsAffordable = false });
        // The price is empty here, unlike in the rows above, so the list also shows a row without
        // one.
        window.AddView(new("transport/truck.blue.full", "Order trucks", "Speed 5.0 · 40 pieces", "Lv 6", ""));
    }
}
