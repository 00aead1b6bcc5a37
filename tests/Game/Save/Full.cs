/*
 * Builds sample objects by reflection and turns them into stored bytes, so that tests can compare
 * whole objects byte by byte. Make calls itself for element, key, value and field types until it
 * reaches a type in Plain or an enum, so a class that contains itself would recurse without end.
 * Write passes such an object through StoredTypes.Format.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velmora.Game.Tests;

/// <summary>Makes objects in which every field holds something, whatever their class.</summary>
internal static class Full
{
    private const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<Type, object> Plain = new()
    {
        [typeof(bool)] = true,
        [typeof(int)] = 3,
        [typeof(long)] = 4L,
        [typeof(float)] = 1.5f,
        [typeof(double)] = 2.25,
        [typeof(string)] = "text",
        [typeof(DateTime)] = new DateTime(2026, 5, 4, 3, 2, 1, DateTimeKind.Utc),
    };

    public static object Make(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (Plain.TryGetValue(type, out object? value)) return value;
        if (type.IsEnum) return Enum.ToObject(type, 1);
        // Arrays must come before the IList branch: they implement it too, but have a fixed size
        // and refuse Add.
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 1);
            array.SetValue(Make(type.GetElementType()!), 0);
            return array;
        }
        if (type.IsAssignableTo(typeof(IList)))
        {
            var list = (IList)Activator.CreateInstance(type)!;
            list.Add(Make(type.GenericTypeArguments[0]));
            return list;
        }
        if (type.IsAssignableTo(typeof(IDictionary)))
        {
            var map = (IDictionary)Activator.CreateInstance(type)!;
            map.Add(Make(type.GenericTypeArguments[0]), Make(type.GenericTypeArguments[1]));
            return map;
        }

        // No constructor runs, so a class needs none without parameters; the loop below fills the
        // fields instead.
        object made = RuntimeHelpers.GetUninitializedObject(type);
        // GetFields leaves out the private fields of base classes, hence the walk upwards;
        // DeclaredOnly keeps inherited ones from being set twice.
        for (var from = type; from is not null; from = from.BaseType)
            foreach (var field in from.GetFields(Fields)) field.SetValue(made, Make(field.FieldType));
        return made;
    }

    /// <summary>An object as it lies in files.</summary>
    public static byte[] Write(object made)
    {
        var stream = new MemoryStream();
        StoredTypes.Format.Write(stream, made);
        return stream.ToArray();
    }
}
