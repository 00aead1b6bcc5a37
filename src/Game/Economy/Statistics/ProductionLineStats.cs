namespace Velmora.Game;

/// <summary>What one production line earns.</summary>
public sealed class ProductionLineStats(params ManufacturerStats[] manufacturers)
{
    public IReadOnlyList<ManufacturerStats> Manufacturers => manufacturers;

    /// <summary>Machines that earn.</summary>
    public int Count { get; private set; }

    /// <summary>Seconds.</summary>
    public double TotalProductionTime { get; internal set; }

    public double TotalIncomePerMinute { get; private set; }

    /// <summary>What one product pays on its whole way.</summary>
    public double TotalIncome { get; private set; }

    /// <summary>Seconds of the fastest machine; 0 without an oven.</summary>
    internal double ShortestTime
    {
        get
        {
            if (!Get(ManufacturingType.Oven).Working) return 0;
            double shortest = double.MaxValue;
            foreach (var stats in manufacturers)
                if (stats.Working) shortest = Math.Min(shortest, stats.ProductionTime);
            return shortest;
        }
    }

    /// <exception cref="InvalidOperationException">The line has no such machine.</exception>
    public ManufacturerStats Get(ManufacturingType type)
    {
        foreach (var stats in manufacturers)
            if (stats.Type == type) return stats;
        throw new InvalidOperationException($"There is no {type} in this line.");
    }

    /// <summary>Sums up the machines; one without an income counts as missing.</summary>
    internal void Recalculate()
    {
        Count = 0;
        TotalProductionTime = 0;
        TotalIncomePerMinute = 0;
        TotalIncome = 0;
        foreach (var stats in manufacturers)
        {
            stats.Working = stats.IncomePerMinute > 0;
            if (!stats.Working) continue;
            Count++;
            TotalProductionTime += stats.ProductionTime;
            TotalIncomePerMinute += stats.IncomePerMinute;
            TotalIncome += stats.Income;
        }
    }
}
