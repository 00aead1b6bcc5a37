using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What happens to the window.</summary>
public sealed partial class EntryPoint
{
    // Missing until the scene has come that far.
    [Inject] private IGameSaver? _gameSaver = null;
    [Inject] private ICloudSave? _cloudSave = null;
    [Inject] private INotificationManager? _notificationManager = null;
    [Inject] private IAdController? _adController = null;

    private InitController? _initController;
    private DataBaseController? _dbController;
    private bool _pauseStatus;

    private void OnFocusChanged(bool focusStatus)
    {
        bool acted = ChangePause(!focusStatus);
        _initController?.OnFocusChanged(focusStatus);
        if (acted && !focusStatus) Host.Suspend();
    }

    /// <summary>A scene on its way takes no notice; false then, and when nothing has changed.</summary>
    private bool ChangePause(bool pauseStatus)
    {
        if (!GameLoaded || !_isLoaded || GameController.ReloadingGame || pauseStatus == _pauseStatus) return false;
        _pauseStatus = pauseStatus;
        if (!_adController!.WatchingAd) _initController!.Pause(pauseStatus, GamePauseReason.LeaveApp);
        if (pauseStatus)
        {
            _gameSaver!.SaveAll();
            Host.LetFinish(Task.Run(_dbController!.Flush));
        }
        Isolated.Run(_cloudSave!.SaveOnCloud);
        _notificationManager!.RegisterNotifications(pauseStatus);
        return true;
    }

    /// <summary>
    /// Controllers that have not started, or that belong to what the player has just left behind, are not saved: their state would take the
    /// place of the real one.
    /// </summary>
    private void OnQuit()
    {
        _initController?.OnExit();
        if (_initController is { Initialized: true } && !GameController.ReloadingGame) _gameSaver?.SaveAll();
        if (_cloudSave is not null) Isolated.Run(_cloudSave.SaveOnCloud);
        _dbController?.Dispose();
        _notificationManager?.RegisterNotifications(true);
    }
}
