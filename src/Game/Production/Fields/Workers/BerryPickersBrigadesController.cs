namespace Velmora.Game;

/// <summary>The pickers. The better they are, the more they save of the time that a tree takes.</summary>
public sealed class BerryPickersBrigadesController(WorkerTables tables, FieldEffects effects, FieldsView? fieldsView)
    : BrigadesController<PickerWorker>(tables)
{
    /// <summary>The skill at this level, against that at the first, is the slowest that a picker is shown to work.</summary>
    private const int FastLevel = 20;

    private bool _isInTutorial;

    internal float SlowestWalk { get; } = tables.Levels.Level(1).ProcessingTime / tables.Levels.Level(FastLevel).ProcessingTime;

    protected override double IncomeMod => effects.PickersIncome;

    /// <summary>In the first lesson every tree takes the same time.</summary>
    public void SetTutorial(bool value) => _isInTutorial = value;

    internal (float Seconds, float Speed) WorkAt(TreeParametersData tree)
    {
        if (_isInTutorial) return (fieldsView!.PickersTutorialSpeed, 1);
        float seconds = effects.PickingTime(tree, WorkingTime);
        return (seconds, tree.CollectTime / seconds);
    }

    protected override PickerWorker Make(FieldWorkerMoving view, float lastSessionRemainingTime)
    {
        view.Init(isPicker: true);
        return new PickerWorker(view, lastSessionRemainingTime, this);
    }
}
