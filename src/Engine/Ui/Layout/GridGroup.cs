/*
 * Computes a grid from the number of children that NextChild yields, so hidden and floating ones
 * take no cell. Preferred and Arrange handle one axis per call and share InRow and Length, which
 * keeps the reported size and the placing in step.
 */
using System.Numerics;

namespace Velmora.Engine;

/// <summary>Places children in cells of one size, row by row from the upper left.</summary>
public sealed class GridGroup : LayoutGroup
{
    [SceneData] private Vector2 _cell = new(100), _spacing;
    [SceneData] private int _columns, _rows;

    public Vector2 Cell { get => _cell; set => UiChanges.Set(this, ref _cell, value); }
    public Vector2 Spacing { get => _spacing; set => UiChanges.Set(this, ref _spacing, value); }

    /// <summary>Cells in a row; 0 when the number of rows is fixed instead.</summary>
    public int Columns { get => _columns; set => UiChanges.Set(this, ref _columns, value); }

    public int Rows { get => _rows; set => UiChanges.Set(this, ref _rows, value); }

    internal override float Preferred(int axis)
    {
        int count = CountChildren(), across = InRow(count);
        // Width counts full rows even when children are fewer; rows are rounded up, so 7 children
        // at 3 across need 3.
        return Padding.Both(axis) + Length(axis, axis == 0 ? across : (count + across - 1) / across);
    }

    internal override void Arrange(int axis)
    {
        int count = CountChildren(), across = InRow(count), i = 0;
        // Here a single short row counts only its real cells, so that alignment moves what is
        // there.
        float begin = Begin(axis, Length(axis, axis == 0 ? Math.Min(across, count) : (count + across - 1) / across));
        for (int at = 0; NextChild(ref at) is { } child; i++)
            child.Place(axis, begin + (_cell[axis] + _spacing[axis]) * (axis == 0 ? i % across : i / across), _cell[axis]);
    }

    /// <summary>
    /// Columns win over rows. With 2 rows, 7 children stand 4 across; with neither set, all share
    /// one row. At least 1, since callers divide by it.
    /// </summary>
    private int InRow(int count) => Math.Max(1, _columns > 0 ? _columns : _rows > 0 ? (count + _rows - 1) / _rows : count);

    private float Length(int axis, int cells) => cells * _cell[axis] + Math.Max(0, cells - 1) * _spacing[axis];
}
