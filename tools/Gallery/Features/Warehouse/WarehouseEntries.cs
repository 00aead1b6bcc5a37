using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The warehouse and its orders.</summary>
internal static class WarehouseEntries
{
    [Entry("warehouse", "full", "empty", "waiting", "claim", "vip", "material", "delivery")]
    private static void ShowWarehouse(Stage stage)
    {
        var sample = new WarehouseSample(stage.Open<WarehouseUiView>());
        Action show = stage.View.State switch
        {
            "empty" => sample.Empty,
            "waiting" => sample.Waiting,
            "claim" => sample.Claim,
            "vip" => sample.Vip,
            "material" => sample.Material,
            "delivery" => sample.Delivery,
            _ => sample.Full,
        };
        show();
    }
}
