using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Draws models on clear ground, for icons and for scenes in windows. Their light is made on other threads and kept like that of places.
/// </summary>
internal sealed class ModelPictures(Gpu gpu, Shapes shapes, LightStore store, SceneryShaders shaders) : IDisposable
{
    /// <summary>The game's camera and streets: a model looks as it does in the town.</summary>
    private const float CameraYaw = 212.76f, StreetYaw = -12.24f;

    /// <summary>A model of this size is lit as coarsely as a town; smaller ones finer.</summary>
    private const float TownSize = 40;

    /// <summary>Share of the picture left free around the model.</summary>
    private const float Margin = .04f;

    private sealed class Making
    {
        public Job<BakedBlock>? Light;
        public Picture? Done;
    }

    private readonly Dictionary<ModelPicture, Making> all = [];
    private FineBrush? brush;
    private long lastDrawn = -1;

    /// <summary>The picture, its colours not multiplied with their opacity; null until it is ready. At most one is drawn in a frame.</summary>
    public Picture? Find(ModelPicture wanted)
    {
        if (!all.TryGetValue(wanted, out var making)) all[wanted] = making = new Making();
        if (making.Done is not null) return making.Done;
        if (shapes.Find(wanted.Model) is not { } shape) return null;
        if (shape.Triangles.Length == 0) return making.Done = new Picture(1, 1);

        var look = new Look(Turn.FromAngles(wanted.Pitch, CameraYaw, 0));
        var turn = Matrix4x4.CreateRotationY(float.DegreesToRadians(StreetYaw + wanted.Heading));
        float grain = MathF.Min(1, shape.Box.Size.Length() / TownSize);
        var lighting = new Lighting(Lights.Find(wanted.Light));
        making.Light ??= store.Begin(new BlockContent([new Stood(shape, turn, Colour.White)], [], lighting, look, grain), 0);
        if (!making.Light.IsDone || lastDrawn == Clock.Frame) return null;
        lastDrawn = Clock.Frame;
        making.Done = making.Light.Result is { } lit ? Draw(wanted, lit, look, shape.Outline(look, turn)) : new Picture(1, 1);
        return making.Done;
    }

    public void Dispose() => brush?.Dispose();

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
