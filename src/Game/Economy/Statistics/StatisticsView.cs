namespace Velmora.Game;

/// <summary>Shows what the factory earns and how fast it works. Its tabs lead back to the windows of the production.</summary>
[Window]
public sealed partial class StatisticsView : StatisticsViewBase
{
    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(typeof(StatisticsViewBase), this, 0);
        EquipmentTabButton.Initialize();
        TransportTabButton.Initialize();
    }

    public void UpdateStickersState(bool manufacture, bool transport)
    {
        EquipmentTabButton.ShowSticker(manufacture);
        TransportTabButton.ShowSticker(transport);
    }

    public override void SetOfflineLimit(int hours) => _general.SetOfflineLimit(hours);

    public override void UpdateStats(GeneralStats stats) => _general.UpdateStats(stats);

    public override void UpdateStats(FieldsStats stats) => _fields.UpdateStats(stats);

    public override void UpdateStats(int line, ProductionLineStats stats)
    {
        if (line == 0) _tanks.UpdateStats(stats);
        else _productionLines[line - 1].UpdateStats(stats);
    }

    public override void SetMarks(ManufacturerStats? best, ManufacturerStats? worst)
    {
        foreach (var machine in _tanks.Manufacturers.Concat(_productionLines.SelectMany(static line => line.Manufacturers)))
        {
            if (machine.Stats is { } stats && stats == worst) machine.Mark.SetWorst();
            else if (machine.Stats is { } other && other == best) machine.Mark.SetBest();
            else machine.Mark.Disable();
        }
    }
}
