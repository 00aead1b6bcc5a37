/*
 * Finds the static methods of this assembly that bear an EntryAttribute and keeps each as a
 * delegate with its name and states, sorted by name.
 */
using System.Reflection;
using Velmora.Engine.Desktop;

namespace Velmora.Gallery;

/// <summary>Something to look at, by name.</summary>
internal sealed record Entry(string Name, IReadOnlyList<string> States, Action<Stage> Build)
{
    /// <summary>
    /// Gathered once, when the type is first used. A marked method that doesn't fit
    /// Action&lt;Stage&gt; makes CreateDelegate throw.
    /// </summary>
    public static readonly IReadOnlyList<Entry> All =
    [
        .. from type in typeof(Entry).Assembly.GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           let mark = method.GetCustomAttribute<EntryAttribute>()
           where mark is not null
           orderby mark.Name
           select new Entry(mark.Name, mark.States, method.CreateDelegate<Action<Stage>>()),
    ];

    /// <summary>
    /// The name must match exactly, case included.
    /// </summary>
    public static Entry Find(string name) => All.FirstOrDefault(entry => entry.Name == name)
        ?? throw new StartException($"The gallery has no \"{name}\"; it has {string.Join(", ", All.Select(entry => entry.Name))}.");
}
