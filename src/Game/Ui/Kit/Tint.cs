using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The colours of the kit's parts. On buttons they have a meaning, which never changes with the place.</summary>
public enum Tint
{
    /// <summary>The plain look. Buttons: later, cancel, refresh.</summary>
    White,

    /// <summary>Go, soft and park prices, real money.</summary>
    Green,

    /// <summary>Claim, free, medals. Cards: the next best buy.</summary>
    Yellow,

    /// <summary>Crystals, OK.</summary>
    Blue,

    /// <summary>Rewarded adverts, advert tickets, VIP.</summary>
    Violet,

    /// <summary>Hire.</summary>
    Pink,

    /// <summary>Use.</summary>
    Teal,

    /// <summary>Delete. Bars: full.</summary>
    Red,

    /// <summary>Nothing to do here now. Cards: locked.</summary>
    Grey,
}

internal static class ArtNames
{
    /// <summary>Whether an icon is made of white lines, which take the colour of the texts around them.</summary>
    public static bool IsLine(this Image icon) => icon.Sprite?.Name.StartsWith("line/", StringComparison.Ordinal) == true;

    private static readonly string[] Tints = Lower<Tint>(), Rarities = Lower<Rarity>();

    /// <summary>What the art calls it.</summary>
    public static string Name(this Tint tint) => Tints[(int)tint];

    /// <inheritdoc cref="Name(Tint)"/>
    public static string Name(this Rarity rarity) => Rarities[(int)rarity];

    private static string[] Lower<T>() where T : struct, Enum => [.. Enum.GetNames<T>().Select(name => name.ToLowerInvariant())];
}
