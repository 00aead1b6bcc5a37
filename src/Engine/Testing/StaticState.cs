using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velmora.Engine;

/// <summary>Finds class-wide state that a restart of the process would leave as it was.</summary>
public static class StaticState
{
    /// <summary>The classes of an assembly that have static fields which can change, and no reset.</summary>
    public static IEnumerable<string> WithoutReset(Assembly assembly) =>
        from type in assembly.GetTypes()
        where !type.IsDefined(typeof(CompilerGeneratedAttribute)) && !type.ContainsGenericParameters
        where type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).Any(CanChange)
        where !HasReset(type)
        select type.Name;

    private static bool CanChange(FieldInfo field) =>
        !field.IsLiteral && (!field.IsInitOnly || (typeof(IEnumerable).IsAssignableFrom(field.FieldType) && IsMutable(field.FieldType)));

    /// <summary>Arrays are tables here: nobody writes into them.</summary>
    private static bool IsMutable(Type collection) =>
        collection.GetMethod("Clear", Type.EmptyTypes) is not null && !collection.IsArray;

    private static bool HasReset(Type type)
    {
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        return Host.HasReset(type.Name);
    }
}
