namespace Velmora.Game;

/// <summary>Those who water. The better they are, the less time it takes.</summary>
public sealed class WateringManBrigadesController(WorkerTables tables, FieldEffects effects) : BrigadesController<WateringWorker>(tables)
{
    protected override double IncomeMod => effects.WaterersIncome;

    public override float WorkingTime => effects.WateringTime(base.WorkingTime);

    protected override WateringWorker Make(FieldWorkerMoving view, float lastSessionRemainingTime)
    {
        view.Init(isPicker: false);
        return new WateringWorker(view, lastSessionRemainingTime, this);
    }
}
