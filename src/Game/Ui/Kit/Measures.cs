namespace Velmora.Game;

/// <summary>The sizes of texts. Nothing is written smaller than <see cref="Small"/>.</summary>
public static class TextSize
{
    public const float Small = 28, Body = 30, Medium = 34, Heading = 38, Large = 44, Headline = 52, Title = 60, Huge = 92, Number = 118;
}

/// <summary>The distances between parts, and from the edges of what they lie on.</summary>
public static class Gap
{
    /// <summary>Between a heading and its description.</summary>
    public const int Tight = 8;

    /// <summary>Between an icon and its text.</summary>
    public const int Small = 14;

    /// <summary>Between the parts of a card, and between buttons.</summary>
    public const int Medium = 20;

    /// <summary>Between cards, and around them.</summary>
    public const int Large = 26;

    /// <summary>Around the contents of a dialog.</summary>
    public const int Wide = 40;
}
