/*
 * Opens the leaderboard when a running event's opening tutorial is done and no window is open, and
 * remembers the sitting so as not to look twice.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Looks at the player's rank once in every sitting in a city.</summary>
internal sealed class LeaderboardHabit : PlayerHabit
{
    [Inject] private ILeaderboard _leaderboard = null!;
    [Inject] private ICityEvents _events = null!;

    private int _lookedInSitting;

    public override HabitTurn When => HabitTurn.First;

    public override void Act()
    {
        if (Player.City == CityEventType.None || _lookedInSitting == Player.Sittings || Game.Window is not null) return;
        if (_events.GetRunningEvent is null || !_events.IsCurrentEventStartTutorialCompleted || !Hands.TryAct()) return;
        // Marked only after TryAct agrees, so a refused turn leaves the look still to be done.
        _lookedInSitting = Player.Sittings;
        _leaderboard.OpenLeaderboard(fast: true);
        Player.Diary.NoteFirst("leaderboard");
    }
}
