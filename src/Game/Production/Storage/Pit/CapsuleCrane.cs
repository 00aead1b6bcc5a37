using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The crane of the pit: it lifts capsules onto the loaders of the ovens.</summary>
public sealed class CapsuleCrane : CraneBase
{
    public override void TakeBox(Pose holder, ICargoTransporter vehicle, Action atHolder) => Load(holder, vehicle, atHolder);
}
