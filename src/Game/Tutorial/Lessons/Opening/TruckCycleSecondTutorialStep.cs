namespace Velmora.Game;

/// <summary>The truck sleeps again, and the player seems not to know where: he learns of the button that leads to it.</summary>
internal sealed class TruckCycleSecondTutorialStep : TruckCycleTutorialStep
{
    /// <summary>Seconds that it sleeps before the eyes of somebody who has nothing else on the screen.</summary>
    private const int Patience = 30;

    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IdleTransportButton _button = null!;

    private int _ignored;

    public override TutorialStep StepType => TutorialStep.TruckCycleSecond;

    public override bool CanStart => IsNeedless || (Trucks.HasIdleAndInactiveEntities && _ignored >= Patience);

    public override void OnInjection()
    {
        base.OnInjection();
        _updates.Every(1, () =>
        {
            if (!Trucks.HasIdleAndInactiveEntities || _tutorial.IsShowingTutorial) _ignored = 0;
            else if (!QuietMoment.IsPlayerBusy) _ignored++;
        });
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LetWake(Trucks, false),
        Do(() => _button.SetInteractable(true)),
        .. Talk(17),
        ClickOn(() => _button.Rect),
        LookAt(() => SleeperOf(Trucks), seconds: .25f),
        .. TapToWake(Trucks),
    ];
}
