using System.Numerics;

namespace Velmora.Engine;

/// <summary>Places children in cells of one size, row by row from the upper left.</summary>
public sealed class GridGroup : LayoutGroup
{
    [SceneData] private Vector2 cell = new(100), spacing;
    [SceneData] private int columns, rows;

    public Vector2 Cell { get => cell; set => UiChanges.Set(this, ref cell, value); }
    public Vector2 Spacing { get => spacing; set => UiChanges.Set(this, ref spacing, value); }

    /// <summary>Cells in a row; 0 when the number of rows is fixed instead.</summary>
    public int Columns { get => columns; set => UiChanges.Set(this, ref columns, value); }

    public int Rows { get => rows; set => UiChanges.Set(this, ref rows, value); }

    internal override float Preferred(int axis)
    {
        int count = CountChildren(), across = InRow(count);
        return Padding.Both(axis) + Length(axis, axis == 0 ? across : (count + across - 1) / across);
    }

    internal override void Arrange(int axis)
    {
        int count = CountChildren(), across = InRow(count), i = 0;
        float begin = Begin(axis, Length(axis, axis == 0 ? Math.Min(across, count) : (count + across - 1) / across));
        for (int at = 0; NextChild(ref at) is { } child; i++)
            child.Place(axis, begin + (cell[axis] + spacing[axis]) * (axis == 0 ? i % across : i / across), cell[axis]);
    }

    private int InRow(int count) => Math.Max(1, columns > 0 ? columns : rows > 0 ? (count + rows - 1) / rows : count);

    private float Length(int axis, int cells) => cells * cell[axis] + Math.Max(0, cells - 1) * spacing[axis];
}
