/*
 * Fills the equipment and transport windows with made-up data and links them to the statistics
 * view. Fill takes all three views from ViewHolder, so they must be obtainable there before it
 * runs; it then fills each window and wires the tab buttons, which all lead through Open. The
 * private overload of Fill serves the equipment window, and TransportSample the other.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>A factory that could have its second line next.</summary>
internal static class ProductionSample
{
    private const double Money = 48_600_000;

    /// <summary>Fills both windows, whose tabs then lead from one to the other.</summary>
    public static void Fill()
    {
        SoftMoneyButton.OnSoftCurrencyChanged(Money);
        var (machines, transport) = (ViewHolder.GetView<EquipmentWindow>()!, ViewHolder.GetView<TransportingWindow>()!);
        Fill(machines);
        TransportSample.Fill(transport);
        machines.TransportTabToggle.SetButtonCallback(() => Open(transport));
        transport.ManufacturingTabToggle.SetButtonCallback(() => Open(machines));
        // The cast throws if the view held under StatisticsViewBase is of another kind than
        // StatisticsView.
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
        EquipmentOffer bought = new(EquipmentStatus.Bought), later = new(EquipmentStatus.Locked);
        EquipmentOffer[] offers =
        [
            bought, bought, new(EquipmentStatus.Offered, 12_500_000) { IsAdvised = true },
            new(EquipmentStatus.Locked) { RequiredBuilding = (ManufacturingType.Oven, 1, 50) },
            new(EquipmentStatus.Offered, 34_000_000),
            bought, new(EquipmentStatus.Offered, 86_200_000), new(EquipmentStatus.Hidden),
            later, new(EquipmentStatus.Hidden), new(EquipmentStatus.Hidden),
        ];
        // Offers meet panels by position, and Zip stops at the shorter side: a twelfth panel would
        // get no offer, and a twelfth offer would be dropped.
        foreach (var (panel, offer) in window.Panels.Zip(offers)) panel.Show(offer);
        window.UpdateStickersState(manufacture: false, transport: true);
    }
}
