using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The shop.</summary>
internal static class ShopEntries
{
    [Entry("shop", "full", "empty")]
    private static void ShowShop(Stage stage)
    {
        var window = stage.Open<ShopWindow>();
        if (stage.View.State != "empty") ShopSample.Fill(window);
    }
}
