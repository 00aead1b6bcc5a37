using System.Diagnostics.CodeAnalysis;

namespace Velmora.Engine;

/// <summary>
/// A named place in a scene that carries components and other objects. A tree built in code sleeps until it is put into a scene:
/// then, inside that call, every component gets OnCreate (children before parents, siblings and components in order), and after
/// all of them the active ones get OnEnable in the same order.
/// </summary>
public sealed class SceneObject
{
    private static int lastId;

    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private Scene? scene;

    /// <summary>A new object; as a child of <paramref name="parent"/>, its last one, when there is one.</summary>
    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        Pose = new Pose(this);
        if (parent is not null) SetParent(parent);
    }

    private SceneObject(string name, Func<SceneObject, Pose> pose)
    {
        Name = name;
        Pose = pose(this);
    }

    /// <summary>A new object of the interface: its place is a rectangle.</summary>
    public static SceneObject Ui(string name, SceneObject? parent = null)
    {
        var made = new SceneObject(name, owner => new UiRect(owner));
        if (parent is not null) made.SetParent(parent);
        return made;
    }

    public string Name { get; set; }

    /// <summary>0 to 31; cameras and rays choose by it.</summary>
    public int Layer { get; set; }

    public int Id { get; } = Interlocked.Increment(ref lastId);
    public Pose Pose { get; }

    /// <summary>The place of an object of the interface.</summary>
    public UiRect Rect => Pose as UiRect ?? throw new InvalidOperationException($"\"{Name}\" is no object of the interface.");

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>The scene it lives in; none for templates and trees still being built.</summary>
    public Scene? Scene => Root.scene;

    public SceneObject Root
    {
        get
        {
            var root = this;
            while (root.Parent is { } parent) root = parent;
            return root;
        }
    }

    /// <summary>The own flag, whatever the parents say.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>Own flag and all parents' flags, in a scene.</summary>
    public bool ActiveInScene
    {
        get
        {
            for (var at = this; ; at = at.Parent)
            {
                if (!at.ActiveSelf || at.Destroyed) return false;
                if (at.Parent is null) return at.scene is { Unloaded: false };
            }
        }
    }

    internal bool Destroyed { get; private set; }

    public void SetActive(bool active)
    {
        if (ActiveSelf == active) return;
        ActiveSelf = active;
        if (Scene is not null) Awakening.Update(this);
        UiChanges.Mark(this);
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        components.Add(component);
        component.OnAdded();
        if (Scene is not null) Awakening.Wake(component);
        return component;
    }

    // ---------- tree ----------

    /// <summary>Moves it under another object, or to the roots of the active scene; the last child there.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPose = false)
    {
        if (parent == Parent && parent is not null) return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"\"{Name}\" cannot lie inside itself.");

        var pose = keepWorldPose ? Pose.World : default;
        Leave();
        if (parent is null) EnterScene(Scenes.Active);
        else
        {
            Parent = parent;
            parent.children.Add(this);
        }
        if (keepWorldPose) Pose.World = pose;
        if (Scene is not null) Awakening.Update(this);
        UiChanges.Mark(this);
    }

    /// <summary>Makes it a root of a scene.</summary>
    internal void EnterScene(Scene entered)
    {
        Parent = null;
        scene = entered;
        entered.RootList.Add(this);
    }

    /// <summary>Changes the scene of a root without any hook noticing.</summary>
    internal void MoveToScene(Scene other)
    {
        scene?.RootList.Remove(this);
        EnterScene(other);
    }

    private void Leave()
    {
        if (Parent is { } parent)
        {
            UiChanges.Mark(parent);
            parent.children.Remove(this);
            Parent = null;
        }
        scene?.RootList.Remove(this);
        scene = null;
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

    private List<SceneObject> Siblings => Parent?.children ?? scene?.RootList ?? [this];

    // ---------- search ----------

    /// <summary>The first component of a class or interface on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T wanted && !component.Destroyed) return wanted;
        return null;
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? found) where T : class => (found = Get<T>()) is not null;

    /// <summary>The nearest one on this object or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Those on the direct children.</summary>
    public IEnumerable<T> GetInChildren<T>(bool inactiveToo = false) where T : class =>
        children.Where(child => inactiveToo || child.ActiveSelf).SelectMany(child => child.components).OfType<T>();

    /// <summary>The first one on this object or below it, depth first.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class => GetAllBelow<T>(inactiveToo).FirstOrDefault();

    /// <summary>All on this object and below it, depth first.</summary>
    public IEnumerable<T> GetAllBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !ActiveSelf) yield break;
        foreach (var component in components)
            if (component is T wanted) yield return wanted;
        foreach (var child in children)
            foreach (var found in child.GetAllBelow<T>(inactiveToo)) yield return found;
    }

    /// <summary>A direct child by name, or one further down by a path with "/".</summary>
    public SceneObject? Find(string path)
    {
        int end = path.IndexOf('/', StringComparison.Ordinal);
        string first = end < 0 ? path : path[..end];
        var child = children.Find(c => c.Name == first);
        return end < 0 ? child : child?.Find(path[(end + 1)..]);
    }

    // ---------- copies and the end ----------

    /// <summary>A deep copy, inactive parts included: the last child of <paramref name="parent"/>, or a root of the active scene.</summary>
    public static SceneObject Copy(SceneObject template, SceneObject? parent = null) => Copying.Copy(template, parent);

    /// <summary>Copies the template that carries a component and answers that component in the copy.</summary>
    public static T Copy<T>(T template, SceneObject? parent = null) where T : Component =>
        (T)Copy(template.Object, parent).components[template.Object.components.IndexOf(template)];

    /// <summary>Takes it out at once; OnDestroy follows at the end of the frame.</summary>
    public void Destroy()
    {
        if (Destroyed) return;
        bool live = Scene is not null;
        MarkDestroyed();
        if (live) Awakening.End(this);
        Leave();
    }

    /// <summary>Takes a single component away.</summary>
    public static void Destroy(Component component)
    {
        if (component.Destroyed) return;
        component.Destroyed = true;
        Awakening.End(component);
        component.Object.components.Remove(component);
        UiChanges.Mark(component.Object);
    }

    private void MarkDestroyed()
    {
        Destroyed = true;
        foreach (var component in components) component.Destroyed = true;
        foreach (var child in children) child.MarkDestroyed();
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";
}
