namespace Velmora.Game;

/// <summary>A machine as its sheet shows it.</summary>
/// <param name="Price">What it costs to build.</param>
public sealed record MachineSheet(ManufacturingType Type, int Id, double Price)
{
    /// <summary>Null until it is built.</summary>
    public MachineFigures? Figures { get; init; }

    public HelperCard? Manager { get; init; }

    /// <summary>The club's manager of this kind of machine.</summary>
    public HelperCard? VipManager { get; init; }

    public bool InEventCity { get; init; }

    /// <summary>The lesson on buying an oven goes on: nothing is upgraded, and only the first oven is sold.</summary>
    public bool IsInLesson { get; init; }
}

/// <summary>What a built machine earns, and how it can grow.</summary>
/// <param name="Seconds">For one product.</param>
/// <param name="Grade">Its look, from 0.</param>
/// <param name="Bonus">What the next goal of its level multiplies the income by; 1 or less for nothing.</param>
public sealed record MachineFigures(
    double IncomePerMinute, float Seconds, int Grade, UpgradeTrack Level, double Bonus, UpgradeTrack Optimization, ModsSummary Mods)
{
    /// <summary>It earns nothing until more arrives; null while it has what it needs.</summary>
    public Holdup? Holdup { get; init; }
}

/// <summary>The way of a level from its last goal to the next.</summary>
/// <param name="From">The last goal; below 0 when there was none.</param>
/// <param name="Goal">Below 1 when there is none left.</param>
public readonly record struct UpgradeTrack(int Level, int From, int Goal, double Price, bool IsMax = false)
{
    /// <summary>What must happen before it can go on; empty when nothing.</summary>
    public Phrase Demand { get; init; }

    /// <summary>Behind the last goal the way leads to the highest level of all.</summary>
    public float Share
    {
        get
        {
            int start = Math.Max(From, 0), end = Goal > 0 ? Goal : BuildingsData.MaxLevel;
            return end > start ? Math.Clamp((float)(Level - start) / (end - start), 0, 1) : 1;
        }
    }
}
