/*
 * Lays out the campaign window and keeps in fields the parts that Show later fills. From top to
 * bottom come the stage with the income factor, the description, the time bar, the lootbox card
 * and the button for an advert. Build has to run before Show or the setters, since the fields are
 * null until then.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class AdsCampaignWindow
{
    [SceneData] private Image _place = null!, _lootboxIcon = null!;
    [SceneData] private TextLabel _factor = null!, _descriptionText = null!, _maxTimeText = null!;
    [SceneData] private TextLabel _lootboxDescriptionText = null!, _lootboxCooldownTimer = null!;
    [SceneData] private Bar _timer = null!;
    [SceneData] private Area _lootboxBlock = null!;
    [SceneData] private AdMarks _pressedCounters = null!;
    [SceneData] private Button _getLootBoxButton = null!;
    [SceneData] private RewardAdButton _watchAdButton = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("head.ADS").Content;
        var stage = content.Stage(Backdrop.Teal, 540, words: 130);
        // Only the left picture is kept, because Show changes it with the location; the income
        // picture opposite stays the same.
        _place = stage.Prop("menu/prestige", -290, 70, 190, -8);
        stage.Prop("currency/income", 290, 70, 190, 8);
        stage.Hero("offer/campaign");
        _factor = stage.Label(size: TextSize.Number);

        var body = content.Body(edge: Gap.Wide);
        _descriptionText = body.Message();
        var time = body.Column(Gap.Tight);
        _timer = time.Bar(height: 64);
        _maxTimeText = time.Description(align: TextAlign.Middle);
        // The card is stored before it is filled, so that Show can hide the box with all its words
        // and buttons at once.
        AddLootbox(_lootboxBlock = body.CardRow(Tint.Yellow));
        _watchAdButton = body.RewardAd(default, ButtonSize.Main).Named("watch");
    }

    private void AddLootbox(Area card)
    {
        _lootboxIcon = card.RaisedIcon("reward/lootbox", 150);
        var words = card.Column(Gap.Small).Fill();
        _lootboxDescriptionText = words.Heading(size: TextSize.Medium, on: Tint.Yellow);
        _lootboxDescriptionText.Wrap = true;
        // Begins without marks; SetMaxPressedCount adds them when the balance data arrives.
        _pressedCounters = AdMarks.In(words, 64);
        _lootboxCooldownTimer = words.Description(size: TextSize.Medium, on: Tint.Yellow);
        _lootboxCooldownTimer.Sheet = "timer";
        _lootboxCooldownTimer.PictureSize = 1;
        _getLootBoxButton = card.Button("get.UI", Tint.Yellow).Named("lootbox");
    }
}
