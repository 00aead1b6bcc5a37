namespace Velmora.Engine;

/// <summary>
/// Looking for components by class or interface, and for objects by name. What a search answers is a list of its own, so the tree may
/// change while it is walked.
/// </summary>
public sealed partial class SceneObject
{
    /// <summary>The first one on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T wanted) return wanted;
        return null;
    }

    /// <summary>The nearest one on this object or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first one on this object or below it, depth first.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !ActiveSelf) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in _children)
            if (child.GetBelow<T>(inactiveToo) is { } found) return found;
        return null;
    }

    /// <summary>All on this object and below it, depth first.</summary>
    public T[] GetAllBelow<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        Collect(found, inactiveToo);
        return [.. found];
    }

    /// <summary>A direct child by name, or one further down by a path with "/".</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        foreach (string name in path.Split('/')) at = at?._children.Find(child => child.Name == name);
        return at;
    }

    internal void Collect<T>(List<T> found, bool inactiveToo) where T : class
    {
        if (!inactiveToo && !ActiveSelf) return;
        foreach (var component in _components)
            if (component is T wanted) found.Add(wanted);
        foreach (var child in _children) child.Collect(found, inactiveToo);
    }
}
