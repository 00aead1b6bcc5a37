using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Pictures of models that move in themselves. Small ones share their poses; the others have one of their own, drawn anew when they have
/// turned far enough to see it or their material has changed.
/// </summary>
internal sealed class WorkingPictures(ModelPages pages, LitModels lights)
{
    /// <summary>Frames after which a model that was not seen is forgotten.</summary>
    private const int Remembered = 300;

    /// <summary>Pixels that a corner may lag behind.</summary>
    private const float MostLag = .75f;

    /// <summary>One for each model as long as it is seen: what never rests is drawn in every frame and should leave no garbage.</summary>
    private sealed class Drawn
    {
        public ModelCell Cell;

        /// <summary>The room that is its own; it keeps it while it shows a shared pose.</summary>
        public ModelCell? Room;

        public LitModel Light = null!;
        public Shape Shape = null!;
        public Matrix4x4 Turn;
        public MaterialLook Look;
        public long LastUse;
    }

    private readonly Dictionary<ModelView, Drawn> _all = [];
    private readonly SharedPoses _poses = new(pages, lights);

    /// <summary>The picture of a model as it looks now.</summary>
    /// <param name="atOnce">Until its light is known it is a draft, so that no part of a thing is missing; otherwise there is none.</param>
    public PlacedCell? Find(ModelView view, in MovingModel model, StillPicture still, List<ModelOrder> orders, bool atOnce)
    {
        var look = MaterialLook.Of(view.Material);
        if (!_all.TryGetValue(view, out var drawn)) _all[view] = drawn = new Drawn();
        drawn.LastUse = pages.Frame;
        bool isThere = drawn.Shape == model.Shape && pages.Holds(drawn.Cell);
        if (!isThere || !IsUpToDate(drawn, model.Turn, look, still))
        {
            if (isThere && !IsInView(model, still)) return new PlacedCell(drawn.Cell, Vector2.One, drawn.Light, look.Shadow) { IsOutdated = true };
            var shared = _poses.Find(model, look, still, orders);
            var light = shared is null ? LightOf(drawn, isThere, model, still, atOnce) : null;
            if ((shared ?? DrawOwn(drawn, light, model, look, still, orders)) is not { } picture) return null;
            (drawn.Cell, drawn.Light) = picture;
            (drawn.Shape, drawn.Turn, drawn.Look) = (model.Shape, model.Turn, look);
        }
        return new PlacedCell(drawn.Cell, new Vector2(still.Scale / drawn.Cell.Density), drawn.Light, look.Shadow, look.LeastOpacity >= 1);
    }

    /// <summary>Forgets models that have gone.</summary>
    public void Forget()
    {
        bool isDue = pages.Frame % Remembered == 0;
        foreach (var (view, drawn) in _all)
        {
            // A destroyed one goes at once, or it would keep its whole scene alive.
            if (view.Exists() && (!isDue || drawn.LastUse >= pages.Frame - Remembered)) continue;
            if (drawn.Room is { } room) pages.GiveUp(room);
            _all.Remove(view);
        }
    }

    private static bool IsInView(in MovingModel model, StillPicture still)
    {
        var look = still.Scenery.Key.Look;
        var foot = look.Flat(model.Position);
        if (still.Meets(foot, foot)) return true;
        var (low, high) = model.Shape.Outline(look, model.Turn);
        return still.Meets(foot + low, foot + high);
    }

    /// <summary>A new picture would look the same.</summary>
    private static bool IsUpToDate(Drawn drawn, in Matrix4x4 turn, in MaterialLook look, StillPicture still) =>
        !drawn.Light.IsDraft && !HasTurned(drawn, turn, still.Scale) && drawn.Look == look && (still.IsZooming || drawn.Cell.IsSharp(still.Scale));

    private static bool HasTurned(Drawn drawn, in Matrix4x4 turn, float scale)
    {
        var change = turn - drawn.Turn;
        var far = Vector3.Max(-drawn.Shape.Box.Low, drawn.Shape.Box.High);
        var way = Vector4.Abs(change.X) * far.X + Vector4.Abs(change.Y) * far.Y + Vector4.Abs(change.Z) * far.Z;
        return way.Length() * scale > MostLag;
    }

    private LitModel? LightOf(Drawn drawn, bool isThere, in MovingModel model, StillPicture still, bool atOnce) =>
        lights.Find(model, still.Scenery.Lighting) ?? (isThere ? drawn.Light : atOnce ? LitModels.Draft(model, still.Scenery.Lighting) : null);

    private (ModelCell, LitModel)? DrawOwn(
        Drawn drawn, LitModel? light, in MovingModel model, in MaterialLook look, StillPicture still, List<ModelOrder> orders)
    {
        if (light is null) return null;
        var (low, high) = model.Shape.Outline(still.Scenery.Key.Look, model.Turn);
        if (pages.Place(low, high, still.Scale, drawn.Room) is not { } cell) return null;
        drawn.Room = cell;
        orders.Add(new ModelOrder(cell, model.Shape, light, look, model.Turn));
        return (cell, light);
    }
}
