using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// The picture of a scenery at one scale, in squares that are drawn once and kept, so that moving the view is nearly free. What has
/// changed is drawn anew one square at a time, and appears in all squares at once.
/// </summary>
internal sealed class TileSet : IDisposable
{
    /// <summary>Pixels along the side of a usual square, and of the largest.</summary>
    public const int Size = 256;

    /// <summary>Squares kept for each one in view and around it, while the view moves.</summary>
    private const int Kept = 2;

    /// <summary>Seconds for which the view has not moved, after which only those are kept that lie in view and around it.</summary>
    private const double Rest = 5;

    /// <param name="Whole">What lies outside was not lit yet, and may be missing.</param>
    private sealed record Drawing(DrawTarget Picture, PixelBox Whole);

    private sealed class Tile
    {
        public Drawing? Shown, Next;
        public bool IsStale = true;

        /// <summary>That of the set in which it got the picture shown.</summary>
        public int Edition;

        public bool Shows(PixelBox part) => Shown is not null && Shown.Whole.Contains(part);
    }

    private readonly Gpu _gpu;
    private readonly FineBrush _brush;
    private readonly Scenery _scenery;
    private readonly Func<Vector4> _behind;
    private readonly int _margin, _size;
    private readonly Dictionary<(int X, int Y), Tile> _tiles = [];
    private PixelBox? _done;
    private (PixelBox View, double Since) _resting;

    /// <summary>Pictures of squares that are not needed any more: new ones would take longer to make than to draw while the view moves.</summary>
    private readonly Stack<DrawTarget> _spare = [];

    /// <summary>The picture of all squares on which nothing stands.</summary>
    private DrawTarget? _bare;
    private Vector4 _bareColour;

    /// <summary>Where nothing stands it shows what lies behind, which may be clear.</summary>
    /// <param name="margin">Pixels around the view in which squares are drawn ahead.</param>
    /// <param name="size">Pixels along the side of a square.</param>
    public TileSet(Gpu gpu, FineBrush brush, Scenery scenery, float scale, Func<Vector4> behind, int margin, int size = Size)
    {
        _gpu = gpu;
        _brush = brush;
        _scenery = scenery;
        Scale = scale;
        _behind = behind;
        _margin = margin;
        _size = size;
        scenery.Changed += Spoil;
        scenery.Filled += DropAll;
    }

    /// <summary>Pixels for one world unit; all rectangles are counted in such pixels of the picture plane.</summary>
    public float Scale { get; }

    /// <summary>Rises with every visible change.</summary>
    public int Edition { get; private set; }

    /// <summary>The edition in which all pictures were lost.</summary>
    public int Lost { get; private set; }

    /// <summary>Whether there is a picture for all of a view, with nothing missing in it.</summary>
    public bool Covers(PixelBox view) => view == _done || HasAll(view, static (tile, part) => tile.Shows(part));

    /// <summary>The smallest box around all of a view that is not covered; null when there is none.</summary>
    public PixelBox? GapIn(PixelBox view)
    {
        PixelBox? gap = null;
        foreach (var place in Under(view))
        {
            var part = Box(place).Cut(view);
            if (_tiles.GetValueOrDefault(place)?.Shows(part) != true) gap = gap?.With(part) ?? part;
        }
        return gap;
    }

    /// <summary>How many of the squares under a view have a picture with nothing missing in it.</summary>
    public (int Drawn, int All) CountDrawn(PixelBox view)
    {
        var (drawn, all) = (0, 0);
        foreach (var place in Under(view))
        {
            all++;
            if (_tiles.GetValueOrDefault(place)?.Shows(Box(place).Cut(view)) == true) drawn++;
        }
        return (drawn, all);
    }

    /// <summary>Whether that picture shows everything as it stands now.</summary>
    public bool IsFinal(PixelBox view) => view == _done || HasAll(view, static (tile, _) => !tile.IsStale && tile.Next is null);

    /// <summary>Draws one square that is missing or stale, those in view first; false when there is nothing to do at present.</summary>
    /// <param name="around">Also those next to the view, which can wait.</param>
    public bool Improve(PixelBox view, bool around = true)
    {
        var wider = new PixelBox(view.X - _margin, view.Y - _margin, view.Width + 2 * _margin, view.Height + 2 * _margin);
        if (view != _resting.View) _resting = (view, Clock.RealTime);
        else if (Clock.RealTime > _resting.Since + Rest)
        {
            if (_tiles.Count > Under(wider).Count) DropOneBeyond(wider);
            if (_spare.TryPop(out var spare)) spare.Dispose();
        }
        if (view == _done) return false;
        if (Draw(view, missing: true) || Draw(view, missing: false)) return true;
        ShowNext();
        if (!around) return false;
        if (Draw(wider, missing: true) || Draw(wider, missing: false)) return true;
        ShowNext();
        if (HasAll(wider, static (tile, _) => !tile.IsStale) && Covers(view)) _done = view;
        DropFar(wider);
        return false;
    }

    /// <summary>The pictures in a view with their places.</summary>
    /// <param name="partial">Also those in which something is missing.</param>
    /// <param name="since">Only those that have come after this edition.</param>
    public IEnumerable<(PixelBox Place, DrawTarget Picture)> In(PixelBox view, bool partial, int since = -1)
    {
        foreach (var place in Under(view))
        {
            if (_tiles.GetValueOrDefault(place) is not { Shown: { } shown } tile || tile.Edition <= since) continue;
            if (partial || tile.Shows(Box(place).Cut(view))) yield return (Box(place), shown.Picture);
        }
    }

    public void Dispose()
    {
        _scenery.Changed -= Spoil;
        _scenery.Filled -= DropAll;
        DropAll();
        foreach (var spare in _spare) spare.Dispose();
        _bare?.Dispose();
    }

    private bool HasAll(PixelBox view, Func<Tile, PixelBox, bool> test)
    {
        foreach (var place in Under(view))
            if (!_tiles.TryGetValue(place, out var tile) || !test(tile, Box(place).Cut(view))) return false;
        return true;
    }

    /// <summary>Draws the square nearest to the middle of a view that is missing or stale there; false when there is none.</summary>
    private bool Draw(PixelBox view, bool missing)
    {
        Tile? chosen = null;
        var (box, part, least) = (default(PixelBox), default(PixelBox), int.MaxValue);
        foreach (var place in Under(view))
        {
            if (!_tiles.TryGetValue(place, out var tile)) _tiles[place] = tile = new Tile();
            var whole = Box(place);
            if (!tile.IsStale || Away(whole, view) >= least || missing && tile.Shows(whole.Cut(view))) continue;
            // What lies outside the view may still be missing: it spoils the square again when it comes.
            if (!IsLit(whole.Cut(view))) continue;
            (chosen, box, part, least) = (tile, whole, whole.Cut(view), Away(whole, view));
        }
        if (chosen is null) return false;

        var drawing = new Drawing(Draw(box), IsLit(box) ? box : part);
        chosen.IsStale = false;
        if (chosen.Shows(part)) chosen.Next = drawing;
        else Show(chosen, drawing);
        return true;
    }

    private DrawTarget Draw(PixelBox box)
    {
        Vector2 low = box.Low / Scale, high = box.High / Scale;
        var behind = _behind();
        if (_scenery.IsBare(low, high)) return FindBare(behind);
        var picture = _spare.TryPop(out var spare) ? spare : new DrawTarget(_gpu, _size, _size);
        _brush.Begin(_size, _size, behind);
        _scenery.Draw(low, high);
        _brush.End();
        _brush.Put(new PixelBox(0, 0, _size, _size), picture, 0, 0);
        return picture;
    }

    private DrawTarget FindBare(Vector4 colour)
    {
        if (_bare is not null && _bareColour == colour) return _bare;
        _bareColour = colour;
        _bare ??= new DrawTarget(_gpu, _size, _size);
        _bare.Clear(colour);
        return _bare;
    }

    private bool IsLit(PixelBox box) => _scenery.IsLit(box.Low / Scale, box.High / Scale);

    private void Show(Tile tile, Drawing drawing)
    {
        Free(tile.Shown);
        tile.Shown = drawing;
        tile.Edition = ++Edition;
    }

    private void ShowNext()
    {
        foreach (var tile in _tiles.Values)
        {
            if (tile.Next is null) continue;
            Show(tile, tile.Next);
            tile.Next = null;
        }
    }

    /// <summary>What was drawn of a rectangle of the picture plane, in world units, does not hold any more.</summary>
    private void Spoil(Vector2 low, Vector2 high)
    {
        _done = null;
        foreach (var (place, tile) in _tiles)
        {
            var box = Box(place);
            if (box.X > high.X * Scale || box.X + _size < low.X * Scale || box.Y > high.Y * Scale || box.Y + _size < low.Y * Scale) continue;
            tile.IsStale = true;
            Free(tile.Next);
            tile.Next = null;
        }
    }

    private void DropAll()
    {
        foreach (var tile in _tiles.Values) Free(tile);
        _tiles.Clear();
        _done = null;
        Lost = ++Edition;
    }

    private void DropFar(PixelBox view)
    {
        int inView = Under(view).Count;
        if (_tiles.Count <= inView * Kept) return;
        foreach (var place in Farthest(view, _tiles.Count - inView * (Kept + 1) / 2))
        {
            _tiles.Remove(place, out var tile);
            Free(tile!);
        }
    }

    /// <summary>Done frame after frame, so that none takes long.</summary>
    private void DropOneBeyond(PixelBox view)
    {
        foreach (var (place, tile) in _tiles)
        {
            if (Box(place).Meets(view)) continue;
            _tiles.Remove(place);
            Free(tile);
            return;
        }
    }

    private (int X, int Y)[] Farthest(PixelBox view, int count) => [.. _tiles.Keys.OrderByDescending(place => Away(Box(place), view)).Take(count)];

    private static int Away(PixelBox box, PixelBox view) => Math.Max(
        Math.Abs(2 * (box.X - view.X) + box.Width - view.Width), Math.Abs(2 * (box.Y - view.Y) + box.Height - view.Height));

    private void Free(Tile tile)
    {
        Free(tile.Shown);
        Free(tile.Next);
    }

    private void Free(Drawing? drawing)
    {
        if (drawing is not null && drawing.Picture != _bare) _spare.Push(drawing.Picture);
    }

    private PixelBox Box((int X, int Y) place) => new(place.X * _size, place.Y * _size, _size, _size);

    private Squares Under(PixelBox view) =>
        new(Square(view.X), Square(view.Y), Square(view.X + view.Width - 1), Square(view.Y + view.Height - 1));

    private int Square(int pixel) => (int)MathF.Floor(pixel / (float)_size);
}
