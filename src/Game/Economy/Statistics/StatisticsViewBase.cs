namespace Velmora.Game;

/// <summary>The window with everything that the factory earns, as the rules know it.</summary>
public abstract class StatisticsViewBase : PanelBase
{
    /// <summary>For how long an absence is paid, until the window knows it exactly.</summary>
    public abstract void SetOfflineLimit(int hours);

    public abstract void UpdateStats(GeneralStats stats);

    public abstract void UpdateStats(FieldsStats stats);

    /// <param name="line">0 for the tanks, then the production lines.</param>
    public abstract void UpdateStats(int line, ProductionLineStats stats);

    /// <summary>Marks the machines that earn most and least; what is both is the worst.</summary>
    public abstract void SetMarks(ManufacturerStats? best, ManufacturerStats? worst);
}
