using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Divides the window into squares. A choice of them is one number for each row, with a bit for each column.</summary>
internal sealed class SquareGrid
{
    private const int MostColumns = 64;

    /// <param name="across">About so many squares lie along the shorter side.</param>
    public SquareGrid(int width, int height, int across)
    {
        // Software renderers work on blocks of four by four pixels.
        Size = Math.Max(Math.Min(width, height) / across, width / MostColumns) / 4 * 4 + 4;
        Columns = (width + Size - 1) / Size;
        Rows = (height + Size - 1) / Size;
        Window = new Vector2(width, height);
    }

    public Vector2 Window { get; }

    public int Columns { get; }

    public int Rows { get; }

    /// <summary>Pixels along the side of a square.</summary>
    public int Size { get; }

    public bool Suits(DrawTarget target) => Window == new Vector2(target.Width, target.Height);

    /// <summary>The first and last columns and rows that a piece touches; null beside the window.</summary>
    public (int Left, int First, int Right, int Last)? Under<T>(ReadOnlySpan<T> piece) where T : unmanaged, IFlatCorner<T>
    {
        Vector2 low = piece[0].OnWindow, high = low;
        foreach (ref readonly var corner in piece) (low, high) = (Vector2.Min(low, corner.OnWindow), Vector2.Max(high, corner.OnWindow));
        return Under(low, high);
    }

    public (int Left, int First, int Right, int Last)? Under(Vector2 low, Vector2 high)
    {
        if (high.X < 0 || high.Y < 0 || low.X >= Window.X || low.Y >= Window.Y) return null;
        (low, high) = (Vector2.Max(low, Vector2.Zero) / Size, Vector2.Min(high / Size, new Vector2(Columns - 1, Rows - 1)));
        return ((int)low.X, (int)low.Y, (int)high.X, (int)high.Y);
    }

    /// <summary>The bits of so many columns from one on.</summary>
    public static ulong Run(int left, int count) => (ulong.MaxValue >> (MostColumns - count)) << left;

    /// <summary>Takes a rectangle of squares out of the rows from one on, and answers its corners in pixels; null when there is none left.</summary>
    public (Vector2 Low, Vector2 High)? TakeBox(Span<ulong> rows, ref int first)
    {
        while (first < rows.Length && rows[first] == 0) first++;
        if (first == rows.Length) return null;
        int left = BitOperations.TrailingZeroCount(rows[first]), count = BitOperations.TrailingZeroCount(~(rows[first] >> left)), end = first;
        ulong run = Run(left, count);
        for (; end < rows.Length && (rows[end] & run) == run; end++) rows[end] &= ~run;
        return (new Vector2(left, first) * Size, new Vector2(left + count, end) * Size);
    }
}
