namespace Velmora.Game;

/// <summary>A campaign on the HUD: its tile opens its window, and the button beside it shows an advert at once.</summary>
public abstract partial class ActivateAdCampaignPanelButton : ButtonWithAttentionSticker
{
    private AdCampaignState? _shown;

    public RewardAdButton WatchAdButton => _watchAdButton;

    public override void SetInteractable(bool value)
    {
        base.SetInteractable(value);
        _watchAdButton.Interactable = value;
    }

    public void Show(AdCampaignState state)
    {
        if (state == _shown) return;
        _shown = state;
        ShowSticker(!state.IsRunning);
        Caption.Text = state.IncomeModText;
        _watchAdButton.SetText(state.AdditionText);
        _watchAdButton.Use = Phrase.Of("more.ADS", Math.Round(state.IncomeMod, 1), Phrase.Time(state.Addition, TimeFormatter.TimeType.Hours));
        _running.Object.SetActive(state.IsRunning);
        _timerText.Say(Phrase.Plain("<sprite=\"TimerIcon2\" index=0> {0}", Phrase.Time(state.Remaining, TimeFormatter.TimeType.Hours)));
        _bar.Show(state.Share);

        bool rests = state.LootboxRest > 0;
        _lootbox.Object.SetActive(state.HasLootbox);
        _untilResetTime.Object.SetActive(rests);
        _untilResetTime.Say(Phrase.Time(state.LootboxRest, TimeFormatter.TimeType.Hours));
        _checkmarks.Object.SetActive(!rests);
        _checkmarks.Show(state.PressedCount);
    }
}

/// <summary>The one at the factory, and in the cities of events.</summary>
public sealed class ActivateFactoryAdCampaignPanelButton : ActivateAdCampaignPanelButton;

/// <summary>The one in the park.</summary>
public sealed class ActivateParkAdCampaignPanelButton : ActivateAdCampaignPanelButton;
