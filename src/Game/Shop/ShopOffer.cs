namespace Velmora.Game;

/// <summary>What a card of the shop shows.</summary>
/// <param name="PriceType">How it is paid, as the catalogue names it: "Real", "Hard", "Park", "ADS" or "FreeTime".</param>
/// <param name="Price">What stands on the button, money as texts write it.</param>
public sealed record ShopOffer(string Picture, string Name, string PriceType, string Price)
{
    /// <summary>How often the picture is shown: once, or 3 or 5 times for larger amounts.</summary>
    public int Pieces { get; init; } = 1;

    /// <summary>The ground behind the picture.</summary>
    public Tint Ground { get; init; } = Tint.Blue;

    public string Sticker { get; init; } = "";
    public Tint StickerTint { get; init; } = Tint.Green;
}
