using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Takes a name when he is asked for one, and looks at his rank once in every sitting in a city.</summary>
internal sealed class LeaderboardHabit : PlayerHabit
{
    private const string Popup = nameof(LeaderboardNicknamePopup);

    [Inject] private ILeaderboard _leaderboard = null!;
    [Inject] private ICityEvents _events = null!;

    private int _lookedInSitting;

    public override HabitTurn When => HabitTurn.First;

    public override void Act()
    {
        if (Game.Window is LeaderboardNicknamePopup) TakeName();
        if (Player.City == CityEventType.None || _lookedInSitting == Player.Sittings || Game.Window is not null) return;
        if (_events.GetRunningEvent is null || !_events.IsCurrentEventStartTutorialCompleted) return;
        _lookedInSitting = Player.Sittings;
        _leaderboard.OpenLeaderboard(fast: true);
        Player.Diary.NoteFirst("leaderboard");
    }

    private void TakeName()
    {
        Game.Click($"{Popup}/nickname");
        Game.Host.Type("Automaton");
        Game.Click($"{Popup}/continue");
    }
}
