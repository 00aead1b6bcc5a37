using System.Reflection;
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>A member of a row, which a column of the same name fills.</summary>
internal sealed record Column(string Name, Type Type, Action<object, object> Set)
{
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public;

    /// <summary>What a list holds; null for all other columns.</summary>
    public Type? Element => Type.GetElementType();

    /// <summary>In the order of the class.</summary>
    public static Column[] Of(Type row) =>
    [
        .. row.GetFields(Members).Select(static field => new Column(NameOf(field), field.FieldType, field.SetValue)),
        .. row.GetProperties(Members).Where(static property => property.CanWrite)
            .Select(static property => new Column(property.Name, property.PropertyType, property.SetValue)),
    ];

    private static string NameOf(FieldInfo field) => field.GetCustomAttribute<SheetColumnNameAttribute>()?.ColumnName ?? field.Name;
}
