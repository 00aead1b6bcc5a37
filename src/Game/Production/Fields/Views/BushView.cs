using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One bush as it is seen.</summary>
public sealed class BushView : Component
{
    public Pose GetPickingPointTransform => Pose;

    public Pose GetWateringPointTransform => Pose;

    /// <summary>Shows another tree.</summary>
    public void Init(string modelId) { }

    /// <summary>Lets the bush change to a state; nothing happens when it is there, or on its way.</summary>
    public void SetStateBush(BerryBushState state) { }

    public void SetStateBushNoAnimation(BerryBushState state) { }

    /// <param name="state">None for the one that is shown.</param>
    public void UpdateGrowVariants(BerryBushState state) { }

    /// <summary>A box waits here for room in the storage.</summary>
    public void SetBerryBoxActive(bool value) { }

    /// <summary>Somebody picks, and the bush shakes.</summary>
    public void SetBerryGathering(bool value) { }
}
