namespace Velmora.Game;

/// <summary>A machine as its sheet shows it.</summary>
/// <param name="Price">What it costs to build.</param>
public sealed record MachineSheet(ManufacturingType Type, int Id, double Price)
{
    /// <summary>Null until it is built.</summary>
    public MachineFigures? Figures { get; init; }

    /// <summary>Until it is built.</summary>
    public MachinePromise Promise { get; init; }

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

    /// <summary>For one product after the next step of speed.</summary>
    public float NextSeconds { get; init; }

    /// <summary>A task has led here for another level; or else that brings more for its price than more speed does.</summary>
    public bool MarksLevel => Level.IsSought || !Optimization.IsSought && Level.Worth > 0 && Level.Worth >= WorthOfSpeed;

    public bool MarksSpeed => Optimization.IsSought || !Level.IsSought && WorthOfSpeed > Level.Worth;

    /// <summary>More speed earns nothing while the machine waits.</summary>
    private double WorthOfSpeed => Holdup is null ? Optimization.Worth : 0;
}

/// <summary>The way of a level from its last goal to the next.</summary>
/// <param name="From">The last goal; below 0 when there was none.</param>
/// <param name="Goal">Below 1 when there is none left.</param>
public readonly record struct UpgradeTrack(int Level, int From, int Goal, double Price, bool IsMax = false)
{
    /// <summary>What must happen before it can go on; empty when nothing.</summary>
    public Phrase Demand { get; init; }

    /// <summary>A task that has led here asks for more of it.</summary>
    public bool IsSought { get; init; }

    /// <summary>Money that the next step adds in a minute of work.</summary>
    public double Gain { get; init; }

    /// <summary>What all steps up to the next goal add and cost together, with the bonus that waits there; nothing where none does.</summary>
    public (double Gain, double Price) WayToGoal { get; init; }

    /// <summary>The gain for each coin, of the next step or of the way to the goal; 0 while there is no next step to buy.</summary>
    public double Worth => IsMax || !Demand.IsEmpty || Price <= 0 ? 0
        : Math.Max(Gain / Price, WayToGoal.Price > 0 ? WayToGoal.Gain / WayToGoal.Price : 0);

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
