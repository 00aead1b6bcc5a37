namespace Velmora.Engine;

public enum FontWeight
{
    Bold,
    Black,
}

/// <summary>How a text looks: size, weight, colour, and the outline whose copy straight down is its drop. Sizes are canvas units.</summary>
public sealed record TextStyle(string Name, float Size, FontWeight Weight, Colour Colour)
{
    public float Outline { get; init; }
    public Colour OutlineColour { get; init; }
    public float Drop { get; init; }
}

/// <summary>All text styles by name, such as "title" or "title@space". The art registers them; without art every text is plain.</summary>
public static class TextStyles
{
    private static readonly Named<TextStyle> All = new();

    public static readonly TextStyle Plain = new("plain", 36, FontWeight.Bold, Colour.White);

    public static IReadOnlyCollection<string> Names => All.Names;

    public static void Add(TextStyle style) => All.Add(style.Name, style);

    public static TextStyle Find(string name)
    {
        if (All.Find(name) is { } style) return style;
        MissingArt.Report("text style", name);
        return Plain;
    }
}
