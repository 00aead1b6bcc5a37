using Velmora.Game;

namespace Velmora.Driver;

/// <summary>The factory as a player reckons with it: boxes pass all stages at the pace of the narrowest, and each pays on its way.</summary>
public sealed class FactoryModel
{
    /// <summary>Stages that are nearly the narrowest hold the flow up as well; the higher this is, the less so.</summary>
    private const double Sharpness = 8;

    private double? _income;

    /// <summary>Boxes a minute that each stage could handle, without the machines.</summary>
    public Dictionary<string, double> Stages { get; private init; } = [];

    /// <summary>What a box pays outside the machines.</summary>
    public Dictionary<string, double> Wages { get; private init; } = [];

    public Dictionary<(ManufacturingType Type, int Line), Machine> Machines { get; private init; } = [];

    /// <summary>Boxes a minute of all stages.</summary>
    public IEnumerable<KeyValuePair<string, double>> Widths =>
        Stages.Append(new("cooking", Tanks().Sum(static tank => tank.Rate))).Append(new("lines", AllLines().Sum(static line => line.Rate)))
            .Where(static stage => stage.Value > 0);

    /// <summary>Of a minute. It is reckoned once, so all must have been entered before.</summary>
    public double Income => _income ??= Reckon();

    /// <summary>What a change would add to the income.</summary>
    public double GainOf(Action<FactoryModel> change)
    {
        var changed = new FactoryModel { Stages = new(Stages), Wages = new(Wages), Machines = new(Machines) };
        change(changed);
        return changed.Income - Income;
    }

    private double Reckon()
    {
        var (tanks, lines) = (Tanks(), AllLines());
        double resistance = 0;
        foreach (double width in Stages.Values) resistance += ResistanceOf(width);
        resistance += ResistanceOf(tanks.Sum(static tank => tank.Rate)) + ResistanceOf(lines.Sum(static line => line.Rate));
        double flow = Math.Pow(resistance, -1 / Sharpness);
        return flow * (Wages.Values.Sum() + MeanPay(tanks) + MeanPay(lines));
    }

    private static double ResistanceOf(double width) => width > 0 ? Math.Pow(width, -Sharpness) : 0;

    private static double MeanPay(List<Machine> sideBySide) =>
        sideBySide.Count == 0 ? 0 : sideBySide.Sum(static one => one.Rate * one.Pay) / sideBySide.Sum(static one => one.Rate);

    private List<Machine> Tanks() => [.. Machines.Where(static one => one.Key.Type == ManufacturingType.Recycling).Select(static one => one.Value)];

    /// <summary>A line is as slow as its slowest machine, and sells what its last one makes.</summary>
    private List<Machine> AllLines()
    {
        var lines = new List<Machine>();
        for (int line = 0; line < MachinePlan.Lines; line++)
        {
            if (!Machines.TryGetValue((ManufacturingType.Oven, line), out var whole)) continue;
            for (var type = ManufacturingType.Slicing; Machines.TryGetValue((type, line), out var next); type++)
                whole = new Machine(Math.Min(whole.Rate, next.Rate), whole.Pay + next.Pay, next.Sale);
            lines.Add(whole with { Pay = whole.Pay + whole.Sale });
        }
        return lines;
    }

    /// <param name="Rate">Boxes a minute.</param>
    /// <param name="Pay">For a box.</param>
    /// <param name="Sale">What an order pays for what it makes of a box.</param>
    public readonly record struct Machine(double Rate, double Pay, double Sale);
}
