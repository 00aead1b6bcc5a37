using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Waters dry bushes.</summary>
public sealed class WateringWorker(FieldWorkerMoving view, float lastSessionRemainingTime, WateringManBrigadesController brigade)
    : FieldWorker(view, lastSessionRemainingTime)
{
    protected override Pose PlaceAt(BushView bush) => bush.GetWateringPointTransform;

    protected override (float Seconds, float Speed) WorkAt(IBush bush) => (brigade.WorkingTime, 1);
}
