using Velmora.Engine;

namespace Velmora.Art;

/// <summary>
/// Reads the lists in the folder Pictures, one for each feature. A line is the code point of a picture icon and the names under which
/// the game shows it, or the name of a sheet in brackets and the sprites that texts call by their number in it.
/// </summary>
internal static class PictureLists
{
    public static void RegisterPictures()
    {
        foreach (string[] line in Lines().Where(line => !IsSheet(line)))
            foreach (string name in line[1..]) IconTable.Add(name, new PictureFile(line[0]));
    }

    public static void RegisterSheets()
    {
        foreach (string[] line in Lines().Where(IsSheet)) Sprites.AddSheet(line[0].Trim('[', ']'), line[1..]);
    }

    private static bool IsSheet(string[] line) => line[0].StartsWith('[');

    private static IEnumerable<string[]> Lines()
    {
        var art = typeof(PictureLists).Assembly;
        foreach (string name in art.GetManifestResourceNames().Order(StringComparer.Ordinal))
        {
            using var list = new StreamReader(art.GetManifestResourceStream(name)!);
            while (list.ReadLine() is { } line)
                if (line.Length > 0 && line[0] != '#') yield return line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        }
    }
}
