namespace Velmora.Game;

/// <summary>What one machine earns.</summary>
public sealed class ManufacturerStats(ManufacturingType type, bool available)
{
    public ManufacturingType Type => type;

    /// <summary>The factory has come so far that it may be bought.</summary>
    public bool Available => available;

    /// <summary>The machine is bought and has an income.</summary>
    public bool Working { get; internal set; }

    /// <summary>What one product pays.</summary>
    public double Income { get; private set; }

    public double IncomePerMinute { get; private set; }

    /// <summary>Seconds that a product takes.</summary>
    public double ProductionTime { get; private set; }

    /// <param name="income">Null while it is not bought.</param>
    internal void Update(MachineIncome? income)
    {
        Working = income is not null;
        (Income, IncomePerMinute, ProductionTime) = income.GetValueOrDefault();
    }
}
