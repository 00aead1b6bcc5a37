namespace Velmora.Game;

/// <summary>What the whole factory earns: the tanks, three production lines and the people in the fields.</summary>
public sealed class CrossStats
{
    /// <summary>From the first in a tie to the last.</summary>
    private readonly ManufacturerStats[] _markedIncomes;

    /// <param name="isAvailable">A machine of a kind and number may be bought.</param>
    public CrossStats(Func<ManufacturingType, int, bool> isAvailable)
    {
        ManufacturerStats Make(ManufacturingType type, int index) => new(type, isAvailable(type, index));
        ProductionLines =
        [
            new(Make(ManufacturingType.Recycling, 0), Make(ManufacturingType.Recycling, 1)),
            .. Enumerable.Range(0, MachinePlan.Lines).Select(line => new ProductionLineStats(
                Make(ManufacturingType.Tempering, line), Make(ManufacturingType.Oven, line), Make(ManufacturingType.Slicing, line))),
        ];
        _markedIncomes =
        [
            .. ProductionLines[1..].Select(static line => line.Get(ManufacturingType.Oven)),
            .. ProductionLines[1..].Select(static line => line.Get(ManufacturingType.Slicing)),
            .. ProductionLines[1..].Select(static line => line.Get(ManufacturingType.Tempering)),
            .. ProductionLines[0].Manufacturers,
        ];
    }

    /// <summary>The tanks, then the production lines.</summary>
    public ProductionLineStats[] ProductionLines { get; }

    /// <summary>What a capsule pays on average.</summary>
    public double RecyclingProductIncome { get; private set; }

    /// <summary>What a product pays on its way through the machines, on average.</summary>
    public double ManufacturingProductIncome { get; private set; }

    /// <summary>Coins a minute.</summary>
    public double PickersIncome { get; private set; }

    /// <summary>Coins a minute.</summary>
    public double WateringIncome { get; private set; }

    public double ProductIncome => RecyclingProductIncome + ManufacturingProductIncome;

    public double ProductionIncomePerMinute
    {
        get
        {
            double income = 0;
            foreach (var line in ProductionLines) income += line.TotalIncomePerMinute;
            return income + PickersIncome + WateringIncome;
        }
    }

    /// <summary>The machines that earn most and least, which may be the same; none while fewer than two earn anything.</summary>
    public (ManufacturerStats? Best, ManufacturerStats? Worst) Extremes
    {
        get
        {
            var earning = _markedIncomes.Where(static stats => stats.IncomePerMinute > 0).ToArray();
            if (earning.Length < 2) return default;
            return (earning.MaxBy(static stats => stats.IncomePerMinute), earning.MinBy(static stats => stats.IncomePerMinute));
        }
    }

    internal void UpdateFields(IBrigadesController brigades)
    {
        PickersIncome = IncomeOf(brigades.PickersBrigades);
        WateringIncome = IncomeOf(brigades.WateringManBrigades);
    }

    public void UpdateTanks(params ReadOnlySpan<MachineIncome?> tanks)
    {
        var line = ProductionLines[0];
        for (int i = 0; i < line.Manufacturers.Count; i++) line.Manufacturers[i].Update(i < tanks.Length ? tanks[i] : null);
        line.Recalculate();
        RecyclingProductIncome = 0;
        if (tanks.Length == 0) return;
        RecyclingProductIncome = line.TotalIncome / tanks.Length;
        // The mean time of a tank, shared by all that work side by side.
        line.TotalProductionTime /= tanks.Length * tanks.Length;
    }

    /// <param name="incomeOf">Asked for each kind and line.</param>
    public void UpdateLines(Func<ManufacturingType, int, MachineIncome?> incomeOf)
    {
        double income = 0;
        int busyLines = 0;
        for (int i = 0; i < MachinePlan.Lines; i++)
        {
            var line = ProductionLines[i + 1];
            for (int place = 0; place < line.Manufacturers.Count; place++)
                line.Manufacturers[place].Update(incomeOf(line.Manufacturers[place].Type, i));
            double time = line.ShortestTime;
            line.Recalculate();
            line.TotalProductionTime = time;
            income += line.TotalIncome;
            if (line.Count > 0) busyLines++;
        }
        ManufacturingProductIncome = busyLines > 0 ? income / busyLines : 0;
    }

    private static double IncomeOf(IBrigade brigade) => brigade.Count >= 1 ? brigade.IncomePerMinute : 0;
}
