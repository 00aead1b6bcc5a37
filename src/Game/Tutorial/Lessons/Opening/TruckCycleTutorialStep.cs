namespace Velmora.Game;

/// <summary>The truck has fallen asleep, and the player wakes it.</summary>
internal class TruckCycleTutorialStep : StepBase
{
    [Inject] private ITransportationManagers _managers = null!;

    public override TutorialStep StepType => TutorialStep.TruckCycle;

    public override bool CanStart => Trucks.HasIdleAndInactiveEntities || IsNeedless;

    /// <summary>A manager keeps it awake.</summary>
    protected override bool IsNeedless => _managers.GetBerryTruckManager is { IsAutomated: true };

    [Inject] protected IBerryTruckController Trucks { get; private set; } = null!;

    protected override void OnStepStarted() => Trucks.SendToSleep();

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAt(() => SleeperOf(Trucks), seconds: .5f, Near),
        .. Talk(11, 12),
        .. TapToWake(Trucks),
        Zoom(Usual, seconds: .5f),
        LetWake(Trucks, false),
    ];
}
