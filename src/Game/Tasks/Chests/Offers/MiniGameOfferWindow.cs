namespace Velmora.Game;

/// <summary>Shows the bundles that follow the game of chests, each with its price or a tick.</summary>
[Window]
public sealed partial class MiniGameOfferWindow : TimedOfferWindow
{
    public static readonly BannerLook Banner = new("miniGame.offers.head", Hero, Tint.Pink)
    {
        Props = ("ticket/minigame", "reward/module"), Description = "miniGame.offers.desc",
    };

    private const string Hero = "lootbox/modulebiglootbox";

    private readonly List<MiniGameOffer> _offers = [];

    public override bool KeepsMoneyInSight => true;

    public void InitOffers(IEnumerable<SpecialOfferData> offers)
    {
        foreach (var offer in offers) _offers.Add(_rows.Add<MiniGameOffer>().Named(offer.ID).Init(offer));
        _offers[^1].MarkAsBest();
    }

    /// <summary>With nothing left to buy it closes.</summary>
    public void CheckPurchasedOffers(IReadOnlyCollection<string> activeOffers)
    {
        if (activeOffers.Count == 0) CloseQuiet();
        foreach (var offer in _offers) offer.SetPurchased(!activeOffers.Contains(offer.ID));
    }
}
