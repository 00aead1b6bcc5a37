namespace Velmora.Game;

/// <summary>One fleet of trucks or loaders.</summary>
public sealed class LoadersData : IGDDDataTypeString
{
    public string LoaderId = "";
    public int LoadersMaxCount;
    public float BaseSpeed, ModSpeed;
    public int Capacity;
    public float ModCapacity;
    public double BaseCostLevel;
    public float ModCostLevel;
    public int MaxCapacity;

    /// <summary>Seconds that a woken vehicle drives; 0 for fleets that never sleep.</summary>
    public int ActiveStateTimer;
    public int MaximumUpgradeLevel, TutorialMovementSpeed;

    public string ID => LoaderId;
}
