using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Draws models on clear ground, for icons and for scenes in windows. Their light is made on other threads, and the pictures are kept for the next start.
/// </summary>
internal sealed class ModelPictures(Gpu gpu, Workers workers, Shapes shapes, KeptFiles files, SceneryShaders shaders) : IDisposable
{
    /// <summary>The game's camera and streets: a model looks as it does in the town.</summary>
    private const float CameraYaw = 212.76f, StreetYaw = -12.24f;

    /// <summary>A model of this size is lit as coarsely as a town; smaller ones finer.</summary>
    private const float TownSize = 40;

    /// <summary>Share of the picture left free around the model.</summary>
    private const float Margin = .04f;

    /// <summary>A sketch is so many times smaller.</summary>
    private const int SketchShrink = 4;

    /// <summary>What another thread has found: the picture of an earlier start, or else what to sketch it with.</summary>
    private sealed record Found(string Name, BlockContent Content, Picture? Kept, BakedBlock? Plain);

    private sealed class Work(Job<Found> search)
    {
        public Job<Found> Search => search;
        public Job<BakedBlock>? Light { get; set; }
    }

    private readonly Dictionary<ModelPicture, Work> making = [];
    private readonly Dictionary<ModelPicture, Picture> done = [];
    private FineBrush? brush;
    private long lastDrawn = -1;

    /// <summary>The picture, its colours not multiplied with their opacity; null until it is ready. At most one is drawn in a frame.</summary>
    public Picture? Find(ModelPicture wanted)
    {
        if (done.TryGetValue(wanted, out var picture)) return picture;
        if (shapes.Find(wanted.Model) is not { } shape) return null;
        if (shape.Triangles.Length == 0) return done[wanted] = new Picture(1, 1);
        if (!making.TryGetValue(wanted, out var work)) making[wanted] = work = new Work(Begin(wanted, shape));
        if (!work.Search.IsDone) return null;
        if (work.Search.Result is { Kept: null } found)
        {
            work.Light ??= workers.Begin(() => BlockBake.Run(found.Content, Finish.Fine));
            if (!work.Light.IsDone || lastDrawn == Clock.Frame) return null;
            if (work.Light.Result is { } light) done[wanted] = DrawAndKeep(wanted, shape, found.Name, light);
        }
        making.Remove(wanted);
        return done.TryGetValue(wanted, out picture) ? picture : done[wanted] = work.Search.Result?.Kept ?? new Picture(1, 1);
    }

    /// <summary>A small picture without shadows, which is there long before the right one; null when not even that is ready.</summary>
    public Picture? Sketch(ModelPicture wanted)
    {
        if (making.GetValueOrDefault(wanted)?.Search is not { IsDone: true, Result.Plain: { } plain } || shapes.Find(wanted.Model) is not { } shape) return null;
        var small = wanted with { Width = Math.Max(1, wanted.Width / SketchShrink), Height = Math.Max(1, wanted.Height / SketchShrink) };
        return Draw(small, plain, LookOf(wanted), shape.Outline(LookOf(wanted), TurnOf(wanted)));
    }

    public void Dispose() => brush?.Dispose();

    private static Look LookOf(ModelPicture wanted) => new(Turn.FromAngles(wanted.Pitch, CameraYaw, 0));

    private static Matrix4x4 TurnOf(ModelPicture wanted) => Matrix4x4.CreateRotationY(float.DegreesToRadians(StreetYaw + wanted.Heading));

    private Job<Found> Begin(ModelPicture wanted, Shape shape)
    {
        var light = Lights.Find(wanted.Light);
        return workers.Begin(() =>
        {
            float grain = MathF.Min(1, shape.Box.Size.Length() / TownSize);
            var content = new BlockContent([new Stood(shape, TurnOf(wanted), Colour.White)], [], new Lighting(light), LookOf(wanted), grain);
            string name = FormattableString.Invariant($"{content.Hash()}-{wanted.Width}x{wanted.Height}-{wanted.Span}");
            var kept = files.Read(name, from => new Picture(wanted.Width, wanted.Height, KeptFiles.ReadArray<byte>(from)));
            return new Found(name, content, kept, kept is null ? BlockBake.Run(content, Finish.Plain) : null);
        }, Job.Quick);
    }

    private Picture DrawAndKeep(ModelPicture wanted, Shape shape, string name, BakedBlock light)
    {
        lastDrawn = Clock.Frame;
        var picture = Draw(wanted, light, LookOf(wanted), shape.Outline(LookOf(wanted), TurnOf(wanted)));
        workers.Begin(() =>
        {
            files.Write(name, to => KeptFiles.WriteArray<byte>(to, picture.Pixels));
            return picture;
        });
        return picture;
    }

    private Picture Draw(ModelPicture wanted, BakedBlock lit, Look look, (Vector2 Low, Vector2 High) outline)
    {
        int size = Math.Max(wanted.Width, wanted.Height);
        if (brush is null || brush.Size < size)
        {
            brush?.Dispose();
            brush = new FineBrush(gpu, size);
        }
        var (pixels, reach) = (new Vector2(wanted.Width, wanted.Height), outline.High - outline.Low);
        float density = MathF.Min(pixels.X / reach.X, pixels.Y / reach.Y) * (1 - Margin);
        var middle = (outline.Low + outline.High) / 2;
        if (wanted.Span > 0) (density, middle) = (pixels.X / wanted.Span, Vector2.Zero);
        var half = pixels / density / 2;

        brush.Begin(wanted.Width, wanted.Height);
        using var triangles = new TriangleBuffer<LitCorner>(gpu);
        triangles.Fill(lit.Corners, lit.Triangles);
        shaders.BeginSolid(look.Show(middle - half, middle + half)).Set("middle", Vector3.Zero);
        triangles.Draw();
        brush.End();
        using var picture = new DrawTarget(gpu, wanted.Width, wanted.Height);
        brush.Put(new PixelBox(0, 0, wanted.Width, wanted.Height), picture, 0, 0);
        var read = picture.Read();
        read.DivideByOpacity();
        return read;
    }
}
