using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the art calls the kit's colours and rarities.</summary>
internal static class ArtNames
{
    private static readonly string[] Tints = Lower<Tint>(), Rarities = Lower<Rarity>(), Backdrops = Lower<Backdrop>();

    /// <summary>Whether an icon is made of white lines, which take the colour of the texts around them.</summary>
    public static bool IsLine(this Image icon) => icon.Sprite?.Name.StartsWith("line/", StringComparison.Ordinal) == true;

    /// <summary>What the art calls it.</summary>
    public static string Name(this Tint tint) => Tints[(int)tint];

    /// <inheritdoc cref="Name(Tint)"/>
    public static string Name(this Rarity rarity) => Rarities[(int)rarity];

    /// <inheritdoc cref="Name(Tint)"/>
    public static string Name(this Backdrop backdrop) => Backdrops[(int)backdrop];

    /// <summary>The large sticker that names a rarity is in its colour.</summary>
    public static Sprite Sticker(this Rarity rarity)
    {
        var tint = rarity switch
        {
            Rarity.Common => Tint.Grey, Rarity.Rare => Tint.Blue, Rarity.Epic => Tint.Violet, Rarity.Excellent => Tint.Pink, _ => Tint.Yellow,
        };
        return Sprites.Get($"sticker/{tint.Name()}.large");
    }

    private static string[] Lower<T>() where T : struct, Enum => [.. Enum.GetNames<T>().Select(name => name.ToLowerInvariant())];
}
