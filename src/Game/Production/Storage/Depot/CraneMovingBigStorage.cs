using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The crane of the depot: it lifts boxes off trucks.</summary>
public sealed class CraneMovingBigStorage : CraneBase
{
    public override void TakeBox(Pose holder, ICargoTransporter vehicle, Action atHolder) => Unload(holder, vehicle, atHolder);
}
