using System.Collections.Concurrent;
using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Draws everything that is not a plate for the atlas: vector drawings, picture files and pictures of models. Other threads bring the last
/// two to the size in which they are shown.
/// </summary>
internal sealed class Pictures : IDisposable
{
    /// <summary>A small copy of a file has so many pixels along a side; that of a model is so many times smaller than its picture.</summary>
    private const int SmallFile = 48, ModelShrink = 4;

    /// <summary>A picture up to this size is fitted within a frame rather than be coarse in it.</summary>
    private const int QuickPixels = 256 * 256;

    private readonly AtlasPages _pages;
    private readonly string _folder;
    private readonly WorldRenderer? _world;

    /// <summary>One size of a picture at a time, so that a growing window does not ask for all that it passes through.</summary>
    private readonly Dictionary<SpriteLook, (Task<SKImage> Work, bool IsAhead)> _coming = [];

    /// <summary>Pictures that other threads made within a frame.</summary>
    private readonly ConcurrentQueue<(SpriteLook Look, SKImage Image)> _made = [];

    /// <summary>The largest quick copy of each file that was read: what the atlas loses while it is shown is back in the same frame.</summary>
    private readonly Dictionary<SpriteLook, SKImage> _spares = [];

    /// <summary>The small copy of these is but a sketch, if there is one.</summary>
    private readonly HashSet<ModelPicture> _sketched = [];

    /// <summary>Pictures that are needed only until the atlas has taken them in.</summary>
    private readonly List<SKImage> _used = [];

    public Pictures(AtlasPages pages, string folder, WorldRenderer? world)
    {
        _pages = pages;
        _folder = folder;
        _world = world;
        Cells = new SizedCells<SpriteLook>(pages, Draw, enough: 4);
    }

    public SizedCells<SpriteLook> Cells { get; }

    /// <summary>Larger pictures are stretched from this many pixels, or they would fill a page of the atlas.</summary>
    public int LargestSide => _pages.Size * 3 / 4;

    /// <summary>Everything asked for in this frame was there in its own size and as it should be.</summary>
    public bool IsComplete => Cells.IsComplete && _sketched.Count == 0;

    /// <summary>Nothing could be drawn of the picture of some model, not even a sketch.</summary>
    public bool HasGaps { get; set; }

    /// <summary>There is no more than a sketch of some model that was asked for ahead.</summary>
    public bool HasSketches { get; set; }

    /// <summary>Some of what was asked for ahead is still being brought to its size.</summary>
    public bool IsPreparing
    {
        get
        {
            foreach (var (_, (_, isAhead)) in _coming)
                if (isAhead) return true;
            return false;
        }
    }

    /// <summary>The right size takes a frame or two; meanwhile a small copy stands in.</summary>
    public void Prepare(SpriteLook look) => Cells.Prepare(look, look is ModelPicture model ? SmallCopy(model) : new CellSize(SmallFile, SmallFile));

    /// <summary>Takes over what other threads have finished.</summary>
    public void BeginFrame()
    {
        Cells.BeginFrame();
        DisposeUsed();
        while (_made.TryDequeue(out var made)) KeepOrLetGo(made.Look, made.Image);
        foreach (var model in _sketched)
        {
            if (_world!.Draw(model) is not { } picture) continue;
            _sketched.Remove(model);
            AddSmallCopy(model, picture);
        }
        foreach (var (look, (work, _)) in _coming)
        {
            if (!work.IsCompleted) continue;
            _coming.Remove(look);
            if (_pages.Put(work.Result) is { } cell) Cells.Add(look, new CellSize(cell.Width, cell.Height), cell);
            KeepOrLetGo(look, work.Result);
        }
    }

    public void Dispose()
    {
        _pages.CompleteAll();
        DisposeUsed();
        foreach (var spare in _spares.Values) spare.Dispose();
    }

    private void DisposeUsed()
    {
        if (_pages.IsDrawing) return;
        foreach (var image in _used) image.Dispose();
        _used.Clear();
    }

    private void KeepOrLetGo(SpriteLook look, SKImage image)
    {
        var spare = _spares.GetValueOrDefault(look);
        bool isBetter = look is PictureFile && image.Width * image.Height <= QuickPixels && image.Width > (spare?.Width ?? 0);
        if (isBetter) _spares[look] = image;
        if ((isBetter ? spare : image) is { } other) _used.Add(other);
    }

    /// <summary>Null when the file must be read for this size.</summary>
    private Cell? DrawSpare(SpriteLook look, CellSize size, StandIn standIn)
    {
        if (!_spares.TryGetValue(look, out var spare)) return null;
        if (spare.Width == size.Width && spare.Height == size.Height) return _pages.Put(spare);
        return standIn == StandIn.None && spare.Width >= size.Width && spare.Height >= size.Height
            ? _pages.Draw(size.Width, size.Height, standIn, Shrunk(spare, size))
            : null;
    }

    private static Action<SKCanvas> Shrunk(SKImage image, CellSize size) => canvas => Shrinking.Draw(canvas, image, size);

    private Cell? Draw(SpriteLook look, CellSize size, StandIn standIn)
    {
        if (look is Drawing drawing) return Draw(drawing, size, standIn);
        if (DrawSpare(look, size, standIn) is { } spare) return spare;
        if (look is PictureFile file) return Bring(file, size, standIn);
        if (look is not ModelPicture model || _world is null) return null;
        if (_world.Draw(model) is not { } picture)
        {
            if (standIn == StandIn.None)
            {
                if (_world.Sketch(model) is { } sketch) AddSmallCopy(model, sketch);
                else HasGaps = true;
            }
            _sketched.Add(model);
            HasSketches |= _pages.IsAhead;
            return null;
        }
        bool canBeCoarse = standIn == StandIn.Rough && picture.Width * picture.Height > QuickPixels;
        return Bring(model, size, canBeCoarse ? StandIn.Large : standIn, picture);
    }

    /// <summary>Another thread brings a picture to its size. Rather than show coarse pixels the frame waits for it.</summary>
    /// <param name="drawn">What was drawn of a model.</param>
    private Cell? Bring(SpriteLook look, CellSize size, StandIn standIn, PackedPicture? drawn = null)
    {
        if (!_pages.IsAhead && standIn is StandIn.Rough or StandIn.None)
            return _pages.Draw(size.Width, size.Height, standIn, DrawAndKeep(look, Make(look, size, drawn)));
        // A picture is asked for in each frame until it has come, so nothing is allocated before this.
        if (!_coming.ContainsKey(look)) _coming[look] = (_pages.Later(Make(look, size, drawn)), _pages.IsAhead);
        return null;
    }

    private Func<SKImage> Make(SpriteLook look, CellSize size, PackedPicture? drawn) =>
        () => drawn is null ? Read((PictureFile)look, size) : Fit((ModelPicture)look, drawn, size);

    private Action<SKCanvas> DrawAndKeep(SpriteLook look, Func<SKImage> make) => canvas =>
    {
        var image = make();
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        _made.Enqueue((look, image));
    };

    private void AddSmallCopy(ModelPicture model, PackedPicture picture)
    {
        var size = SmallCopy(model);
        if (_pages.Draw(size.Width, size.Height, StandIn.None, Fitted(model, picture, size)) is { } cell) Cells.Replace(model, size, cell);
    }

    private static CellSize SmallCopy(ModelPicture model) => new(Math.Max(1, model.Width / ModelShrink), Math.Max(1, model.Height / ModelShrink));

    private Cell? Draw(Drawing drawing, CellSize size, StandIn standIn) =>
        _pages.Draw(size.Width, size.Height, standIn, canvas => Drawings.Paint(canvas, drawing, size.Width, size.Height));

    private SKImage Read(PictureFile file, CellSize size)
    {
        using var surface = Blank(size);
        using var image = SKImage.FromEncodedData(Path.Combine(_folder, file.File + ".webp"));
        if (image is null) Host.Post(() => Journal.Warning($"The picture {file.File} is missing or damaged."));
        else Shrinking.Draw(surface.Canvas, image, size);
        return surface.Snapshot();
    }

    private static SKImage Fit(ModelPicture model, PackedPicture picture, CellSize size)
    {
        using var surface = Blank(size);
        Fitted(model, picture, size)(surface.Canvas);
        return surface.Snapshot();
    }

    private static Action<SKCanvas> Fitted(ModelPicture model, PackedPicture picture, CellSize size) => canvas =>
    {
        using var bitmap = new SKBitmap(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        picture.Unpack(bitmap.GetPixelSpan());
        // So that the image need not copy it.
        bitmap.SetImmutable();
        using var image = SKImage.FromBitmap(bitmap);
        if (model.Radius > 0)
        {
            using var outline = new SKRoundRect(new SKRect(0, 0, size.Width, size.Height), model.Radius * size.Width / model.Width);
            canvas.ClipRoundRect(outline, antialias: true);
        }
        // Its lowest row comes first.
        canvas.Scale(1, -1, 0, size.Height / 2f);
        Shrinking.Draw(canvas, image, size);
    };

    private static SKSurface Blank(CellSize size) =>
        SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
}
