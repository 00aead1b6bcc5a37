namespace Velmora.Game;

/// <summary>Finds the legendary managers. Cities of events have none.</summary>
public interface IVipManagers
{
    /// <summary>Those whose cards can be handed out.</summary>
    IVipManager[] GetAllAvailableVipManagers { get; }

    IVipManager? GetVipManagerByType(VipManagerType type);

    /// <summary>The first thing that a manager adds; 1 without that manager.</summary>
    float GetVipMangerEffect1ByType(VipManagerType type);

    /// <summary>The second thing that a manager adds; 1 without that manager.</summary>
    float GetVipMangerEffect2ByType(VipManagerType type);

    /// <summary>What a legendary manager adds to a stack of the warehouse.</summary>
    int GetWarehouseManagerStorageCapacityMod(int id);

    /// <summary>The player taps a manager who may have a reward.</summary>
    void TryClaimVipManagerReward(VipManagerType type);
}
