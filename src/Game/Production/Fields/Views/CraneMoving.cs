using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The crane of a field: it loads boxes onto trucks.</summary>
public sealed class CraneMoving : CraneBase
{
    /// <summary>The grabber as it holds a box, and as it waits.</summary>
    private static readonly Vector3 Straight = Vector3.Zero, Across = new(0, 0, 90);

    public override void TakeBox(Pose holder, ICargoTransporter vehicle, Action atHolder) => Load(holder, vehicle, atHolder);

    protected override void OnRaised(Sequence moves, bool isLoaded) => moves.Append(_graber.TurnTo(isLoaded ? Straight : Across, _baseSpeed / 2));
}
