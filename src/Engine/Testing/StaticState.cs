using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velmora.Engine;

/// <summary>Finds class-wide state that a restart of the process would leave as it was.</summary>
public static class StaticState
{
    /// <summary>The classes of an assembly that have static fields which can change, and no reset.</summary>
    public static IEnumerable<string> WithoutReset(Assembly assembly) =>
        from field in Fields(assembly)
        group field by field.DeclaringType! into type
        where !HasReset(type.Key)
        select type.Key.Name;

    /// <summary>What all static fields of an assembly hold that can change: numbers and texts as they are, of collections their size.</summary>
    public static IEnumerable<string> Values(Assembly assembly)
    {
        foreach (var field in Fields(assembly))
        {
            RuntimeHelpers.RunClassConstructor(field.DeclaringType!.TypeHandle);
            yield return $"{field.DeclaringType.Name}.{field.Name} = {Describe(field.GetValue(null))}";
        }
    }

    private static IEnumerable<FieldInfo> Fields(Assembly assembly) =>
        from type in assembly.GetTypes()
        where !type.IsDefined(typeof(CompilerGeneratedAttribute)) && !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where CanChange(field)
        select field;

    private static string Describe(object? value) => value switch
    {
        null => "nothing",
        string text => text,
        IEnumerable many => $"{many.Cast<object>().Count()} things",
        ValueType => $"{value}",
        _ => value.GetType().Name,
    };

    private static bool CanChange(FieldInfo field) =>
        !field.IsLiteral && (!field.IsInitOnly || (typeof(IEnumerable).IsAssignableFrom(field.FieldType) && IsMutable(field.FieldType)));

    /// <summary>Arrays are left out: nearly all are tables. One that is written to needs its reset all the same.</summary>
    private static bool IsMutable(Type collection) =>
        collection.GetMethod("Clear", Type.EmptyTypes) is not null && !collection.IsArray;

    private static bool HasReset(Type type)
    {
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        return Host.HasReset(type.Name);
    }
}
