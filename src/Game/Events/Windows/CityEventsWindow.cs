/*
 * Shows one event at a time on a poster of its city. The setters keep the type and state here and
 * pass everything on to the current poster, so SetEventType has to come before the rewards and the
 * time, as FactoryEventScreens does it. Until a city is chosen there is no poster: the setters
 * then reach nothing and Activate opens nothing. Clicks on any poster's button arrive at the
 * shared _onAction.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells of an event at home: announces it, lets the player in while it runs, and hands out its rewards in the end.</summary>
[Window]
public sealed class CityEventsWindow : PanelBase, ILayout, ICityEventsWindow
{
    /// <summary>Each city has a poster in its own colours, made when it is first asked for.</summary>
    private readonly Dictionary<CityEventType, EventPoster> _posters = [];

    /// <summary>
    /// Callbacks are kept here and not on a button, because they are registered before the first
    /// poster exists and must serve those made later too.
    /// </summary>
    private readonly Listeners _onAction = new();
    private EventPoster? _poster;
    private bool _hasPlayerParticipated;

    public CityEventType EventType { get; private set; }

    public CityEventState EventState { get; private set; }

    public override bool KeepsMoneyInSight => true;

    /// <summary>
    /// Nothing is built in advance; AddPoster fills the area city by city.
    /// </summary>
    public void Build(Area area) { }

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetOnOpenCallBack(static () => AudioController.CallTrigger(AudioController.EventCallTrigger));
    }

    /// <summary>Without an event there is nothing to tell.</summary>
    public override void Activate()
    {
        if (_poster is not null) base.Activate();
    }

    public void SetActionButtonCallback(Action action) => _onAction.Add(action);

    public void SetEventType(CityEventType eventType)
    {
        if (eventType == EventType) return;
        // Set before AddPoster, which takes both the theme and the dictionary key from it.
        EventType = eventType;
        _poster?.Object.SetActive(false);
        _poster = _posters.GetValueOrDefault(eventType) ?? AddPoster();
        _poster.Object.SetActive(true);
        // SetEventState reaches only the poster in use and only on a change, so a new or returning
        // poster has to be given the state here. Rewards and time are not repeated; the caller
        // sends them after a change of city.
        _poster.ShowState(EventState, _hasPlayerParticipated);
    }

    public void SetEventState(CityEventState eventState, bool hasPlayerParticipated)
    {
        // SetTimeText passes through here at each update of the countdown, so an unchanged state
        // stops early.
        if ((eventState, hasPlayerParticipated) == (EventState, _hasPlayerParticipated)) return;
        (EventState, _hasPlayerParticipated) = (eventState, hasPlayerParticipated);
        _poster?.ShowState(eventState, hasPlayerParticipated);
    }

    public void SetTimeText(CityEventState eventState, Phrase text, bool hasPlayerParticipated)
    {
        SetEventState(eventState, hasPlayerParticipated);
        _poster?.ShowTime(eventState, text);
    }

    public void SetEventRewards(
        IManager? managerReward, IReadOnlyList<EventRewards> eventRewards,
        IReadOnlyList<EventLeaderboardRewardsItem> leaderboardRewards, int playerRank)
    {
        // Each goal yields two entries, one for each of its rewards, which TotalsOf then takes
        // together with those of the other goals.
        var ofGoals = eventRewards.SelectMany(static goal =>
            new[] { (Reward: goal.TypeReward1, goal.ValueReward1), (Reward: goal.TypeReward2, goal.ValueReward2) });
        var ofRanks = leaderboardRewards.SelectMany(static row => row.RewardsArray).Select(static one => ((string?)one.Reward, one.Amount));
        // Rank 0 means that the rank does not matter yet. Rank 50 with an empty list means that
        // the place earned nothing, and the shelf is given a text that says so.
        bool isTooLow = playerRank >= 1 && leaderboardRewards.Count == 0;
        _poster?.Card.Show(managerReward, EventType);
        // Manager cards are left out of the totals because the poster's Card shows the manager
        // already.
        _poster?.Goals.Show(EventPrizes.TotalsOf(ofGoals.Where(static one => Reward.Parse(one.Reward ?? "") is not ManagerCardReward)),
            "zero.rewards.goals");
        _poster?.Ranks.Show(EventPrizes.TotalsOf(ofRanks), isTooLow ? Phrase.Of("zero.rewards.leaderboard", playerRank) : default);
    }

    private EventPoster AddPoster()
    {
        // The themed area tells the poster its city: EventPoster.Build reads it from area.Theme.
        var poster = _posters[EventType] = Get<Area>()!.In(Theme.Of(EventType)).Add<EventPoster>();
        poster.ActionButton.Clicked.Add(_onAction.Raise);
        return poster;
    }
}
