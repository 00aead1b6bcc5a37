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
    private const float MostLag = .5f;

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

    private readonly Dictionary<ModelView, Drawn> all = [];
    private readonly SharedPoses poses = new(pages, lights);

    /// <summary>The picture of a model as it looks now; null until its light is known.</summary>
    public PlacedCell? Find(ModelView view, in MovingModel model, StillPicture still, List<ModelOrder> orders)
    {
        var (turn, look) = (model.Turn, MaterialLook.Of(view.Material));
        var before = all.GetValueOrDefault(view);
        bool there = before is not null && before.Shape == model.Shape && pages.Holds(before.Cell);
        if (!there || HasMoved(before!, turn, still.Scale) || before!.Look != look || !still.IsZooming && !before.Cell.IsSharp(still.Scale))
        {
            if (before is null) all[view] = before = new Drawn();
            before.LastUse = pages.Frame;
            if (there && !IsInView(model, still)) return new PlacedCell(before.Cell, Vector2.One, before.Light, look.Shadow) { IsOutdated = true };
            if ((poses.Find(model, look, still, orders) ?? DrawOwn(before, there, model, look, still, orders)) is not { } picture) return null;
            (before.Cell, before.Light) = picture;
            before.Shape = model.Shape;
            before.Turn = turn;
            before.Look = look;
        }
        before!.LastUse = pages.Frame;
        return new PlacedCell(before.Cell, new Vector2(still.Scale / before.Cell.Density), before.Light, look.Shadow, look.LeastOpacity >= 1);
    }

    /// <summary>Forgets models that have gone.</summary>
    public void Forget()
    {
        bool isDue = pages.Frame % Remembered == 0;
        if (isDue) poses.Forget();
        foreach (var (view, drawn) in all)
        {
            // A destroyed one goes at once, or it would keep its whole scene alive.
            if (view.Exists() && (!isDue || drawn.LastUse >= pages.Frame - Remembered)) continue;
            if (drawn.Room is { } room) pages.GiveUp(room);
            all.Remove(view);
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

    private static bool HasMoved(Drawn before, in Matrix4x4 turn, float scale)
    {
        var change = turn - before.Turn;
        var far = Vector3.Max(-before.Shape.Box.Low, before.Shape.Box.High);
        var way = Vector4.Abs(change.X) * far.X + Vector4.Abs(change.Y) * far.Y + Vector4.Abs(change.Z) * far.Z;
        return way.Length() * scale > MostLag;
    }

    private (ModelCell, LitModel)? DrawOwn(Drawn before, bool there, in MovingModel model, in MaterialLook look, StillPicture still, List<ModelOrder> orders)
    {
        if ((lights.Find(model, still.Scenery.Lighting) ?? (there ? before.Light : null)) is not { } light) return null;
        var (low, high) = model.Shape.Outline(still.Scenery.Key.Look, model.Turn);
        if (pages.Place(low, high, still.Scale, before.Room) is not { } cell) return null;
        before.Room = cell;
        orders.Add(new ModelOrder(cell, model.Shape, light, look, model.Turn));
        return (cell, light);
    }
}
