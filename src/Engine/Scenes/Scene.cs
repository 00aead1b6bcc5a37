namespace Velmora.Engine;

/// <summary>Objects that live and end together.</summary>
public sealed class Scene
{
    internal Scene(string name, int buildPosition = -1) => (Name, BuildPosition) = (name, buildPosition);

    public string Name { get; }

    /// <summary>Place in the list of scenes the game is built from; -1 for one made at run time.</summary>
    public int BuildPosition { get; }

    public IReadOnlyList<SceneObject> Roots => RootList;

    internal List<SceneObject> RootList { get; } = [];
    internal bool Unloaded { get; set; }

    /// <summary>All components of a kind in the scene: root by root, depth first.</summary>
    public T[] All<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in RootList) root.Collect(found, inactiveToo);
        return [.. found];
    }

    public override string ToString() => Name;
}
