using System.Diagnostics;
using System.Reflection;
using System.Runtime.CompilerServices;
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

    public static void SetActiveAll(this IReadOnlyList<Component?> targets, bool state)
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

    /// <summary>Adds up what several maps hold under each key.</summary>
    public static Dictionary<T, int> MergeDictionaries<T>(this IEnumerable<IReadOnlyDictionary<T, int>> maps) where T : notnull
    {
        var sums = new Dictionary<T, int>();
        foreach (var (key, count) in maps.SelectMany(static map => map)) sums[key] = sums.GetValueOrDefault(key) + count;
        return sums;
    }

    public static T PopAtIndex<T>(this IList<T> list, int index)
    {
        var taken = list[index];
        list.RemoveAt(index);
        return taken;
    }

    // ---------- for people who look for faults ----------

    /// <summary>The chain of calls that led here, outermost first.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string GetCallChain() => string.Join(" -> ", new StackTrace(1).GetFrames()
        .Select(static frame => frame.GetMethod()).OfType<MethodBase>().Reverse()
        .Select(static method => $"{method.DeclaringType?.Name ?? "UnknownClass"}.{method.Name}"));
}
