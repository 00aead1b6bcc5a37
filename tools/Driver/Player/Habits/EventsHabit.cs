using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Begins every sitting of an event with a visit to its city, as long as a sitting, goes home again, and claims when it is over.</summary>
public sealed class EventsHabit : PlayerHabit
{
    /// <summary>What the diary says.</summary>
    public const string Claim = "rewards of an event";

    [Inject] private ICityEvents _events = null!;
    [Inject] private ICurrentLocation _location = null!;

    private int _sittingOfLastVisit;
    private double? _arrival;

    /// <summary>Just before the player goes home.</summary>
    public event Action<ICityEvent>? Leaving;

    /// <summary>The player makes no more than these.</summary>
    public int MostVisits { get; set; } = int.MaxValue;

    /// <summary>Left out, a visit is as long as a sitting.</summary>
    public double? VisitMinutes { get; set; }

    public int Visits { get; private set; }

    public override HabitTurn When => HabitTurn.Last;

    /// <summary>However much there is to do at home, a sitting does not end before the visit is over.</summary>
    public bool IsVisitDue => (WantsToVisit || _events.InEventCity) && _events.GetRunningEvent is not null;

    private bool WantsToVisit => _sittingOfLastVisit != Player.Sittings && Visits < MostVisits;

    public override void Act()
    {
        if (!IsAtLeisure || _location.CurrentLocation == GameLocation.Park) return;
        if (_events.GetAvailableEvent is not null) return;
        if (_events.InEventCity) Stay();
        else if (_events.GetRunningEvent is not null) Enter();
        else if (_events.GetCompletedEvent is not null) TakeRewards();
    }

    private void Enter()
    {
        _arrival = null;
        if (!WantsToVisit) return;
        PressEventsButton();
        if (Game.Window is LeaderboardNicknamePopup) TakeName();
    }

    private void TakeName()
    {
        Game.Click($"{nameof(LeaderboardNicknamePopup)}/nickname");
        Game.Host.Type("Automaton");
        Game.Click($"{nameof(LeaderboardNicknamePopup)}/continue");
    }

    private void Stay()
    {
        if (_arrival is null) (_arrival, _sittingOfLastVisit, Visits) = (Player.Played, Player.Sittings, Visits + 1);
        foreach (int goal in Enumerable.Range(1, _events.GetRunningEvent?.CurrentRewardsStage ?? 0)) Player.Diary.NoteFirst($"goal {goal}");
        if (Player.Played - _arrival < (VisitMinutes ?? Player.Manner.SittingMinutes) * 60 || _events.GetRunningEvent is not { } running) return;
        Leaving?.Invoke(running);
        Game.Click(nameof(LeaveEventButton));
    }

    private void TakeRewards()
    {
        PressEventsButton();
        Player.Diary.NoteFirst(Claim);
    }

    private void PressEventsButton()
    {
        Game.Click(nameof(ActivateCityEventButton));
        Game.Click($"{nameof(CityEventsWindow)}/action");
    }
}
