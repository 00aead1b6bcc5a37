/*
 * Runs the lessons one at a time, with _currentStep as the one that has the floor and _progress as
 * the saved record of what is finished. A timer looks for a lesson that can start; Start announces
 * it and hands over to its StartStep, which calls back through StartingStepCallback and, at the
 * end, StepCompletedCallback. That callback either chains straight into the next lesson or gives
 * the game back. AcquireDatabase has to come before Init, which already reads _progress.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Teaches the game step by step: begins the first lesson that the game is ready for, keeps everything else from the player meanwhile,
/// and gives it back when no lesson follows. A lesson that was broken off begins anew with the next session.
/// </summary>
public sealed class TutorialController(Component coroutineStarter) :
    IInit, IPause, IExit, ITick, IDatabaseUser, IGameDataConsumer, ITutorialController, ITutorialBehaviour
{
    /// <summary>Seconds between two looks for a lesson.</summary>
    private const float SelectionPeriod = .1f;

    private const int HeadStartTier = 3;
    private const string UsualPicture = "tutor/explains";

    [Inject] private ITutorialControlled[] _controlled = [];
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ICurrentLocation _currentLocation = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IInterstitialAd _interstitials = null!;
    [Inject] private IUpdateSubscription _subscription = null!;
    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private IWorldTaps _worldTaps = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;
    [Inject] private ICameraMovingState _hints = null!;

    /// <summary>In the order in which they are chosen.</summary>
    private readonly List<IStepBehavior> _steps = [];

    private TutorialProgress _progress = null!;
    private TutorialHud _hud = null!;
    private IStepBehavior? _currentStep;
    /// <summary>
    /// FindNextStep yields nothing until both are true. The first is set once the welcome reward is
    /// taken or skipped; the second is switched by other features through SetStartAttemptState.
    /// </summary>
    private bool _gameStarted, _startAttempt = true;

    public Type ContainerType => typeof(TutorialDataContainer);

    /// <summary>
    /// Also true while a saved lesson still waits for the session to start. That part works only
    /// after AddSteps, since SavedStep looks the lesson up in _steps.
    /// </summary>
    public bool IsShowingTutorial => _currentStep is not null || SavedStep is not null;

    public TutorialStep CurrentStep => _currentStep?.StepType ?? TutorialStep.None;

    [Inject] public TutorialCharacterView TutorialCharacter { get; private set; } = null!;

    [Inject] public TutorialIndicatorsView TutorialIndication { get; private set; } = null!;

    [Inject] public TutorialTapCanvasView TapCanvas { get; private set; } = null!;

    [Inject] public ICamera Camera { get; private set; } = null!;

    [Inject] public LocationView Location { get; private set; } = null!;

    public TutorialDataContainer GameData { get; private set; } = null!;

    public Component CoroutineStarter => coroutineStarter;

    /// <summary>The lesson that was running when the game last ended, unless it is over.</summary>
    private IStepBehavior? SavedStep =>
        _progress.Current.Value is not TutorialStep.None and var step && !IsTutorialStepCompleted(step) ? Find(step) : null;

    /// <summary>Nothing else has the player's attention.</summary>
    private bool IsQuiet => _currentStep is null && _startAttempt && _gameStarted
        && ViewHolder.CurrentPanel is null
        && !ViewHolder.AdActive
        && !_park.IsParkLoading
        && !_rewardEffects.Showing
        && !_hints.IsMovingCamera
        && !DiceGameController.IsGameActive
        && !MiniGameController.IsGameActive;

    public void AcquireDatabase(IDataBase db)
    {
        _progress = new TutorialProgress(db, _analytics);
        SpareOlderPark(db);
    }

    /// <summary>
    /// ContainerType names the type that this cast expects; another container would throw.
    /// </summary>
    public void AcquireGameData(IPartialGameDataContainer container) => GameData = (TutorialDataContainer)container;

    public void Init()
    {
        // The timer may tick before the steps are added: with _gameStarted still false, it finds
        // no lesson.
        _subscription.Every(SelectionPeriod, StartNextStepInTime);
        _welcomeReward.SetOnTakenOrSkipped(SessionSlot.Tutorial, OnSessionStart);
        _cityEvents.SetOnEventStart(started => _progress.ForgetCurrentIn(started.Type));
        _hud = EntryPoint.DirectInjectNow<TutorialHud>();
        _hud.ShowWhatIsEarned();
        KeepParkLessonsTogether();
        _cheats.RegisterTab(MakeCheatTab());
        ListenToPlayer();
        AddSteps();
    }

    public void Tick() => _currentStep?.Tick();

    public void Pause(bool pauseStatus, GamePauseReason reason) => _currentStep?.OnPause(pauseStatus);

    public void OnExit() { }

    // ---------- for other features ----------

    public void Proceed(Type command) => _currentStep?.Proceed(command);

    public bool IsTutorialStepCompleted(TutorialStep step) => _progress.IsFinished(step);

    public void ForceCompleteStep(TutorialStep step, bool track)
    {
        // Only the record changes: a lesson that is running goes on. With track, a start and an
        // end are reported as a pair, because the lesson was not begun here.
        _progress.SetFinished(step, true);
        if (!track) return;
        _progress.ReportStart(step);
        _progress.ReportEnd(step);
    }

    public void SetStartAttemptState(bool state) => _startAttempt = state;

    // ---------- for the steps ----------

    public string GetSpriteForTutorialText(string text) => GameData.CharacterOnText.TryGetValue(text)?.CharacterSprite ?? UsualPicture;

    public void TutorialCharacterOverlapCanvas(bool state) => TutorialCanvases.SetOrder(state);

    /// <summary>
    /// For a lesson that must not be repeated once its effect is done, such as CleanLeftoversStep,
    /// which removes goods at its start. The lesson keeps running, but after a restart SavedStep
    /// skips it because it is finished.
    /// </summary>
    public void SetStepCompletedFlag(TutorialStep step, bool track)
    {
        _progress.SetFinished(step, true);
        if (track) _progress.ReportEnd(step, again: true);
        AutoSaver.SaveSoon();
    }

    /// <summary>
    /// StepBase calls this before it checks IsNeedless, so a needless lesson also passes through
    /// here and is undone by EndCurrentStep.
    /// </summary>
    public void StartingStepCallback()
    {
        foreach (var controller in _controlled) controller.EnableTutorial(CurrentStep);
        _interstitials.PauseInterstitialTimer();
    }

    public void StepCompletedCallback()
    {
        // Kept in a local because EndCurrentStep clears _currentStep, and CurrentStep would then
        // be None.
        var step = CurrentStep;
        Log.EmptyTraceLog($"Completed {step}");
        _progress.SetFinished(step, true);
        _hud.ShowWhatIsEarned();
        _progress.ReportEnd(step);
        EndCurrentStep();
        AutoSaver.SaveSoon();
        // The finished mark and the cleared _currentStep must both be in place by now, or the
        // search would find the same lesson again or find nothing at all. A following lesson
        // starts without waiting for a quiet moment, and the interface stays blocked in between.
        if (FindNextStep() is { } next) Start(next);
        else GiveBack();
    }

    // ---------- from one step to the next ----------

    private void ListenToPlayer()
    {
        // Each tap names the kind of command it may advance. StepBase.Proceed ignores it while
        // another kind is running, so a tap on the tutor cannot cut a camera move short.
        TutorialIndication.SetOnClickListener(() => Proceed(typeof(ClickOnUIPlaceCommand)));
        TutorialIndication.SetOnClickListener(() => Proceed(typeof(OpenWindowCommand)));
        TutorialCharacter.SetTapCallback(() => Proceed(typeof(ShowTutorialCharacterCommand)));
        TapCanvas.Tapped.Add(_worldTaps.Tap);
    }

    /// <summary>A lesson that cannot be built is left out.</summary>
    private void AddSteps()
    {
        // The order of the enum values is the order of priority, since FindNextStep takes the
        // first match in this list.
        foreach (var step in Curriculum.Of(_cityEvents.CurrentCityEvent).OrderBy(static step => step.StepType))
            Isolated.Run(() => _steps.Add(EntryPoint.DirectInject(step)));
    }

    /// <summary>The park is cleared for its lessons. A park that is older than they are is kept, and the lessons are left out.</summary>
    private void SpareOlderPark(IDataBase db)
    {
        // Once ParkEnter has begun or ParkManagers is finished, the park belongs to the lessons
        // and needs no sparing.
        if (_progress.HasBegun(TutorialStep.ParkEnter) || IsTutorialStepCompleted(TutorialStep.ParkManagers)) return;
        if (!ParkCityController.HasSavedPosts(db)) return;
        // Both ends are included, and the enum's order decides which lessons lie between them.
        for (var step = TutorialStep.ParkOpen; step <= TutorialStep.ParkManagers; step++) _progress.SetFinished(step, true);
    }

    private void KeepParkLessonsTogether()
    {
        // Unless both are finished, both are reset. With ParkEnter finished and ParkManagers not,
        // for example, the player goes through ParkEnter again.
        if (IsTutorialStepCompleted(TutorialStep.ParkEnter) && IsTutorialStepCompleted(TutorialStep.ParkManagers)) return;
        _progress.SetFinished(TutorialStep.ParkEnter, false);
        _progress.SetFinished(TutorialStep.ParkManagers, false);
    }

    private void OnSessionStart(bool isFirstTime, Action next)
    {
        _gameStarted = true;
        if (SavedStep is { } saved) Log.EmptyTraceLog($"Loaded tutorial step from save: {saved.StepType}");
        // A saved lesson goes first and skips the checks for CanStart, location and quiet; a
        // lesson that may be out of date by then has to say so through IsNeedless.
        if (_currentStep is null && (SavedStep ?? FindNextStep()) is { } step) Start(step);
        next();
    }

    private void StartNextStepInTime()
    {
        // The quiet moment is asked for only when a lesson is ready to use it.
        if (FindNextStep() is { } next && QuietMoment.HasCome(Arrival.Lesson)) Start(next);
    }

    /// <summary>The lowest unfinished one that can start.</summary>
    private IStepBehavior? FindNextStep()
    {
        if (!IsQuiet) return null;
        // A lesson that cannot start yet does not hold up those behind it: if the first is
        // unfinished but not ready, the second may be chosen.
        foreach (var step in _steps)
            if (!IsTutorialStepCompleted(step.StepType) && step.Location == _currentLocation.CurrentLocation && step.CanStart) return step;
        return null;
    }

    private void Start(IStepBehavior step)
    {
        // Set before StartStep, because StartingStepCallback passes CurrentStep on to the
        // controlled features.
        _currentStep = step;
        _hud.SetUIBlocked(true);
        // Lessons in other places are not saved as current, so after a restart they must pass
        // CanStart again instead of being resumed.
        if (step.Location == GameLocation.Factory) _progress.Current.Save(step.StepType);
        _progress.ReportStart(step.StepType);
        Log.EmptyTraceLog($"Start tutorial: {step.StepType}");
        // This has to stay last. A needless lesson completes inside this call, and a save made
        // afterwards would name a lesson that is already over.
        step.StartStep();
    }

    /// <summary>
    /// Does nothing without a running lesson. It neither marks the lesson finished nor frees the
    /// interface; the callers do that.
    /// </summary>
    private void EndCurrentStep()
    {
        if (_currentStep is not { } step) return;
        step.Release();
        TutorialCharacter.Hide();
        TutorialCharacterOverlapCanvas(false);
        foreach (var controller in _controlled) controller.DisableTutorial(step.StepType);
        _currentStep = null;
    }

    /// <summary>
    /// Undoes what Start and StartingStepCallback did to the interface, the saved lesson and the
    /// advertisement timer.
    /// </summary>
    private void GiveBack()
    {
        _hud.SetUIBlocked(false);
        _progress.Current.Save(TutorialStep.None);
        _interstitials.ResumeInterstitialTimer(fromTutorial: true);
    }

    private IStepBehavior? Find(TutorialStep type)
    {
        foreach (var step in _steps)
            if (step.StepType == type) return step;
        return null;
    }

    // ---------- for testers ----------

    private CheatTab MakeCheatTab() => new("Tutorial",
        new SelectorCheatItem("Select step", [.. TutorialProgress.Steps.Select(static step => $"{step}")],
            name => _progress.Selected.Save(Enum.Parse<TutorialStep>(name)), $"{_progress.Selected.Value}"),
        new ButtonCheatItem("Force start", ForceStart, NiceColors.blue, Shortcut: Key.F5),
        new ButtonCheatItem("Set not finished", SetNotFinished, NiceColors.blue),
        new ButtonCheatItem("HeadStart", HeadStart, NiceColors.darkBlue, Shortcut: Key.F8));

    /// <summary>
    /// The interrupted lesson is not marked finished, so it can be chosen again later. The selected
    /// one starts whether or not its CanStart holds.
    /// </summary>
    private void ForceStart()
    {
        _progress.SetFinished(_progress.Selected.Value, false);
        EndCurrentStep();
        GiveBack();
        ViewHolder.GetView<CheatsWindow>()?.CloseInstant();
        if (Find(_progress.Selected.Value) is { } step) Start(step);
        else Log.EmptyTraceLog("Step already completed", JournalLevel.Error);
    }

    /// <summary>
    /// Clearing the saved lesson as well keeps the next session from resuming it. A lesson that is
    /// running is not stopped.
    /// </summary>
    private void SetNotFinished()
    {
        _progress.SetFinished(_progress.Selected.Value, false);
        _progress.Current.Save(TutorialStep.None);
    }

    private void HeadStart()
    {
        // Marked before the running lesson is completed, so that the search for a following one
        // passes over this whole range.
        for (var step = TutorialStep.HirePickers; step <= TutorialStep.Prestige; step++) _progress.SetFinished(step, true);
        if (_currentStep is not null) StepCompletedCallback();
        _prestige.ChangeToLevel(HeadStartTier);
    }
}
