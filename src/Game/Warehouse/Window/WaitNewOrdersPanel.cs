/*
 * Shows the time left until new offers, with one button to skip it for crystals and one for an
 * advert. The caller passes a Status as often as it likes, and Show redraws only when its values
 * differ. Build comes first, then SetOnClickGetNow connects the two buttons.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Counts down to new offers, and sells the rest of the wait for crystals or for an advert.</summary>
public sealed class WaitNewOrdersPanel : Component, ILayout
{
    private static readonly AdInfo SkipAdvert = new(AdInfo.AdType.Rewarded, "warehouse", "speedup", "order");

    private TextLabel _timerText = null!;
    private HardMoneyButton _getNowHardButton = null!;
    private RewardAdButton _getNowAdButton = null!;
    private Status? _shown;

    public void Build(Area area)
    {
        area.AsColumn(Gap.Medium).FitHeight();
        _timerText = area.Heading(size: TextSize.Large, align: TextAlign.Middle);
        var buttons = area.Centred();
        _getNowHardButton = buttons.Price<HardMoneyButton>().Sized(300).Named("skip");
        _getNowAdButton = buttons.RewardAd("skip.SnO").Sized(440).Named("skip by advert");
    }

    public void SetOnClickGetNow(Action forCrystals, Action forAdvert)
    {
        _getNowHardButton.onClick.Add(forCrystals);
        _getNowAdButton.OnReward(SkipAdvert, forAdvert);
    }

    /// <summary>Until then no advert can be asked for.</summary>
    public void LockAdvert(GameTimestamp? until) => _getNowAdButton.SetEndTime(until);

    /// <summary>Null hides it.</summary>
    public void Show(Status? status)
    {
        this.SetActiveOptimize(status is not null);
        // Status is a record struct and compares by value, so a new instance with the same
        // seconds, price and advert flag is skipped. Hiding does not clear _shown; the controls
        // keep their contents, so the same status can reappear without a redraw.
        if (status is not { } wait || status == _shown) return;
        _shown = status;
        _timerText.Say("status.order2.SnO", Phrase.Time(wait.SecondsLeft));
        _getNowHardButton.SetPrice(wait.Price);
        // This decides whether the advert button is visible at all, while LockAdvert sets only the
        // time until which it is locked.
        _getNowAdButton.SetActiveOptimize(wait.OffersAdvert);
    }

    /// <param name="Price">Crystals.</param>
    public readonly record struct Status(int SecondsLeft, int Price, bool OffersAdvert);
}
