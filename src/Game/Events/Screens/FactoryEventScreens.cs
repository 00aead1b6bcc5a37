namespace Velmora.Game;

/// <summary>Events as the factory shows them: the button of the HUD and the window behind it, which opens by itself when there is news.</summary>
internal sealed class FactoryEventScreens(EventRecords records, CityEventViews views, EventClaims claims)
{
    [Inject] private ILeaderboard _leaderboard = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcomeReward = null!;

    /// <summary>The player has yet to be told that an event has come so far. The greeting tells of one that runs already.</summary>
    private readonly HashSet<CityEventState> _news = [CityEventState.Available, CityEventState.Completed];

    /// <summary>What the window is filled for.</summary>
    private (CityEventType City, CityEventState State) _filled;

    /// <summary>Rewards may be shown without being asked for: at most the window of events is in their way.</summary>
    public bool MayShowRewards => (IsScreenFree || (views.Window.Activated && _welcomeReward.IsRewardTaken && !claims.IsShowing))
        && QuietMoment.HasCome(Arrival.Reward);

    private bool IsScreenFree =>
        QuietMoment.IsScreenFree(_tutorial, _welcomeReward) && _location.CurrentLocation != GameLocation.Park && !claims.IsShowing;

    public void Init(Action<CityEventType> enter)
    {
        views.Button.SetButtonCallback(OpenWindow);
        views.Window.SetActionButtonCallback(() => Act(enter));
        foreach (var cityEvent in records.Events) cityEvent.AddOnEventStateChangeCallback((_, state) => _news.Add(state));
    }

    public void UpdateTimers()
    {
        if (records.Pending is { State: CityEventState.Completed } completed && !claims.HasRewards(completed)) claims.Dismiss(completed);
        if (records.Pending is not { } pending)
        {
            views.Button.Reset();
            views.Window.Close();
            return;
        }
        ShowTime(pending);
        if (_filled != (pending.Type, pending.State)) FillWindow(pending);
        if (!IsNews(pending) || !IsScreenFree) return;
        if (QuietMoment.HasCome(pending.State == CityEventState.Completed ? Arrival.Reward : Arrival.News)) OpenWindow();
    }

    /// <summary>What the player has seen in it is no news any more.</summary>
    public void OpenWindow()
    {
        if (records.Pending is not { } pending) return;
        FillWindow(pending);
        ShowTime(pending);
        views.Window.Activate();
        if (views.Window.Activated) _news.Remove(pending.State);
    }

    private void Act(Action<CityEventType> enter)
    {
        if (records[views.Window.EventType] is not { } shown) return;
        if (shown.State == CityEventState.Completed) claims.ClaimRewards(shown);
        else if (shown.State == CityEventState.Running) _leaderboard.TryParticipateInEvent(shown.Type, () => enter(shown.Type));
    }

    private void ShowTime(CityEvent pending)
    {
        if (views.Button.EventType != pending.Type)
        {
            views.Button.Reset();
            views.Button.SetEventType(pending.Type);
        }
        var next = pending.State == CityEventState.Available ? pending.GetStartTime : pending.GetEndTime;
        var time = pending.State == CityEventState.Completed ? default : TimeLeft.Until(next);
        views.Window.SetTimeText(pending.State, time, pending.PlayerParticipated);
        views.Button.SetRemainingTime(time);
    }

    /// <summary>All that can be won; after the end, what has been.</summary>
    private void FillWindow(CityEvent pending)
    {
        _filled = (pending.Type, pending.State);
        var goals = pending.EventRewards ?? [];
        string? card = Array.Find(goals, static goal => Reward.Parse(goal.TypeReward1 ?? "") is ManagerCardReward)?.TypeReward1;
        var manager = card is null ? null : _managers.GetManagerByID(card);

        views.Window.SetEventType(pending.Type);
        views.Window.SetEventState(pending.State, pending.PlayerParticipated);
        if (pending.State != CityEventState.Completed)
        {
            views.Window.SetEventRewards(manager, goals, pending.EventLeaderboardRewards ?? [], playerRank: 0);
            return;
        }
        int rank = _leaderboard.PlayerRating(withUpdate: false, pending);
        views.Window.SetEventRewards(manager, [.. goals.Take(pending.CurrentRewardsStage)], _leaderboard.GetActualRewardItems(pending), rank);
    }

    private bool IsNews(CityEvent pending) =>
        _news.Contains(pending.State) && pending is not { State: CityEventState.Running, PlayerParticipated: true };
}
