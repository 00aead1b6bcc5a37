using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Picks ripe bushes.</summary>
public sealed class PickerWorker(FieldWorkerMoving view, float lastSessionRemainingTime, BerryPickersBrigadesController brigade)
    : FieldWorker(view, lastSessionRemainingTime)
{
    protected override float SlowestWalk => brigade.SlowestWalk;

    protected override Pose PlaceAt(BushView bush) => bush.GetPickingPointTransform;

    protected override (float Seconds, float Speed) WorkAt(IBush bush) => brigade.WorkAt(bush.CurrentTreeParameters);

    protected override void ShowWork(BushView bush, bool value) => bush.SetBerryGathering(value);
}
