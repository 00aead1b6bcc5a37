using Microsoft.VisualBasic.FileIO;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A designers' sheet as it came with the game: rows of texts by the names of their columns.</summary>
internal static class Sheet
{
    public static IEnumerable<IReadOnlyDictionary<string, string>> Read(string name)
    {
        byte[] content = Resources.Find<byte[]>($"Data/{name}") ?? throw new FileNotFoundException($"The sheet {name} did not come with the game.");
        using var reader = new TextFieldParser(new MemoryStream(content)) { Delimiters = [","] };
        string[] columns = reader.ReadFields()!;
        while (reader.ReadFields() is { } fields) yield return columns.Zip(fields).ToDictionary();
    }
}
