/*
 * Builds the club's dialog from top to bottom: a decorated stage, a row of four perks, the
 * manager's card, two extras and the buttons for buying. Parts that can change later are kept in
 * fields, while AddManager and AddExtra return nothing because their content is fixed. The usual
 * buy button and the sale column are both built, and Build does not choose between them.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class VipClubOfferWindow : ILayout
{
    private Perk _noAdverts = null!, _coupons = null!, _absence = null!, _orders = null!;
    private RealMoneyButton _buyButton = null!, _saleButton = null!;
    private TextLabel _promise = null!;
    private Sign _deal = null!, _usualPrice = null!;
    private TimerTag _timer = null!;
    private Area _sale = null!;

    public void Build(Area area)
    {
        var content = area.In(Theme.Vip).Dialog("vip.back.window").Content;
        AddStage(content.Stage(Backdrop.Violet, 500, words: 80));

        var body = content.Body(Gap.Medium);
        var perks = body.EqualRow();
        _noAdverts = AddPerk(perks, Tint.Violet, "sign/noadverts", "vip.perk.noads", "vip.perk.noads.text");
        // The text is left at its default, as for the orders below, and can be set through the
        // label in Perk.Text.
        _coupons = AddPerk(perks, Tint.Violet, "ticket/advert", "ADScoupon.shop", default);
        _absence = AddPerk(perks, Tint.Blue, "shop/night", "vip.perk.away", "vip.perk.away.text");
        _orders = AddPerk(perks, Tint.Green, "transport/truck.blue.full", "vip.perk.orders", default);
        AddManager(body.CardRow(Tint.Yellow));
        var extras = body.EqualRow();
        AddExtra(extras, "offer/pigbank", "vip.perk.pig", "vip.perk.pig.text");
        AddExtra(extras, "event/dice", "vip.perk.dice", "vip.perk.dice.text");

        _buyButton = body.Centred().Price<RealMoneyButton>(ButtonSize.Main).Sized(720).Named("buy");
        // Gathers the sale button, the timer and the usual price under one parent, so they can be
        // shown or hidden together.
        _sale = body.Column(Gap.Small, new Padding(0, 0, Gap.Wide, 0));
        _saleButton = _sale.Centred().Price<RealMoneyButton>(ButtonSize.Main).Sized(720).Named("buy on sale");
        _timer = _sale.TimerTag("offer.timer").At(0, -Gap.Tight, from: Corner.Top);
        var usual = _sale.Centred();
        usual.Description("specoffer.usual", TextSize.Medium);
        _usualPrice = usual.OldPrice();
    }

    private void AddStage(StageBand stage)
    {
        // Mirrors the props about the middle: side -1 puts the first at -250 turned by -16, side 1
        // at 250 turned by 16, both at the same height.
        foreach (int side in (int[])[-1, 1])
        {
            stage.Prop("currency/hard", side * 250, 50, 110, side * 16);
            stage.Prop("currency/soft", side * 370, 100, 96);
            stage.Prop("currency/hard", side * 390, 200, 80, side * 12);
        }
        stage.Hero("offer/vip").Turned(-6);
        // VipClubController passes this same key when its notice is closed, so the two have to be
        // changed together.
        _promise = stage.Label("vip.permanent");
        _deal = stage.Deal("vip.sale.half");
    }

    /// <summary>
    /// Returns the card with its two changeable labels, so a perk can be hidden, given a factor or
    /// reworded without searching through its children.
    /// </summary>
    private static Perk AddPerk(Area row, Tint tint, string icon, Phrase name, Phrase text)
    {
        var card = row.Card().AsColumn(Gap.Tight, new Padding(12, 12, 12, Gap.Medium)).Sized(height: 350);
        var picture = card.Showcase(tint).Sized(height: 180);
        picture.Icon(icon, 150).At(0, 0, from: Corner.Middle);
        // Gets no text here, so the picture shows no factor until one is set through Perk.Mark.
        var mark = picture.Label(size: TextSize.Headline, align: TextAlign.Right).Across(0, Gap.Tight, Gap.Small, from: Corner.Bottom);
        card.Heading(name, align: TextAlign.Middle);
        return new Perk(card, mark, card.Description(text, TextSize.Small, TextAlign.Middle));
    }

    private static void AddManager(Area card)
    {
        card.Cell(Rarity.Legendary, "manager/hard.manager", size: 130).Turned(-4);
        var texts = card.Column(Gap.Tight).Fill();
        texts.Heading("vip.perk.manager", on: Tint.Yellow);
        texts.Description("vip.perk.manager.text", on: Tint.Yellow);
        card.Icon("offer/legendary", 96);
    }

    private static void AddExtra(Area row, string icon, Phrase name, Phrase text)
    {
        var well = row.Well().AsRow(Gap.Small, new Padding(Gap.Small)).Sized(height: 124);
        well.Icon(icon, 84);
        var texts = well.Column(0).Fill();
        texts.Heading(name, TextSize.Medium);
        texts.Text("description", text, TextSize.Small, TextAlign.Left);
    }

    /// <summary>A card with one thing that the club gives.</summary>
    /// <param name="Mark">The factor on its picture.</param>
    private sealed record Perk(Area Card, TextLabel Mark, TextLabel Text);
}
