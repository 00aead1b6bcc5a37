using System.Numerics;
using System.Runtime.InteropServices;

namespace Velmora.Engine.Desktop;

/// <summary>Divides the window into squares, and knows for each of them which pieces of the interface can be seen there.</summary>
internal sealed class UiTiles
{
    /// <summary>A row of squares is one number, with a bit for each.</summary>
    private const int MostColumns = 64;

    /// <summary>Squares along the shorter side of the window.</summary>
    private const int Across = 20;

    private readonly Tile[] tiles;

    /// <param name="First">The first corner of the lowest piece that nothing hides.</param>
    /// <param name="Pieces">How many can be seen.</param>
    /// <param name="Look">Equal for equal pieces.</param>
    public record struct Tile(int First, int Pieces, ulong Look);

    public UiTiles(int width, int height)
    {
        // Software renderers work on blocks of four by four pixels.
        Size = Math.Max(Math.Min(width, height) / Across, width / MostColumns) / 4 * 4 + 4;
        Columns = (width + Size - 1) / Size;
        Rows = (height + Size - 1) / Size;
        Window = new Vector2(width, height);
        tiles = new Tile[Columns * Rows];
    }

    public Vector2 Window { get; }

    public int Columns { get; }

    public int Rows { get; }

    private int Size { get; }

    public Tile this[int column, int row] => tiles[row * Columns + column];

    /// <param name="fades">Tells the pictures of fading groups from others.</param>
    public void Survey(UiBatch batch, int fades)
    {
        Array.Clear(tiles);
        for (int first = 0; first < batch.Count; first += 4)
        {
            var piece = batch.From(first)[..4];
            var (left, top, right, bottom) = Under(piece);
            if (left > right || top > bottom) continue;
            ulong look = LookOf(piece, piece[0].Shape.X == UiShader.Faded ? (ulong)fades : 0);
            bool mayHide = IsOpaqueBox(piece);
            for (int row = top; row <= bottom; row++)
                for (int column = left; column <= right; column++)
                {
                    ref var tile = ref tiles[row * Columns + column];
                    if (mayHide && Fills(piece, column, row)) tile = new Tile(first, 0, 0);
                    tile.Pieces++;
                    tile.Look = Mix(tile.Look, look);
                }
        }
    }

    /// <summary>Copies what can be seen of the surveyed pieces in some squares, given row by row.</summary>
    public void Cut(UiBatch batch, ReadOnlySpan<ulong> wanted, UiBatch into)
    {
        Span<ulong> seen = stackalloc ulong[Rows];
        for (int first = 0; first < batch.Count; first += 4)
        {
            var piece = batch.From(first)[..4];
            var (left, top, right, bottom) = Under(piece);
            if (left > right || top > bottom) continue;
            for (int row = top; row <= bottom; row++)
            {
                seen[row] = 0;
                for (int column = left; column <= right; column++)
                    if (this[column, row].First <= first) seen[row] |= wanted[row] & (1ul << column);
            }
            while (TakeBox(seen[..(bottom + 1)], ref top) is var (low, high)) into.AddPart(piece, low, high, batch.IsEven(first));
        }
    }

    /// <summary>Adds clear pieces that cover some squares.</summary>
    public void Cover(ReadOnlySpan<ulong> wanted, UiBatch into)
    {
        Span<ulong> left = stackalloc ulong[Rows];
        wanted.CopyTo(left);
        for (int top = 0; TakeBox(left, ref top) is var (low, high);) into.Add(At(low.X, low.Y), At(low.X, high.Y), At(high.X, high.Y), At(high.X, low.Y));

        static UiCorner At(float x, float y) => new() { Position = new Vector3(x, y, 0) };
    }

    /// <summary>Takes a rectangle of squares out of the rows from one on, and answers its corners in pixels; null when there is none left.</summary>
    private (Vector2 Low, Vector2 High)? TakeBox(Span<ulong> rows, ref int top)
    {
        while (top < rows.Length && rows[top] == 0) top++;
        if (top == rows.Length) return null;
        int left = BitOperations.TrailingZeroCount(rows[top]), count = BitOperations.TrailingZeroCount(~(rows[top] >> left)), bottom = top;
        ulong run = (ulong.MaxValue >> (MostColumns - count)) << left;
        for (; bottom < rows.Length && (rows[bottom] & run) == run; bottom++) rows[bottom] &= ~run;
        return (new Vector2(left, top) * Size, new Vector2(left + count, bottom) * Size);
    }

    private (int Left, int Top, int Right, int Bottom) Under(ReadOnlySpan<UiCorner> piece)
    {
        var low = Vector3.Min(Vector3.Min(piece[0].Position, piece[1].Position), Vector3.Min(piece[2].Position, piece[3].Position)) / Size;
        var high = Vector3.Max(Vector3.Max(piece[0].Position, piece[1].Position), Vector3.Max(piece[2].Position, piece[3].Position)) / Size;
        return ((int)MathF.Max(low.X, 0), (int)MathF.Max(low.Y, 0),
            (int)MathF.Min(MathF.Floor(high.X), Columns - 1), (int)MathF.Min(MathF.Floor(high.Y), Rows - 1));
    }

    /// <summary>An upright part of a rounded box that nothing shines through.</summary>
    private static bool IsOpaqueBox(ReadOnlySpan<UiCorner> piece)
    {
        if (piece[0] is not { Shape: { X: > 0, W: 0 }, Cut: 0 }) return false;
        for (int i = 0; i < piece.Length; i++)
        {
            Vector3 side = piece[(i + 1) % piece.Length].Position - piece[i].Position;
            if (piece[i].Colour.A < byte.MaxValue || (side.X == 0) == (side.Y == 0)) return false;
        }
        var (across, inBox) = (piece[2].Position - piece[0].Position, piece[2].Place - piece[0].Place);
        return Vector2.DistanceSquared(new Vector2(across.X, across.Y), inBox) < .01f;
    }

    /// <summary>Whether such a part colours every pixel of a square in full.</summary>
    private bool Fills(ReadOnlySpan<UiCorner> piece, int column, int row)
    {
        Vector2 from = piece[0].Position.AsVector2(), to = piece[2].Position.AsVector2();
        Vector2 low = new Vector2(column, row) * Size, high = Vector2.Min(low + new Vector2(Size), Window);
        if (!Vector2.LessThanOrEqualAll(Vector2.Min(from, to), low) || !Vector2.GreaterThanOrEqualAll(Vector2.Max(from, to), high)) return false;
        var (middle, shape) = (from - piece[0].Place, piece[0].Shape);
        var beyond = Vector2.Max(Vector2.Abs(low - middle), Vector2.Abs(high - middle)) - shape.AsVector2() + new Vector2(shape.Z);
        return Vector2.Max(beyond, Vector2.Zero).Length() <= shape.Z;
    }

    private static ulong LookOf(ReadOnlySpan<UiCorner> piece, ulong look)
    {
        foreach (ulong part in MemoryMarshal.Cast<UiCorner, ulong>(piece)) look = Mix(look, part);
        return look;
    }

    private static ulong Mix(ulong sum, ulong part) => (BitOperations.RotateLeft(sum, 29) ^ part) * 0x9E3779B97F4A7C15 + 1;
}
