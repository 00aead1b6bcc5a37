using System.Globalization;

namespace Velmora.Game;

/// <summary>The names that a container's file has had, by the full name of the container's type.</summary>
/// <param name="Current">Ends in the last part of the type's name.</param>
/// <param name="Final">Ends in the last part of the type's name; where that is generic, in its arguments, too.</param>
/// <param name="Older">From the time of the older folder.</param>
public readonly record struct SaveFileNames(string Current, string Final, string Older)
{
    public const string Ending = ".sa";

    public static SaveFileNames Of(string typeName)
    {
        string[] parts = typeName.Split('.');
        string last = parts[^1];
        string current = Name(last);
        string older = Name(last[..3] + TextHash(typeName).ToString(CultureInfo.InvariantCulture));
        return new SaveFileNames(current, last.Contains(']') ? Name(GenericName(parts)) : current, older);
    }

    /// <summary>Everything from the part on in which the arguments begin.</summary>
    private static string GenericName(string[] parts)
    {
        int first = Array.FindLastIndex(parts, parts.Length - 2, static part => part.Contains('['));
        return string.Concat(parts[Math.Max(first, 0)..]).Replace("`", "", StringComparison.Ordinal);
    }

    /// <summary>Old files carry it in their names, so it stays as it is.</summary>
    private static int TextHash(string text)
    {
        int even = 5381, odd = 5381;
        for (int i = 0; i < text.Length; i++)
            if (i % 2 == 0) even = even * 33 ^ text[i];
            else odd = odd * 33 ^ text[i];
        return even + odd * 1566083941;
    }

    private static string Name(string middle) => $"s{middle}{Ending}";
}
