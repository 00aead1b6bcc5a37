namespace Velmora.Game;

/// <summary>The truck sleeps again, and the player learns of the button that leads to it.</summary>
internal sealed class TruckCycleSecondTutorialStep : TruckCycleTutorialStep
{
    [Inject] private IdleTransportButton _button = null!;

    public override TutorialStep StepType => TutorialStep.TruckCycleSecond;

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LetWake(Trucks, false),
        .. Talk(17),
        Do(() => _button.SetInteractable(true)),
        ClickOn(() => _button.Rect),
        LookAt(() => SleeperOf(Trucks), seconds: .25f),
        .. TapToWake(Trucks),
    ];
}
