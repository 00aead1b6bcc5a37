using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Draws models on clear ground, for icons and for scenes in windows. Their light is made on other threads, and the pictures are kept
/// for the next start.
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

    /// <summary>Frames without a new picture after which the brush is given up, which takes much memory.</summary>
    private const int Remembered = 300;

    /// <summary>What another thread has found: the picture of an earlier start, or else what to sketch it with.</summary>
    private sealed record Found(string Name, BlockContent Content, PackedPicture? Kept, BakedBlock? Plain);

    private static readonly PackedPicture Nothing = PackedPicture.Of(new Picture(1, 1));

    /// <summary>Each step begins when the one before is done. The shape is needed no longer than that.</summary>
    private sealed class Work(Job<Shape> shape)
    {
        public Job<Shape> Shape => shape;
        public Job<Found>? Search { get; set; }
        public Job<BakedBlock>? Light { get; set; }
        public Job<PackedPicture>? Packing { get; set; }
    }

    private readonly Dictionary<ModelPicture, Work> _making = [];
    private readonly Dictionary<ModelPicture, PackedPicture> _done = [];
    private FineBrush? _brush;
    private long _lastDrawn = -1, _lastBrushed;

    /// <summary>The picture, its colours not multiplied with their opacity; null until it is ready. At most one is drawn in a frame.</summary>
    public PackedPicture? Find(ModelPicture wanted)
    {
        if (_done.TryGetValue(wanted, out var picture)) return picture;
        if (!_making.TryGetValue(wanted, out var work)) _making[wanted] = work = new Work(shapes.Borrow(wanted.Model));
        if (!work.Shape.IsDone || !HasEnded(wanted, work)) return null;
        _making.Remove(wanted);
        return _done[wanted] = work.Packing?.Result ?? work.Search?.Result?.Kept ?? Nothing;
    }

    /// <summary>A small picture without shadows, which is there long before the right one; null when not even that is ready.</summary>
    public PackedPicture? Sketch(ModelPicture wanted)
    {
        if (_making.GetValueOrDefault(wanted) is not { Search: { IsDone: true, Result.Plain: { } plain }, Shape.Result: { } shape }) return null;
        var small = wanted with { Width = Math.Max(1, wanted.Width / SketchShrink), Height = Math.Max(1, wanted.Height / SketchShrink) };
        return PackedPicture.Of(Draw(small, plain, LookOf(wanted), shape.Outline(LookOf(wanted), TurnOf(wanted))));
    }

    /// <summary>Once a frame: gives up what only new pictures need.</summary>
    public void Tidy()
    {
        if (_brush is null || Clock.Frame < _lastBrushed + Remembered) return;
        _brush.Dispose();
        _brush = null;
    }

    public void Dispose() => _brush?.Dispose();

    private static Look LookOf(ModelPicture wanted) => new(Turn.FromAngles(wanted.Pitch, CameraYaw, 0));

    private static Matrix4x4 TurnOf(ModelPicture wanted) => Matrix4x4.CreateRotationY(float.DegreesToRadians(StreetYaw + wanted.Heading));

    /// <summary>Goes on as far as it can without waiting.</summary>
    private bool HasEnded(ModelPicture wanted, Work work)
    {
        if (work.Shape.Result is not { Triangles.Length: > 0 } shape) return true;
        work.Search ??= Begin(wanted, shape);
        if (!work.Search.IsDone) return false;
        if (work.Search.Result is not { Kept: null } found) return true;
        work.Light ??= workers.Begin(() => BlockBake.Run(found.Content, Finish.Fine));
        if (!work.Light.IsDone) return false;
        if (work.Light.Result is not { } light) return true;
        if (work.Packing is null && _lastDrawn == Clock.Frame) return false;
        work.Packing ??= DrawAndKeep(wanted, shape, found.Name, light);
        return work.Packing.IsDone;
    }

    private Job<Found> Begin(ModelPicture wanted, Shape shape)
    {
        var light = Lights.Find(wanted.Light);
        return workers.Begin(() =>
        {
            float grain = MathF.Min(1, shape.Box.Size.Length() / TownSize);
            var content = new BlockContent([new Stood(shape, TurnOf(wanted), Colour.White)], [], new Lighting(light), LookOf(wanted), grain);
            string name = FormattableString.Invariant($"{content.Hash()}-{wanted.Width}x{wanted.Height}-{wanted.Span}");
            var kept = files.ReadPacked(name) is { } packed ? new PackedPicture(wanted.Width, wanted.Height, packed) : null;
            return new Found(name, content, kept, kept is null ? BlockBake.Run(content, Finish.Plain) : null);
        }, Job.Quick);
    }

    private Job<PackedPicture> DrawAndKeep(ModelPicture wanted, Shape shape, string name, BakedBlock light)
    {
        _lastDrawn = Clock.Frame;
        var picture = Draw(wanted, light, LookOf(wanted), shape.Outline(LookOf(wanted), TurnOf(wanted)));
        return workers.Begin(() =>
        {
            var packed = PackedPicture.Of(picture);
            files.WritePacked(name, packed.Packed);
            return packed;
        }, Job.Quick);
    }

    private Picture Draw(ModelPicture wanted, BakedBlock lit, Look look, (Vector2 Low, Vector2 High) outline)
    {
        int size = Math.Max(wanted.Width, wanted.Height);
        if (_brush is null || _brush.Size < size)
        {
            _brush?.Dispose();
            _brush = new FineBrush(gpu, size);
        }
        _lastBrushed = Clock.Frame;
        var (pixels, reach) = (new Vector2(wanted.Width, wanted.Height), outline.High - outline.Low);
        float density = MathF.Min(pixels.X / reach.X, pixels.Y / reach.Y) * (1 - Margin);
        var middle = (outline.Low + outline.High) / 2;
        if (wanted.Span > 0) (density, middle) = (pixels.X / wanted.Span, Vector2.Zero);
        var half = pixels / density / 2;

        _brush.Begin(wanted.Width, wanted.Height);
        using var triangles = new TriangleBuffer<LitCorner>(gpu);
        triangles.Fill(lit.Corners, lit.Triangles);
        shaders.BeginSolid(look.Show(middle - half, middle + half)).Set("middle", Vector3.Zero);
        triangles.Draw();
        _brush.End();
        using var picture = new DrawTarget(gpu, wanted.Width, wanted.Height);
        _brush.Put(new PixelBox(0, 0, wanted.Width, wanted.Height), picture, 0, 0);
        var read = picture.Read();
        read.DivideByOpacity();
        return read;
    }
}
