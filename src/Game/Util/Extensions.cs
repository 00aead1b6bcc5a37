using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Small helpers of views and controllers: showing and hiding, texts, sizes, collections.</summary>
public static partial class Extensions
{
    // ---------- showing and hiding; what is missing or destroyed is left alone ----------

    public static void SetActiveOptimize(this SceneObject? target, bool state)
    {
        if (target.Exists()) target.SetActive(state);
    }

    public static void SetActiveOptimize(this Component? target, bool state)
    {
        if (target.Exists()) target.Object.SetActive(state);
    }

    public static void SetActiveAll(this IReadOnlyList<SceneObject?> targets, bool state)
    {
        for (int i = 0; i < targets.Count; i++) targets[i].SetActiveOptimize(state);
    }

    public static T SetActiveAndReturn<T>(this T target, bool status) where T : Component?
    {
        target.SetActiveOptimize(status);
        return target;
    }

    /// <summary>The first object of that name at any depth, depth first.</summary>
    public static SceneObject? FindChildRecursive(this SceneObject parent, string name)
    {
        foreach (var child in parent.Children)
            if ((child.Name == name ? child : child.FindChildRecursive(name)) is { } found) return found;
        return null;
    }

    // ---------- collections ----------

    public static T PopAtIndex<T>(this IList<T> list, int index)
    {
        var taken = list[index];
        list.RemoveAt(index);
        return taken;
    }
}
