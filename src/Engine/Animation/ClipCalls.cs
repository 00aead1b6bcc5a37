/*
 * Calls methods by name through reflection: Send walks an object's components and asks Find for a
 * match, which looks up each combination of type, name and argument type once and then answers
 * from a shared table.
 */
using System.Reflection;

namespace Velmora.Engine;

/// <summary>Calls the methods that clip events name, on all components of the object that have them.</summary>
internal static class ClipCalls
{
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>
    /// A null value records a search that found nothing, so misses are not searched again.
    /// </summary>
    private static readonly Dictionary<(Type Type, string Method, Type? Argument), MethodInfo?> Known = [];

    public static void Send(SceneObject target, ClipEvent due)
    {
        bool heard = false;
        // The copy lets a called method add or remove components during the loop.
        foreach (var component in target.Components.ToArray())
        {
            if (component.Destroyed || Find(component.GetType(), due) is not { } method) continue;
            heard = true;
            try
            {
                // Unwrapped, the method's own exception reaches the catch, and the remaining
                // components still get their call.
                method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, due.Argument is { } argument ? [argument] : null, null);
            }
            catch (Exception error)
            {
                Journal.Unhandled(error);
            }
        }
        if (!heard) Journal.Warning($"Nothing on \"{target}\" has the method {due.Method} that its clip calls.");
    }

    private static MethodInfo? Find(Type type, ClipEvent due)
    {
        var argument = due.Argument?.GetType();
        if (Known.TryGetValue((type, due.Method, argument), out var known)) return known;
        // No argument selects the overload without parameters; 3 looks for one that takes an int.
        Type[] wanted = argument is null ? [] : [argument];
        MethodInfo? found = null;
        // Private methods are only seen from the class that declares them.
        for (var at = type; found is null && at is not null; at = at.BaseType) found = at.GetMethod(due.Method, Any, wanted);
        return Known[(type, due.Method, argument)] = found;
    }
}
