namespace Velmora.Game;

/// <summary>An offer that has been paid for and is being granted.</summary>
/// <param name="Paid">False when a held copy was used.</param>
/// <param name="Restore">The player had bought it before.</param>
public sealed record Purchase(ShopOfferData Offer, bool Paid, string? OrderName, string? OrderId, bool Restore)
{
    public string Id => Offer.ItemID;

    /// <summary>A text for everything granted, for the reports.</summary>
    public List<string> Content { get; } = [];

    /// <summary>The number of the step that was bought of a cascade or of the week's offer, for the reports; -1 for other offers.</summary>
    public int Step { get; set; } = -1;
}
