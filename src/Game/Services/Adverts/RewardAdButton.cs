using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Gives something for an advert, for a ticket in its place, or to members of the club for nothing. Until the advert is over no other
/// button takes clicks, and no window closes.
/// </summary>
public sealed partial class RewardAdButton : BaseButton
{
    private const int TicketCost = 1;

    private static readonly List<RewardAdButton> _rewardButtons = [];
    private static IAdSkipTickets? _ticketsData;

    private AdInfo? _adInfo;
    private Action<AdWatchResult>? _onRewardAdClosed;
    private Action<bool>? _onRewardProcessed;

    /// <summary>Set only while the cooldown runs.</summary>
    private GameTimestamp? _endTime;
    private long _shownSeconds;
    private bool _isWaitingForAd;

    static RewardAdButton() => Host.AddReset(nameof(RewardAdButton), ResetImpl);

    /// <summary>What the advert brings, for a mouse that rests on the button. In a window other words tell it.</summary>
    public Phrase Use
    {
        private get;
        set
        {
            if (value.Equals(field)) return;
            field = value;
            ShowFace();
        }
    }

    public override bool CanPress => Interactable && _endTime is null;

    private static int Tickets => _ticketsData?.TicketCount ?? 0;

    public static void SetAdSkipTicketsData(IAdSkipTickets source)
    {
        _ticketsData = source;
        source.AddOnTicketsCountChanged(UpdateTicketsCount);
    }

    public static void SetVipClub(IVipClub vipClub) => vipClub.SetOnPurchasedStateChangedCallback(UpdateAdsEnabled);

    /// <summary>All buttons show whether they ask for an advert.</summary>
    public static void UpdateAdsEnabled()
    {
        foreach (var button in _rewardButtons) button.ShowFace();
    }

    public static void UpdateTicketsCount()
    {
        foreach (var button in _rewardButtons) button.UpdateText();
    }

    /// <summary>Forgets the buttons of a scene that ends, and an advert that one of them waited for.</summary>
    public static void ResetImpl()
    {
        _rewardButtons.Clear();
        _ticketsData = null;
        ViewHolder.AdActive = false;
    }

    /// <param name="onRewardAdClosed">Called also when the advert was not watched.</param>
    /// <param name="onRewardProcessed">Hears true when the wait for an advert begins, and false before every result.</param>
    public void SetWatchAdListener(AdInfo info, Action<AdWatchResult>? onRewardAdClosed, Action<bool>? onRewardProcessed = null)
    {
        _adInfo = info;
        _onRewardAdClosed = onRewardAdClosed;
        _onRewardProcessed = onRewardProcessed;
    }

    public void SetText(Phrase text, bool withUpdate = false)
    {
        Look.Label.Say(text);
        if (withUpdate) UpdateText();
    }

    /// <summary>Until then the button shows the time that is left, and cannot be pressed. Null changes nothing.</summary>
    public void SetEndTime(GameTimestamp? endTime)
    {
        if (endTime is { } end) SetCooldown(GameTime.Now.IsAfter(end) ? null : end);
    }

    public void StopTimer() => SetCooldown(null);

    protected override void OnCreate()
    {
        base.OnCreate();
        _rewardButtons.Add(this);
        // A window is created when it first opens: the cooldown that it was given before must outlast that.
        ShowFace();
    }

    protected override void OnDestroy() => _rewardButtons.Remove(this);

    protected override void OnFrame()
    {
        if (_endTime is not { } end) return;
        if (!GameTime.Now.IsBefore(end)) StopTimer();
        else if (GameTime.Now.SecondsUntil(end) != _shownSeconds) ShowTime(end);
    }

    protected override void OnClickImpl()
    {
        if (_adInfo is not { } info || PressedNow.Exists()) return;
        base.OnClickImpl();
        if (!AdController.AdsEnabled)
        {
            Finish(AdWatchResult.SkippedWitVipClub);
            AnalyticsController.SkipRewardedAd(info, "vip");
        }
        else if (Tickets > 0)
        {
            _ticketsData!.RemoveTickets(TicketCost);
            Finish(AdWatchResult.SkippedWithCoupon);
            AnalyticsController.SkipRewardedAd(info, "coupon");
        }
        else if (_ticketsData is not null)
        {
            SetWaitingForAd(true);
            _ticketsData.ShowRewardedAd(info, Finish);
        }
    }

    /// <summary>A cooldown that began meanwhile costs the reward, but frees the game all the same.</summary>
    private void Finish(AdWatchResult result)
    {
        SetWaitingForAd(false);
        if (_endTime is null) _onRewardAdClosed?.Invoke(result);
    }

    private void SetWaitingForAd(bool waiting)
    {
        _isWaitingForAd = waiting;
        PressedNow = waiting ? this : null;
        ViewHolder.AdActive = waiting;
        ViewHolder.GetView<PanelHolder>()?.ToggleButtonsAccess(!waiting);
        if (this.Exists()) ShowFace();
        _onRewardProcessed?.Invoke(waiting);
    }

    private void SetCooldown(GameTimestamp? end)
    {
        _endTime = end;
        if (end is { } running) ShowTime(running);
        Interactable = end is null;
        ShowFace();
    }

    /// <summary>A cooldown only spaces out skipped adverts: who must watch one need not wait.</summary>
    private void UpdateText()
    {
        if (_endTime is not null && Tickets == 0 && AdController.AdsEnabled) StopTimer();
        else ShowFace();
    }

    private void ShowTime(GameTimestamp end)
    {
        _shownSeconds = GameTime.Now.SecondsUntil(end);
        _timerText.Text = TimeFormatter.CreateTimeText(_shownSeconds, TimeFormatter.TimeType.Hours);
    }

    private void ShowFace()
    {
        bool resting = _endTime is not null;
        bool ready = !resting && !_isWaitingForAd;
        bool costsSomething = ready && AdController.AdsEnabled;
        bool costsTicket = costsSomething && Tickets > 0;
        Look.Label.Object.SetActive(ready);
        Look.Icon!.Object.SetActive(costsSomething);
        Look.Icon.Sprite = Sprites.Get(costsTicket ? CouponIcon : AdIcon);
        _ticketCountText.Text = costsTicket ? $"{Tickets}/{TicketCost}" : "";
        _hint.Say(Phrase.Lines(Use, costsTicket ? "first.coupon.UI" : default));
        _loadingIcon.Object.SetActive(_isWaitingForAd && !resting);
        _timerText.Object.SetActive(resting);
    }
}
