namespace Velmora.Game;

/// <summary>The loader of the orders has fallen asleep, and the player wakes it.</summary>
internal sealed class OrderLoaderTutorialStep : StepBase
{
    [Inject] private IOrderLoader _orderLoaderController = null!;
    [Inject] private ITransportationManagers _managers = null!;

    public override TutorialStep StepType => TutorialStep.OrderLoader;

    public override bool CanStart => _orderLoaderController.HasIdleAndInactiveEntities || IsNeedless;

    /// <summary>A manager keeps it awake.</summary>
    protected override bool IsNeedless => _managers.GetWarehouseLoaderManager is { IsAutomated: true };

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        Do(_orderLoaderController.SendToSleep),
        LetWake(_orderLoaderController, false),
        LookAt(() => SleeperOf(_orderLoaderController), seconds: .5f, Near),
        .. Talk(29, 30),
        .. TapToWake(_orderLoaderController),
        Zoom(Usual, seconds: .5f),
    ];
}
