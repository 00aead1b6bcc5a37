using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Ends a completed event: pays its goals and its rank, clears its record, and then shows what it has paid.</summary>
internal sealed class EventClaims(EventRecords records, EventTables tables, EventSchedule schedule, CityEventViews views, EventOffers offers)
{
    /// <summary>Seconds until the first reward is shown.</summary>
    private const float RevealDelay = .3f;

    [Inject] private ILeaderboard _leaderboard = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IGameSaver _gameSaver = null!;

    /// <summary>Only for an event that has paid something.</summary>
    public event Action<ICityEvent>? Claimed;

    /// <summary>From the claim until its last box has been opened.</summary>
    public bool IsShowing { get; private set; }

    /// <summary>Rewards do not wait for the player any longer once another event is announced, or their own city again.</summary>
    public bool AreOverdue =>
        records.First(CityEventState.Completed) is { } first && (records.Pending != first || Array.Exists(records.Events, IsOverdue));

    public bool HasRewards(ICityEvent cityEvent) =>
        cityEvent.CurrentRewardsStage > 0 || _leaderboard.GetActualRewards(cityEvent)?.Any(static it => !it.IsEmpty) == true;

    /// <summary>One after the other, the oldest first.</summary>
    public void ClaimCompletedEventsRewards(Action? onShown = null)
    {
        var oldest = records.Events.Where(static it => it.State == CityEventState.Completed).MinBy(static it => it.GetEndTime?.NetworkTime);
        if (oldest is null) onShown?.Invoke();
        else ClaimRewards(oldest, () => ClaimCompletedEventsRewards(onShown));
    }

    public void ClaimRewards(ICityEvent cityEvent, Action? onShown = null)
    {
        if (cityEvent.EventRewards is null) tables.CacheEventRewardsData(cityEvent, trySetOld: true);
        var goals = Array.FindAll(cityEvent.EventRewards!, goal => goal.SoftGoal <= cityEvent.AccumulatedSoft);
        var payout = EntryPoint.DirectInject(new EventPayout(cityEvent.Type));

        // One reward that cannot be paid must neither cost the others nor let them be claimed again.
        foreach (var row in RankRewards(cityEvent).Concat(goals)) Isolated.Run(() => payout.Pay(row));
        if (payout.Shown.Count == 0)
        {
            Dismiss(cityEvent);
            onShown?.Invoke();
            return;
        }
        int rank = _leaderboard.PlayerRating(withUpdate: true, cityEvent);
        _analytics.OnEventRewardClaim(cityEvent.Type, records.EventNumber.Value, cityEvent.CurrentRewardsStage, rank, cityEvent.AccumulatedSoft);
        Dismiss(cityEvent);
        Journal.Milestone($"Claimed reward of {cityEvent.StringType}");
        Claimed?.Invoke(cityEvent);
        records.WatchedAdverts.Save(0);
        OfferLegendary(cityEvent, goals.LastOrDefault()?.RewardIndex ?? 0);
        _gameSaver.SaveAll();
        Show(cityEvent.Type, payout, onShown);
    }

    /// <summary>Makes room for the city's next event.</summary>
    public void Dismiss(ICityEvent cityEvent)
    {
        cityEvent.ChangeEventState(CityEventState.Unavailable);
        cityEvent.Reset();
        schedule.PlanSoon();
        views.Window.Close();
    }

    private static bool IsOverdue(ICityEvent cityEvent) =>
        cityEvent is { State: CityEventState.Completed, GetNextPreviewTime: { } next } && GameTime.Now.IsAfter(next);

    private IEnumerable<EventRewards> RankRewards(ICityEvent cityEvent) =>
        Enumerable.Reverse(_leaderboard.GetActualRewards(cityEvent) ?? [])
            .Select(static reward =>
                new EventRewards { TypeReward1 = reward.Reward, ValueReward1 = reward.Amount, TypeReward2 = LeaderboardReward.None });

    private void Show(CityEventType city, EventPayout payout, Action? onShown)
    {
        IsShowing = true;
        views.Reveal.SetType(city);
        views.Reveal.ActivateWithAutoDisplay(payout.Shown, RevealDelay, OpenBoxes);

        void OpenBoxes()
        {
            if (payout.Boxes.Count > 0) _lootboxes.MultipleOpening(payout.Boxes.ToArray(), null, End);
            else End();
        }

        void End()
        {
            IsShowing = false;
            onShown?.Invoke();
        }
    }

    /// <summary>What is offered depends on how many goals the player has missed.</summary>
    private void OfferLegendary(ICityEvent cityEvent, int maxRewardIndex)
    {
        int rewardIndexDelta = tables.GoalsOf(cityEvent).Length - maxRewardIndex;
        if (tables.Data.IsLegendaryOfferInTest && rewardIndexDelta == 0) _shop.EnableBigLegendaryOffer();
        offers.OfferLegendary(maxRewardIndex, rewardIndexDelta);
    }
}
