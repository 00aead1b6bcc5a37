using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>A factory that could have its second line next.</summary>
internal static class ProductionSample
{
    public static void Fill(EquipmentWindow window)
    {
        window.AddPanel(new("production/tank", "Syrup Tank 1", "Cooks berries into capsules") { IsBought = true });
        window.AddPanel(new("production/oven", "Oven 1", "Bakes capsules into a panel") { IsBought = true });
        window.AddPanel(new("production/oven", "Oven 2", "Opens the second line") { Price = "<sprite=0>12.5M", IsAdvised = true });
        window.AddPanel(new("production/slicer", "Slicer 1", "Cuts a panel into 4 slices") { IsBought = true });
        window.AddPanel(new("production/slicer", "Slicer 2", "Cuts for the second line") { Price = "<sprite=0>34.0M" });
        window.AddPanel(new("production/temperer", "Temperer 1", "Gives slices their shine") { Price = "<sprite=0>86.2M", IsAffordable = false });
        window.AddPanel(new("production/tank", "Syrup Tank 2", "Reach factory tier 4") { IsLocked = true });
        window.AddPanel(new("production/oven", "Oven 3", "Reach factory tier 5") { IsLocked = true });
        window.TransportTabToggle.AttentionSticker.Text = "1";
    }
}
