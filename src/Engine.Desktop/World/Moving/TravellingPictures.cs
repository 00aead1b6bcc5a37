using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Pictures of models that keep their shape: one for each heading, shared by all that look alike.</summary>
internal sealed class TravellingPictures(ModelPages pages, LitModels lights)
{
    /// <summary>A picture, and the view's scale it was drawn for.</summary>
    private readonly record struct Drawn(ModelCell Cell, LitModel Light, float Scale)
    {
        /// <summary>Smaller models share the picture of the largest.</summary>
        public bool IsSharp(float density, float scale) => Scale == scale && Cell.IsSharp(MathF.Max(density, Cell.Density));
    }

    private readonly Dictionary<(LitModelKey Key, Colour Tint), Drawn> all = [];

    /// <summary>
    /// The picture for a model's heading, or the nearest one while that is being made; null when there is none yet. New ones are
    /// ordered as long as there is <paramref name="time"/> for them.
    /// </summary>
    public PlacedCell? Find(in MovingModel model, StillPicture still, bool time, List<ModelOrder> orders)
    {
        var size = model.Size;
        float density = still.Scale * size.X;
        var tint = model.View.Material?.ColourOf("_Color") ?? Colour.White;
        var key = new LitModelKey(model.Shape, model.Heading(LitModels.Headings), still.Scenery.Lighting);
        bool known = all.TryGetValue((key, tint), out var found) && pages.Holds(found.Cell);
        if (time && (!known || !still.IsZooming && !found.IsSharp(density, still.Scale)) && lights.Find(key) is { } light)
        {
            var turn = Matrix4x4.CreateRotationY(key.Heading * MathF.Tau / LitModels.Headings);
            var (low, high) = model.Shape.Outline(still.Scenery.Key.Look, turn);
            if (pages.Place(low, high, density) is { } cell)
            {
                orders.Add(new ModelOrder(cell, model.Shape, light, MaterialLook.Plain with { Tint = tint }, turn));
                all[(key, tint)] = found = new Drawn(cell, light, still.Scale);
                known = true;
            }
        }
        if (!known && !FindNear(key, tint, out found)) return null;
        float stretch = density / found.Cell.Density;
        return new PlacedCell(found.Cell, new Vector2(stretch, stretch * size.Y / size.X), found.Light);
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
