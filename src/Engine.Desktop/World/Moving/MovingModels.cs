using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Draws everything that moves over a kept picture.</summary>
internal sealed class MovingModels : IDisposable
{
    private readonly Shapes shapes;
    private readonly int mostOrders;
    private readonly ModelPages pages;
    private readonly TravellingPictures travelling;
    private readonly WorkingPictures working;
    private readonly ModelPainter models;
    private readonly ShadowPainter shadows;
    private readonly CellPainter cells;
    private readonly List<ModelOrder> orders = [];

    public MovingModels(Gpu gpu, Workers workers, Shapes shapes)
    {
        (this.shapes, mostOrders) = (shapes, gpu.IsSoftware ? 8 : 64);
        var lights = new LitModels(workers);
        pages = new ModelPages(gpu);
        (travelling, working) = (new TravellingPictures(pages, lights), new WorkingPictures(pages, lights));
        (models, shadows, cells) = (new ModelPainter(gpu, pages), new ShadowPainter(gpu), new CellPainter(gpu, pages));
    }

    /// <summary>Everything that moves in the last picture was shown as it is.</summary>
    public bool IsSettled { get; private set; }

    public void Draw(StillPicture still, Camera camera, DrawTarget target)
    {
        pages.Frame++;
        IsSettled = true;
        var all = ModelView.Shown;
        for (int i = 0; i < all.Count; i++)
            if (all[i].Use != ModelUse.Standing && camera.Shows(all[i].Object)) Add(still, all[i]);
        foreach (var view in still.Newcomers.Views) Add(still, view);

        IsSettled &= orders.Count == 0;
        if (orders.Count > 0) models.Draw(orders, still.Scenery.Lighting, still.Scenery.Key.Look);
        shadows.Draw(still, target);
        cells.Draw(still, target);
        working.Forget();
    }

    public void Dispose()
    {
        models.Dispose();
        shadows.Dispose();
        cells.Dispose();
        pages.Dispose();
    }

    private void Add(StillPicture still, ModelView view)
    {
        var place = view.Pose.LocalToWorld;
        if (Standing.LevelOf(place.M42) != still.Scenery.Key.Level) return;
        var shape = shapes.Find(view.Model);
        IsSettled &= shape is not null;
        if (shape is null || shape.Triangles.Length == 0) return;

        var model = new MovingModel(view, shape, place);
        if (!still.Meets(shape.Box.Placed(place))) return;
        var found = view.Use != ModelUse.Travelling ? working.Find(model, still, orders) : travelling.Find(model, still, orders.Count < mostOrders, orders);
        if (found is not { } cell)
        {
            IsSettled = false;
            return;
        }
        shadows.Add(still, cell, model.Position, model.Size.X, shape.Box.High.Y);
        cells.Add(still, cell, model.Position, LightAt(still, model.Position, shape.Box.High.Y * model.Size.Y));
    }

    /// <summary>In the shadow of a building a model is darker, its head last of all.</summary>
    private static float LightAt(StillPicture still, Vector3 position, float height)
    {
        const float Darkest = .6f, UnderFloor = .05f;
        var (scenery, lighting) = (still.Scenery, still.Scenery.Lighting);
        float open = MathF.Max(scenery.OpenAt(position), scenery.OpenAt(position - lighting.ToSun * height));
        // Under the floor of a platform the ground is black, but not so the model on top.
        return open < UnderFloor ? 1 : float.Lerp(1, lighting.ShadeOverLit, (1 - open) * Darkest);
    }
}
