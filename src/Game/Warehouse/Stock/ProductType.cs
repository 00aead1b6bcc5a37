namespace Velmora.Game;

/// <summary>What the factory makes and orders ask for.</summary>
public enum ProductType
{
    /// <summary>A panel, from an oven.</summary>
    ProductType1,

    /// <summary>A slice: a quarter of a panel.</summary>
    ProductType2,

    /// <summary>A tempered slice.</summary>
    ProductType3,
    Capsule,

    /// <summary>Counts in quarters of a panel, whatever the kind.</summary>
    UnifiedProduct,
    BuildMaterial1,
    BuildMaterial2,
}
