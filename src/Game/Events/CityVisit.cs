namespace Velmora.Game;

/// <summary>The player's stay in the city of an event: it is joined, earnings count, and the HUD tells how long it lasts.</summary>
internal sealed class CityVisit(CityEvent cityEvent, EventRecords records, EventGoals goals, CityEventViews views)
{
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IBoxesDepotStorages _depot = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IWorldTaps _taps = null!;

    public CityEvent Event => cityEvent;

    /// <summary>A tester may be here without any event, and stays.</summary>
    public bool HasEnded => cityEvent is { State: not CityEventState.Running, GetStartTime: { } start } && GameTime.Now.IsAfter(start);

    public void Init()
    {
        _analytics.SetCurrentLocationParameter(cityEvent.Type);
        _softCurrency.AddSoftCurrencyIncreaseListener(Earn);
        Earn(0);

        views.ProgressBar.SetRewardButtonCallback(views.Goals.Activate);
        _taps.Listen(TapLayer.CityEmblem, _ => views.Goals.Activate());
        views.Goals.Init(cityEvent.Type, cityEvent.EventRewards ?? []);
        views.Goals.SetOnOpenCallBack(() => views.Goals.RefreshRewards(cityEvent.CurrentRewardsStage, cityEvent.AccumulatedSoft));
        UpdateTimers();
        FillDepot();
    }

    /// <summary>It is too late for that in an event that has ended on the way here.</summary>
    public void Join()
    {
        if (cityEvent is not { State: CityEventState.Running, PlayerParticipated: false }) return;
        _shop.StartEventSetCubesOfferTimer();
        records.EventNumber.Save(records.EventNumber.Value + 1);
        _analytics.OnEventStart(cityEvent.Type, records.EventNumber.Value);
        _analytics.OnFieldPurchase(1, sendEvent: true);
        _analytics.OnManufacturePurchase(1, $"syrup1.{cityEvent.Type.LowerName()}", sendEvent: true);
        cityEvent.SetParticipationState(true);
        Earn(0);
    }

    public void UpdateTimers() => views.ProgressBar.SetRemainingTime(TimeLeft.Until(cityEvent.GetEndTime));

    /// <summary>What comes in after the end, until the player is home, does not count.</summary>
    private void Earn(double amount) => goals.SoftCurrencyIncrease(cityEvent, cityEvent.State == CityEventState.Completed ? 0 : amount);

    private void FillDepot()
    {
        bool isRunning = cityEvent.State == CityEventState.Running;
        if (isRunning && cityEvent.StartBerryBoxesAcquired) return;
        _depot.FillStorageAtEventStart();
        if (!isRunning) return;
        cityEvent.AcquireStartBerryBoxes(true);
        AutoSaver.SaveSoon();
    }
}
