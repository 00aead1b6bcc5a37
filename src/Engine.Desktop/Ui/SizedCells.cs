namespace Velmora.Engine.Desktop;

/// <summary>
/// Remembers where things lie in the atlas, at each size they are shown in. What changes its size from frame to frame is stretched
/// from a near size; once it keeps a size for two frames, it is drawn exactly.
/// </summary>
internal sealed class SizedCells<TThing> where TThing : notnull
{
    private const float MostStretch = 1.35f;

    private readonly Func<TThing, int, int, Cell?> draw;
    private readonly Dictionary<(TThing Thing, int Width, int Height), Cell> exact = [];
    private readonly Dictionary<TThing, (int Width, int Height)> latest = [];
    private HashSet<(TThing, int, int)> missed = [], missedBefore = [];

    /// <summary><paramref name="draw"/> puts a thing of a size into the atlas; null when there is no room in this frame.</summary>
    public SizedCells(AtlasPages pages, Func<TThing, int, int, Cell?> draw)
    {
        this.draw = draw;
        pages.Emptied += Forget;
    }

    public void BeginFrame()
    {
        (missed, missedBefore) = (missedBefore, missed);
        missed.Clear();
    }

    /// <summary>The cell to show a thing with, and by how much it must be stretched.</summary>
    public Cell? Find(TThing thing, int width, int height, out float stretch)
    {
        var key = (thing, width, height);
        stretch = 1;
        if (exact.TryGetValue(key, out var cell)) return cell;

        missed.Add(key);
        if (!missedBefore.Contains(key) && latest.TryGetValue(thing, out var near) && IsNear(near.Width, width) && IsNear(near.Height, height)
            && exact.TryGetValue((thing, near.Width, near.Height), out cell))
        {
            stretch = height / (float)near.Height;
            return cell;
        }
        if (draw(thing, width, height) is not { } drawn) return null;
        latest[thing] = (width, height);
        return exact[key] = drawn;
    }

    private static bool IsNear(int size, int wanted) => size <= wanted * MostStretch && wanted <= size * MostStretch;

    private void Forget(int page)
    {
        foreach (var (key, cell) in exact)
            if (cell.Page == page)
                exact.Remove(key);
    }
}
