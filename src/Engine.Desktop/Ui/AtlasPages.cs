using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>A rectangle of the atlas that holds one picture; the offset leads from where the picture is put to its upper left corner.</summary>
internal readonly record struct Cell(int Page, int X, int Y, int Width, int Height)
{
    public Vector2 Offset { get; init; }
}

/// <summary>
/// The texture that all glyphs and pictures of the interface share. Its pages are filled in turn, and the page after the current one is
/// empty when a frame begins. A frame that needs more empties others, but none whose pictures it has yet to draw.
/// </summary>
internal sealed unsafe class AtlasPages : IDisposable
{
    /// <summary>Small windows have room for what all hidden ones will show, so that these open at once.</summary>
    private const int SmallPage = 1024, SmallPages = 10, LargePage = 2048, LargePages = 4;

    /// <summary>Up to so many pixels of the window, small pages do.</summary>
    private const int SmallWindow = 1_000_000;

    /// <summary>So many rows of the next page are wiped in a frame.</summary>
    private const int RowsAFrame = 128;

    /// <summary>So long does a frame take in what can wait: there is something good to be seen instead, or it is for hidden windows.</summary>
    private static readonly TimeSpan LongestIntake = TimeSpan.FromMilliseconds(1);

    private readonly record struct Drawing(Cell Cell, Task<SKBitmap> Paper, bool IsAhead);

    private readonly Gpu _gpu;
    private readonly GL _gl;
    private readonly uint _texture;

    /// <summary>What other threads draw for the frame under way, and for later ones.</summary>
    private readonly List<Drawing> _coming = [], _later = [];

    private readonly List<Task> _waiting = [];

    private Shelves[] _pages = [];

    /// <summary>How many rows of each page, from the first on, still hold what was there before.</summary>
    private int[] _unwiped = [];

    private int _current;

    /// <summary>The pages with pictures that have yet to be drawn in the frame under way.</summary>
    private bool[] _held = [];

    public AtlasPages(Gpu gpu)
    {
        (_gpu, _gl) = (gpu, gpu.Gl);
        _texture = _gl.GenTexture();
        Bind();
        foreach (var (parameter, value) in new[]
                 {
                     (TextureParameterName.TextureMinFilter, (int)GLEnum.Linear), (TextureParameterName.TextureMagFilter, (int)GLEnum.Linear),
                     (TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge), (TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge),
                     (TextureParameterName.TextureMaxLevel, 0),
                 })
            _gl.TexParameter(TextureTarget.Texture2DArray, parameter, value);
    }

    /// <summary>Tells the number of a page whose pictures are gone.</summary>
    public event Action<int>? Emptied;

    /// <summary>What is asked for now will only be seen in a later frame.</summary>
    public bool IsAhead { get; set; }

    /// <summary>Some of what was asked for ahead is still being drawn.</summary>
    public bool IsPreparing
    {
        get
        {
            foreach (var drawing in _later)
                if (drawing.IsAhead) return true;
            return false;
        }
    }

    /// <summary>Something is still being drawn.</summary>
    public bool IsDrawing => _coming.Count + _later.Count > 0;

    /// <summary>Width and height of a page.</summary>
    public int Size { get; private set; }

    /// <summary>Empties the next page, little by little, for what a coming frame may need: in the middle of it that would take longer.</summary>
    public void BeginFrame(int windowPixels)
    {
        Complete();
        long start = Stopwatch.GetTimestamp();
        for (int i = _later.Count - 1; i >= 0; i--)
            if (_later[i].Paper.IsCompleted && (_later[i].IsAhead || Stopwatch.GetElapsedTime(start) < LongestIntake)) TakeIn(i);
        var (size, count) = windowPixels > SmallWindow ? (LargePage, LargePages) : (SmallPage, SmallPages);
        if (size != Size)
        {
            TakeIn(_later);
            Allocate(size, count);
        }
        MakeEmpty((_current + 1) % count, RowsAFrame);
    }

    /// <summary>The frame under way shows this cell, so nothing else takes its room until that is drawn.</summary>
    public Cell Hold(Cell cell)
    {
        if (cell.Width == 0) return cell;
        _held[cell.Page] = true;
        if (!IsAhead && FindLater(cell) is >= 0 and var place) TakeIn(place);
        return cell;
    }

    /// <summary>Whether another thread still draws this cell.</summary>
    public bool IsComing(Cell cell) => FindLater(cell) >= 0;

    /// <summary>
    /// Keeps what another thread draws on a clear canvas of this size, and disposes what it has <paramref name="used"/>; null when one
    /// frame asks for more than all pages hold. Where there is a good stand-in no frame waits for the cell: see <see cref="IsComing"/>.
    /// </summary>
    public Cell? Draw(int width, int height, StandIn standIn, Action<SKCanvas> draw, IDisposable? used = null)
    {
        var placed = Place(width, height);
        if (placed is not { } cell) used?.Dispose();
        else if (IsAhead || standIn == StandIn.Good) _later.Add(new Drawing(cell, Later(() => Paint(cell, draw, used)), IsAhead));
        else _coming.Add(new Drawing(cell, Task.Run(() => Paint(cell, draw, used)), IsAhead));
        return placed;
    }

    /// <summary>Work for later frames, which another thread begins when the one under way is drawn.</summary>
    public Task<T> Later<T>(Func<T> work)
    {
        var task = new Task<T>(work);
        _waiting.Add(task);
        return task;
    }

    /// <summary>The frame has ended. A software renderer needs all processors for it, so other threads begin nothing else before.</summary>
    public void BeginLater()
    {
        if (_waiting.Count == 0) return;
        if (_gpu.IsSoftware) _gl.Finish();
        foreach (var task in _waiting)
            if (task.Status == TaskStatus.Created) task.Start();
        _waiting.Clear();
    }

    /// <summary>Takes in a picture that is finished; null when one frame asks for more than all pages hold.</summary>
    public Cell? Put(SKImage picture)
    {
        if (Place(picture.Width, picture.Height) is not { } cell) return null;
        using var pixels = picture.PeekPixels();
        Write(cell, pixels.GetPixels());
        return cell;
    }

    /// <summary>Waits for what this frame needs, takes it in, and lets shaders read the atlas. What comes after that may take its room.</summary>
    public void Complete()
    {
        TakeIn(_coming);
        Bind();
        Array.Clear(_held);
    }

    /// <summary>Waits for all that is being drawn, also for later frames, and takes it in.</summary>
    public void CompleteAll()
    {
        Complete();
        TakeIn(_later);
    }

    public void Dispose()
    {
        CompleteAll();
        _gl.DeleteTexture(_texture);
    }

    private int FindLater(Cell cell)
    {
        for (int i = 0; i < _later.Count; i++)
            if (_later[i].Cell is var other && (other.Page, other.X, other.Y) == (cell.Page, cell.X, cell.Y)) return i;
        return -1;
    }

    /// <summary>Waits for one of those that were to come later.</summary>
    private void TakeIn(int later)
    {
        TakeIn(_later[later]);
        _later.RemoveAt(later);
    }

    private void TakeIn(List<Drawing> drawn)
    {
        foreach (var drawing in drawn) TakeIn(drawing);
        drawn.Clear();
    }

    /// <summary>Waits only for those that lie on one page.</summary>
    private void TakeIn(List<Drawing> drawn, int page)
    {
        for (int i = drawn.Count - 1; i >= 0; i--)
        {
            if (drawn[i].Cell.Page != page) continue;
            TakeIn(drawn[i]);
            drawn.RemoveAt(i);
        }
    }

    private void TakeIn(Drawing drawing)
    {
        if (drawing.Paper.Status == TaskStatus.Created) drawing.Paper.RunSynchronously();
        using var paper = drawing.Paper.Result;
        Write(drawing.Cell, paper.GetPixels());
    }

    private void Write(Cell cell, nint pixels)
    {
        Bind();
        _gl.TexSubImage3D(TextureTarget.Texture2DArray, 0, cell.X, cell.Y, cell.Page, (uint)cell.Width, (uint)cell.Height, 1,
            PixelFormat.Rgba, PixelType.UnsignedByte, (void*)pixels);
    }

    private static SKBitmap Paint(Cell cell, Action<SKCanvas> draw, IDisposable? used)
    {
        var paper = new SKBitmap(cell.Width, cell.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(paper);
        canvas.Clear(SKColors.Transparent);
        using (used) draw(canvas);
        return paper;
    }

    private void Bind()
    {
        _gl.ActiveTexture(TextureUnit.Texture0);
        _gl.BindTexture(TextureTarget.Texture2DArray, _texture);
    }

    private void Allocate(int size, int count)
    {
        for (int page = 0; page < _pages.Length; page++) Empty(page);
        (Size, _current) = (size, 0);
        _pages = [.. Enumerable.Range(0, count).Select(_ => new Shelves(size, size))];
        _held = new bool[count];
        Bind();
        _gl.TexImage3D(TextureTarget.Texture2DArray, 0, InternalFormat.Rgba8, (uint)size, (uint)size, (uint)count, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, null);
        _unwiped = [.. Enumerable.Repeat(size, count)];
        Wipe(_current, size);
    }

    /// <summary>
    /// Old pictures, or whatever a new page holds, would stay in the gaps between the new ones and shine into those that are drawn turned or
    /// stretched.
    /// </summary>
    private void Wipe(int page, int rows)
    {
        // In strips, as fresh memory is dear.
        const int Rows = 64;
        int end = _unwiped[page], begin = Math.Max(0, end - rows);
        if (begin == end) return;
        void* nothing = NativeMemory.AllocZeroed((nuint)(Size * Rows), sizeof(uint));
        Bind();
        for (int row = begin; row < end; row += Rows)
            _gl.TexSubImage3D(TextureTarget.Texture2DArray, 0, 0, row, page, (uint)Size, Rows, 1, PixelFormat.Rgba, PixelType.UnsignedByte, nothing);
        NativeMemory.Free(nothing);
        _unwiped[page] = begin;
    }

    private void Empty(int page)
    {
        _pages[page].Clear();
        Emptied?.Invoke(page);
    }

    private Cell? Place(int width, int height)
    {
        if (width > Size || height > Size) return null;
        if (PlaceOnCurrent(width, height) is { } cell) return cell;
        for (int step = 1; step < _pages.Length; step++)
        {
            int page = (_current + step) % _pages.Length;
            if (_held[page]) continue;
            MakeEmpty(page, Size);
            _current = page;
            return PlaceOnCurrent(width, height);
        }
        return null;
    }

    private Cell? PlaceOnCurrent(int width, int height) =>
        _pages[_current].Place(width, height) is var (x, y) ? new Cell(_current, x, y, width, height) : null;

    /// <param name="rows">How many of them are wiped now. Nothing is put there before all are.</param>
    private void MakeEmpty(int page, int rows)
    {
        if (!_pages[page].IsEmpty)
        {
            // What is still being drawn for it would arrive among the new pictures.
            TakeIn(_coming, page);
            TakeIn(_later, page);
            Empty(page);
            _unwiped[page] = Size;
        }
        Wipe(page, rows);
    }
}
