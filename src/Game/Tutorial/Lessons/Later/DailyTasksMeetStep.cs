namespace Velmora.Game;

/// <summary>The tutor shows where the tasks of the day are, and what their points bring.</summary>
internal sealed class DailyTasksMeetStep : StepBase
{
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ActivateDailyPanelButton _button = null!;
    [Inject] private DailyTaskWindow _window = null!;

    public override TutorialStep StepType => TutorialStep.DailyTasksMeetStep;

    public override bool CanStart =>
        Tutorial.GameData.IsMiniGameInTest && _prestige.CurrentTier >= Tutorial.GameData.Basic.MiniGame.RequiredPrestigeDailyTask;

    protected override void OnStepStarted() => Tutorial.SetStepCompletedFlag(StepType, track: true);

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        .. Talk(80),
        OpenWith(_button, _window),
        .. Talk(81, 82),
    ];
}
