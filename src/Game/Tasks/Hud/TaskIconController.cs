using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the running tasks on the HUD, from the lesson on that brings the first truck.</summary>
public sealed class TaskIconController : IInit, ITaskIcon, ITutorialControlled
{
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private TasksWindowView _window = null!;

    private readonly TaskEntity?[] _shown = new TaskEntity?[TaskChain.Places];

    private IReadOnlyList<TaskIconButton> Views => _window.Views;

    public void Init()
    {
        if (_cityEvents.InEventCity) return;
        bool isOpen = _tutorial.IsTutorialStepCompleted(TutorialStep.HireBerryTruck);
        _window.ForbidOpen(!isOpen);
        ShowIcon(isOpen);
    }

    public void DisableTutorial(TutorialStep stepName) => Init();

    public void InitializeTaskView(IReadOnlyList<TaskEntity?> tasks)
    {
        for (int place = 0; place < Views.Count; place++)
        {
            _shown[place] = tasks[place];
            Views[place].SetVisible(tasks[place] is not null);
            if (tasks[place] is { } task) Views[place].Show(TaskWords.GoalOf(task));
        }
        UpdateTaskView(tasks);
    }

    public void UpdateTaskView(IReadOnlyList<TaskEntity?> tasks)
    {
        for (int place = 0; place < Views.Count; place++)
            if (tasks[place] is { } task) Views[place].Show(new TaskProgress(task.CurrentValue, task.EndValue, task.TaskStatus, task.HasHint));
    }

    public void SetProgressButtonCallback(Action<TaskEntity> callback)
    {
        foreach (var (place, view) in Views.Index()) view.SetProgressButtonCallback(() => callback(_shown[place]!));
    }

    public void SetClaimButtonCallback(Action<TaskEntity> callback)
    {
        foreach (var (place, view) in Views.Index()) view.SetClaimButtonCallback(() => callback(_shown[place]!));
    }

    public void ShowIcon(bool state) => _window.Object.SetActive(state);
}
