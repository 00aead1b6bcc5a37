using System.Text;

namespace Velmora.Records;

/// <summary>The name of a class as files know it.</summary>
/// <param name="Plain">With the arguments of a generic class in brackets: "List`1[System.Int32]".</param>
/// <param name="Written">With the assembly of each argument as well, as the format asks.</param>
internal readonly record struct ClassName(string Plain, string Written, bool OfSystem)
{
    public const string Library = "Velmora";
    private const string SystemLibrary = "mscorlib, Version=4.0.0.0, Culture=neutral, PublicKeyToken=b77a5c561934e089";

    public static ClassName Of(string name, bool ofSystem, params ReadOnlySpan<Shape> arguments)
    {
        if (arguments.IsEmpty) return new ClassName(name, name, ofSystem);
        StringBuilder plain = new(), written = new();
        foreach (var argument in arguments)
        {
            plain.Append(plain.Length > 0 ? "," : "").Append(argument.Name);
            written.Append(written.Length > 0 ? "," : "").Append($"[{argument.WrittenName}, {(argument.OfSystem ? SystemLibrary : Library)}]");
        }
        return new ClassName($"{name}`{arguments.Length}[{plain}]", $"{name}`{arguments.Length}[{written}]", ofSystem);
    }

    /// <summary>Leaves the assemblies out of a written name.</summary>
    public static string PlainOf(string written)
    {
        // Brackets open a list of arguments, then one argument, then its own list, and so on; a comma in an argument begins its assembly.
        var plain = new StringBuilder();
        int depth = 0;
        bool assembly = false;
        foreach (char letter in written)
        {
            bool inArgument = depth > 0 && depth % 2 == 0;
            if (letter == '[' && ++depth % 2 == 0) continue;
            if (letter == ']') depth--;
            if (letter == ']' && inArgument) assembly = false;
            else if (letter == ',' && inArgument) assembly = true;
            else if (!assembly) plain.Append(letter);
        }
        return plain.ToString();
    }
}
