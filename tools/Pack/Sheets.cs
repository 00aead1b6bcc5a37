namespace Velmora.Pack;

/// <summary>Ships the designers' sheets under the names by which the game asks for them.</summary>
internal static class Sheets
{
    private static readonly (string Sheet, string Data)[] All = [("texts", "localizationData"), ("hints", "loadGameData")];

    public static void Pack(string folder, ContentFolder content)
    {
        foreach (var (sheet, data) in All) content.Write($"Data/{data}.bytes", File.ReadAllBytes(Path.Combine(folder, $"{sheet}.csv")));
    }
}
