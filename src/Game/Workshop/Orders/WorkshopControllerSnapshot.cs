namespace Velmora.Game;

/// <summary>What is saved of the workshop's orders.</summary>
public sealed class WorkshopControllerSnapshot : BaseSnapshots<WorkshopBlueprintOrderSnapshot, int>
{
    /// <summary>The place of the order that is being worked on; -1 for none.</summary>
    public int CurrentOrderIndex = -1;
}

/// <summary>One order for a blueprint.</summary>
public sealed class WorkshopBlueprintOrderSnapshot : BaseSnapshot<int>
{
    public OrderState OrderState;
    public string? BlueprintID;
    public bool IsExpress, IsBlueprintLocked;
    public int Stage, Icon;
    public float SoftRewardRandomRange, HardRewardRandomRange;

    /// <summary>The factory's income when the order was made; its rewards follow from it.</summary>
    public double ProductIncome;
    public bool CanBeCancelled, RequirementsProgressiveCalculations;
    public GameTimestamp? EndTimestamp, AvailableLimitTimestamp;
    public List<int>? MultipleStagesAccepted = [];
    public Dictionary<ProductType, int>? MultipleStageRequirementsCached = [];
}
