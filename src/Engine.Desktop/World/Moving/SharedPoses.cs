using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Pictures of small parts, such as arms and legs, shared by all that are turned alike to within a pixel.</summary>
internal sealed class SharedPoses
{
    /// <summary>Pixels from a part's pivot to its farthest corner; larger parts have too many poses to meet one again.</summary>
    private const float MostReach = 40;

    /// <summary>The three axes tell where the part's far corners lie, in whole pixels.</summary>
    private readonly record struct Key(Shape Shape, Colour Tint, Lighting Lighting, float Scale, Vector3 X, Vector3 Y, Vector3 Z);

    private readonly ModelPages _pages;
    private readonly LitModels _lights;
    private readonly Dictionary<Key, (ModelCell Cell, LitModel Light)> _all = [];

    public SharedPoses(ModelPages pages, LitModels lights)
    {
        (_pages, _lights) = (pages, lights);
        pages.PosesEmptied += Forget;
    }

    /// <summary>Null for what is not shared, and while there is no room or no light for it.</summary>
    public (ModelCell Cell, LitModel Light)? Find(in MovingModel model, in MaterialLook look, StillPicture still, List<ModelOrder> orders)
    {
        var (shape, turn) = (model.Shape, model.Turn);
        float reach = shape.Reach * still.Scale;
        if (still.IsZooming || reach * MathF.Max(model.Size.X, model.Size.Y) > MostReach || !look.IsPainted) return null;

        var key = new Key(shape, look.Tint, still.Scenery.Lighting, still.Scale,
            Pixels(turn.M11, turn.M12, turn.M13), Pixels(turn.M21, turn.M22, turn.M23), Pixels(turn.M31, turn.M32, turn.M33));
        if (_all.TryGetValue(key, out var known) && _pages.Holds(known.Cell)) return known;
        if (_lights.Find(model, key.Lighting) is not { } light) return null;
        var (low, high) = shape.Outline(still.Scenery.Key.Look, turn);
        if (_pages.PlacePose(low, high, still.Scale) is not { } cell) return null;
        orders.Add(new ModelOrder(cell, shape, light, look, turn));
        return _all[key] = (cell, light);

        // Adding zero makes one key of 0 and -0.
        Vector3 Pixels(float x, float y, float z) => Vector3.Round(new Vector3(x, y, z) * reach) + Vector3.Zero;
    }

    private void Forget()
    {
        foreach (var (key, pose) in _all)
            if (!_pages.IsCurrent(pose.Cell)) _all.Remove(key);
    }
}
