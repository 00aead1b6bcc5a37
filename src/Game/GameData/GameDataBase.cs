using System.Collections;
using System.Reflection;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A data object: tables made from the designers' sheets. Controllers never read it themselves but get containers, each with the tables
/// of one part of the game.
/// </summary>
public abstract partial class GameDataBase
{
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Which member holds the rows of a class, by the names of both. Stored with the object, so that old files say what they have.</summary>
    private readonly Dictionary<string, string> _supportedTypes;

    protected GameDataBase() => _supportedTypes = GetType().GetFields(Members | BindingFlags.DeclaredOnly)
        .ToDictionary(static member => ContentOf(member).Name, static member => member.Name);

    /// <summary>The classes of all rows, in the order of the tables, and that of the version record.</summary>
    public IEnumerable<Type> SupportedTypes => _supportedTypes.Values.Select(name => ContentOf(GetFieldByName(name)));

    /// <exception cref="NotImplementedException">There is no such table.</exception>
    public T[] GetAll<T>() => (T[])MemberOf(typeof(T)).GetValue(this)!;

    /// <exception cref="IndexOutOfRangeException">There is no such row.</exception>
    public T Get<T>(string id) where T : IGDDDataTypeString => Array.Find(GetAll<T>(), row => row.ID == id)
        ?? throw new IndexOutOfRangeException($"Cannot find object of type {typeof(T)} with id={id}");

    /// <summary>Replaces a table.</summary>
    /// <exception cref="NotImplementedException">There is no such table.</exception>
    public void SetData(Type type, ICollection rows)
    {
        var table = Array.CreateInstance(type, rows.Count);
        rows.CopyTo(table, 0);
        MemberOf(type).SetValue(this, table);
    }

    /// <summary>Makes a container and fills every table that it shares with this object. Rows are the same ones, tables are copies.</summary>
    public T PrepareContainer<T>() where T : IPartialGameDataContainer => (T)PrepareContainer(typeof(T));

    /// <exception cref="NotImplementedException">The type is no container.</exception>
    public IPartialGameDataContainer PrepareContainer(Type containerType)
    {
        if (!containerType.IsAssignableTo(typeof(IPartialGameDataContainer)))
            throw new NotImplementedException($"{containerType} must be derived from IPartialGameDataContainer");

        var container = (IPartialGameDataContainer)Activator.CreateInstance(containerType)!;
        foreach (var member in containerType.GetFields(Members))
        {
            try
            {
                if (TableFor(member.FieldType) is { } table) member.SetValue(container, table);
            }
            catch (Exception error)
            {
                Journal.Error($"Cannot fill {member.FieldType} for {containerType}\n{error}");
            }
        }
        return container;
    }

    /// <summary>A copy of the table in the form that a container wants; null for what this object does not hold.</summary>
    private object? TableFor(Type wanted)
    {
        bool isKeyed = wanted.IsGenericType && wanted.GetGenericTypeDefinition() == typeof(StringKeyArray<>);
        var row = isKeyed ? wanted.GenericTypeArguments[0] : wanted.GetElementType();
        if (row is null || !_supportedTypes.ContainsKey(row.Name)) return null;

        var table = (Array)MemberOf(row).GetValue(this)!;
        return isKeyed ? Activator.CreateInstance(wanted, table) : table.Clone();
    }

    private FieldInfo MemberOf(Type type) => _supportedTypes.TryGetValue(type.Name, out string? name)
        ? GetFieldByName(name)
        : throw new NotImplementedException($"Type {type} is not supported");

    private FieldInfo GetFieldByName(string name) =>
        GetType().GetField(name, Members) ?? throw new NotImplementedException($"Cannot found field {name} on GameData");

    private static Type ContentOf(FieldInfo member) => member.FieldType.GetElementType() ?? member.FieldType;
}
