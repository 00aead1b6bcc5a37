using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Shows the running tasks on the HUD, from the lesson on in which the player gets his first truck. After a claim the cards hold still as
/// long as the mouse is on them, so that the next click meets what it was aimed at.
/// </summary>
public sealed class TaskIconController : IInit, ITick, ITaskIcon, ITutorialControlled
{
    /// <summary>Seconds after the last claim in which the cards wait for the mouse to leave.</summary>
    private const double Patience = 3;

    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private TasksWindowView _window = null!;

    private TaskEntity?[] _shown = [], _next = [];
    private double _heldUntil;

    private IReadOnlyList<TaskIconButton> Views => _window.Views;

    private bool IsHeld => Clock.RealTime < _heldUntil && _window.IsUnderMouse;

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
        if (_next != _shown && !IsHeld) ShowNext();
    }

    public void InitializeTaskView(IReadOnlyList<TaskEntity?> tasks)
    {
        _next = [.. tasks];
        if (IsHeld) UpdateTaskView();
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
        _heldUntil = Clock.RealTime + Patience;
        callback(task);
    }

    private void ShowNext()
    {
        _shown = _next;
        for (int place = 0; place < _shown.Length; place++)
        {
            Views[place].SetVisible(_shown[place] is not null);
            if (_shown[place] is { } task) Views[place].Show(TaskWords.GoalOf(task));
        }
        UpdateTaskView();
    }
}
