/*
 * Walks the object graph by reflection, starting from the static fields of the two game
 * assemblies. The constructor does all the work: it takes values from a queue, drops those that
 * IsOfTheGame refuses, counts each object once under its exact class, and queues its array items
 * and instance fields with a Way that records the chain leading there. The properties only read
 * the finished counts, so a Census is a snapshot, and GrowthSince compares two of them.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Counts, by class, all objects that the running game holds on to, from its scenes and from its class-wide fields.</summary>
internal sealed class Census
{
    /// <summary>
    /// DeclaredOnly leaves inherited fields out, because FieldsOf climbs the base classes itself;
    /// that way it also reaches their private fields and meets none twice.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Assembly[] Program = [typeof(Scenes).Assembly, typeof(EntryPoint).Assembly];

    /// <summary>What watches the game is no part of it.</summary>
    private static readonly Assembly[] Observers = [typeof(Census).Assembly, typeof(Driver.GameDriver).Assembly];

    private readonly Dictionary<Type, int> _counts = [];

    public Census()
    {
        // Compares by reference, since a class with its own Equals would make two equal objects
        // count as one and hide what the second holds.
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var fields = new Dictionary<Type, FieldInfo[]>();
        var waiting = new Queue<(object? Thing, Way Way)>(ClassWideFields().Select(static field => (field.GetValue(null), new Way(field, null))));
        while (waiting.TryDequeue(out var next))
        {
            var (thing, way) = next;
            if (thing is null || !IsOfTheGame(thing)) continue;

            var type = thing.GetType();
            // Reading a struct by reflection boxes it anew, so it has no identity to remember or
            // count; its fields are still followed, as they may hold references.
            if (!type.IsValueType)
            {
                if (!seen.Add(thing)) continue;
                _counts[type] = _counts.GetValueOrDefault(type) + 1;
            }
            // The queue works breadth first, so the first destroyed object met has a shortest
            // chain, and ??= keeps that one.
            if (thing is SceneObject gone && !gone.Exists()) WayToDestroyed ??= way.ToString();
            if (thing is Array array && !type.GetElementType()!.IsPrimitive)
                foreach (object? item in array) waiting.Enqueue((item, way));
            if (!fields.TryGetValue(type, out var members)) fields[type] = members = [.. FieldsOf(type)];
            foreach (var member in members) waiting.Enqueue((member.GetValue(thing), new Way(member, way)));
        }
    }

    /// <summary>The shortest chain of fields that keeps a destroyed object, and with it perhaps a whole old scene; null when none does.</summary>
    public string? WayToDestroyed { get; }

    public int Objects => _counts.Values.Sum();

    /// <summary>
    /// Counts the exact class only; objects of a subclass are listed under their own type.
    /// </summary>
    public int SceneObjects => _counts.GetValueOrDefault(typeof(SceneObject));

    public int Listeners => _counts.Where(static kind => kind.Key.IsSubclassOf(typeof(Delegate))).Sum(static kind => kind.Value);

    /// <summary>The classes of which there are most more than before.</summary>
    public IEnumerable<string> GrowthSince(Census before) => _counts
        .Select(kind => (kind.Key.Name, More: kind.Value - before._counts.GetValueOrDefault(kind.Key)))
        .Where(static kind => kind.More > 0).OrderByDescending(static kind => kind.More).Select(static kind => $"{kind.Name} +{kind.More}");

    private static bool IsOfTheGame(object thing) => thing is not (TestHost or MemberInfo or Thread or System.Reflection.Pointer)
        && !Observers.Contains(thing.GetType().Assembly);

    /// <summary>
    /// A static field of an open generic type cannot be read without type arguments, and a constant
    /// holds no object of its own.
    /// </summary>
    private static IEnumerable<FieldInfo> ClassWideFields() =>
        from type in Program.SelectMany(static assembly => assembly.GetTypes())
        where !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute))
        from field in type.GetFields(Own | BindingFlags.Static)
        where !field.IsLiteral
        select field;

    private static IEnumerable<FieldInfo> FieldsOf(Type? type) => type is null ? [] : type.GetFields(Own | BindingFlags.Instance)
        .Where(static field => field.FieldType is { IsPrimitive: false, IsEnum: false }).Concat(FieldsOf(type.BaseType));

    private sealed record Way(FieldInfo Field, Way? Before)
    {
        public override string ToString() => $"{Before} > {Field.DeclaringType!.Name}.{Field.Name}";
    }
}
