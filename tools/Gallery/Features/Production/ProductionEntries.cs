/*
 * Opens the equipment or the transport window, naming the other as a further type, and only then
 * has ProductionSample fill it, unless the state is "empty".
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Machines and vehicles on sale.</summary>
internal static class ProductionEntries
{
    [Entry("production", "machines", "transport", "empty")]
    private static void ShowProduction(Stage stage)
    {
        if (stage.View.State == "transport") stage.Open<TransportingWindow>(typeof(EquipmentWindow), typeof(StatisticsView));
        else stage.Open<EquipmentWindow>(typeof(TransportingWindow), typeof(StatisticsView));
        if (stage.View.State != "empty") ProductionSample.Fill();
    }
}
