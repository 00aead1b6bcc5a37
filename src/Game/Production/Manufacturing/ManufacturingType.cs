namespace Velmora.Game;

/// <summary>The kinds of machines.</summary>
public enum ManufacturingType
{
    /// <summary>Cooks berries to syrup.</summary>
    Recycling,
    Oven,
    Slicing,
    Tempering,
}
