/*
 * Picks the way to read a cell from the wanted type: strings stay as they are, booleans and enums
 * accept fixed words, generic types become lists or maps, and the rest goes through Convert. Maps
 * call Read again for each key and value. Sheet.Value turns a FormatException or OverflowException
 * from here into a fault at the line of the cell.
 */
using System.Globalization;
using System.Reflection;
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Turns the text of a cell into a value.</summary>
internal static class Cells
{
    private const char Between = '/', BeforeValue = ':';

    /// <summary>Whether a value of this type fits into one cell.</summary>
    public static bool Hold(Type type) => type.IsEnum || type.IsGenericType || type.Namespace == nameof(System);

    /// <exception cref="FormatException">The text is no such value.</exception>
    public static object Read(string text, Type type)
    {
        if (type == typeof(string)) return text;
        if (type == typeof(bool)) return text == "yes" || (text == "no" ? false : throw new FormatException("neither yes nor no"));
        // IsDefined comes first because Enum.Parse alone would also accept a number such as "7"
        // that no member has.
        if (type.IsEnum) return Enum.IsDefined(type, text) ? Enum.Parse(type, text) : throw new FormatException($"no {type.Name}");
        if (type.IsGenericType) return type.GenericTypeArguments.Length == 1 ? ReadList(text, type) : ReadMap(text, type);
        // The invariant culture makes "1.5" the same number on every machine.
        return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
    }

    /// <summary>"1/2/3".</summary>
    private static object ReadList(string text, Type list) => typeof(ObjectArray).GetMethod(nameof(ObjectArray.Parse))!
        .MakeGenericMethod(list.GenericTypeArguments).Invoke(null, BindingFlags.DoNotWrapExceptions, null, [text], null)!;

    /// <summary>"first:1/second:2".</summary>
    private static object ReadMap(string text, Type map)
    {
        var made = Activator.CreateInstance(map)!;
        var add = map.GetMethod("Add", map.GenericTypeArguments)!;
        foreach (string pair in text.Split(Between))
        {
            // Each pair must split into exactly two parts, so "a:1" is read, but "a" and "a:1:2"
            // are refused.
            if (pair.Split(BeforeValue) is not [var key, var value]) throw new FormatException($"\"{pair}\" is no key with a value");
            add.Invoke(made, [Read(key.Trim(), map.GenericTypeArguments[0]), Read(value.Trim(), map.GenericTypeArguments[1])]);
        }
        return made;
    }
}
