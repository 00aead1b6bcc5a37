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

    protected override void OnStepStarted() => _warehouse.PrepareForFullWorkshopTutorialStep();

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAtWarehouse(Far),
        .. Talk(47),
        OpenWarehouse(),
        Lock(Window),
        .. Talk(48),
        Do(() => LeaveSales(true)),
        WaitUntil(() => _warehouse.CurrentOrder is not null || !_warehouse.ManualOrderIsAvailable),
        Unlock(Window),
        Do(() => LeaveSales(false)),
        Close(Window),
    ];

    /// <summary>The player chooses the sale, and whether to double it.</summary>
    private void LeaveSales(bool state)
    {
        Window.FullWarehouseTutorialStepActive(state);
        Tutorial.TapCanvas.SetBlocking(!state);
    }
}
