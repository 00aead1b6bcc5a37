using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Shows the running tasks on the HUD, from the lesson on in which the player gets his first truck. After a claim no card moves as long as
/// the mouse is on them, so that the next click meets what it was aimed at; the next task comes in the place of the claimed one.
/// </summary>
public sealed class TaskIconController : IInit, ITick, ITaskIcon, ITutorialControlled
{
    /// <summary>Seconds after the last claim in which what was claimed keeps its place under the mouse.</summary>
    private const double Patience = 3;

    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private TasksWindowView _window = null!;

    private TaskEntity?[] _shown = [], _next = [];
    private bool _isHeld;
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
        _isHeld &= _window.IsUnderMouse;
        if (_next == _shown) return;
        if (!_isHeld) ShowNext();
        else if (Clock.RealTime - _claimedAt >= Patience) FillGaps();
    }

    public void InitializeTaskView(IReadOnlyList<TaskEntity?> tasks)
    {
        _next = [.. tasks];
        if (_isHeld) UpdateTaskView();
        else ShowNext();
    }

    public void UpdateTaskView()
    {
        for (int place = 0; place < _shown.Length; place++)
        {
            if (_shown[place] is not { } task) continue;
            // Only now is it settled what it pays.
            if (task.TaskStatus == TaskStatus.Completed && !Views[place].CanClaim) Views[place].Show(TaskWords.GoalOf(task));
            Views[place].Show(new TaskProgress(task.CurrentValue, task.EndValue, task.TaskStatus, task.HasHint));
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
        _isHeld = true;
        _claimedAt = Clock.RealTime;
        callback(task);
    }

    private void ShowNext()
    {
        _shown = _next;
        for (int place = 0; place < _shown.Length; place++) ShowGoal(place);
        UpdateTaskView();
    }

    private void FillGaps()
    {
        foreach (var newcomer in _next.Except(_shown))
        {
            int gap = Array.FindIndex(_shown, task => task is not null && !_next.Contains(task));
            if (gap < 0) return;
            _shown[gap] = newcomer;
            ShowGoal(gap);
            UpdateTaskView();
        }
    }

    private void ShowGoal(int place)
    {
        Views[place].SetVisible(_shown[place] is not null);
        if (_shown[place] is { } task) Views[place].Show(TaskWords.GoalOf(task));
    }
}
