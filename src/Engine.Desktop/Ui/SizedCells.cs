namespace Velmora.Engine.Desktop;

/// <summary>A size in whole steps; the shift tells pictures apart that stand between two pixels.</summary>
internal readonly record struct CellSize(int Width, int Height, int Shift = 0)
{
    private const float MostStretch = 1.35f;

    /// <summary>Whether a picture of the one size can stand in for the other for a moment.</summary>
    public bool IsNear(CellSize other) => IsNear(Width, other.Width) && IsNear(Height, other.Height);

    private static bool IsNear(int a, int b) => a <= b * MostStretch && b <= a * MostStretch;
}

/// <summary>
/// Remembers where things lie in the atlas, at each size they are shown in. What changes its size from frame to frame is stretched
/// from a near size; once it keeps a size for two frames, it is drawn exactly.
/// </summary>
internal sealed class SizedCells<TThing> where TThing : notnull
{
    private readonly Func<TThing, CellSize, Cell?> draw;
    private readonly Dictionary<(TThing Thing, CellSize Size), Cell> exact = [];
    private readonly Dictionary<TThing, CellSize> latest = [];
    private HashSet<(TThing, CellSize)> missed = [], missedBefore = [];

    /// <summary><paramref name="draw"/> puts a thing of a size into the atlas; null when it cannot do so in this frame.</summary>
    public SizedCells(AtlasPages pages, Func<TThing, CellSize, Cell?> draw)
    {
        this.draw = draw;
        pages.Emptied += Forget;
    }

    /// <summary>Everything asked for in this frame was there in its own size.</summary>
    public bool IsComplete { get; private set; }

    public void BeginFrame()
    {
        (missed, missedBefore, IsComplete) = (missedBefore, missed, true);
        missed.Clear();
    }

    /// <summary>The cell to show a thing with, and by how much it must be stretched; exactly 1 when it was made for this size.</summary>
    public Cell? Find(TThing thing, CellSize size, out float stretch)
    {
        stretch = 1;
        if (exact.TryGetValue((thing, size), out var cell)) return cell;

        missed.Add((thing, size));
        bool known = latest.TryGetValue(thing, out var other) & exact.TryGetValue((thing, other), out cell);
        bool moves = known && other.IsNear(size) && !missedBefore.Contains((thing, size));
        if (!moves && draw(thing, size) is { } drawn)
        {
            latest[thing] = size;
            return exact[(thing, size)] = drawn;
        }
        IsComplete = false;
        if (!known) return null;
        stretch = size.Height / (float)other.Height;
        return cell;
    }

    private void Forget(int page)
    {
        foreach (var (key, cell) in exact)
            if (cell.Page == page)
                exact.Remove(key);
    }
}
