using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One piece of product. It is never copied: the same object travels from the machine that made it to the order that takes it.</summary>
public sealed class FinishedProduct
{
    public ProductType ProductType;

    /// <summary>The production line, from 0.</summary>
    public int ManufactureId;
    public int CreatedAtLevel = 1;
    public int CreatedAtOptimizationLevel = 1;

    /// <summary>Counts the pieces of one run.</summary>
    public long ID;
    private float[]? _colorArray;
    private static long _productId;

    static FinishedProduct() => Host.AddReset(nameof(FinishedProduct), static () => _productId = 0);

    /// <summary>For a piece that is read from a save: it keeps its number.</summary>
    public FinishedProduct() { }

    public FinishedProduct(ProductType productType, int manufactureId, int createdAtLevel, int optimizationLevel)
    {
        ProductType = productType;
        ManufactureId = manufactureId;
        CreatedAtLevel = createdAtLevel;
        CreatedAtOptimizationLevel = optimizationLevel;
        ID = ++_productId;
    }

    /// <summary>The tint that the machine had; clear when there is none.</summary>
    public Colour Color
    {
        get => _colorArray is [var r, var g, var b, ..] ? Colour.From(r, g, b) : default;
        set => _colorArray = [value.R / 255f, value.G / 255f, value.B / 255f];
    }
}
