namespace Velmora.Game;

/// <summary>Finds the managers that only club members have. Cities of events have none.</summary>
public interface IVipManagers
{
    event Action? OnAnyVipManagerStateChange;

    IVipManager? GetVipManagerByType(VipManagerType type);

    /// <summary>The first thing that a manager adds; 1 without him.</summary>
    float GetVipMangerEffect1ByType(VipManagerType type);

    /// <summary>The second thing that a manager adds; 1 without him.</summary>
    float GetVipMangerEffect2ByType(VipManagerType type);

    /// <summary>What the club's manager adds to a stack of the warehouse.</summary>
    int GetWarehouseManagerStorageCapacityMod(int id);

    /// <summary>The player taps a manager who may have a reward.</summary>
    void TryClaimVipManagerReward(VipManagerType type);
}
