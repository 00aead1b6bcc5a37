/*
 * Turns the state of a campaign into texts, pictures and visible parts. The holder sets the number
 * of marks and the lootbox callback, then calls Show before it opens the window and at each fixed
 * tick while the window is active. What was shown last is remembered, so a tick without a change
 * costs one comparison.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Explains the campaign of a location, and shows how long it runs and how far the next lootbox is.</summary>
[Window]
public sealed partial class AdsCampaignWindow : PanelBase, ILayout
{
    private AdCampaignState? _shown;

    public RewardAdButton WatchAdButton => _watchAdButton;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetRewardButtonPressedCallBack(Action callback) => _getLootBoxButton.Clicked.Add(callback);

    public void SetMaxPressedCount(int count) => _pressedCounters.SetCount(count);

    public void Show(AdCampaignState state)
    {
        // The state is a record struct and compares by value. As _shown starts as null, the first
        // call always draws.
        if (state == _shown) return;
        _shown = state;
        _place.Sprite = Sprites.Get(state.Location == GameLocation.Park ? "menu/park" : "menu/prestige");
        _factor.Text = state.IncomeModText;
        _descriptionText.Say("descripton.ADS", Math.Round(state.IncomeMod, 1));
        _maxTimeText.Say("maxtime.ADS", Phrase.Time(state.Max, TimeFormatter.TimeType.Hours));
        _timer.Show(state.Share);
        _timer.Label.Say(state.IsRunning ? Phrase.ExactTime(state.Remaining) : default);
        _watchAdButton.SetText(state.AdditionText);

        bool rests = state.LootboxRest > 0;
        _lootboxBlock.Object.SetActive(state.HasLootbox);
        string lootbox = AdCampaignController.LootboxOf(state.Location, state.City);
        _lootboxIcon.Sprite = Sprites.Get(Reward.IconOf(lootbox)!);
        _lootboxDescriptionText.Say("reward.lootbox.ADS", Phrase.Of(lootbox + ".name"));
        _lootboxCooldownTimer.Object.SetActive(rests);
        _lootboxCooldownTimer.Say("time.lootbox.ADS", Phrase.Plain("<sprite=0 tint> {0}", Phrase.ExactTime(state.LootboxRest)));
        _pressedCounters.Object.SetActive(!rests);
        _pressedCounters.Show(state.PressedCount);
        // With three marks, two adverts keep the button hidden and three bring it, unless the box
        // rests. Without marks even 0 adverts would do, so the count has to be set first.
        _getLootBoxButton.Object.SetActive(!rests && state.PressedCount >= _pressedCounters.Count);
    }
}
