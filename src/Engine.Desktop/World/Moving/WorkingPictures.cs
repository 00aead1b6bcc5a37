using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Pictures of models that move in themselves: each has its own, drawn anew whenever it has turned or its material has changed.</summary>
internal sealed class WorkingPictures(ModelPages pages, LitModels lights)
{
    /// <summary>Frames after which a model that was not seen is forgotten.</summary>
    private const int Remembered = 300;

    /// <summary>One for each model as long as it is seen: what never rests is drawn in every frame and should leave no garbage.</summary>
    private sealed class Drawn
    {
        public ModelCell Cell;
        public LitModel Light = null!;
        public Shape Shape = null!;
        public Matrix4x4 Turn;
        public MaterialLook Look;
        public long LastUse;
    }

    private readonly Dictionary<ModelView, Drawn> all = [];

    /// <summary>The picture of a model as it looks now; null until its light is known.</summary>
    public PlacedCell? Find(ModelView view, in MovingModel model, StillPicture still, List<ModelOrder> orders)
    {
        var (turn, look) = (model.Turn, MaterialLook.Of(view.Material));
        if (look.Opacity <= 0) return null;
        var before = all.GetValueOrDefault(view);
        bool there = before is not null && before.Shape == model.Shape && pages.Holds(before.Cell);
        if (!there || before!.Turn != turn || before.Look != look || !still.IsZooming && !before.Cell.IsSharp(still.Scale))
        {
            var light = lights.Find(model, still.Scenery.Lighting) ?? (there ? before!.Light : null);
            var (low, high) = model.Shape.Outline(still.Scenery.Key.Look, turn);
            if (light is null || pages.Place(low, high, still.Scale, there ? before!.Cell : null) is not { } cell) return null;
            orders.Add(new ModelOrder(cell, model.Shape, light, look, turn));
            if (before is null) all[view] = before = new Drawn();
            (before.Cell, before.Light, before.Shape, before.Turn, before.Look) = (cell, light, model.Shape, turn, look);
        }
        before!.LastUse = pages.Frame;
        return new PlacedCell(before.Cell, new Vector2(still.Scale / before.Cell.Density), before.Light, look.Shadow, look.LeastOpacity >= 1);
    }

    /// <summary>Forgets models that have gone.</summary>
    public void Forget()
    {
        if (pages.Frame % Remembered != 0) return;
        foreach (var view in all.Keys.Where(view => all[view].LastUse < pages.Frame - Remembered).ToArray()) all.Remove(view);
    }
}
