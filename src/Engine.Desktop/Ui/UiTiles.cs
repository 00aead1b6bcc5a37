using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Knows for each square of the window which pieces of the interface can be seen there.</summary>
internal sealed class UiTiles(SquareGrid grid)
{
    private readonly Tile[] _tiles = new Tile[grid.Columns * grid.Rows];

    /// <param name="First">The first corner of the lowest piece that nothing hides.</param>
    /// <param name="Pieces">How many can be seen.</param>
    /// <param name="Look">Equal for equal pieces.</param>
    public record struct Tile(int First, int Pieces, ulong Look);

    public Tile this[int column, int row] => _tiles[row * grid.Columns + column];

    /// <param name="fades">Tells the pictures of fading groups from others.</param>
    public void Survey(UiBatch batch, int fades)
    {
        Array.Clear(_tiles);
        for (int first = 0; first < batch.Count; first += 4)
        {
            var piece = batch.From(first)[..4];
            if (grid.Under<UiCorner>(piece) is not var (left, top, right, bottom)) continue;
            ulong look = Fingerprints.Of<UiCorner>(piece, piece[0].Shape.X == UiShader.Faded ? (ulong)fades : 0);
            bool mayHide = IsOpaqueBox(piece);
            for (int row = top; row <= bottom; row++)
                for (int column = left; column <= right; column++)
                {
                    ref var tile = ref _tiles[row * grid.Columns + column];
                    if (mayHide && Fills(piece, column, row)) tile = new Tile(first, 0, 0);
                    tile.Pieces++;
                    tile.Look = Fingerprints.Mix(tile.Look, look);
                }
        }
    }

    /// <summary>Copies what can be seen of the surveyed pieces in some squares, given row by row.</summary>
    public void Cut(UiBatch batch, ReadOnlySpan<ulong> wanted, UiBatch into)
    {
        Span<ulong> seen = stackalloc ulong[grid.Rows];
        for (int first = 0; first < batch.Count; first += 4)
        {
            var piece = batch.From(first)[..4];
            if (grid.Under<UiCorner>(piece) is not var (left, top, right, bottom)) continue;
            for (int row = top; row <= bottom; row++)
            {
                seen[row] = 0;
                for (int column = left; column <= right; column++)
                    if (this[column, row].First <= first) seen[row] |= wanted[row] & (1ul << column);
            }
            while (grid.TakeBox(seen[..(bottom + 1)], ref top) is var (low, high)) into.AddPart(piece, low, high, batch.IsEven(first));
        }
    }

    /// <summary>Adds clear pieces that cover some squares.</summary>
    public void Cover(ReadOnlySpan<ulong> wanted, UiBatch into)
    {
        Span<ulong> left = stackalloc ulong[grid.Rows];
        wanted.CopyTo(left);
        for (int top = 0; grid.TakeBox(left, ref top) is var (low, high);)
            into.Add(At(low.X, low.Y), At(low.X, high.Y), At(high.X, high.Y), At(high.X, low.Y));

        static UiCorner At(float x, float y) => new() { Position = new Vector3(x, y, 0) };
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
        Vector2 low = new Vector2(column, row) * grid.Size, high = Vector2.Min(low + new Vector2(grid.Size), grid.Window);
        if (!Vector2.LessThanOrEqualAll(Vector2.Min(from, to), low) || !Vector2.GreaterThanOrEqualAll(Vector2.Max(from, to), high)) return false;
        var (middle, shape) = (from - piece[0].Place, piece[0].Shape);
        var beyond = Vector2.Max(Vector2.Abs(low - middle), Vector2.Abs(high - middle)) - shape.AsVector2() + new Vector2(shape.Z);
        return Vector2.Max(beyond, Vector2.Zero).Length() <= shape.Z;
    }
}
