/*
 * Holds a choice of squares as one word per row with one bit per column, and turns it into quads.
 * Squares are added after a clear; then plain boxes cover them, or a caller's quads are cut to
 * them. Both ways take boxes from a scratch copy of the rows, so the choice itself stays whole.
 */
namespace Velmora.Engine.Desktop;

/// <summary>Some squares of the window, to which drawing is confined.</summary>
internal sealed class SquareChoice(SquareGrid grid)
{
    private readonly ulong[] _rows = new ulong[grid.Rows];

    public bool IsEmpty => !_rows.AsSpan().ContainsAnyExcept(0ul);

    public void Clear() => Array.Clear(_rows);

    /// <summary>
    /// The shift uses only the low six bits of the column, so column 64 would mark column 0.
    /// </summary>
    public void Add(int column, int row) => _rows[row] |= 1ul << column;

    /// <summary>Adds what lies in some squares of a quad; without a choice, all of it.</summary>
    public static void Cut<T>(ReadOnlySpan<T> quad, SquareChoice? where, QuadBuffer<T> into) where T : unmanaged, IFlatCorner<T>
    {
        if (where is null) into.Add(quad[0], quad[1], quad[2], quad[3]);
        else where.Cut(quad, into);
    }

    /// <summary>Adds quads that cover these squares.</summary>
    public void Cover(QuadBuffer<PlainCorner> into)
    {
        Span<ulong> left = stackalloc ulong[_rows.Length];
        _rows.CopyTo(left);
        for (int first = 0; grid.TakeBox(left, ref first) is var (low, high);) PlainCorner.AddBox(into, low, high);
    }

    private void Cut<T>(ReadOnlySpan<T> quad, QuadBuffer<T> into) where T : unmanaged, IFlatCorner<T>
    {
        if (grid.Under(quad) is not var (left, first, right, last)) return;
        Span<ulong> touched = stackalloc ulong[last + 1];
        for (int row = first; row <= last; row++) touched[row] = _rows[row] & SquareGrid.Run(left, right - left + 1);
        Span<T> part = stackalloc T[Clipping.MostCorners];
        while (grid.TakeBox(touched, ref first) is var (low, high))
        {
            // Clipping works in place, so each box needs the whole quad again.
            quad.CopyTo(part);
            int count = Clipping.ToBox(part, quad.Length, low, high);
            // A fan around corner 0: five corners give 0 1 2 3 and 0 3 4 4, whose second triangle
            // is empty; fewer than three give nothing.
            for (int i = 1; i + 1 < count; i += 2) into.Add(part[0], part[i], part[i + 1], part[Math.Min(i + 2, count - 1)]);
        }
    }
}
