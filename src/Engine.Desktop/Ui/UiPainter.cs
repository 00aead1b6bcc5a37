using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>Draws the interface: everything between two views of the world in one call.</summary>
public sealed class UiPainter : IPainter, IDisposable
{
    private readonly Gpu gpu;
    private readonly WorldRenderer? world;
    private readonly AtlasPages pages;
    private readonly GlyphCells characters;
    private readonly Pictures pictures;
    private readonly UiBatch batch;
    private readonly PicturePainter images;
    private readonly TextPainter texts;
    private readonly Fades fades;
    private readonly UiPrograms programs;
    private readonly Stack<(int First, float? Alpha)> groups = [];
    private RestingLayer? layer;
    private int fading;
    private UiNeeds needs;
    private Camera? seenBy;
    private bool worldIsComplete;

    /// <summary>Something was made ready that only the next frame shows.</summary>
    private bool isWaiting;

    private DrawTarget target = null!;

    /// <summary>Something has been drawn into the target in this frame.</summary>
    private bool isBegun;

    /// <summary>Tells the last picture from others, if it was interface alone.</summary>
    private int? shown;

    /// <summary>Fonts and pictures come from the content folder; without a world there is only interface.</summary>
    public UiPainter(Gpu gpu, FontTable table, string contentFolder, WorldRenderer? world = null)
    {
        (this.gpu, this.world) = (gpu, world);
        pages = new AtlasPages(gpu);
        characters = new GlyphCells(pages, new Typefaces(table, Path.Combine(contentFolder, "fonts")));
        pictures = new Pictures(pages, Path.Combine(contentFolder, "pictures"), world);
        batch = new UiBatch(gpu);
        images = new PicturePainter(pictures, batch);
        texts = new TextPainter(characters, batch);
        fades = new Fades(gpu);
        programs = new UiPrograms(gpu, pages);
        pages.Emptied += _ => layer?.Forget();
        pages.Emptied += _ => fades.Forget();
    }

    /// <summary>Nothing was left out of the last frame or drawn roughly, as it may be while it is still being prepared.</summary>
    public bool IsComplete => !isWaiting && worldIsComplete && characters.Cells.IsComplete && pictures.IsComplete;

    /// <summary>Nothing was left out of the world, though its light may still get better.</summary>
    public bool IsWorldPresentable { get; private set; }

    public bool HasGaps => pictures.HasGaps;

    public void Begin(DrawTarget on)
    {
        target = on;
        fading = 0;
        needs = UiNeeds.None;
        worldIsComplete = IsWorldPresentable = true;
        pages.IsAhead = isWaiting = false;
        groups.Clear();
        batch.Clear();
        isBegun = false;
        pages.BeginFrame(target.Width * target.Height);
        characters.Cells.BeginFrame();
        pictures.BeginFrame();
        fades.BeginFrame(target.Width, target.Height);
        if (!gpu.IsSoftware || layer?.Suits(target) == true) return;
        layer?.Dispose();
        layer = new RestingLayer(gpu, target.Width, target.Height);
    }

    public void End()
    {
        BeginTarget();
        Flush(isLast: true);
    }

    /// <summary>Ends the frame, but draws nothing and answers false when it is interface alone and looks as the last one did.</summary>
    public bool EndIfChanged()
    {
        int? picture = isBegun || !IsComplete ? null : HashCode.Combine(target.Width, target.Height, batch.Fingerprint(), fades.Fingerprint());
        bool isSame = picture is not null && picture == shown;
        shown = picture;
        if (isSame) fades.Discard();
        else End();
        return !isSame;
    }

    /// <summary>The next frame is drawn, whatever it looks like.</summary>
    public void ForgetPicture() => shown = null;

    public void DrawWorld(Camera camera)
    {
        BeginTarget();
        Flush();
        seenBy = camera;
        if (world is null) return;
        world.Draw(camera, target);
        worldIsComplete &= world.IsSettled;
        IsWorldPresentable &= world.IsPresentable;
        // The world is filled in while the interface is collected.
        gpu.Gl.Flush();
    }

    public void DrawSprite(Sprite sprite, in UiPlace place, in SpriteShape shape)
    {
        var frame = FrameOf(place);
        Vector2 low = frame.Along(new Vector2(place.Low.X, place.High.Y)), high = frame.Along(new Vector2(place.High.X, place.Low.Y));
        if (high.X <= low.X || high.Y <= low.Y) return;
        if (sprite.Look is not Plate plate)
        {
            images.Paint(frame, sprite.Look, low, high, shape);
            return;
        }
        BeginFade(shape.Colour.Alpha);
        PlatePainter.Paint(batch, frame, plate, low, high, shape);
        EndFade();
    }

    public void DrawText(ReadOnlySpan<PlacedGlyph> glyphs, in UiPlace place, in TextInk ink)
    {
        var frame = FrameOf(place);
        BeginFade(ink.Alpha);
        texts.Paint(frame, glyphs, ink);
        EndFade();
    }

    /// <summary>Has something ready for the moment when a hidden text or icon is shown; false when nothing was drawn for it.</summary>
    public bool Prepare(Graphic hidden)
    {
        if (hidden is Image { Sprite.Look: PictureFile file }) pictures.Prepare(file);
        return hidden is TextLabel label && texts.Prepare(label, target.Height / Screen.Height);
    }

    /// <summary>The same for the picture of a model; null until that is drawn.</summary>
    public PackedPicture? Prepare(ModelPicture hidden)
    {
        var picture = world?.Draw(hidden);
        if (picture is not null) pictures.Prepare(hidden);
        return picture;
    }

    public void BeginFade(float alpha)
    {
        groups.Push((batch.Count, alpha));
        if (alpha < 1) fading++;
    }

    public void BeginReadying()
    {
        groups.Push((batch.Count, pages.IsAhead ? 1 : null));
        pages.IsAhead = isWaiting = true;
        pictures.HasGaps = false;
    }

    public void EndFade()
    {
        var (first, opacity) = groups.Pop();
        if (opacity is not { } alpha)
        {
            batch.Remove(first);
            pages.IsAhead = false;
        }
        else if (alpha < 1)
        {
            fading--;
            if (!pages.IsAhead) fades.Fade(batch, first, alpha, fading);
        }
    }

    public void Dispose()
    {
        layer?.Dispose();
        programs.Dispose();
        batch.Dispose();
        fades.Dispose();
        pictures.Dispose();
        pages.Dispose();
    }

    private PixelFrame FrameOf(in UiPlace place)
    {
        float? depth = place.Distance is { } distance && world?.Depth is not null ? DepthAt(seenBy!.Pose, distance) : null;
        // What the world cannot cover need not look at its depth, but a group must stay together.
        if (groups.Count == 0 && depth.HasValue != needs.HasFlag(UiNeeds.Depth)) Flush();
        if (depth.HasValue) needs |= UiNeeds.Depth;
        return new PixelFrame(place, target.Height / Screen.Height, target.Height) { Depth = depth ?? PixelFrame.InFront };
    }

    private static float DepthAt(Pose camera, float distance) => new Look(camera.Rotation).Depth(camera.Position + camera.Forward * distance) * 2 - 1;

    private void BeginTarget()
    {
        if (!isBegun) target.Clear(new Vector4(0, 0, 0, 1));
        isBegun = true;
    }

    /// <param name="isLast">These pieces lie over all others; most of them rest.</param>
    private void Flush(bool isLast = false)
    {
        var wanted = needs;
        needs = UiNeeds.None;
        if (batch.Count == 0) return;

        BeginTarget();
        var gl = gpu.Gl;
        gl.DrawOver();
        pages.Complete();
        var blending = batch.NeedsBlending ? UiNeeds.Blending : UiNeeds.None;
        int faded = 0;
        if (fades.Any)
        {
            faded = fades.Draw(programs, blending);
            wanted |= UiNeeds.Fades;
        }
        if (wanted.HasFlag(UiNeeds.Depth)) world!.Depth!.Bind(UiPrograms.DepthUnit);
        else if (isLast && layer is not null)
        {
            layer.Draw(batch, faded, programs, wanted, target);
            return;
        }
        target.Bind();
        batch.Draw(programs.For(target, wanted | blending), programs.ForEven(target));
    }
}
