namespace Velmora.Game;

/// <summary>What one machine earns.</summary>
/// <param name="Income">For one product.</param>
/// <param name="ProductionTime">Seconds for a product.</param>
public readonly record struct MachineIncome(double Income, double IncomePerMinute, double ProductionTime)
{
    /// <param name="machine">Null while it is not bought; it earns nothing then.</param>
    /// <param name="withSpeedMod">Also count what makes all machines faster.</param>
    public static MachineIncome? Of(IProductManufacturer? machine, bool withSpeedMod) =>
        machine is null ? null
        : withSpeedMod ? new(machine.Income, machine.IncomePerMinute, machine.ManufactureTime(machine.OptimizationLevel))
        : new(machine.IncomeWithoutSpeedMod, machine.IncomePerMinuteWithoutSpeedMod, machine.ManufactureTimeWithoutSpeedMod);
}
