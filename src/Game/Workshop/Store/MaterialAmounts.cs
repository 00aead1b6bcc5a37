namespace Velmora.Game;

/// <summary>So much of each of the three things that blueprints are built from.</summary>
/// <param name="Products">Unified: a slice is one, a panel four.</param>
public readonly record struct MaterialAmounts(int Products, int Material1, int Material2)
{
    public static IReadOnlyList<ProductType> Types { get; } = [ProductType.UnifiedProduct, ProductType.BuildMaterial1, ProductType.BuildMaterial2];

    public int this[ProductType type] => type switch
    {
        ProductType.UnifiedProduct => Products,
        ProductType.BuildMaterial1 => Material1,
        ProductType.BuildMaterial2 => Material2,
        _ => throw new NotImplementedException(type.ToString()),
    };

    public static MaterialAmounts Of(IReadOnlyDictionary<ProductType, int> amounts) =>
        new(amounts.GetValueOrDefault(Types[0]), amounts.GetValueOrDefault(Types[1]), amounts.GetValueOrDefault(Types[2]));

    public bool Covers(MaterialAmounts need) => need.Beyond(this) == default;

    public MaterialAmounts Plus(MaterialAmounts other) => new(Products + other.Products, Material1 + other.Material1, Material2 + other.Material2);

    /// <summary>What is left of each when the other amounts are taken away; never less than nothing.</summary>
    public MaterialAmounts Beyond(MaterialAmounts other) =>
        new(Math.Max(0, Products - other.Products), Math.Max(0, Material1 - other.Material1), Math.Max(0, Material2 - other.Material2));

    public MaterialAmounts AtMost(MaterialAmounts limit) => Beyond(Beyond(limit));

    public Dictionary<ProductType, int> ToDictionary() => new() { [Types[0]] = Products, [Types[1]] = Material1, [Types[2]] = Material2 };
}
