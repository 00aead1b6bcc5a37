namespace Velmora.Engine;

/// <summary>Its place among the other objects.</summary>
public sealed partial class SceneObject
{
    private readonly List<SceneObject> _children = [];

    /// <summary>Set only on root objects.</summary>
    private Scene? _scene;

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => _children;

    /// <summary>The scene it lives in; none for templates, trees still being built, and what was destroyed.</summary>
    public Scene? Scene
    {
        get
        {
            var at = this;
            while (!at.Destroyed && at.Parent is { } above) at = above;
            return at.Destroyed ? null : at._scene;
        }
    }

    public SceneObject Root
    {
        get
        {
            var at = this;
            while (at.Parent is { } above) at = above;
            return at;
        }
    }

    /// <summary>Place among the siblings, from 0.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            UiChanges.Mark(Parent);
        }
    }

    public void PlaceFirst() => SiblingIndex = 0;

    public void PlaceLast() => SiblingIndex = int.MaxValue;

    /// <summary>Makes it the last child of another object, or a root: of its own scene, or of the active one if it had none.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPose = false)
    {
        if (Destroyed) throw new InvalidOperationException($"\"{Name}\" was destroyed.");
        if (parent == Parent && (parent is not null || _scene is not null)) return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"\"{Name}\" cannot lie inside itself.");

        var pose = keepWorldPose ? Pose.World : default;
        if (parent is null) Place(null, Scene ?? Scenes.Active);
        else Place(parent, null);
        if (keepWorldPose) Pose.World = pose;

        if (Scene is not null) Awakening.Wake(this);
        Awakening.Update(this);
        UiChanges.Mark(this);
    }

    /// <summary>Makes it a root of a scene; no hook notices.</summary>
    internal void EnterScene(Scene entered) => Place(null, entered);

    private void Place(SceneObject? parent, Scene? root)
    {
        Leave();
        (Parent, _scene) = (parent, root);
        (parent?._children ?? root!.RootList).Add(this);
    }

    private void Leave()
    {
        UiChanges.Mark(Parent);
        (Parent?._children ?? _scene?.RootList)?.Remove(this);
    }

    private List<SceneObject> Siblings => Parent?._children ?? _scene?.RootList ?? [this];
}
