namespace Velmora.Engine;

public enum SceneMode
{
    /// <summary>Every other scene ends first.</summary>
    Single,

    /// <summary>Joins those that are there.</summary>
    Additive,
}

/// <summary>The scenes the game is built from, and those that are loaded.</summary>
public static class Scenes
{
    private static readonly List<(string Name, Func<IEnumerable<SceneObject>> Build)> Built = [];
    private static readonly List<Scene> LoadedList = [];
    private static readonly List<SceneLoad> Loading = [];
    private static Scene _kept = new("kept");
    private static Scene? _active;

    public static event Action<Scene, SceneMode>? SceneLoaded;
    public static event Action<Scene>? SceneUnloaded;

    public static IReadOnlyList<Scene> Loaded => LoadedList;

    /// <summary>Those that are kept across scenes first.</summary>
    public static IEnumerable<SceneObject> Roots => LoadedList.Prepend(_kept).SelectMany(static scene => scene.Roots);

    /// <summary>Takes copies and new objects without a parent.</summary>
    public static Scene Active
    {
        get => _active ??= NewScene("start");
        set => _active = value;
    }

    /// <summary>Adds a scene to the build list; its place there is its build position.</summary>
    public static void Register(string name, Func<IEnumerable<SceneObject>> build) => Built.Add((name, build));

    public static SceneLoad Load(string name, SceneMode mode = SceneMode.Single)
    {
        int position = Built.FindIndex(scene => scene.Name == name);
        if (position < 0) throw new ArgumentException($"There is no scene \"{name}\".", nameof(name));
        return Begin(name, load => Enter(load, position, mode));
    }

    public static SceneLoad Load(int buildPosition, SceneMode mode = SceneMode.Single) => Load(Built[buildPosition].Name, mode);

    public static SceneLoad Unload(Scene scene)
    {
        if (!LoadedList.Contains(scene)) throw new ArgumentException($"The scene \"{scene}\" is not loaded.", nameof(scene));
        return Begin(scene.Name, _ => End(scene));
    }

    public static SceneLoad Unload(int buildPosition) =>
        Unload(LoadedList.Find(scene => scene.BuildPosition == buildPosition)
            ?? throw new ArgumentException($"No scene of build position {buildPosition} is loaded.", nameof(buildPosition)));

    /// <summary>An operation that ends in the next frame; unused data are the runtime's business.</summary>
    public static IOperation ReleaseUnusedAssets()
    {
        var release = Begin("unused assets", static _ => { });
        release.Advance();
        return release;
    }

    /// <summary>An empty scene, made at run time.</summary>
    public static Scene NewScene(string name)
    {
        var made = new Scene(name);
        LoadedList.Add(made);
        return made;
    }

    /// <summary>Puts trees built in code into a scene and brings them to life.</summary>
    public static void Enter(Scene scene, params ReadOnlySpan<SceneObject> roots)
    {
        foreach (var root in roots) root.EnterScene(scene);
        Awakening.Wake(roots);
    }

    /// <summary>The object and all below it survive scene changes.</summary>
    public static void KeepAcrossScenes(SceneObject root) => root.EnterScene(_kept);

    /// <summary>All components of a kind in every loaded scene, and on what is kept across them.</summary>
    public static T[] All<T>(bool inactiveToo = false) where T : class =>
        [.. _kept.All<T>(inactiveToo), .. LoadedList.SelectMany(scene => scene.All<T>(inactiveToo))];

    internal static void Advance()
    {
        // A scene that comes to life may start the next load, which has its first frame then.
        int count = Loading.Count;
        for (int i = 0; i < count; i++) Isolated.Run(Loading[i], static load => load.Advance());
        Loading.RemoveAll(static load => load.IsOver);
    }

    internal static void Reset()
    {
        foreach (var scene in (Scene[])[.. LoadedList, _kept]) End(scene);
        Built.Clear();
        LoadedList.Clear();
        Loading.Clear();
        SceneLoaded = null;
        SceneUnloaded = null;
        _active = null;
        _kept = new Scene("kept");
    }

    private static SceneLoad Begin(string name, Action<SceneLoad> finish)
    {
        var load = new SceneLoad(name, finish);
        Loading.Add(load);
        return load;
    }

    private static void Enter(SceneLoad load, int position, SceneMode mode)
    {
        if (mode == SceneMode.Single)
            foreach (var old in LoadedList.ToArray()) End(old);
        var scene = new Scene(load.Name, position);
        LoadedList.Add(scene);
        load.Scene = scene;
        if (mode == SceneMode.Single) _active = scene;
        Enter(scene, [.. Built[position].Build()]);
        SceneLoaded?.Invoke(scene, mode);
    }

    private static void End(Scene scene)
    {
        if (scene.Unloaded) return;
        foreach (var root in scene.Roots.ToArray()) root.Destroy();
        FrameHooks.DestroyDue();
        scene.Unloaded = true;
        LoadedList.Remove(scene);
        if (_active == scene) _active = LoadedList.FirstOrDefault();
        SceneUnloaded?.Invoke(scene);
    }
}
