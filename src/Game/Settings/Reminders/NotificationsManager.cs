using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Plans, whenever the player leaves, the reminders for the time away.</summary>
public sealed class NotificationsManager : IInit, INotificationManager
{
    /// <summary>What is due within so many seconds is not worth a reminder.</summary>
    private const int TooSoon = 10;

    private static readonly TimeSpan TenMinutes = TimeSpan.FromMinutes(10);
    private static readonly IReadOnlyList<CityEventType> Events = [CityEventType.Sky, CityEventType.Space, CityEventType.Asia, CityEventType.Water];

    [Inject] private IWelcomeReward _welcomeRewardTime = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IMedalCurrency _medalCurrency = null!;
    [Inject] private IVipClub _vip = null!;
    [Inject] private IAdSkipTickets _adSkipTickets = null!;
    [Inject] private ICityEventNotifications _cityEvent = null!;
    [Inject] private IAdCampaign _adCampaign = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IGetProductionIncome _income = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IAddCheatTab _cheats = null!;

    public void Init()
    {
        string[] keys = ["Push.24hours", "Push.72hours", "Push.168hours", "Push.Move", "Push.full", "Push.StartVip", "Push.EndVip"];
        string current = keys[0];
        _cheats.RegisterTab(new CheatTab("Notifications",
            new SelectorCheatItem("Notification", keys, key => current = key, current),
            new ButtonCheatItem("Push", () => PushNotification(current, TimeSpan.Zero), new Colour(0, 255, 0))));
    }

    /// <summary>A scene that has not started knows nothing to remind of.</summary>
    public void RegisterNotifications(bool register)
    {
        Platform.Notifications.CancelScheduled();
        Platform.Notifications.CancelDisplayed();
        if (!register || InitController.InitReference is not { Initialized: true }) return;

        var pushed = Plan().Concat(Events.SelectMany(EventPushes)).Where(static push => push.Delay.TotalSeconds > TooSoon).ToList();
        foreach (var (key, delay) in pushed) PushNotification(key, delay);
        var lines = pushed.Select(static push =>
            $"  {push.Key} in {(int)push.Delay.TotalHours} hrs {push.Delay.Minutes} min {push.Delay.Seconds} sec\n");
        Log.EmptyTraceLog($"Pushed notifications:\n{string.Concat(lines)}");
    }

    private static void PushNotification(string key, TimeSpan delay) => Platform.Notifications.Schedule(
        new Reminder(LocalizationController.Localize($"{key}.Title"), LocalizationController.Localize(key), Clock.DeviceTime + delay));

    private static TimeSpan NotBeforeTenMinutes(TimeSpan delay) => delay < TenMinutes ? TenMinutes : delay;

    private IEnumerable<(string Key, TimeSpan Delay)> Plan()
    {
        yield return ("Push.24hours", TimeSpan.FromHours(24));
        yield return ("Push.72hours", TimeSpan.FromHours(72));
        yield return ("Push.168hours", TimeSpan.FromHours(168));
        yield return ("Push.full", TimeSpan.FromMinutes(_welcomeRewardTime.TimeLimitMinutes));
        yield return _adCampaign.Active
            ? ("Push.EndVip", NotBeforeTenMinutes(TimeSpan.FromSeconds(_adCampaign.CampaignTimeRemaining)))
            : ("Push.StartVip", TenMinutes);

        if (CalculateMoveOnNotTime() is { } minutes) yield return ("Push.Move", NotBeforeTenMinutes(TimeSpan.FromMinutes(minutes)));
        if (_workshop.TimeUntilComplete is ({ } work, var seconds)) yield return ($"Push.{work}", TimeSpan.FromSeconds(seconds));
        if (_shop.TimeUntilLootboxAppear is > 0 and var wait)
            yield return (wait < DayChecker.GetSecondsUntilNextDay() ? "Push.Lootbox1" : "Push.Lootbox2",
                wait < TooSoon ? TenMinutes : TimeSpan.FromSeconds(wait));
        if (_vip is { Purchased: true, Type: VipClubType.Tickets })
        {
            var untilTomorrow = TimeSpan.FromMinutes(GameTime.Now.MinutesUntil(DayChecker.GetNextDayTimestamp()));
            yield return (_adSkipTickets.TicketCount == 0 ? "Push.RefreshTickets1" : "Push.RefreshTickets2", untilTomorrow);
        }
    }

    /// <summary>Minutes of absence that pay for the next tier; null when medals are lacking, the money is there, or it would come too late.</summary>
    private double? CalculateMoveOnNotTime()
    {
        if (!_prestige.HasNextTier || _medalCurrency.MedalBalance < _prestige.NextTierMedalCurrencyCost) return null;
        double missing = _prestige.NextTierSoftCurrencyCost - _softCurrency.SoftCurrBalance;
        if (missing <= 0) return null;

        double minutes = missing / (_income.ProductionIncome * _vip.OfflineIncomeModifier / _welcomeRewardTime.PassiveIncomeMod1);
        if (_adCampaign.Active)
        {
            double boosted = Math.Min(Math.Max(0, _adCampaign.CampaignTimeRemaining) / 60d, minutes / _adCampaign.OfflineIncomeMod);
            minutes -= boosted * (_adCampaign.OfflineIncomeMod - 1);
        }
        return minutes <= _welcomeRewardTime.TimeLimitMinutes ? minutes : null;
    }

    /// <summary>Its start, and for those who take part ten minutes before its end.</summary>
    private IEnumerable<(string Key, TimeSpan Delay)> EventPushes(CityEventType type)
    {
        if (_cityEvent.GetEventByType(type) is not { GetStartTime: { } start } cityEvent) yield break;
        yield return ($"Push.StartEvent{type}", TimeSpan.FromSeconds(GameTime.Now.SecondsUntil(start)));
        if (cityEvent is { State: CityEventState.Running, PlayerParticipated: true, GetEndTime: { } end })
            yield return ($"Push.EndEvent{type}", TimeSpan.FromSeconds(GameTime.Now.SecondsUntil(end)) - TenMinutes);
    }
}
