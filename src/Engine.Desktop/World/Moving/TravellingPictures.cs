using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Pictures of models that keep their shape: one for each heading, shared by all that look alike.</summary>
internal sealed class TravellingPictures(ModelPages pages, LitModels lights, int mostEachFrame)
{
    /// <summary>A picture, and the view's scale it was drawn for.</summary>
    private readonly record struct Drawn(ModelCell Cell, LitModel Light, float Scale)
    {
        /// <summary>Smaller models share the picture of the largest.</summary>
        public bool IsSharp(float density, float scale) => Scale == scale && Cell.IsSharp(MathF.Max(density, Cell.Density));
    }

    private readonly Dictionary<(LitModelKey Key, Colour Tint), Drawn> all = [];

    private int left;

    /// <summary>In this frame no model had to make do with a picture of another heading or scale.</summary>
    public bool AreComplete { get; private set; }

    public void BeginFrame() => (left, AreComplete) = (mostEachFrame, true);

    /// <summary>The picture for a model's heading, or the nearest one while that is being made; null when there is none yet.</summary>
    public PlacedCell? Find(in MovingModel model, StillPicture still, List<ModelOrder> orders)
    {
        var size = model.Size;
        float density = still.Scale * MathF.Max(size.X, model.LeastSize);
        var tint = model.Tint;
        var key = new LitModelKey(model.Shape, model.Heading(LitModels.Headings), still.Scenery.Lighting);
        bool known = all.TryGetValue((key, tint), out var found) && pages.Holds(found.Cell);
        if (!known || !still.IsZooming && !found.IsSharp(density, still.Scale))
        {
            if (Order(key, tint, density, still, orders) is { } made) (found, known) = (made, true);
            else AreComplete = false;
        }
        if (!known && !FindNear(key, tint, out found)) return null;
        float stretch = still.Scale * size.X / found.Cell.Density;
        return new PlacedCell(found.Cell, new Vector2(stretch, stretch * size.Y / size.X), found.Light);
    }

    private Drawn? Order(LitModelKey key, Colour tint, float density, StillPicture still, List<ModelOrder> orders)
    {
        if (left == 0 || lights.Find(key) is not { } light) return null;
        var turn = Matrix4x4.CreateRotationY(key.Heading * MathF.Tau / LitModels.Headings);
        var (low, high) = key.Shape.Outline(still.Scenery.Key.Look, turn);
        if (pages.Place(low, high, density) is not { } cell) return null;
        left--;
        orders.Add(new ModelOrder(cell, key.Shape, light, MaterialLook.Plain with { Tint = tint }, turn));
        return all[(key, tint)] = new Drawn(cell, light, still.Scale);
    }

    private bool FindNear(LitModelKey key, Colour tint, out Drawn found)
    {
        for (int away = 1; away <= LitModels.Headings / 2; away++)
            foreach (int heading in (ReadOnlySpan<int>)[key.Heading + away, key.Heading - away + LitModels.Headings])
                if (all.TryGetValue((key with { Heading = heading % LitModels.Headings }, tint), out found) && pages.Holds(found.Cell)) return true;
        found = default;
        return false;
    }
}
