using System.Reflection;

namespace Velmora.Game;

/// <summary>Names the group of a settings sheet that fills a member.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SheetGroupAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>Which class each group of a sheet fills.</summary>
    internal static Dictionary<string, Type> RowTypesOf(Type settings) => settings.GetFields()
        .Where(field => field.IsDefined(typeof(SheetGroupAttribute)))
        .ToDictionary(field => field.GetCustomAttribute<SheetGroupAttribute>()!.Name, field => field.FieldType);
}
