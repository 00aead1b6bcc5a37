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

    /// <summary>The tint that the machine had; clear when there is none.</summary>
    public Colour Color
    {
        get => _colorArray is [var r, var g, var b, ..] ? Colour.From(r, g, b) : default;
        set => _colorArray = [value.R / 255f, value.G / 255f, value.B / 255f];
    }
}
