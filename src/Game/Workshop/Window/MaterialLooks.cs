namespace Velmora.Game;

/// <summary>The pictures and names of what blueprints are built from.</summary>
internal static class MaterialLooks
{
    public static IReadOnlyList<(ProductType Type, string Icon, string Name)> All { get; } =
    [
        (ProductType.UnifiedProduct, "product/any", "products.workshop"),
        (ProductType.BuildMaterial1, Reward.IconOf("BM1")!, "material1.workshop"),
        (ProductType.BuildMaterial2, Reward.IconOf("BM2")!, "material2.workshop"),
    ];
}
