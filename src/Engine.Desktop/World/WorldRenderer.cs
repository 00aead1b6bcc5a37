namespace Velmora.Engine.Desktop;

/// <summary>
/// Draws the world as cameras see it. What stands still is lit once, on other threads, and kept as a picture; what moves is drawn over
/// it as small pictures.
/// </summary>
public sealed class WorldRenderer : IDisposable
{
    private readonly Workers workers = new();
    private readonly Shapes shapes;
    private readonly Places places;
    private readonly Lazy<MovingModels> moving;
    private readonly ModelPictures pictures;
    private readonly SceneryShaders shaders;
    private readonly PictureBrush brush;
    private long frame = -1;
    private Camera? first;

    /// <summary>Finished light and pictures are kept in the folder, if there is one, so that the next start has them at once.</summary>
    public WorldRenderer(Gpu gpu, string? cacheFolder = null)
    {
        shapes = new Shapes(workers);
        var store = new LightStore(workers, Folder("light"));
        shaders = new SceneryShaders(gpu);
        brush = new PictureBrush(gpu);
        places = new Places(gpu, workers, shapes, store, shaders, brush);
        places.Left += LeavePlace;
        moving = new Lazy<MovingModels>(() => new MovingModels(gpu, workers, shapes, new KeptFiles(Folder("moving"), most: 4000)));
        pictures = new ModelPictures(gpu, workers, shapes, new KeptFiles(Folder("pictures"), most: 1000), shaders);

        string? Folder(string name) => cacheFolder is null ? null : Path.Combine(cacheFolder, name);
    }

    /// <summary>What the camera drawn last shows is complete and will stay as it is while nothing changes.</summary>
    public bool IsSettled { get; private set; }

    /// <summary>Nothing is missing in it, though its light may still get better.</summary>
    public bool IsPresentable { get; private set; }

    /// <summary>Nothing waits to be built or lit, in view or outside of it.</summary>
    public bool IsIdle => workers.AreIdle;

    /// <summary>How far back everything lies that was drawn last, as large as its target, in the measure of <see cref="Look.Depth"/>.</summary>
    public Texture? Depth { get; private set; }

    /// <summary>Draws what a camera sees; the first one of a frame fills the target, the others draw over it.</summary>
    public void Draw(Camera camera, DrawTarget target)
    {
        if (Clock.Frame != frame) BeginFrame(camera);
        Depth = null;
        if (Host.IsWorldCovered && Host.Hurries)
        {
            BuildShapes();
            return;
        }
        places.Refresh();
        if (places.Show(camera, target.Width, target.Height, over: camera != first) is not { } picture)
        {
            if (!places.IsKnown && camera == first) ShowLast(target);
            // What was true of the last place says nothing of one that is not shown yet.
            IsSettled = IsPresentable = places.IsKnown;
            return;
        }
        Depth = picture.Picture.Depth;
        // What has yet to come to rest may still fill an empty place.
        picture.IsInhabited |= picture.Scenery.IsEmpty && places.AreResting;
        if (picture.IsInhabited) moving.Value.Draw(picture, camera, target);
        else
        {
            if (!Host.IsWorldCovered && (picture.IsOver || !ShowLast(target))) picture.ShowOn(target);
            picture.IsInhabited = moving.Value.Prepare(picture, camera) && picture.IsSeen;
        }
        IsPresentable = places.AreResting && picture.IsPresentable && moving.Value.IsSettled;
        IsSettled = IsPresentable && picture.IsSettled;
    }

    /// <summary>Goes on with the next place that is wanted ahead of time.</summary>
    public void LightAhead(int width, int height)
    {
        if (ViewAhead.Next is { } view && places.Prepare(view.Camera, width, height)) view.Enabled = false;
    }

    /// <summary>A model on clear ground; null until it is ready.</summary>
    public PackedPicture? Draw(ModelPicture model) => pictures.Find(model);

    /// <summary>Something coarse of it, for the time until then.</summary>
    public PackedPicture? Sketch(ModelPicture model) => pictures.Sketch(model);

    public void Dispose()
    {
        places.Dispose();
        if (moving.IsValueCreated) moving.Value.Dispose();
        pictures.Dispose();
        shaders.Dispose();
        brush.Dispose();
        workers.Dispose();
    }

    /// <summary>The last place stays, with all that moves in it, until there is something to see of the new one; false when there was none.</summary>
    private bool ShowLast(DrawTarget target)
    {
        if (Host.IsWorldCovered || places.LastSeen(target.Whole) is not ({ } by, var last)) return false;
        moving.Value.Draw(last, by, target);
        return true;
    }

    private void BeginFrame(Camera camera)
    {
        (frame, first) = (Clock.Frame, camera);
        pictures.Tidy();
    }

    private void LeavePlace()
    {
        if (moving.IsValueCreated) moving.Value.Forget();
    }

    /// <summary>A place that is still being put together is neither lit nor drawn: that would have to be done again and again.</summary>
    private void BuildShapes()
    {
        foreach (var view in ModelView.Shown) shapes.Find(view.Drawn);
        IsSettled = IsPresentable = false;
    }
}
