/*
 * Copies one picture into the content folder for each entry in the text files of the lists folder.
 * A code named twice does no harm, because ContentFolder leaves a file with the same bytes alone.
 */
namespace Velmora.Pack;

/// <summary>Ships the picture icons that the art's lists name by code point.</summary>
internal static class Pictures
{
    public static void Pack(Packages packages, string lists, ContentFolder content)
    {
        foreach (string list in Directory.GetFiles(lists, "*.txt")) PackList(packages, list, content);
    }

    private static void PackList(Packages packages, string list, ContentFolder content)
    {
        string[] lines = File.ReadAllLines(list);
        for (int i = 0; i < lines.Length; i++)
        {
            // Blank lines, and those that start with # or [, name no picture.
            if (lines[i].Length == 0 || lines[i][0] is '#' or '[') continue;
            // Only the text before the first space is the code; the rest of the line is ignored.
            string code = lines[i].Split(' ')[0];
            string picture = packages.PathOf($"@lobehub/fluent-emoji-3d/assets/{code}.webp");
            if (!File.Exists(picture)) throw new InvalidDataException($"There is no picture \"{code}\", which {list} names in line {i + 1}.");
            content.Write($"pictures/{code}.webp", File.ReadAllBytes(picture));
        }
    }
}
