namespace Velmora.Game;

/// <summary>What is saved of the syrup tanks that are built.</summary>
public sealed class RecyclingSnapshot : BaseSnapshots<SyrupTankSnapshot, int>;

/// <summary>One syrup tank.</summary>
public sealed class SyrupTankSnapshot : BaseSnapshot<int>
{
    public bool HasProductInProgress;
    public int CapsuleInstorage, BoxesInTank;
    public int Level, OptimizationLevel;
}
