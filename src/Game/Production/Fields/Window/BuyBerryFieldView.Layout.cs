/*
 * Builds the card of a field with the parts for all its faces at once: bought, for sale and
 * locked. Nothing is hidden here, so one of the Show methods has to run before the card makes
 * sense. The view itself joins the card as a component at the end.
 */
namespace Velmora.Game;

public sealed partial class BuyBerryFieldView
{
    private const string Meadow = "field/meadow";

    private const float Picture = 284, End = 290;

    /// <param name="id">From 0.</param>
    public static BuyBerryFieldView Build(Area list, int id)
    {
        var card = list.CardRow().Named($"field {id + 1}");
        var view = new BuyBerryFieldView { _id = id, _card = card, _showcase = card.Showcase().Sized(Picture, Picture) };
        view._fieldIcon = view._showcase.RaisedIcon(Meadow, 0).Inset();
        var texts = card.Column(Gap.Medium).Fill();
        var head = texts.Row();
        head.Heading(Phrase.Of("number.fields.field", id + 1), TextSize.Large).Fill();
        view._currentTreeText = head.Good(size: TextSize.Medium);
        view._ripe = texts.Bar(tint: Tint.Red, height: 58);

        // The growth and the offer both fill the start of this row and the three controls share
        // its end; the view later leaves one of each active.
        var foot = texts.Row(Gap.Medium);
        view._growth = foot.Column(Gap.Tight).Fill();
        view._growthTime = view._growth.Description();
        view._growing = view._growth.Description();
        view._offer = foot.Column(Gap.Tight).Fill();
        view._offer.Description("info.under.icon.field");
        view._condition = view._offer.Bad(size: TextSize.Body);
        view.ChooseBushMenuButton = foot.Button("tree.field", Tint.Teal, "sign/refresh").Sized(End).Named("tree");
        view.BuyButton = foot.Upgrade<SoftMoneyButton>("buy.field").Named("buy");
        view._lockedButton = foot.Centred().Sized(End / 2);
        view._lockedButton.Icon("sign/lock", 92);
        return card.Object.Add(view);
    }
}
