/*
 * Draws the golden pass as one of two banners in the same place: an offer with a price, or a note
 * of ownership with the tickets. Build makes both and hides the second, so the offer is what
 * stands there until Show is called. ShowRewards fills the offer with sample prizes, and Show
 * switches between the two.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers the golden pass below the track; once it is owned, it tells how many tickets there are for later seasons.</summary>
public sealed class PremiumBanner : Component, ILayout
{
    public const string Emblem = "pass/golden";

    /// <summary>
    /// Leaves room for the emblem on both banners: it ends at 54 + 200 = 254 on the offer and at 34
    /// + 240 = 274 on the other, before its tilt.
    /// </summary>
    private const float TextLeft = 300;
    private const int ChipCount = 4;

    private Area _offer = null!, _owned = null!, _chips = null!;
    private TextLabel _tickets = null!;

    /// <summary>Shows the price, but only leads to the list of all that it buys.</summary>
    public RealMoneyButton OpenButton { get; private set; } = null!;

    public void Build(Area area)
    {
        area.Sized(height: 358);
        _offer = area.Banner(Tint.Violet).Inset().Named("offer");
        _offer.RaisedIcon(Emblem, 200).At(54, -10).Turned(-8);
        _offer.Text("button/violet.large", "pass.premium", 56, TextAlign.Left).Across(TextLeft, 30, Gap.Large, 70);
        _offer.Text("button/violet.small", "pass.premium.pitch", TextSize.Medium, TextAlign.Left).Across(TextLeft, 108, Gap.Large, 50);
        _chips = _offer.Row().At(34, 40, from: Corner.BottomLeft);
        OpenButton = _offer.Price<RealMoneyButton>(ButtonSize.Large).At(30, 34, 330, from: Corner.BottomRight).Named("golden pass");
        // The offer id set in ShowRewards serves the price; buying itself happens in
        // PurchaseBPPopUp.
        OpenButton.DoPurchase = false;
        _offer.Sticker("pass.premium.deal", textSize: TextSize.Heading).At(-4, -26, from: Corner.TopRight).Turned(4);

        _owned = area.Banner(Tint.Yellow).Inset().Named("owned").Hidden();
        _owned.RaisedIcon(Emblem, 240).At(34, 0, from: Corner.Left).Turned(-8);
        var words = _owned.Column(Gap.Small).Across(TextLeft, 0, Gap.Large, from: Corner.Middle);
        words.Text("button/yellow.large", "pass.premium", 56, TextAlign.Left);
        words.Text("button/yellow.small", "pass.premium.owned", TextSize.Heading, TextAlign.Left);
        _tickets = words.Text("button/yellow.small", default, TextSize.Medium, TextAlign.Left).Named("tickets");
    }

    /// <summary>The first few stand for all.</summary>
    public void ShowRewards(IReadOnlyList<Prize> prizes)
    {
        OpenButton.SetOfferId(BattlePassOfferFamily.Premium);
        // A season with 30 prizes shows 4 chips, one with 3 shows 3. Chips are added to those
        // already there, so call this once.
        foreach (var prize in prizes.Take(ChipCount)) _chips.PrizeChip(prize, Tint.Violet).Sized(124, 124);
    }

    public void Show(bool isOwned, int tickets)
    {
        // The two flags are opposites, so exactly one banner is visible.
        _offer.Object.SetActive(!isOwned);
        _owned.Object.SetActive(isOwned);
        _tickets.Say(Phrase.Plain("{0} {1}", Phrase.Of("head.premium.status"), tickets));
    }
}
