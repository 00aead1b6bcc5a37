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
    private readonly TextPainter texts;
    private readonly Fades fades;
    private readonly Dictionary<UiNeeds, ShaderProgram> programs = [];
    private readonly ShaderProgram evenProgram;
    private readonly Stack<(int First, float Alpha)> groups = [];
    private int fading;
    private UiNeeds needs;
    private Camera? seenBy;
    private bool worldIsComplete;
    private DrawTarget target = null!;

    /// <summary>Fonts and pictures come from the content folder; without a world there is only interface.</summary>
    public UiPainter(Gpu gpu, FontTable table, string contentFolder, WorldRenderer? world = null)
    {
        (this.gpu, this.world) = (gpu, world);
        pages = new AtlasPages(gpu);
        characters = new GlyphCells(pages, new Typefaces(table, Path.Combine(contentFolder, "fonts")));
        pictures = new Pictures(pages, Path.Combine(contentFolder, "pictures"), world is null ? null : world.Draw);
        batch = new UiBatch(gpu);
        texts = new TextPainter(characters, batch);
        fades = new Fades(gpu);
        evenProgram = UiShader.BuildEven(gpu);
    }

    /// <summary>Nothing was left out of the last frame or drawn roughly, as it may be while it is still being prepared.</summary>
    public bool IsComplete => worldIsComplete && characters.Cells.IsComplete && pictures.Cells.IsComplete;

    public void Begin(DrawTarget on)
    {
        (target, fading, needs, worldIsComplete) = (on, 0, UiNeeds.None, true);
        groups.Clear();
        batch.Remove(0);
        target.Clear(new Vector4(0, 0, 0, 1));
        pages.BeginFrame(target.Height);
        characters.Cells.BeginFrame();
        pictures.Cells.BeginFrame();
        fades.BeginFrame(target.Width, target.Height);
    }

    public void End() => Flush();

    public void DrawWorld(Camera camera)
    {
        Flush();
        seenBy = camera;
        if (world is null) return;
        world.Draw(camera, target);
        worldIsComplete &= world.IsSettled;
    }

    public void DrawSprite(Sprite sprite, in UiPlace place, in SpriteShape shape)
    {
        var frame = FrameOf(place);
        Vector2 low = frame.Along(new Vector2(place.Low.X, place.High.Y)), high = frame.Along(new Vector2(place.High.X, place.Low.Y));
        if (high.X <= low.X || high.Y <= low.Y) return;
        if (sprite.Look is Plate plate) DrawPlate(plate, frame, low, high, shape);
        else DrawPicture(sprite.Look, frame with { Filling = Filling.Of(shape, frame, low, high) }, low, high, shape);
    }

    public void DrawText(ReadOnlySpan<PlacedGlyph> glyphs, in UiPlace place, in TextInk ink)
    {
        var frame = FrameOf(place);
        BeginFade(ink.Alpha);
        texts.Paint(frame, glyphs, ink);
        EndFade();
    }

    public void BeginFade(float alpha)
    {
        groups.Push((batch.Count, alpha));
        if (alpha < 1) fading++;
    }

    public void EndFade()
    {
        var (first, alpha) = groups.Pop();
        if (alpha < 1) fades.Fade(batch, first, alpha, --fading);
    }

    public void Dispose()
    {
        foreach (var program in programs.Values) program.Dispose();
        evenProgram.Dispose();
        batch.Dispose();
        fades.Dispose();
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

    private void DrawPlate(Plate plate, PixelFrame frame, Vector2 low, Vector2 high, in SpriteShape shape)
    {
        float length = (high.X - low.X) * shape.Fill, height = high.Y - low.Y;
        bool grows = shape.FillKind == FillKind.Horizontal && length >= height;
        if (!grows) frame = frame with { Filling = Filling.Of(shape, frame, low, high) };
        // A bar keeps its round end; while it is shorter than that, the end comes into view.
        if (shape.FillKind == FillKind.Horizontal) high.X = low.X + MathF.Max(length, MathF.Min(height, high.X - low.X));
        BeginFade(shape.Colour.Alpha);
        PlatePainter.Paint(batch, frame, plate, low, high, shape.Colour.WithAlpha(1), shape.Grey);
        EndFade();
    }

    private void DrawPicture(SpriteLook look, in PixelFrame frame, Vector2 low, Vector2 high, in SpriteShape shape)
    {
        var size = high - low;
        int width = (int)MathF.Round(size.X), height = (int)MathF.Round(size.Y);
        if (width < 1 || height < 1 || pictures.Cells.Find(look, new CellSize(width, height), out float stretch) is not { Width: > 0 } cell) return;
        if (stretch == 1 && frame.IsStraight)
        {
            low = frame.Snap(low);
            high = low + new Vector2(width, height);
        }
        var corner = new Vector2(cell.X, cell.Y);
        batch.Add(frame, new Face(low, high, corner, corner + new Vector2(cell.Width, cell.Height),
            shape.Colour, shape.Colour, new Vector4(shape.Grey ? UiShader.GreyPicture : UiShader.Picture, cell.Page, 0, 0)));
    }

    private void Flush()
    {
        var wanted = needs;
        needs = UiNeeds.None;
        if (batch.Count == 0) return;

        var gl = gpu.Gl;
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        pages.Bind();
        var blending = batch.NeedsBlending ? UiNeeds.Blending : UiNeeds.None;
        if (fades.Any)
        {
            fades.Draw((sheet, needed) => ProgramFor(sheet, needed | blending));
            wanted |= UiNeeds.Fades;
        }
        if (wanted.HasFlag(UiNeeds.Depth)) world!.Depth!.Bind(UiShader.DepthUnit);
        target.Bind();
        evenProgram.Use();
        evenProgram.Set("window", new Vector2(target.Width, target.Height));
        batch.Draw(ProgramFor(target, wanted | blending), evenProgram);
    }

    private ShaderProgram ProgramFor(DrawTarget on, UiNeeds needed)
    {
        if (!programs.TryGetValue(needed, out var program)) programs[needed] = program = UiShader.Build(gpu, needed);
        program.Use();
        program.Set("window", new Vector2(on.Width, on.Height));
        program.Set("page", (float)pages.Size);
        return program;
    }
}
