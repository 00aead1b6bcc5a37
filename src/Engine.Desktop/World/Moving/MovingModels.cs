using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Draws everything that moves over a kept picture.</summary>
internal sealed class MovingModels : IDisposable
{
    /// <summary>Taller models are a sky or another backdrop, and throw no shadow.</summary>
    private const float TallestShadow = 60;

    /// <summary>Pictures drawn in a frame from which on turning models must do with an older one.</summary>
    private const int MostTurning = 30;

    private readonly Gpu _gpu;
    private readonly Shapes _shapes;
    private readonly LitModels _lights;
    private readonly ModelPages _pages;
    private readonly TravellingPictures _travelling;
    private readonly WorkingPictures _working;
    private readonly ModelPainter _models;
    private readonly ShadowPainter _shadows;
    private readonly LampPainter _lamps;
    private readonly CellPainter _cells;
    private readonly List<ModelOrder> _orders = [];
    private RestingModels? _kept;

    /// <summary>The kept one, in a frame that can use it.</summary>
    private RestingModels? _resting;

    public MovingModels(Gpu gpu, Workers workers, Shapes shapes, KeptFiles keptLight)
    {
        _gpu = gpu;
        _shapes = shapes;
        _lights = new LitModels(workers, keptLight);
        _pages = new ModelPages(gpu);
        _travelling = new TravellingPictures(_pages, _lights, gpu.IsSoftware ? 8 : 64);
        _working = new WorkingPictures(_pages, _lights);
        _models = new ModelPainter(gpu, _pages);
        _shadows = new ShadowPainter(gpu);
        _lamps = new LampPainter(gpu);
        _cells = new CellPainter(gpu, _pages);
    }

    /// <summary>Nothing that moves was missing in the last picture; what is just turning may lag a little.</summary>
    public bool IsSettled { get; private set; }

    /// <summary>Before a place is shown, has the shapes and the light made of what will move in its first view; true when all are there.</summary>
    public bool Prepare(StillPicture still, Camera camera)
    {
        IsSettled = true;
        for (int i = 0; i < ModelView.Moving.Count; i++)
        {
            var view = ModelView.Moving[i];
            if (!camera.Shows(view.Object)) continue;
            var place = view.Pose.LocalToWorld;
            if (ShapeOf(view.Drawn, still, place) is { } shape)
                IsSettled &= _lights.Find(new MovingModel(shape, place, Colour.White), still.Scenery.Lighting) is not null;
        }
        bool isReady = IsSettled;
        IsSettled = false;
        return isReady;
    }

    /// <summary>Shows a still picture with all that moves in it.</summary>
    public void Draw(StillPicture still, Camera camera, DrawTarget target)
    {
        _pages.BeginFrame();
        IsSettled = true;
        _travelling.BeginFrame();
        _resting = RestingOver(still, target);
        if (_resting is not null) _resting.ShowOn(target);
        else if (!Host.IsWorldCovered) still.ShowOn(target);
        // The renderer works on it while the models are collected.
        _gpu.Gl.Flush();
        _lamps.Gather(still, camera, _resting);
        var all = ModelView.Moving;
        for (int i = 0; i < all.Count; i++)
            if (camera.Shows(all[i].Object)) Add(still, all[i]);
        for (int i = 0; i < still.Newcomers.Views.Count; i++) Add(still, still.Newcomers.Views[i]);
        for (int i = 0; i < ParticleEmitter.Shown.Count; i++)
            if (camera.Shows(ParticleEmitter.Shown[i].Object)) Add(still, ParticleEmitter.Shown[i]);

        IsSettled &= _travelling.AreSharp;
        _resting?.BareChanging(still, target);
        _lamps.Draw(still, target);
        _shadows.Draw(still, target, _resting?.Changing);
        // The renderer works on lamps and shadows meanwhile.
        if (_orders.Count > 0) _models.Draw(_orders, still.Scenery.Lighting, still.Scenery.Key.Look);
        _cells.Draw(still, target, _resting?.Changing);
        if (_resting is { Settling.IsEmpty: false }) Keep(still, _resting);
        _shadows.Clear();
        _cells.Clear();
        _working.Forget();
        _lights.Tidy();
    }

    /// <summary>Gives back the room that the pictures of a place have taken.</summary>
    public void Forget()
    {
        _pages.Clear();
        _travelling.Forget();
    }

    public void Dispose()
    {
        _models.Dispose();
        _shadows.Dispose();
        _lamps.Dispose();
        _cells.Dispose();
        _pages.Dispose();
        _kept?.Dispose();
    }

    private RestingModels? RestingOver(StillPicture still, DrawTarget target)
    {
        if (!_gpu.IsSoftware || still.IsOver || Host.IsWorldCovered) return null;
        if (_kept?.Suits(target) != true)
        {
            _kept?.Dispose();
            _kept = new RestingModels(_gpu, target.Width, target.Height);
        }
        return _kept.Begin(still) ? _kept : null;
    }

    private void Keep(StillPicture still, RestingModels into)
    {
        var picture = into.BeginKeeping(still);
        _shadows.Draw(still, picture, into.Settling);
        _cells.Draw(still, picture, into.Settling);
    }

    private void Add(StillPicture still, ModelView view)
    {
        if (view.Use != ModelUse.Travelling && view.Material?["_Dissolve"] <= 0) return;
        var place = view.Pose.LocalToWorld;
        if (ShapeOf(view.Drawn, still, place) is not { } shape) return;
        if (view.Use == ModelUse.Travelling && still.IsOlderThan(view, shape, place))
        {
            IsSettled = false;
            return;
        }
        var model = new MovingModel(shape, place, view.Material?.ColourOf("_Color") ?? Colour.White);
        if (Find(view, model, still) is not { } cell)
        {
            IsSettled = false;
            return;
        }
        IsSettled &= cell.IsOutdated || !cell.Light.IsDraft;
        float height = shape.Box.High.Y * model.Size.Y;
        if (view.ThrowsShadow && height > 0 && height < TallestShadow)
        {
            // What is pressed flat loses its shadow on the way.
            float flatness = MathF.Min(model.Size.Y / model.Size.X, 1);
            _shadows.Add(still, cell with { Shadow = cell.Shadow * flatness }, model.Position, model.Size.X, shape.Box.High.Y, _resting);
        }
        if (cell.IsOutdated) return;
        _cells.Add(still, cell, model.Position, LightAt(still, model.Position, height),
            _lamps.LightAt(model.Position + Vector3.UnitY * (height / 2)), _resting);
    }

    private void Add(StillPicture still, ParticleEmitter emitter)
    {
        string name = emitter.Model;
        foreach (ref readonly var particle in emitter.Particles)
        {
            if (particle.Size <= 0) continue;
            var place = Matrix4x4.CreateScale(particle.Size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(particle.Yaw));
            place.Translation = particle.Position;
            if (ShapeOf(name, still, place) is { } shape
                && FindShared(new MovingModel(shape, place, emitter.Colour) { LeastSize = 1 }, still) is { } cell)
                _cells.Add(still, cell, particle.Position, 1, _lamps.LightAt(particle.Position), _resting);
        }
    }

    /// <summary>What travels has a picture of its own only while it turns.</summary>
    private PlacedCell? Find(ModelView view, in MovingModel model, StillPicture still)
    {
        if (view.Use != ModelUse.Travelling) return _working.Find(view, model, still, _orders, atOnce: true);
        return _travelling.Find(model, still, _orders)
            ?? (_orders.Count < MostTurning ? null : _travelling.FindNear(model, still))
            ?? _working.Find(view, model, still, _orders, atOnce: false)
            ?? _travelling.FindNear(model, still)
            ?? _working.Find(view, model, still, _orders, atOnce: true);
    }

    /// <summary>A particle shares the picture of one that is turned nearly as it is: the difference cannot be seen.</summary>
    private PlacedCell? FindShared(in MovingModel model, StillPicture still)
    {
        var cell = _travelling.Find(model, still, _orders) ?? _travelling.FindNear(model, still)
            ?? _travelling.Find(model, still, _orders, atOnce: true);
        IsSettled &= cell is not null;
        return cell;
    }

    /// <summary>The shape of something in view; null for what is not, or is still being made.</summary>
    private Shape? ShapeOf(string model, StillPicture still, in Matrix4x4 place)
    {
        if (Standing.LevelOf(place.M42) != still.Scenery.Key.Level) return null;
        var shape = _shapes.Find(model);
        IsSettled &= shape is not null;
        return shape is { Triangles.Length: > 0 } && still.Meets(shape.Box.Placed(place)) ? shape : null;
    }

    /// <summary>In the shadow of a building a model is darker, its head last of all; far below the ground no shadow falls on it.</summary>
    private static float LightAt(StillPicture still, Vector3 position, float height)
    {
        const float Darkest = .6f, UnderFloor = .05f, Backdrop = -20;
        if (position.Y < Standing.HeightOf(still.Scenery.Key.Level) + Backdrop) return 1;
        var (scenery, lighting) = (still.Scenery, still.Scenery.Lighting);
        float open = MathF.Max(scenery.OpenAt(position), scenery.OpenAt(position - lighting.ToSun * height));
        // Under the floor of a platform the ground is black, but not so the model on top.
        return open < UnderFloor ? 1 : float.Lerp(1, lighting.ShadeOverLit, (1 - open) * Darkest);
    }
}
