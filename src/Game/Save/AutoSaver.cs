using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Saves every controller while the game is played: every half minute, in the frame in which something was spent or granted, and before
/// a copy goes to the cloud. It works between operations, so that a price and what it bought are in one <see cref="SaveStep"/>.
/// </summary>
public sealed class AutoSaver(DataBaseController db) : IPause
{
    /// <summary>Real seconds between two saves at most.</summary>
    private const double LongestGap = 30;

    /// <summary>Real seconds between two copies for the cloud at least, and between two tries on a disk that refuses.</summary>
    private const double ChoreGap = 1;

    /// <summary>Real seconds after a start or a return in which the absence is judged, before a new time is noted.</summary>
    private const double JudgingTime = 1;

    private static bool _isWanted;

    [Inject] private IGameSaver _gameSaver = null!;
    [Inject] private IGameLaunched _launch = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ErrorPanel? _errorPanel = null;

    private double _sinceSave, _sinceChores, _sinceReturn;

    static AutoSaver() => Host.AddReset(nameof(AutoSaver), static () => _isWanted = false);

    /// <summary>Controllers hold something that is not saved yet, and they will save it. Those of a scene that is being left will not.</summary>
    internal static bool IsBehind => _isWanted && !GameController.ReloadingGame;

    /// <summary>Has everything saved at the end of this frame, or soon after a return. Costs nothing, however often it is called.</summary>
    public static void SaveSoon() => _isWanted = true;

    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        if (reason == GamePauseReason.LeaveApp) _sinceReturn = 0;
    }

    public void EndFrame()
    {
        if (!_launch.IsLaunched || GameController.ReloadingGame) return;
        _sinceSave += Clock.RealDelta;
        _sinceChores += Clock.RealDelta;
        _sinceReturn += Clock.RealDelta;
        if (_sinceReturn < JudgingTime) return;
        if (_sinceChores >= ChoreGap && (db.IsCloudCopyDue || SaveWriter.IsFailing)) DoChores();
        else if (_isWanted || _sinceSave >= LongestGap) SaveAll();
        TellOfTrouble();
    }

    /// <summary>Writes each changed file once, and has the disk itself hold them soon.</summary>
    public void SaveAll()
    {
        _sinceSave = 0;
        db.WriteTogether(_gameSaver.SaveAll);
        Preferences.Flush();
        _isWanted = false;
        SaveStep.Flush();
    }

    private void DoChores()
    {
        _sinceChores = 0;
        if (_isWanted || _sinceSave >= ChoreGap) SaveAll();
        if (db.IsCloudCopyDue) db.SendToCloud();
    }

    /// <summary>Waits until the panel is free and the tutor silent, whose lessons cover it.</summary>
    private void TellOfTrouble()
    {
        if (SaveWriter.IsFailureUntold && Tell(ErrorPanel.ErrorType.SaveFailed)) SaveWriter.IsFailureUntold = false;
        if (SaveDamage.IsUntold && Tell(ErrorPanel.ErrorType.ProgressLost)) SaveDamage.IsUntold = false;
    }

    private bool Tell(ErrorPanel.ErrorType trouble)
    {
        bool isBusy = _tutorial.IsShowingTutorial || ViewHolder.AdActive || LootboxesController.IsLootboxWindowActive;
        if (isBusy || _errorPanel is not { Activated: false }) return false;
        _errorPanel.ActivateWithType(trouble);
        return _errorPanel.Activated;
    }
}
