namespace Velmora.Engine.Desktop;

/// <summary>Draws the models, icons and characters of hidden parts of the interface, so that windows open at once and without gaps.</summary>
/// <param name="prepare">Draws what a text or an icon needs; false when there was nothing to do.</param>
internal sealed class PicturesAhead(Func<ModelPicture, PackedPicture?> draw, Func<Graphic, bool> prepare)
{
    /// <summary>From the end of one walk through all scenes to the beginning of the next.</summary>
    private const double SecondsBetweenWalks = 2;

    /// <summary>Objects that a frame looks through for something new.</summary>
    private const int MostObjects = 150;

    private readonly HashSet<ModelPicture> _known = [];
    private readonly Queue<ModelPicture> _models = [];
    private readonly Stack<SceneObject> _ahead = [];
    private double _nextWalk;

    /// <summary>No walk has come to its end since something new was found.</summary>
    private bool _hasNews = true;

    /// <summary>It has been through everything, and all that it has found is drawn.</summary>
    public bool HasCaughtUp => !_hasNews && _models.Count == 0;

    /// <summary>Goes on with the next model and the next text or icon: one at a time, so that no frame is long.</summary>
    public void GoOn()
    {
        if (_ahead.Count == 0 && Clock.RealTime >= _nextWalk)
            foreach (var scene in Scenes.Loaded) Push(scene.Roots);
        if (_ahead.Count > 0) Walk();
        if (_models.TryPeek(out var model) && draw(model) is not null) _models.Dequeue();
    }

    private void Walk()
    {
        bool drew = false;
        for (int i = 0; i < MostObjects && !drew && _ahead.TryPop(out var at); i++) drew = at.Exists() && Visit(at);
        _nextWalk = Clock.RealTime + SecondsBetweenWalks;
        _hasNews = _ahead.Count > 0 && (_hasNews || drew || _models.Count > 0);
    }

    /// <summary>True when something was drawn for it.</summary>
    private bool Visit(SceneObject at)
    {
        Push(at.Children);
        bool drew = false;
        for (int i = 0; i < at.Components.Count; i++)
            if (at.Components[i] is Image { Sprite.Look: ModelPicture picture } && _known.Add(picture)) _models.Enqueue(picture);
            else if (at.Components[i] is Graphic other && !at.ActiveInScene) drew |= prepare(other);
        return drew;
    }

    private void Push(IReadOnlyList<SceneObject> objects)
    {
        for (int i = objects.Count - 1; i >= 0; i--) _ahead.Push(objects[i]);
    }
}
