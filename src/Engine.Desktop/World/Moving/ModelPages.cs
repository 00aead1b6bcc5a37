using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>The atlas of all moving models. When it is full the page that was not looked at for longest is emptied.</summary>
internal sealed class ModelPages(Gpu gpu) : IDisposable
{
    /// <summary>As large as the largest picture: most games need no second page.</summary>
    public const int Size = ModelPainter.Largest;

    private const int Most = 24;

    private sealed class Page(Gpu gpu)
    {
        public DrawTarget Picture { get; } = new(gpu, Size, Size);
        public Shelves Shelves { get; } = new(Size, Size);
        public int Edition { get; set; }
        public long LastUse { get; set; }
    }

    private readonly List<Page> pages = [];

    /// <summary>Counts the frames; nothing used in the present one is ever thrown away.</summary>
    public long Frame { get; set; }

    public int Count => pages.Count;

    public DrawTarget this[int page] => pages[page].Picture;

    /// <summary>Whether a picture is still there; if so it will stay for this frame.</summary>
    public bool Holds(ModelCell cell)
    {
        var page = pages[cell.Page];
        if (page.Edition != cell.PageEdition) return false;
        page.LastUse = Frame;
        return true;
    }

    /// <summary>
    /// Room for a rectangle of the picture plane, counted from the model's place; in an old picture's room where it fits there. Null
    /// when one frame needs more than there is.
    /// </summary>
    public ModelCell? Place(Vector2 low, Vector2 high, float density, ModelCell? old = null)
    {
        const int Margin = 1;
        float most = MathF.Max(high.X - low.X, high.Y - low.Y);
        density = MathF.Min(density, (ModelPainter.Largest - 2 * Margin - 1) / most);
        low = new Vector2(MathF.Floor(low.X * density), MathF.Floor(low.Y * density)) - new Vector2(Margin);
        int width = (int)(high.X * density - low.X) + Margin + 1, height = (int)(high.Y * density - low.Y) + Margin + 1;
        if (old is { } room && room.Box.Width >= width && room.Box.Height >= height) return room with { Low = low, Density = density };
        return Place(width, height, low, density);
    }

    private ModelCell? Place(int width, int height, Vector2 low, float density)
    {
        for (int i = pages.Count - 1; i >= 0; i--)
            if (pages[i].Shelves.Place(width, height) is var (x, y)) return Take(i, x, y);
        int empty = pages.Count;
        if (empty < Most) pages.Add(new Page(gpu));
        else
        {
            empty = Enumerable.Range(0, Most).MinBy(i => pages[i].LastUse);
            if (pages[empty].LastUse == Frame) return null;
            pages[empty].Shelves.Clear();
            pages[empty].Edition++;
        }
        pages[empty].Picture.Clear();
        return pages[empty].Shelves.Place(width, height) is var (left, top) ? Take(empty, left, top) : null;

        ModelCell Take(int page, int left, int foot)
        {
            pages[page].LastUse = Frame;
            return new ModelCell(page, pages[page].Edition, new PixelBox(left, foot, width, height), low, density);
        }
    }

    public void Dispose()
    {
        foreach (var page in pages) page.Picture.Dispose();
    }
}
