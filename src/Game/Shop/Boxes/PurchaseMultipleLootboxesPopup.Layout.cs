/*
 * Builds the popup's widgets once and leaves texts, prices and the choice of group to the other
 * methods. Build has to run before SetCallbacks or either ShowTo method, since they use the fields
 * it fills. Both button groups are created here, and Show then activates just one, depending on
 * whether any boxes are held.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PurchaseMultipleLootboxesPopup : ILayout
{
    private const float ButtonWidth = 410;

    private TextLabel _title = null!, _description = null!;
    private Image _icon = null!;
    private Sign _collectedAmount = null!;
    private Area _buying = null!, _opening = null!;
    private HardMoneyButton _buyOneButton = null!, _buyTenButton = null!;
    private Button _openOneButton = null!, _openTenButton = null!;

    public void Build(Area area)
    {
        var frame = area.Dialog("head.lootboxes.shop");
        _title = frame.Title;
        var stage = frame.Content.Stage(Backdrop.Violet);
        _icon = stage.Hero("reward/lootbox");
        _collectedAmount = stage.Area.Plaque(textSize: TextSize.Heading).At(0, Gap.Small, from: Corner.Bottom);
        var body = frame.Content.Body(edge: Gap.Wide);
        _description = body.Message();
        _buying = body.Centred(Gap.Large);
        _buyOneButton = _buying.Upgrade<HardMoneyButton>(Phrase.Of("buy.lootbox.shop", 1), ButtonWidth, large: true).Named("buy one");
        // Many also sets the price and the quantity passed on, so label, cost and amount stay in
        // step.
        _buyTenButton = _buying.Upgrade<HardMoneyButton>(Phrase.Of("buy.lootbox.shop", Many), ButtonWidth, large: true).Named("buy ten");
        _opening = body.Centred(Gap.Large);
        _openOneButton = _opening.Button(Phrase.Of("open.lootbox.more", 1), Tint.Teal, size: ButtonSize.Large).Sized(ButtonWidth).Named("open one");
        // Has no label yet: ShowToOpen writes the held count, which is also the quantity it opens.
        _openTenButton = _opening.Button(default, Tint.Yellow, size: ButtonSize.Large).Sized(ButtonWidth).Named("open all");
    }
}
