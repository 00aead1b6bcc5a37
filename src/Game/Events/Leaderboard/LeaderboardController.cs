/*
 * Ranks the player of a city event among simulated rivals and turns the rank into rewards, window
 * rows and a HUD caption. Database and game data must be acquired before Init, which builds the
 * helpers around one shared saved snapshot and then hooks up events and views. A fresh ranking
 * runs through SortParticipants: the roster prepares the rows, one of two growth rules may move
 * the rivals' scores, the standings sort them, and a forced rank may be swapped in. PlayerRating
 * wraps this for callers and stores the rank of a completed event, which later calls reuse until a
 * claim or a new start resets it.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Ranks the player among simulated rivals in an event, and says what a rank pays. The rank that an event ends with stays until it is claimed.
/// </summary>
public sealed class LeaderboardController : IInit, IPause, IExit, IDatabaseUser, IGameDataConsumer, ISavable, ILeaderboard
{
    private const string NoEvent = "There are no ongoing city events";

    /// <summary>Seconds between two looks at the rank that the HUD shows.</summary>
    private const float HudPeriod = 3;

    /// <summary>The best final rank among following rivals for a player who has paid nothing.</summary>
    private const int BestFreeRank = 6;

    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ICityEventsAds _eventAds = null!;
    [Inject] private IPayer _payer = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private LeaderboardWindow _window = null!;
    [Inject] private LeaderboardNicknamePopup _nicknamePopup = null!;
    [Inject] private CityEventsRewardsWindow _goalsWindow = null!;
    [Inject] private ActivateLeaderboardButton _button = null!;

    private readonly LeaderboardStandings _standings = new();
    private LeaderboardDataContainer _data = null!;
    private DbValue<LeaderboardSnapshot> _saved = null!;
    private DbValue<bool> _debugIndication = null!;

    /// <summary>The rank with which each city's event has ended; 0 while it is open.</summary>
    private Dictionary<CityEventType, DbValue<int>> _finalRanks = null!;

    private PlayerCohort _cohort = null!;
    private LeaderboardRoster _roster = null!;
    private BotsDifficulty _difficulty = null!;
    private HourlyGrowth _hourlyGrowth = null!;
    private FollowingGrowth _followingGrowth = null!;
    private Action? _onParticipation;
    private int _rankOnHud;

    public event Action? OnOpenWindow;

    public Type ContainerType => typeof(LeaderboardDataContainer);

    public string GetPlayerNickname => Snapshot.PlayerNickname ?? "";

    public double GetTotalUsdSpent => Snapshot.TotalUsdSpent;

    private LeaderboardSnapshot Snapshot => _saved.Value;

    /// <summary>
    /// A running event goes before a completed one, so a completed event is the default only while
    /// none runs.
    /// </summary>
    private ICityEvent? CurrentEvent => _cityEvents.GetRunningEvent ?? _cityEvents.GetCompletedEvent;

    public void AcquireDatabase(IDataBase db)
    {
        _saved = new(db, "leaderboard.snapshot", new LeaderboardSnapshot(), SaveType.CityIndependent);
        _debugIndication = new(db, "leaderboard.cheat.indication", false, SaveType.CityIndependent);
        // All cities share one key because each value is also bound to its city. None has no
        // entry, so looking up its final rank would throw.
        _finalRanks = Enum.GetValues<CityEventType>()
            .Where(static city => city != CityEventType.None)
            .ToDictionary(static city => city, city => new DbValue<int>(db, "leaderboard.finalRank", 0, city));
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (LeaderboardDataContainer)container;

    public void Init()
    {
        // The order follows the constructors: the roster takes the cohort, and both growth rules
        // take the roster. The hourly table is picked here from the stage that is saved at this
        // moment.
        _cohort = new PlayerCohort(_saved, _data, _payer, _eventAds);
        _roster = new LeaderboardRoster(_saved, _debugIndication, _data, _cohort);
        _difficulty = new BotsDifficulty(_saved, _data);
        _hourlyGrowth = new HourlyGrowth(_roster, _data, _difficulty.ChooseTable(CurrentEvent, _analytics.SecondsFromStart));
        _followingGrowth = new FollowingGrowth(_saved, _roster, _data, _cohort);
        new LeaderboardCheats(_saved, _debugIndication, _data, _cohort, _cityEvents, _eventAds, RenewRoster).AddTo(_cheats);

        _cohort.NotePayer();
        _analytics.SubscribeToSendRevenue(_cohort.AddRevenue);
        _cityEvents.SetOnEventStart(ForgetFinalRank);
        _cityEvents.SetOnEventEnd(OnEventEnd);
        _cityEvents.SetOnClaimRewards(OnClaimRewards);
        BindViews();
        if (_cityEvents.GetRunningEvent is { } running && GetPlayerNickname.Length > 0) PlayerRating(withUpdate: true, running);
    }

    public void Pause(bool pauseStatus, GamePauseReason reason) => Save();

    public void OnExit() => KeepRosterOfCity();

    public void Save()
    {
        KeepRosterOfCity();
        _saved.Save();
    }

    public void Reset() { }

    public LeaderboardReward[]? GetActualRewards(ICityEvent? cityEvent = null) =>
        GetActualRewardItems(cityEvent).FirstOrDefault()?.RewardsArray;

    public EventLeaderboardRewardsItem[] GetActualRewardItems(ICityEvent? cityEvent = null)
    {
        // Rating comes first and can store the final rank of a completed event. Without any event
        // the answer is an empty array, not null.
        int rank = PlayerRating(withUpdate: true, cityEvent);
        return Array.FindAll((cityEvent ?? CurrentEvent)?.EventLeaderboardRewards ?? [], row => row.Holds(rank));
    }

    public int PlayerRating(bool withUpdate, ICityEvent? cityEvent = null)
    {
        var live = cityEvent ?? CurrentEvent;
        try
        {
            // The throw for a missing event lands in the catch below, so the caller gets a rank
            // and the journal an entry.
            return Rate(live ?? throw new InvalidOperationException(NoEvent), withUpdate);
        }
        catch (Exception error)
        {
            Journal.Error($"ERROR WHILE GETTING PLAYER RATING: {error}");
            // The recorded rank only counts if the present rivals were made for this event.
            // Releasing the roster sets it to -1, so a value below 1 means that no ranking has
            // succeeded since.
            if (live is null || !_roster.IsFor(live) || Snapshot.LastPlayerRank < 1) return ILeaderboard.LastRank;
            Journal.Error($"USING LAST RECORDED PLAYER RATING: {Snapshot.LastPlayerRank}");
            return Snapshot.LastPlayerRank;
        }
    }

    public void TryParticipateInEvent(CityEventType eventType, Action onSuccess)
    {
        if (GetPlayerNickname.Length is > 0 and <= LeaderboardNicknamePopup.NicknameLimit)
        {
            onSuccess();
            return;
        }
        // The callback waits here until the popup's continue button leads to Participate, which
        // stores the name and then runs it.
        _onParticipation = onSuccess;
        _nicknamePopup.InitAvatars(eventType, LeaderboardAvatars.Shuffled());
        _nicknamePopup.Activate();
    }

    public void OpenLeaderboard(bool fast)
    {
        if (CurrentEvent is not { } cityEvent)
        {
            Journal.Error(NoEvent);
            return;
        }
        SortParticipants(cityEvent, withUpdate: true);
        _saved.Save();
        ShowRankOnHud();
        if (fast) _window.OpenFast();
        _window.ActivateMainPanel(cityEvent.Type, EndOf(cityEvent), _standings);
    }

    public void ForceSetPlayerNickname(string newNickname)
    {
        Snapshot.PlayerNickname = newNickname;
        _saved.Save();
    }

    // ---------- ranking ----------

    private int Rate(ICityEvent cityEvent, bool withUpdate)
    {
        // A player who has not joined gets the last rank before any rivals are made or saved.
        if (!cityEvent.PlayerParticipated) return ILeaderboard.LastRank;
        bool isOver = cityEvent.State == CityEventState.Completed;
        var final = _finalRanks[cityEvent.Type];
        // Once stored, the final rank is answered without sorting, so scores can no longer change
        // what the event pays. A tester's rank still overrides it.
        if (isOver && final.Value > 0) return Snapshot.ForcePlayerRank > 0 ? Snapshot.ForcePlayerRank : final.Value;

        // A completed event updates the rivals even if the caller asked for no update, since the
        // rank found here is the one that is kept.
        int rank = SortParticipants(cityEvent, withUpdate || isOver);
        _saved.Save();
        if (isOver) final.Save(rank);
        return rank;
    }

    /// <summary>Answers the rank that counts for the rewards; the standings keep the one that the scores give.</summary>
    private int SortParticipants(ICityEvent cityEvent, bool withUpdate)
    {
        var player = _roster.Prepare(cityEvent);
        // This runs before the new sort because following rivals react to the rank that the player
        // had in the previous one.
        if (withUpdate) UpdateParticipantsSoft(cityEvent, player);
        player.Soft = cityEvent.AccumulatedSoft;
        _standings.SetRanges(cityEvent.Type, _data.RankRanges[cityEvent.StringType], cityEvent.EventLeaderboardRewards);
        _standings.Rank(_roster.Participants, player);
        // The swap comes after the sort and touches only the participants' ranks. The rows in the
        // standings keep their own copy, so window and HUD go on showing the rank by score.
        if (ForcedRank(cityEvent, player.Rank) is > 0 and var forced) _roster.SwapRanks(player, forced);
        return Snapshot.LastPlayerRank = player.Rank;
    }

    private void UpdateParticipantsSoft(ICityEvent cityEvent, Participant player)
    {
        if (Snapshot.CurrentLogic == LeaderboardLogic.AD) _hourlyGrowth.Update(cityEvent);
        else _followingGrowth.Update(cityEvent, player);
    }

    private int ForcedRank(ICityEvent cityEvent, int rank)
    {
        // Only a completed event with following rivals and a rank of 1 to 5 is adjusted by what
        // the player has paid. Otherwise the tester's choice applies, and its 0 means no swap.
        if (cityEvent.State != CityEventState.Completed || Snapshot.CurrentLogic != LeaderboardLogic.GD || rank >= BestFreeRank)
            return Snapshot.ForcePlayerRank;
        // With rank 3, a player who has paid nothing ends on 6 and the rival there gets 3, while a
        // MinPayer ends on 4.
        return _cohort.GetPlayerCohort() switch
        {
            PayerType.NotPayer => BestFreeRank,
            PayerType.MinPayer => rank + 1,
            _ => Snapshot.ForcePlayerRank,
        };
    }

    // ---------- from one event to the next ----------

    private void OnEventEnd(ICityEvent ended) => _difficulty.DecideNext(PlayerRating(withUpdate: true, ended));

    /// <summary>The next event may run already, and then keeps its rivals.</summary>
    private void OnClaimRewards(ICityEvent claimed)
    {
        ForgetFinalRank(claimed);
        // Rivals made for another city's event are left alone, as that event may already be
        // running with them.
        if (Snapshot.BotsCreatedFor == claimed.Type) _roster.Release();
        _difficulty.TakeNext();
    }

    private void ForgetFinalRank(ICityEvent cityEvent) => _finalRanks[cityEvent.Type].Reset();

    private void RenewRoster()
    {
        if (CurrentEvent is { } cityEvent) _roster.Build(cityEvent);
    }

    /// <summary>The rivals of the player's city stay, even if its start was moved.</summary>
    private void KeepRosterOfCity()
    {
        // The roster recognises its event by type and start time. Copying the present start time
        // keeps the two equal if the start has moved; otherwise the next ranking would build new
        // rivals and lose the scores.
        if (_cityEvents.GetRunningEvent is { } running && running.Type == _cityEvents.CurrentCityEvent && running.Type == Snapshot.BotsCreatedFor)
            Snapshot.PreviousEventStartTime = running.GetStartTime;
    }

    // ---------- views ----------

    private void BindViews()
    {
        _window.SetOnOpenCallBack(() => OnOpenWindow?.Invoke());
        _window.SetRewardsButtonCallback(OpenGoals);
        _goalsWindow.SetLeaderboardButtonCallback(() => OpenLeaderboard(fast: true));
        _nicknamePopup.SetOnContinueButtonCallback(Participate);
        _button.SetButtonCallback(() => OpenLeaderboard(fast: false));
        _button.SetVisible(_cityEvents.InEventCity);
        // Outside an event city the button is hidden, so neither the periodic ranking nor the
        // early filling of the window is set up.
        if (!_cityEvents.InEventCity) return;
        _updates.OnceAfter(0, FollowRank);
        _window.Rehearse(() =>
        {
            FollowRank();
            // Filling needs standings that have been ranked, so FollowRank goes first. An open
            // window is left as it is.
            if (!_window.Activated && EventHere is { } running) _window.Fill(running.Type, EndOf(running), _standings);
        });
        _updates.Every(HudPeriod, FollowRank);
    }

    private static GameTimestamp EndOf(ICityEvent cityEvent) => cityEvent.GetEndTime ?? GameTime.Now;

    private void OpenGoals()
    {
        _goalsWindow.OpenFast();
        _goalsWindow.Activate();
    }

    private void Participate(string nickname, string avatarId)
    {
        Journal.Milestone("Player entering event");
        // The rival must give up the name before the player takes it, because rows are found by
        // name and both would share one. The nickname is set last since that call also saves the
        // new roster and avatar.
        _roster.FreeName(nickname);
        Snapshot.PlayerAvatarId = avatarId;
        ForceSetPlayerNickname(nickname);
        _onParticipation?.Invoke();
    }

    /// <summary>
    /// Unlike CurrentEvent, this leaves out completed events and those running in another city.
    /// </summary>
    private ICityEvent? EventHere => _cityEvents.GetRunningEvent is { } running && running.Type == _cityEvents.CurrentCityEvent ? running : null;

    /// <summary>An open list keeps its order. Only rivals whose scores are a matter of time alone move on unseen.</summary>
    private void FollowRank()
    {
        if (_window.Activated || EventHere is not { } running) return;
        // Following rivals gain with each update, so repeating it every few seconds would inflate
        // their scores. They get one update if they have no scores yet; after that only the
        // player's score is refreshed and sorted in.
        SortParticipants(running, withUpdate: Snapshot.CurrentLogic == LeaderboardLogic.AD || !_roster.HasScores(running));
        ShowRankOnHud();
    }

    private void ShowRankOnHud()
    {
        // Ranks start at 1 and the field at 0, so the first ranking sets the caption; later ones
        // only touch it on a change.
        if (_standings.PlayerRank == _rankOnHud) return;
        _rankOnHud = _standings.PlayerRank;
        _button.Caption.Text = $"#{_rankOnHud}";
    }
}
