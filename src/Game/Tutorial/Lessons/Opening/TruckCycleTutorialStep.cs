namespace Velmora.Game;

/// <summary>The truck has fallen asleep, and the player wakes it.</summary>
internal class TruckCycleTutorialStep : StepBase
{
    public override TutorialStep StepType => TutorialStep.TruckCycle;

    [Inject] private ITransportationManagers _managers = null!;

    public override bool CanStart => Trucks.HasIdleAndInactiveEntities || IsNeedless;

    /// <summary>The whole factory waits for its only truck.</summary>
    public override bool IsPressing => true;

    [Inject] protected IBerryTruckController Trucks { get; private set; } = null!;

    /// <summary>A manager keeps it awake.</summary>
    public override bool IsNeedless => _managers.GetBerryTruckManager is { IsAutomated: true };

    protected override void OnStepStarted()
    {
        if (!IsNeedless) Trucks.SendToSleep();
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAt(() => SleeperOf(Trucks), seconds: .5f, Near),
        .. Talk(11, 12),
        .. TapToWake(Trucks),
        Zoom(Usual, seconds: .5f),
        LetWake(Trucks, false),
    ];
}
