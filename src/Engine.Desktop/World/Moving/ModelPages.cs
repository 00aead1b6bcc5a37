using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// The atlas of all moving models: one picture of a few pages, which are emptied in turn. Shared poses come fastest, so they have a page to
/// themselves. The picture grows by a row of pages only when one frame shows too much for those there are: a row takes much memory, and
/// longer than many frames.
/// </summary>
internal sealed class ModelPages(Gpu gpu) : IDisposable
{
    /// <summary>A page is as large as the largest picture.</summary>
    public const int Size = ModelPainter.Largest;

    private const int Fewest = 3, Most = 15, PagesInARow = 2, FirstRows = (Fewest + 1) / PagesInARow;

    /// <summary>
    /// Models reach so little before and behind their own place that their depth is fine enough in half the memory when it is stretched so
    /// many times.
    /// </summary>
    public const int Steepness = 8;

    /// <summary>The share of all pages that one frame may show: what is shown of a page has to be drawn anew when it is emptied.</summary>
    private const float MostShown = .5f;

    /// <summary>A picture takes an old room that is at most this many times as large as it needs.</summary>
    private const int MostWaste = 4;

    /// <summary>Rooms that are kept for others to move in.</summary>
    private const int MostVacant = 256;

    private sealed class Page(int number)
    {
        public PixelBox Box { get; } = new(number % PagesInARow * Size, number / PagesInARow * Size, Size, Size);
        public Shelves Shelves { get; } = new(Size, Size);
        public int Number => number;

        /// <summary>No two pages ever have the same.</summary>
        public int Edition { get; set; }

        /// <summary>In which frame it was emptied last, and its edition until then.</summary>
        public (long Frame, int Edition) Emptied { get; set; }

        public long LastUse { get; set; }
    }

    private readonly List<Page> _pages = [];

    /// <summary>The oldest comes first. The last is empty when a frame begins, so that it has room for all that may look different.</summary>
    private readonly List<Page> _common = [];

    private readonly List<ModelCell> _vacant = [];

    /// <summary>The pictures that the frame under way shows, by their numbers.</summary>
    private readonly HashSet<ulong> _shown = [];

    private Page? _forPoses;
    private bool _arePosesFull, _areCrowded;
    private long _shownPixels;
    private int _editions;
    private ulong _measured;

    /// <summary>Shared poses were thrown away.</summary>
    public event Action? PosesEmptied;

    /// <summary>Counts the frames; nothing used in the present one is ever thrown away.</summary>
    public long Frame { get; private set; }

    public DrawTarget Picture { get; private set; } = NewPicture(gpu, FirstRows);

    public void BeginFrame()
    {
        Frame++;
        if (_arePosesFull)
        {
            Empty(_forPoses!);
            PosesEmptied?.Invoke();
        }
        _arePosesFull = false;
        _areCrowded = _shownPixels > MostShown * (Math.Max(_common.Count, Fewest) - 1) * Size * Size;
        _shownPixels = 0;
        _shown.Clear();
        if (_common.Count >= Fewest && !_common[^1].Shelves.IsEmpty) BeginPage(_common[0]);
    }

    /// <summary>Whether a picture is still there; if so it will stay for this frame.</summary>
    public bool Holds(ModelCell cell)
    {
        if (!IsCurrent(cell)) return false;
        _pages[cell.Page].LastUse = Frame;
        if (_shown.Add(cell.Number)) _shownPixels += cell.Room.Width * cell.Room.Height;
        return true;
    }

    /// <summary>Whether a picture is still there, without keeping it.</summary>
    public bool IsCurrent(ModelCell cell) => cell.Page < _pages.Count && _pages[cell.Page].Edition == cell.PageEdition;

    /// <summary>Whether a picture was there until this frame, whose page has been emptied.</summary>
    public bool HasJustLost(ModelCell cell) => cell.Page < _pages.Count && _pages[cell.Page] is var page && page.Emptied == (Frame, cell.PageEdition);

    /// <summary>
    /// Room for a rectangle of the picture plane, counted from the model's place; in an old picture's room where it fits there, which is
    /// given up otherwise. Null when one frame needs more than there is.
    /// </summary>
    public ModelCell? Place(Vector2 low, Vector2 high, float density, ModelCell? old = null)
    {
        var wanted = Measure(low, high, density);
        if (old is { } room && Suits(room, wanted) && Holds(room)) return MoveIn(room, wanted);

        // What turns grows wider and higher by turns: a room that is both ends the moving.
        if (old is { Room: var box } && box.Width * box.Height <= wanted.Box.Width * wanted.Box.Height * MostWaste / 2)
            wanted = wanted with { Room = new PixelBox(0, 0, Math.Max(box.Width, wanted.Box.Width), Math.Max(box.Height, wanted.Box.Height)) };
        var found = TakeVacant(wanted) ?? TakeNew(wanted);
        if (found is not null && old is { } left) GiveUp(left);
        return found;
    }

    /// <summary>Room for a shared pose; null while there is none, until the next frame.</summary>
    public ModelCell? PlacePose(Vector2 low, Vector2 high, float density)
    {
        var wanted = Measure(low, high, density);
        var cell = Take(_forPoses ??= AddPage(), wanted);
        _arePosesFull |= cell is null;
        return cell;
    }

    /// <summary>This picture is not shown any more.</summary>
    public void GiveUp(ModelCell room)
    {
        if (_vacant.Count == MostVacant) _vacant.RemoveAt(0);
        _vacant.Add(room);
    }

    /// <summary>Throws everything away, and is small again.</summary>
    public void Clear()
    {
        _pages.Clear();
        _common.Clear();
        _forPoses = null;
        _vacant.Clear();
        _arePosesFull = false;
        PosesEmptied?.Invoke();
        Picture.Dispose();
        Picture = NewPicture(gpu, FirstRows);
    }

    public void Dispose() => Picture.Dispose();

    private static DrawTarget NewPicture(Gpu gpu, int rows) => new(gpu, PagesInARow * Size, rows * Size, PixelKind.ShortDepth);

    /// <summary>A cell that has its size but no place yet.</summary>
    private ModelCell Measure(Vector2 low, Vector2 high, float density)
    {
        const int Margin = ModelCell.Margin;
        float most = MathF.Max(high.X - low.X, high.Y - low.Y);
        density = MathF.Min(density, (ModelPainter.Largest - 2 * Margin - 1) / most);
        low = new Vector2(MathF.Floor(low.X * density), MathF.Floor(low.Y * density)) - new Vector2(Margin);
        int width = (int)(high.X * density - low.X) + Margin + 1, height = (int)(high.Y * density - low.Y) + Margin + 1;
        var box = new PixelBox(0, 0, width, height);
        return new ModelCell(0, 0, box, low, density) { Room = box, Number = ++_measured };
    }

    private static bool Suits(ModelCell room, ModelCell wanted) => room.Room.Width >= wanted.Room.Width && room.Room.Height >= wanted.Room.Height
        && room.Room.Width * room.Room.Height <= wanted.Room.Width * wanted.Room.Height * MostWaste;

    private static ModelCell MoveIn(ModelCell room, ModelCell wanted) =>
        room with { Box = wanted.Box with { X = room.Room.X, Y = room.Room.Y }, Low = wanted.Low, Density = wanted.Density, Number = wanted.Number };

    private ModelCell? TakeVacant(ModelCell wanted)
    {
        for (int i = _vacant.Count - 1; i >= 0; i--)
        {
            var room = _vacant[i];
            if (!Suits(room, wanted)) continue;
            _vacant.RemoveAt(i);
            if (Holds(room)) return MoveIn(room, wanted);
        }
        return null;
    }

    private ModelCell? TakeNew(ModelCell wanted)
    {
        foreach (var page in _common)
            if (Take(page, wanted) is { } cell) return cell;
        return BeginPage(_common.MinBy(static page => page.LastUse)) is { } next ? Take(next, wanted) : null;
    }

    /// <summary>
    /// The next page to be filled: a new one where there are too few, else an old one; null when the frame under way needs all there can be.
    /// </summary>
    private Page? BeginPage(Page? old)
    {
        bool isNew = _common.Count < Fewest || _areCrowded || old!.LastUse == Frame;
        if (isNew && _common.Count < Most) _common.Add(AddPage());
        else if (old!.LastUse == Frame) return null;
        else
        {
            _common.Remove(old);
            _common.Add(Empty(old));
        }
        return _common[^1];
    }

    private ModelCell? Take(Page page, ModelCell wanted)
    {
        if (page.Shelves.Place(wanted.Room.Width, wanted.Room.Height) is not var (x, y)) return null;
        page.LastUse = Frame;
        var room = wanted.Room with { X = page.Box.X + x, Y = page.Box.Y + y };
        return MoveIn(wanted with { Page = page.Number, PageEdition = page.Edition, Room = room }, wanted);
    }

    private Page AddPage()
    {
        var page = new Page(_pages.Count);
        if (page.Box.Y >= Picture.Height) Grow();
        Empty(page);
        _pages.Add(page);
        return page;
    }

    private void Grow()
    {
        using var old = Picture;
        Picture = NewPicture(gpu, old.Height / Size + 1);
        old.CopyTo(Picture, old.Whole, old.Whole, depth: true);
    }

    private Page Empty(Page page)
    {
        page.Shelves.Clear();
        page.Emptied = (Frame, page.Edition);
        page.Edition = ++_editions;
        Picture.Clear(page.Box);
        return page;
    }
}
