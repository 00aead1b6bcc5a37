namespace Velmora.Engine.Desktop;

/// <summary>The size of a picture in the atlas: in pixels, or for letters in steps. The shift is for those that stand between two pixels.</summary>
internal readonly record struct CellSize(int Width, int Height, int Shift = 0)
{
    private const float MostStretch = 1.35f;

    /// <summary>Whether a picture of the one size can stand in for the other for a moment.</summary>
    public bool IsNear(CellSize other) => IsNear(Width, other.Width) && IsNear(Height, other.Height);

    public int Distance(CellSize other) => Math.Abs(Width - other.Width) + Math.Abs(Height - other.Height);

    private static bool IsNear(int a, int b) => a <= b * MostStretch && b <= a * MostStretch;
}

/// <summary>What is seen of a thing that the atlas does not hold in the wanted size.</summary>
internal enum StandIn
{
    /// <summary>A picture of a near size, or the thing is not in sight yet: drawing it may take some frames.</summary>
    Good,

    /// <summary>A picture of a much larger size.</summary>
    Large,

    /// <summary>A picture of a much smaller size, whose pixels can be told apart.</summary>
    Rough,

    None,
}

/// <summary>
/// Remembers where things lie in the atlas, at each size they are shown in. What changes its size from frame to frame is stretched
/// from a near size; once it keeps a size for two frames, it is drawn exactly, a few things in each frame.
/// </summary>
internal sealed class SizedCells<TThing> where TThing : notnull
{
    private readonly AtlasPages _pages;
    private readonly Func<TThing, CellSize, StandIn, Cell?> _draw;
    private readonly int _enough;
    private readonly Dictionary<(TThing Thing, CellSize Size), Cell> _exact = [];
    private readonly Dictionary<TThing, List<CellSize>> _sizes = [];

    /// <summary>Things that are being drawn for later frames.</summary>
    private readonly Dictionary<(TThing Thing, CellSize Size), Cell> _begun = [];

    private HashSet<(TThing, CellSize)> _missed = [], _missedBefore = [];
    private int _drawings;

    /// <param name="draw">Puts a thing of a size into the atlas, and is told what is seen of it meanwhile; null when that has to wait.</param>
    /// <param name="enough">How many things a frame draws. Beyond that it draws only those that nothing can stand in for.</param>
    public SizedCells(AtlasPages pages, Func<TThing, CellSize, StandIn, Cell?> draw, int enough)
    {
        (_pages, _draw, _enough) = (pages, draw, enough);
        pages.Emptied += Forget;
    }

    /// <summary>Everything asked for in this frame was there in its own size.</summary>
    public bool IsComplete { get; private set; }

    /// <summary>The atlas has taken in what other threads have finished.</summary>
    public void BeginFrame()
    {
        foreach (var (key, cell) in _begun)
        {
            if (_pages.IsComing(cell)) continue;
            _begun.Remove(key);
            Add(key.Thing, key.Size, cell);
        }
        (_missed, _missedBefore, _drawings, IsComplete) = (_missedBefore, _missed, 0, true);
        _missed.Clear();
    }

    /// <summary>
    /// Draws a thing before it is needed; true when it did. What was there once is not drawn again, or guesses would push each other out for ever.
    /// </summary>
    public bool Prepare(TThing thing, CellSize size) => !_sizes.ContainsKey(thing) && Begin(thing, size, StandIn.Good);

    /// <summary>The cell to show a thing with, and by how much it must be stretched; exactly 1 when it was made for this size.</summary>
    public Cell? Find(TThing thing, CellSize size, out float stretch)
    {
        stretch = 1;
        if (_exact.TryGetValue((thing, size), out var cell)) return _pages.Hold(cell);

        _missed.Add((thing, size));
        var nearest = Nearest(thing, size);
        if (nearest is { } near) _pages.Hold(_exact[(thing, near)]);
        if (nearest?.IsNear(size) == true)
        {
            if (_drawings < _enough && _missedBefore.Contains((thing, size))) Begin(thing, size, StandIn.Good);
        }
        else if (_pages.IsAhead) Begin(thing, size, StandIn.None);
        else if ((TakeBegun(thing, size) ?? Draw(thing, size, Compare(nearest, size))) is { } drawn)
        {
            Add(thing, size, drawn);
            return _pages.Hold(drawn);
        }
        IsComplete = false;
        // Drawing may have left a rough copy.
        if ((nearest ?? Nearest(thing, size)) is not { } other) return null;
        stretch = size.Height / (float)other.Height;
        return _pages.Hold(_exact[(thing, other)]);
    }

    /// <summary>Notes a thing that has been put into the atlas.</summary>
    public bool Add(TThing thing, CellSize size, Cell cell)
    {
        if (!_exact.TryAdd((thing, size), cell)) return false;
        if (!_sizes.TryGetValue(thing, out var known)) _sizes[thing] = known = [];
        known.Add(size);
        return true;
    }

    /// <summary>Notes a thing that has been put into the atlas, in the place of an older copy.</summary>
    public void Replace(TThing thing, CellSize size, Cell cell)
    {
        if (!Add(thing, size, cell)) _exact[(thing, size)] = cell;
    }

    /// <summary>Has a thing drawn for later frames; false when it is already, or has to wait.</summary>
    private bool Begin(TThing thing, CellSize size, StandIn standIn) =>
        !_begun.ContainsKey((thing, size)) && Draw(thing, size, standIn) is { } cell && _begun.TryAdd((thing, size), cell);

    /// <summary>What was begun for later but is needed now.</summary>
    private Cell? TakeBegun(TThing thing, CellSize size) => _begun.Remove((thing, size), out var cell) ? cell : null;

    private static StandIn Compare(CellSize? shown, CellSize wanted) =>
        shown is not { } other ? StandIn.None : other.Width >= wanted.Width && other.Height >= wanted.Height ? StandIn.Large : StandIn.Rough;

    /// <summary>The nearest size at which a thing lies in the atlas; null when it is not there.</summary>
    private CellSize? Nearest(TThing thing, CellSize size)
    {
        if (!_sizes.TryGetValue(thing, out var known)) return null;
        CellSize? nearest = null;
        foreach (var other in known)
            if (nearest is not { } best || other.Distance(size) < best.Distance(size)) nearest = other;
        return nearest;
    }

    private Cell? Draw(TThing thing, CellSize size, StandIn standIn)
    {
        var cell = _draw(thing, size, standIn);
        if (cell is not null) _drawings++;
        return cell;
    }

    private void Forget(int page)
    {
        foreach (var (key, cell) in _begun)
            if (cell.Page == page) _begun.Remove(key);
        foreach (var (key, cell) in _exact)
        {
            if (cell.Page != page) continue;
            _exact.Remove(key);
            _sizes[key.Thing].Remove(key.Size);
        }
    }
}
