using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>Draws the interface: everything between two views of the world in one call.</summary>
public sealed class UiPainter : IPainter, IDisposable
{
    private readonly Gpu _gpu;
    private readonly WorldRenderer? _world;
    private readonly AtlasPages _pages;
    private readonly GlyphCells _characters;
    private readonly Pictures _pictures;
    private readonly UiBatch _batch;
    private readonly PicturePainter _images;
    private readonly TextPainter _texts;
    private readonly Fades _fades;
    private readonly UiPrograms _programs;
    private readonly Stack<(int First, float? Alpha)> _groups = [];
    private RestingLayer? _layer;
    private int _fading;
    private UiNeeds _needs;
    private Camera? _seenBy;
    private bool _worldIsComplete;

    /// <summary>Something was made ready that only the next frame shows.</summary>
    private bool _isWaiting;

    private DrawTarget _target = null!;

    /// <summary>Something has been drawn into the target in this frame.</summary>
    private bool _isBegun;

    /// <summary>Tells the last picture from others, if it was interface alone.</summary>
    private int? _shown;

    /// <summary>Fonts and pictures come from the content folder; without a world there is only interface.</summary>
    public UiPainter(Gpu gpu, FontTable table, string contentFolder, WorldRenderer? world = null)
    {
        (_gpu, _world) = (gpu, world);
        _pages = new AtlasPages(gpu);
        _characters = new GlyphCells(_pages, new Typefaces(table, Path.Combine(contentFolder, "fonts")));
        _pictures = new Pictures(_pages, Path.Combine(contentFolder, "pictures"), world);
        _batch = new UiBatch(gpu);
        _images = new PicturePainter(_pictures, _batch);
        _texts = new TextPainter(_characters, _batch);
        _fades = new Fades(gpu);
        _programs = new UiPrograms(gpu, _pages);
        _pages.Emptied += _ => _layer?.Forget();
        _pages.Emptied += _ => _fades.Forget();
    }

    /// <summary>Nothing was left out of the last frame or drawn roughly, as it may be while it is still being prepared.</summary>
    public bool IsComplete => !_isWaiting && _worldIsComplete && _characters.Cells.IsComplete && _pictures.IsComplete;

    /// <summary>How much of the world was there, from 0 to 1; at 1 nothing was left out, though its light may still get better.</summary>
    public float WorldProgress { get; private set; }

    public bool HasGaps => _pictures.HasGaps;

    public bool HasSketches => _pictures.HasSketches;

    // Only an opening window asks. Both use plain loops, as LINQ's code for their types would be compiled in the first such frame.
    public bool IsPreparing => _pages.IsPreparing || _pictures.IsPreparing;

    public void Begin(DrawTarget on)
    {
        _target = on;
        _fading = 0;
        _needs = UiNeeds.None;
        _worldIsComplete = true;
        WorldProgress = 1;
        _pages.IsAhead = _isWaiting = false;
        _groups.Clear();
        _batch.Clear();
        _isBegun = false;
        _pages.BeginFrame(_target.Width * _target.Height);
        _characters.Cells.BeginFrame();
        _pictures.BeginFrame();
        _fades.BeginFrame(_target.Width, _target.Height);
        if (!_gpu.IsSoftware || _layer?.Suits(_target) == true) return;
        _layer?.Dispose();
        _layer = new RestingLayer(_gpu, _target.Width, _target.Height);
    }

    public void End()
    {
        BeginTarget();
        Flush(isLast: true);
    }

    /// <summary>Ends the frame, but draws nothing and answers false when it is interface alone and looks as the last one did.</summary>
    public bool EndIfChanged()
    {
        int? picture = _isBegun || !IsComplete ? null : HashCode.Combine(_target.Width, _target.Height, _batch.Fingerprint(), _fades.Fingerprint());
        bool isSame = picture is not null && picture == _shown;
        _shown = picture;
        if (isSame) _fades.Discard();
        else End();
        return !isSame;
    }

    /// <summary>After the end of a frame: other threads begin what it has left for later ones.</summary>
    public void BeginLater() => _pages.BeginLater();

    /// <summary>The next frame is drawn, whatever it looks like.</summary>
    public void ForgetPicture() => _shown = null;

    public void DrawWorld(Camera camera)
    {
        BeginTarget();
        Flush();
        _seenBy = camera;
        if (_world is null) return;
        _world.Draw(camera, _target);
        _worldIsComplete &= _world.IsSettled;
        WorldProgress = MathF.Min(WorldProgress, _world.Progress);
        // The world is filled in while the interface is collected.
        _gpu.Gl.Flush();
    }

    public void DrawSprite(Sprite sprite, in UiPlace place, in SpriteShape shape)
    {
        var frame = FrameOf(place);
        Vector2 low = frame.Along(new Vector2(place.Low.X, place.High.Y)), high = frame.Along(new Vector2(place.High.X, place.Low.Y));
        if (high.X <= low.X || high.Y <= low.Y) return;
        if (sprite.Look is not Plate plate)
        {
            _images.Paint(frame, sprite.Look, low, high, shape);
            return;
        }
        BeginFade(shape.Colour.Alpha);
        PlatePainter.Paint(_batch, frame, plate, low, high, shape);
        EndFade();
    }

    public void DrawText(ReadOnlySpan<PlacedGlyph> glyphs, in UiPlace place, in TextInk ink)
    {
        var frame = FrameOf(place);
        BeginFade(ink.Alpha);
        _texts.Paint(frame, glyphs, ink);
        EndFade();
    }

    /// <summary>Has something ready for the moment when a hidden text or icon is shown; false when nothing was drawn for it.</summary>
    public bool Prepare(Graphic hidden)
    {
        if (hidden is Image { Sprite.Look: PictureFile file }) _pictures.Prepare(file);
        return hidden is TextLabel label && _texts.Prepare(label, _target.Height / Screen.Height);
    }

    /// <summary>Has the picture of a model ready for the moment when it is shown; null until it is drawn.</summary>
    public PackedPicture? Prepare(ModelPicture hidden)
    {
        var picture = _world?.Draw(hidden);
        if (picture is not null) _pictures.Prepare(hidden);
        return picture;
    }

    public void BeginFade(float alpha)
    {
        _groups.Push((_batch.Count, alpha));
        if (alpha < 1) _fading++;
    }

    public void BeginReadying()
    {
        _groups.Push((_batch.Count, _pages.IsAhead ? 1 : null));
        _pages.IsAhead = _isWaiting = true;
        _pictures.HasGaps = _pictures.HasSketches = false;
    }

    public void EndFade()
    {
        var (first, opacity) = _groups.Pop();
        if (opacity is not { } alpha)
        {
            _batch.Remove(first);
            _pages.IsAhead = false;
        }
        else if (alpha < 1)
        {
            _fading--;
            if (!_pages.IsAhead) _fades.Fade(_batch, first, alpha, _fading);
        }
    }

    public void Dispose()
    {
        _layer?.Dispose();
        _programs.Dispose();
        _batch.Dispose();
        _fades.Dispose();
        _pictures.Dispose();
        _pages.Dispose();
    }

    private PixelFrame FrameOf(in UiPlace place)
    {
        float? depth = place.Distance is { } distance && _world?.Depth is not null ? DepthAt(_seenBy!.Pose, distance) : null;
        // What the world cannot cover need not look at its depth, but a group must stay together.
        if (_groups.Count == 0 && depth.HasValue != _needs.HasFlag(UiNeeds.Depth)) Flush();
        if (depth.HasValue) _needs |= UiNeeds.Depth;
        return new PixelFrame(place, _target.Height / Screen.Height, _target.Height) { Depth = depth ?? PixelFrame.InFront };
    }

    private static float DepthAt(Pose camera, float distance) => new Look(camera.Rotation).Depth(camera.Position + camera.Forward * distance) * 2 - 1;

    private void BeginTarget()
    {
        if (!_isBegun) _target.Clear(new Vector4(0, 0, 0, 1));
        _isBegun = true;
    }

    /// <param name="isLast">These pieces lie over all others; most of them rest.</param>
    private void Flush(bool isLast = false)
    {
        var wanted = _needs;
        _needs = UiNeeds.None;
        if (_batch.Count == 0) return;

        BeginTarget();
        var gl = _gpu.Gl;
        gl.DrawOver();
        _pages.Complete();
        var blending = _batch.NeedsBlending ? UiNeeds.Blending : UiNeeds.None;
        int faded = 0;
        if (_fades.Any)
        {
            faded = _fades.Draw(_programs, blending);
            wanted |= UiNeeds.Fades;
        }
        if (wanted.HasFlag(UiNeeds.Depth)) _world!.Depth!.Bind(UiPrograms.DepthUnit);
        else if (isLast && _layer is not null)
        {
            _layer.Draw(_batch, faded, _programs, wanted, _target);
            return;
        }
        _target.Bind();
        _batch.Draw(_programs.For(_target, wanted | blending), _programs.ForEven(_target));
    }
}
