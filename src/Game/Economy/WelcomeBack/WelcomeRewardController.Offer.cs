using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers the reward, and lets the windows follow that a session begins with.</summary>
public sealed partial class WelcomeRewardController
{
    /// <summary>Seconds until the window opens, and that it shows a raised reward before it closes.</summary>
    private const float Delay = 1;

    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private IMiniGameController _miniGame = null!;

    private readonly PopupQueue _popups = new();
    private IUpdateCoroutine? _opening;
    private double _currentReward;

    static WelcomeRewardController() => Host.AddReset(nameof(WelcomeRewardController), static () => FirstTimeShow = true);

    /// <summary>The windows that a scene begins with have not all been seen.</summary>
    public static bool FirstTimeShow { get; set; } = true;

    public bool IsRewardTaken { get; private set; }

    public bool IsWindowActive => _dialog is { Activated: true };

    public bool IsWelcomeDialogTakenOrSkipped { get; private set; }

    /// <summary>Nobody is paid for a new factory, during a lesson, or in a city whose event he has not joined.</summary>
    private bool IsBlocked => _prestige.PrestigeWasPerformed
        || _tutorial.IsShowingTutorial
        || !_tutorial.IsTutorialStepCompleted(TutorialStep.HireBerryTruck)
        || !_cityEvents.IsCurrentEventStartTutorialCompleted
        || (_cityEvents.InEventCity && _cityEvents.GetRunningEvent is not { PlayerParticipated: true });

    public void OnGameLaunch() => FirstTimeShow = true;

    public void SetOnTakenOrSkipped(int priority, Action<bool, Action> callback) => _popups.Add(priority, callback);

    public void Propose(bool resumeFromPause)
    {
        _isAway = false;
        if (_dialog is null || _park.IsParkActive) return;
        // A window whose reward is taken only has to close.
        if (IsWindowActive && IsRewardTaken) _dialog.CloseInstant();
        if (IsWindowActive)
        {
            if (resumeFromPause) Extend();
            return;
        }

        _opening?.Dispose();
        if ((FirstTimeShow || resumeFromPause) && !_forceSkip.Value)
        {
            long absence = AbsentTimeSeconds;
            if (resumeFromPause && absence >= Settings.ResetOnLeaveAppMaxAbsentTime && _cityEvents.InEventCity)
            {
                _cloudSave.SaveOnCloud();
                GameController.LoadEventScene(CityEventType.None);
                return;
            }
            if (_noCooldown.Value || (!IsBlocked && absence > Settings.LeaveAppMaxAbsentTime))
            {
                Offer(absence);
                return;
            }
            Log.EmptyTraceLog($"  Propose welcome reward skipped\n  Absent time (sec): {absence}");
        }
        Skip();
    }

    private void Offer(long absence)
    {
        double reward = Reward;
        Log.EmptyTraceLog($"""
            Propose welcome reward check
              Taken: {IsRewardTaken}
              Absent time (sec): {absence}
              Income: {(long)_currentMaxIncome.Value}
              Reward: {reward}
              No cooldown: {_noCooldown.Value}
            """);
        if (DiceGameController.IsGameActive) _diceGame.HideGame();
        if (MiniGameController.IsGameActive) _miniGame.CloseMiniGame();
        if (reward <= 0 && !_noCooldown.Value)
        {
            Skip();
            return;
        }
        Log.EmptyTraceLog("Welcome reward approved");
        (_currentReward, IsRewardTaken) = (reward, false);
        FillDialog();
        _opening = _updates.Every(Delay, Open);
    }

    /// <summary>Tries again while something else keeps the window from opening. Who has left meanwhile gets another offer.</summary>
    private void Open()
    {
        if (_isAway) return;
        _dialog!.Activate();
        if (IsWindowActive) _opening!.Dispose();
    }

    /// <summary>An absence that began at the open window adds to the one that it pays for.</summary>
    private void Extend()
    {
        _absentSeconds += _leftAt.SecondsUntil(GameTime.Now);
        UpdateManagerBoughtUI();
    }

    /// <summary>Nothing is owed.</summary>
    private void Skip()
    {
        IsRewardTaken = true;
        ShowPopups();
        Save();
    }

    private void ShowPopups() => _popups.Run(static () => FirstTimeShow, () => (FirstTimeShow, IsWelcomeDialogTakenOrSkipped) = (false, true));
}
