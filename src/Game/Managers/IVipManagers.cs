namespace Velmora.Game;

/// <summary>Finds the managers that only club members have.</summary>
public interface IVipManagers
{
    /// <summary>The first thing that a manager adds; 1 without him.</summary>
    float GetVipMangerEffect1ByType(VipManagerType type);

    /// <summary>The player taps a manager who may have a reward.</summary>
    void TryClaimVipManagerReward(VipManagerType type);
}
