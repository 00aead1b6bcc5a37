using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Shows the running tasks on the HUD, from the lesson on in which the player gets his first truck. No task moves while it is in sight:
/// the next one comes where the claimed one stood, and under the mouse only after a moment, so that a click meets what it was aimed at.
/// </summary>
public sealed class TaskIconController : IInit, ITick, ITaskIcon, ITutorialControlled
{
    /// <summary>Seconds after a claim in which no task comes under the mouse.</summary>
    private const double Patience = 3;

    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private TasksWindowView _window = null!;

    /// <summary>What each card shows, and what runs.</summary>
    private TaskEntity?[] _shown = [], _running = [];

    private bool _isAimedAt;
    private double _claimedAt;

    private IReadOnlyList<TaskIconButton> Views => _window.Views;

    public void Init()
    {
        if (_cityEvents.InEventCity) return;
        bool isOpen = _tutorial.IsTutorialStepCompleted(TutorialStep.HireBerryTruck);
        _window.ForbidOpen(!isOpen);
        ShowIcon(isOpen);
    }

    public void DisableTutorial(TutorialStep stepName) => Init();

    public void Tick()
    {
        _isAimedAt &= _window.IsUnderMouse && Clock.RealTime - _claimedAt < Patience;
        if (!_isAimedAt) FillGaps();
        if (!_window.Object.ActiveInScene) CloseGaps();
    }

    public void InitializeTaskView(IReadOnlyList<TaskEntity?> tasks)
    {
        _running = [.. tasks];
        if (_shown.Length == 0) Show([.. tasks]);
        else UpdateTaskView();
    }

    public void UpdateTaskView()
    {
        for (int place = 0; place < _shown.Length; place++)
        {
            if (_shown[place] is not { } task) continue;
            if (task.PaysCoins || !task.IsOpen) Views[place].Show(TaskWords.GoalOf(task));
            Views[place].Show(new TaskProgress(
                task.CurrentValue, task.EndValue, task.TaskStatus, task.HasHint, task.IsAbout("soft"), task.CameDone == true));
        }
    }

    public void SetProgressButtonCallback(Action<TaskEntity> callback)
    {
        foreach (var (place, view) in Views.Index()) view.SetProgressButtonCallback(() => callback(_shown[place]!));
    }

    public void SetClaimButtonCallback(Action<TaskEntity> callback)
    {
        foreach (var (place, view) in Views.Index()) view.SetClaimButtonCallback(() => Claim(_shown[place]!, callback));
    }

    public void ShowIcon(bool state) => _window.Object.SetActive(state);

    private void Claim(TaskEntity task, Action<TaskEntity> callback)
    {
        _isAimedAt = true;
        _claimedAt = Clock.RealTime;
        callback(task);
    }

    private void FillGaps()
    {
        foreach (var newcomer in _running)
        {
            if (newcomer is null || _shown.Contains(newcomer)) continue;
            int gap = Array.FindIndex(_shown, IsOver);
            if (gap < 0) return;
            _shown[gap] = newcomer;
            Show(_shown);
        }
    }

    /// <summary>Behind a window those that are over and have no successor go.</summary>
    private void CloseGaps()
    {
        if (HasGap()) Show([.. _shown.Where(task => !IsOver(task)), .. _shown.Where(IsOver).Select(static _ => (TaskEntity?)null)]);
    }

    private bool HasGap()
    {
        foreach (var task in _shown)
            if (task is not null && IsOver(task)) return true;
        return false;
    }

    private bool IsOver(TaskEntity? task) => task is null || !_running.Contains(task);

    private void Show(TaskEntity?[] tasks)
    {
        _shown = tasks;
        foreach (var (place, task) in tasks.Index())
        {
            Views[place].SetVisible(task is not null);
            if (task is not null) Views[place].Show(TaskWords.GoalOf(task));
        }
        UpdateTaskView();
    }
}
