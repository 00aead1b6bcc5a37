namespace Velmora.Engine;

/// <summary>
/// A named place in a scene that carries components and other objects. A tree built in code sleeps until it is put into a scene:
/// then, inside that call, every component gets OnCreate (children before parents, siblings and components in order), and after
/// all of them the active ones get OnEnable in the same order.
/// </summary>
public sealed partial class SceneObject
{
    private static int _lastId;

    private readonly List<Component> _components = [];

    /// <summary>A new object; as a child of <paramref name="parent"/>, its last one, when there is one.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(name, parent, static owner => new Pose(owner)) { }

    private SceneObject(string name, SceneObject? parent, Func<SceneObject, Pose> pose)
    {
        Name = name;
        Pose = pose(this);
        if (parent is not null) SetParent(parent);
    }

    /// <summary>A new object of the interface: its place is a rectangle.</summary>
    public static SceneObject Ui(string name, SceneObject? parent = null) => new(name, parent, static owner => new UiRect(owner));

    public string Name { get; set; }

    /// <summary>0 to 31; cameras and rays choose by it.</summary>
    public int Layer { get; set; }

    public int Id { get; } = Interlocked.Increment(ref _lastId);
    public Pose Pose { get; }

    /// <summary>The place of an object of the interface.</summary>
    public UiRect Rect => Pose as UiRect ?? throw new InvalidOperationException($"\"{Name}\" is no object of the interface.");

    public IReadOnlyList<Component> Components => _components;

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
                if (at.Parent is null) return at._scene is not null;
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
        _components.Add(component);
        component.OnAdded();
        if (Scene is not null) Awakening.Wake(component);
        return component;
    }

    /// <summary>A deep copy, inactive parts included: the last child of <paramref name="parent"/>, or a root of the active scene.</summary>
    public static SceneObject Copy(SceneObject template, SceneObject? parent = null) => new Copying().Copy(template, parent);

    /// <summary>Copies the object that carries a component and answers that component in the copy.</summary>
    public static T Copy<T>(T template, SceneObject? parent = null) where T : Component
    {
        var copying = new Copying();
        copying.Copy(template.Object, parent);
        return copying.CopyOf(template);
    }

    /// <summary>
    /// It leaves its parent at once and counts as missing, its components stop, and OnDestroy follows at the end of the frame. What it
    /// knows, its former parent included, can still be read.
    /// </summary>
    public void Destroy()
    {
        if (Destroyed) return;
        bool live = Scene is not null;
        Leave();
        MarkDestroyed();
        if (live) Awakening.End(this);
    }

    /// <summary>Takes a single component away.</summary>
    public static void Destroy(Component component)
    {
        if (component.Destroyed) return;
        component.Destroyed = true;
        component.Object._components.Remove(component);
        Awakening.End(component);
        UiChanges.Mark(component.Object);
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    private void MarkDestroyed()
    {
        Destroyed = true;
        foreach (var component in _components) component.Destroyed = true;
        foreach (var child in _children) child.MarkDestroyed();
    }
}
