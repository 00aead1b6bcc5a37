namespace Velmora.Game;

/// <summary>The warehouse of a young factory is full, and the player makes room by a sale.</summary>
internal sealed class FullWarehouseTutorialStep : WarehouseStepBase
{
    private const int LastTier = 2;

    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private IPrestige _prestige = null!;

    public override TutorialStep StepType => TutorialStep.FullWarehouse;

    public override bool CanStart =>
        _prestige.CurrentTier <= LastTier && _warehouse is { TotalFreeSpace: < 1, CurrentOrder: null, ManualOrderIsAvailable: true };

    protected override void OnHeard() => _warehouse.PrepareForFullWorkshopTutorialStep();

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAtWarehouse(Far),
        .. Talk(47),
        OpenWarehouse(),
        Lock(Window),
        .. Talk(48),
        Do(() => LeaveHimTheSales(true)),
        WaitUntil(() => _warehouse.CurrentOrder is not null || !_warehouse.ManualOrderIsAvailable),
        Unlock(Window),
        Do(() => LeaveHimTheSales(false)),
        Close(Window),
    ];

    /// <summary>He chooses the sale himself, and whether he doubles it.</summary>
    private void LeaveHimTheSales(bool state)
    {
        Window.FullWarehouseTutorialStepActive(state);
        Tutorial.TapCanvas.SetBlocking(!state);
    }
}
