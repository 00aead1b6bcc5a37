using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Saves every controller while the game is played: every half minute, soon after something was spent or granted, and before a copy goes
/// to the cloud. It works between operations, at the end of a frame, so that no save holds half of a purchase.
/// </summary>
public sealed class AutoSaver(DataBaseController db) : IPause
{
    /// <summary>Real seconds between two saves.</summary>
    private const double LongestGap = 30, ShortestGap = 1;

    private static bool _isWanted;

    [Inject] private IGameSaver _gameSaver = null!;
    [Inject] private IGamePaused _pause = null!;
    [Inject] private IGameLaunched _launch = null!;
    [Inject] private ErrorPanel? _errorPanel = null;

    private double _sinceSave;

    static AutoSaver() => Host.AddReset(nameof(AutoSaver), static () => _isWanted = false);

    /// <summary>Has everything saved within a second. Costs nothing, however often it is called.</summary>
    public static void SaveSoon() => _isWanted = true;

    /// <summary>After a pause the absence is judged first, before anybody notes a new time.</summary>
    public void Pause(bool pauseStatus, GamePauseReason reason) => _sinceSave = 0;

    public void EndFrame()
    {
        if (!_launch.IsLaunched || _pause.IsPaused || GameController.ReloadingGame) return;
        _sinceSave += Clock.RealDelta;
        if (_sinceSave < ShortestGap) return;
        if (_isWanted || db.IsCloudCopyDue || SaveMemory.IsFailing || _sinceSave >= LongestGap) Save();
        TellOfTrouble();
    }

    /// <summary>Writes each changed file once.</summary>
    public void SaveAll()
    {
        _sinceSave = 0;
        db.WriteTogether(_gameSaver.SaveAll);
        _isWanted = false;
        SaveMemory.Mend();
    }

    private void Save()
    {
        SaveAll();
        if (db.IsCloudCopyDue) db.SendToCloud();
    }

    /// <summary>Waits until the panel is free.</summary>
    private void TellOfTrouble()
    {
        if (SaveMemory.IsFailureUntold && Tell(ErrorPanel.ErrorType.SaveFailed)) SaveMemory.IsFailureUntold = false;
        if (SaveDamage.IsUntold && Tell(ErrorPanel.ErrorType.ProgressLost)) SaveDamage.IsUntold = false;
    }

    private bool Tell(ErrorPanel.ErrorType trouble)
    {
        if (_errorPanel is not { Activated: false } || ViewHolder.AdActive || LootboxesController.IsLootboxWindowActive) return false;
        _errorPanel.ActivateWithType(trouble);
        return _errorPanel.Activated;
    }
}
