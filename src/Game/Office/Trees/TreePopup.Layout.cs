/*
 * Lays out the tree popup and stores each control in a field that the other half of the class
 * fills later. The stage on top carries the picture, rarity, level and card bar; the body below
 * carries the effect and the buttons. Most texts start empty or as placeholders, so the popup
 * makes sense only after Activate has been given a tree.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TreePopup : ILayout
{
    public void Build(Area area)
    {
        _frame = area.Dialog(default);
        _medals = _frame.AddPurse("currency/medal");

        _stage = _frame.Content.Stage(Backdrop.Blue, 560, words: 80);
        _picture = _stage.Hero("reward/tree");
        _rarityText = _stage.Deal(tint: Tint.Blue);
        _levelText = _stage.Area.Plaque(textSize: TextSize.Heading).At(Gap.Large, 70);
        _cardsBar = _stage.Area.Bar(height: 64).At(0, Gap.Small, 560, from: Corner.Bottom);
        // The negative offset makes the icon stick out beyond the left end of the bar.
        _cardIcon = _cardsBar.Get<Area>()!.RaisedIcon("rarity/rare.card", 100).At(-56, 0, from: Corner.Left);

        var body = _frame.Content.Body();
        var effect = body.CardRow();
        _bonusEntityIcon = effect.Icon("reward/unknown", 124);
        var words = effect.Column(Gap.Tight).Fill();
        _bonusEntityName = words.Heading();
        _effectDescription = words.Description();
        _effect = effect.NextValue();

        var buttons = body.Centred();
        _upgradeButton = buttons.TwoLineButton(default, width: 620, large: true).Named("upgrade");
        _maxLevelLabel = buttons.TopLevel("maxlevel.notion.small");
    }
}
