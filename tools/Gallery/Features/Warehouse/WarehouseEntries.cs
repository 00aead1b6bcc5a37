using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The warehouse and its orders.</summary>
internal static class WarehouseEntries
{
    [Entry("warehouse", "full", "empty")]
    private static void ShowWarehouse(Stage stage)
    {
        var window = stage.Open<WarehouseUiView>();
        if (stage.View.State != "empty") WarehouseSample.Fill(window);
    }
}
