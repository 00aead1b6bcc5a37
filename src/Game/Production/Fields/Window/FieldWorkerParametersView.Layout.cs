/*
 * Builds a card with a picture and level plaque, and beside them a heading over a foot with the
 * button. Middle and Foot stay open for the caller to add its own texts or bar. The sign for
 * "nothing more to buy" starts hidden and takes the button's place once Show gets no price.
 */
namespace Velmora.Game;

public sealed partial class FieldWorkerParametersView
{
    private const float Picture = 236, FootHeight = 140;

    /// <param name="verb">On the button.</param>
    /// <param name="bought">In its place, in the end.</param>
    public static FieldWorkerParametersView Build(Area list, string picture, Tint tint, Phrase heading, Phrase verb, Phrase bought)
    {
        var card = list.CardRow();
        var view = new FieldWorkerParametersView { _card = card, _tint = tint, _showcase = card.Showcase(tint).Sized(Picture, Picture) };
        view._workerImage = view._showcase.RaisedIcon(picture, 0).Inset(0, 0, 0, Gap.Small);
        view._levelText = view._showcase.Plaque().At(0, -Gap.Tight, from: Corner.Bottom);
        var texts = card.Column(Gap.Tight).Fill();
        view.Middle = texts.Column(0);
        view.Middle.Heading(heading, TextSize.Large);
        var foot = texts.Row(Gap.Medium).Sized(height: FootHeight);
        view.Foot = foot.Column(Gap.Tight).Fill();
        view.BuyButton = foot.Upgrade<AutoTapSoftMoneyButton>(verb).Named("buy");
        view._boughtIcon = foot.TopLevel(bought).Hidden();
        return card.Object.Add(view);
    }
}
