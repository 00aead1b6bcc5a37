using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Finds for each camera the picture of the place it looks at, and forgets those that were not looked at for long.</summary>
internal sealed class Places(Gpu gpu, Workers workers, Shapes shapes, LightStore store, SceneryShaders shaders, PictureBrush brush) : IDisposable
{
    /// <summary>Pictures kept: town, park, a room, a board and a stage can be left and entered again without waiting.</summary>
    private const int MostPictures = 5;

    /// <summary>Seconds for which a place out of sight keeps its whole picture.</summary>
    private const double Remembered = 60;

    /// <summary>The level of the town, to which the player comes back from everywhere: it always keeps its picture.</summary>
    private const int Home = 0;

    /// <summary>Frames that a change waits for others, so that they are taken over together.</summary>
    private const int MostPatience = 10;

    private readonly FrameTime _frameTime = new(), _spareTime = new(isSpare: true);
    private readonly StandingModels _standing = new(shapes);
    private readonly FineBrush _pieceBrush = new(gpu, TileSet.Size, farthest: true);
    private readonly List<Scenery> _sceneries = [];

    /// <summary>The one looked at last comes last.</summary>
    private readonly List<(Camera Camera, StillPicture Picture)> _pictures = [];

    private int _planned, _patience;

    /// <summary>Seconds in which the world was seen: none pass while the window is hidden.</summary>
    private double _seconds;
    private double _lastLook;

    /// <summary>All that was shown has gone, and what comes next may be another place altogether.</summary>
    public event Action? Left;

    /// <summary>No model has just come or is still being made.</summary>
    public bool AreResting => _standing.AreResting;

    /// <summary>Everything that stands has been planned; the first models of all need a few frames to come to rest.</summary>
    public bool IsKnown => !_standing.IsWaiting && _standing.Edition == _planned && (_planned > 0 || _standing.AreResting);

    /// <summary>Looks where everything stands.</summary>
    public void Refresh()
    {
        // Nothing of the last scene may stand in for the new one.
        bool hadPictures = _pictures.Count > 0;
        for (int i = _pictures.Count - 1; i >= 0; i--)
            if (!_pictures[i].Camera.Exists()) Forget(i);
        if (hadPictures && _pictures.Count == 0) Left?.Invoke();
        _seconds += Math.Min(Clock.RealTime - _lastLook, Clock.LongestFrame);
        _lastLook = Clock.RealTime;
        var home = _pictures.FindLast(static place => place.Picture.Scenery.Key.Level == Home).Picture;
        foreach (var (_, picture) in _pictures)
            if (picture != home && _seconds > picture.LastLook + Remembered) picture.Sleep();
        _standing.Refresh();
        if (_standing.IsWaiting || _standing.Edition == _planned || !_standing.AreResting && _patience++ < MostPatience) return;
        _planned = _standing.Edition;
        _patience = 0;
        foreach (var scenery in _sceneries) scenery.Plan(_standing);
    }

    /// <summary>The picture of all that stands still before a camera, up to date; none when the world is out of its reach.</summary>
    public StillPicture? Show(Camera camera, int width, int height, bool over) => Show(camera, width, height, over, _frameTime);

    /// <summary>The last place that filled a window of this size.</summary>
    public (Camera? Camera, StillPicture Picture) LastSeen(PixelBox window) =>
        _pictures.FindLast(other => other.Picture is { IsInhabited: true, IsOver: false } && other.Picture.Picture.Whole == window);

    /// <summary>Does a little for the picture of a camera that is still off; true when it is ready.</summary>
    public bool Prepare(Camera camera, int width, int height, bool over) => Show(camera, width, height, over, _spareTime) is { IsSettled: true };

    public void Dispose()
    {
        foreach (var (_, picture) in _pictures) picture.Dispose();
        foreach (var scenery in _sceneries) scenery.Dispose();
        _pieceBrush.Dispose();
    }

    private StillPicture? Show(Camera camera, int width, int height, bool over, FrameTime time)
    {
        var look = new Look(camera.Pose.Rotation);
        var eye = camera.Pose.Position;
        if (LevelSeen(eye, look, camera.Far) is not { } level) return null;

        float scale = height / (2 * camera.Size);
        // A layer on which nothing stands makes no difference.
        var key = new SceneryKey(look, level, camera.Layers | ~_standing.Layers, SceneryKey.GrainFor(camera.Size));
        int at = _pictures.Count - 1;
        while (at >= 0 && !(_pictures[at] is var (by, shown) && by == camera && shown.IsOver == over && shown.Scenery.Key.Suits(key))) at--;
        // A new place is shown when it is known what stands there.
        if ((at < 0 || _pictures[at].Picture.Scenery.IsEmpty) && !IsKnown) return null;
        var picture = at >= 0
            ? _pictures[at].Picture
            : new StillPicture(gpu, _pieceBrush, brush, SceneryFor(key), new Newcomers(_standing, key), scale, over);
        if (at >= 0) _pictures.RemoveAt(at);
        _pictures.Add((camera, picture));
        if (_pictures.Count > MostPictures) Forget(0);

        picture.LastLook = _seconds;
        time.Begin();
        // Another grain is another picture.
        var goal = camera.Goal is var (position, size, seconds) && picture.Scenery.Key.Suits(key with { Grain = SceneryKey.GrainFor(size) })
            ? new ViewGoal(look.Flat(position), height / (2 * size), seconds)
            : (ViewGoal?)null;
        picture.Show(look.Flat(eye), scale, width, height, time, goal);
        return picture;
    }

    /// <summary>Places lie above each other: a camera sees the first one below it, if that lies within its reach.</summary>
    private int? LevelSeen(Vector3 eye, Look look, float reach)
    {
        const float Level = .05f;
        int? seen = null;
        foreach (var (level, ground) in _standing.Grounds)
        {
            float distance = look.Forward.Y > -Level ? MathF.Abs(eye.Y - ground) : (eye.Y - ground) / -look.Forward.Y;
            if (distance >= 0 && distance <= reach && !(level < seen)) seen = level;
        }
        return seen;
    }

    private Scenery SceneryFor(SceneryKey key)
    {
        if (_sceneries.Find(scenery => scenery.Key.Suits(key)) is { } known) return known;
        var made = new Scenery(gpu, shaders, workers, store, key);
        made.Plan(_standing);
        _sceneries.Add(made);
        return made;
    }

    private void Forget(int picture)
    {
        _pictures[picture].Picture.Dispose();
        _pictures.RemoveAt(picture);
        foreach (var unused in _sceneries.Where(scenery => _pictures.All(p => p.Picture.Scenery != scenery)).ToArray())
        {
            _sceneries.Remove(unused);
            unused.Dispose();
        }
    }
}
