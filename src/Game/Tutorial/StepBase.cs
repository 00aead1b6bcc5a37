using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A lesson: commands that run one after the other. A lesson asks for what it needs with <see cref="InjectAttribute"/>, and lists its
/// commands with the words at the end of this class.
/// </summary>
public abstract class StepBase : IStepBehavior, IInjectable
{
    /// <summary>Half of the visible height: close to a thing, as the game is played, and with all around it.</summary>
    protected const float Near = 45, Usual = 70, Far = 80;

    private ICommand[] _stepCommands = [];
    private ICommand? _currentCommand;
    private int _currentStepIndex;

    public abstract TutorialStep StepType { get; }

    public abstract bool CanStart { get; }

    public virtual GameLocation Location => GameLocation.Factory;

    [Inject] protected ITutorialController Tutorial { get; private set; } = null!;

    /// <summary>The player has already done what it would teach, or is better off without it: it ends as soon as it has begun.</summary>
    protected virtual bool IsNeedless => false;

    public virtual void OnInjection()
    {
        _stepCommands = [.. CreateCommands()];
        NumberLines();
    }

    public void StartStep()
    {
        _currentStepIndex = -1;
        Tutorial.StartingStepCallback();
        if (IsNeedless)
        {
            Tutorial.StepCompletedCallback();
            return;
        }
        OnStepStarted();
        ExecuteCallback();
    }

    public void Tick() => _currentCommand?.Tick();

    public void Proceed(Type commandType)
    {
        if (commandType.IsInstanceOfType(_currentCommand)) _currentCommand.Proceed();
    }

    public virtual void OnPause(bool state) { }

    public void Release()
    {
        _currentCommand = null;
        foreach (var command in _stepCommands) command.Release();
    }

    /// <summary>Called once in a scene.</summary>
    protected abstract IEnumerable<ICommand> CreateCommands();

    /// <summary>Before the first command, also when the step begins anew after a restart.</summary>
    protected virtual void OnStepStarted() { }

    /// <summary>What every command calls when it is done.</summary>
    protected void ExecuteCallback()
    {
        _currentCommand = _stepCommands.ElementAtOrDefault(++_currentStepIndex);
        if (_currentCommand is not null)
        {
            _currentCommand.Execute();
            return;
        }
        AudioController.CallTrigger(AudioController.TutorStageCompletedTrigger);
        Tutorial.StepCompletedCallback();
    }

    /// <summary>Lines belong together until the tutor leaves.</summary>
    private void NumberLines()
    {
        List<ShowTutorialCharacterCommand> lines = [];
        foreach (var command in _stepCommands)
        {
            if (command is HideTutorialCharacterCommand) lines.Clear();
            if (command is not ShowTutorialCharacterCommand next) continue;
            lines.Add(next);
            foreach (var (index, line) in lines.Index()) line.Place = (index + 1, lines.Count);
        }
    }

    // ---------- the words that lessons are written in ----------

    /// <summary>The tutor comes, says the lines with these numbers, and leaves.</summary>
    protected IEnumerable<ICommand> Talk(params int[] lines) =>
        [.. lines.Select((line, index) => Say(line, firstAppearance: index == 0)), HideTutor()];

    protected ICommand Say(int line, bool firstAppearance = false)
    {
        string text = $"tutor.text{line}";
        return new ShowTutorialCharacterCommand(ExecuteCallback, Tutorial.TutorialCharacter,
            text, Tutorial.GetSpriteForTutorialText(text), firstAppearance);
    }

    protected ICommand HideTutor() => new HideTutorialCharacterCommand(ExecuteCallback, Tutorial.TutorialCharacter);

    /// <param name="zoom">Left out, the camera stays as near as it is.</param>
    protected ICommand LookAt(Func<SceneObject?> thing, float seconds, float? zoom = null) => zoom is null
        ? new MoveCameraCommand(ExecuteCallback, Tutorial.Camera, seconds, () => thing()?.Pose.Position)
        : new MoveAndZoomCameraCommand(ExecuteCallback, Tutorial.Camera, seconds, () => thing()?.Pose.Position, zoom);

    protected ICommand Zoom(float zoom, float seconds) => new CameraZoomCommand(ExecuteCallback, Tutorial.Camera, zoom, seconds);

    /// <summary>The hand waits for a click; the next command does what it means.</summary>
    protected ICommand ClickOn(Func<UiRect?> widget) => new ClickOnUIPlaceCommand(ExecuteCallback, Tutorial.TutorialIndication, widget);

    protected ICommand ClickOn(Func<UiRect?> widget, Action onClick, Func<bool> until) =>
        new ClickOnUIPlaceCommandUntil(ExecuteCallback, Tutorial.TutorialIndication, widget, onClick, until);

    /// <param name="open">Opens it in another way than the usual one.</param>
    protected ICommand OpenWith(Component button, PanelBase window, Action? open = null) =>
        new OpenWindowCommand(ExecuteCallback, Tutorial.TutorialIndication, () => button.Rect, window, open);

    /// <summary>The arrow waits for the tap that opens a window.</summary>
    protected ICommand TapToOpen(Func<SceneObject?> thing, PanelBase window) =>
        new ShowTutorialArrowInLocationBeforePanel(ExecuteCallback, Tutorial, thing, window);

    /// <summary>The arrow waits for the tap that wakes a fleet, which is allowed from now on.</summary>
    protected IEnumerable<ICommand> TapToWake(ISleepingFleet fleet) =>
        [LetWake(fleet, true), new ShowTutorialArrowInLocation(ExecuteCallback, Tutorial, () => SleeperOf(fleet), () => !fleet.NeedsAwaking())];

    protected ICommand LetWake(IAwakeEntities fleet, bool value) => new SetCanAwakeEntitiesCommand(ExecuteCallback, fleet, value);

    protected ICommand Lock(PanelBase window) => new SetWindowLockedStateCommand(ExecuteCallback, window, state: true);

    protected ICommand Unlock(PanelBase window) => new SetWindowLockedStateCommand(ExecuteCallback, window, state: false);

    protected ICommand Close(PanelBase window) => new ForceCloseWindowCommand(ExecuteCallback, window);

    protected ICommand WaitUntil(Func<bool> condition, float delay = 0) => new WaitUntilConditions(ExecuteCallback, condition, delay);

    /// <summary>Begins the show of a box or a reward, and waits until the player has seen it.</summary>
    protected ICommand Watch(Action show) => new WatchShowCommand(ExecuteCallback, Tutorial.TapCanvas, show);

    protected ICommand Do(Action action) => new CustomActionCommand(ExecuteCallback, action);

    /// <summary>The first vehicle of a fleet that sleeps, or else its first; null when it has none.</summary>
    protected static SceneObject? SleeperOf(ISleepingFleet fleet) =>
        fleet.GetIdleEntities().FirstOrDefault()?.Object ?? fleet.GetObjectToFollow(0)?.Object;
}
