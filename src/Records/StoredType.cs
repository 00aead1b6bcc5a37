using System.Reflection;

namespace Velmora.Records;

/// <summary>How one class, structure or enumeration lies in files: under which name, and which of its fields in which order.</summary>
public sealed class StoredType
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private StoredType(Type type, string name, string[]? members) => (Type, Name, Members) = (type, name, members);

    public Type Type { get; }

    /// <summary>Namespace and name as files know them, whatever the class is called today.</summary>
    public string Name { get; }

    internal string[]? Members { get; }

    /// <param name="name">Namespace and name in files.</param>
    /// <param name="members">
    /// The stored fields and properties, separated by blanks or new lines, in the order of files. Every field of the class must be among them or
    /// marked <see cref="NonSerializedAttribute"/>, so none is forgotten. Left out for enumerations, and for classes whose files are
    /// written anew with every build: these store all their fields as declared, inherited ones last.
    /// </param>
    public static StoredType Of<T>(string name, string? members = null) => Of(typeof(T), name, members);

    /// <summary>A generic class, whatever its arguments are.</summary>
    public static StoredType Of(Type type, string name, string? members = null) =>
        new(type, name, members?.Split(default(char[]), StringSplitOptions.RemoveEmptyEntries));

    /// <summary>The fields in stored order, of this type or, when it is generic, of the given form of it.</summary>
    internal (string Name, FieldInfo Field)[] FieldsOf(Type type)
    {
        var fields = AllFields(type).Where(field => !field.IsDefined(typeof(NonSerializedAttribute))).ToArray();
        if (Members is null) return [.. fields.Select(field => (NameOf(field), field))];

        var stored = Members.Select(name => (name, Array.Find(fields, field => IsStoredAs(field, name)))).ToArray();
        if (Array.Find(stored, member => member.Item2 is null).name is { } unknown)
            throw new InvalidOperationException($"{type} has no field \"{unknown}\", which {Name} stores.");
        if (fields.Except(stored.Select(member => member.Item2)).FirstOrDefault() is { } forgotten)
            throw new InvalidOperationException($"{Name} does not say whether it stores {type}.{NameOf(forgotten)}.");
        return stored!;
    }

    /// <summary>By its name or that of its property. A hidden field of a base class lies in files under "Base+field" as well.</summary>
    private static bool IsStoredAs(FieldInfo field, string name) =>
        name[(name.LastIndexOf('+') + 1)..] is var own && (field.Name == own || NameOf(field) == own);

    /// <summary>The field behind a property is named "&lt;Property&gt;" and more.</summary>
    private static string NameOf(FieldInfo field) => field.Name[0] == '<' ? field.Name[1..field.Name.IndexOf('>')] : field.Name;

    private static IEnumerable<FieldInfo> AllFields(Type type)
    {
        for (var from = type; from is not null && from != typeof(object); from = from.BaseType)
            foreach (var field in from.GetFields(Own).OrderBy(field => field.MetadataToken))
                yield return field;
    }
}
