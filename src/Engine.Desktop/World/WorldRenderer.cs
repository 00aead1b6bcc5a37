namespace Velmora.Engine.Desktop;

/// <summary>
/// Draws the world as cameras see it. What stands still is lit once, on other threads, and kept as a picture; what moves is drawn over
/// it as small pictures.
/// </summary>
public sealed class WorldRenderer : IDisposable
{
    private readonly Workers _workers = new();
    private readonly Shapes _shapes;
    private readonly Places _places;
    private readonly Lazy<MovingModels> _moving;
    private readonly ModelPictures _pictures;
    private readonly SceneryShaders _shaders;
    private readonly PictureBrush _brush;
    private long _frame = -1;
    private Camera? _first;

    /// <summary>Finished light and pictures are kept in the folder, if there is one, so that the next start has them at once.</summary>
    public WorldRenderer(Gpu gpu, string? cacheFolder = null)
    {
        _shapes = new Shapes(_workers);
        var store = new LightStore(_workers, Folder("light"));
        _shaders = new SceneryShaders(gpu);
        _brush = new PictureBrush(gpu);
        _places = new Places(gpu, _workers, _shapes, store, _shaders, _brush);
        _places.Left += LeavePlace;
        _moving = new Lazy<MovingModels>(() => new MovingModels(gpu, _workers, _shapes, new KeptFiles(Folder("moving"), most: 4000)));
        _pictures = new ModelPictures(gpu, _workers, _shapes, new KeptFiles(Folder("pictures"), most: 1000), _shaders);

        string? Folder(string name) => cacheFolder is null ? null : Path.Combine(cacheFolder, name);
    }

    /// <summary>What the camera drawn last shows is complete and will stay as it is while nothing changes.</summary>
    public bool IsSettled { get; private set; }

    /// <summary>How much of it is there, from 0 to 1; at 1 nothing is missing, though its light may still get better.</summary>
    public float Progress { get; private set; }

    /// <summary>Nothing waits to be built or lit, in view or outside of it.</summary>
    public bool IsIdle => _workers.AreIdle;

    /// <summary>How far back everything lies that was drawn last, as large as its target, in the measure of <see cref="Look.Depth"/>.</summary>
    public Texture? Depth { get; private set; }

    /// <summary>Draws what a camera sees; the first one of a frame fills the target, the others draw over it.</summary>
    public void Draw(Camera camera, DrawTarget target)
    {
        if (Clock.Frame != _frame) BeginFrame(camera);
        Depth = null;
        if (Host.IsWorldCovered && Host.Hurries)
        {
            BuildShapes();
            return;
        }
        _places.Refresh();
        if (_places.Show(camera, target.Width, target.Height, over: camera != _first) is not { } picture)
        {
            if (!_places.IsKnown && camera == _first) ShowLast(target);
            // What was true of the last place says nothing of one that is not shown yet.
            IsSettled = _places.IsKnown;
            Progress = IsSettled ? 1 : 0;
            return;
        }
        Depth = picture.Picture.Depth;
        // What has yet to come to rest may still fill an empty place.
        picture.IsInhabited |= picture.Scenery.IsEmpty && _places.AreResting;
        if (picture.IsInhabited) _moving.Value.Draw(picture, camera, target);
        else
        {
            if (!Host.IsWorldCovered && (picture.IsOver || !ShowLast(target))) picture.ShowOn(target);
            picture.IsInhabited = _moving.Value.Prepare(picture, camera) && picture.IsSeen;
        }
        bool isPresentable = _places.AreResting && picture.IsPresentable && _moving.Value.IsSettled;
        // While models are still coming, bare ground is soon drawn, and says nothing of what is to stand there.
        Progress = isPresentable ? 1 : _places.AreResting ? picture.Progress : 0;
        IsSettled = isPresentable && picture.IsSettled;
    }

    /// <summary>Goes on with the next place that is wanted ahead of time.</summary>
    public void LightAhead(int width, int height)
    {
        if (ViewAhead.Next is { } view && _places.Prepare(view.Camera, width, height, view.IsOver)) view.Enabled = false;
    }

    /// <summary>A model on clear ground; null until it is ready.</summary>
    public PackedPicture? Draw(ModelPicture model) => _pictures.Find(model);

    /// <summary>Something coarse of it, for the time until then.</summary>
    public PackedPicture? Sketch(ModelPicture model) => _pictures.Sketch(model);

    public void Dispose()
    {
        _places.Dispose();
        if (_moving.IsValueCreated) _moving.Value.Dispose();
        _pictures.Dispose();
        _shaders.Dispose();
        _brush.Dispose();
        _workers.Dispose();
    }

    /// <summary>The last place stays, with all that moves in it, until there is something to see of the new one; false when there was none.</summary>
    private bool ShowLast(DrawTarget target)
    {
        if (Host.IsWorldCovered || _places.LastSeen(target.Whole) is not ({ } by, var last)) return false;
        _moving.Value.Draw(last, by, target);
        return true;
    }

    private void BeginFrame(Camera camera)
    {
        (_frame, _first) = (Clock.Frame, camera);
        _pictures.Tidy();
    }

    private void LeavePlace()
    {
        if (_moving.IsValueCreated) _moving.Value.Forget();
    }

    /// <summary>A place that is still being put together is neither lit nor drawn: that would have to be done again and again.</summary>
    private void BuildShapes()
    {
        foreach (var view in ModelView.Shown) _shapes.Find(view.Drawn);
        IsSettled = false;
        Progress = 0;
    }
}
