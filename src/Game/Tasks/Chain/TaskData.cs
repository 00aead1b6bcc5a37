namespace Velmora.Game;

/// <summary>A row of game data: one task of the chain.</summary>
public class TaskData : IGDDDataTypeInt
{
    /// <summary>Goals that differ by less are the same.</summary>
    private const double Tolerance = 0.1f;

    public int TaskNumber { get; init; }

    public TaskInitType TaskInitType { get; init; }

    public string? Object { get; init; }

    public string? MainAction { get; init; }

    public string? Progression { get; init; } = "None";

    /// <summary>How far it goes.</summary>
    public double Levels { get; init; }

    public string? RewardType { get; init; }

    public double Reward { get; init; }

    public string? RewardType2 { get; init; }

    public double Reward2 { get; init; }

    public int ID => TaskNumber;

    /// <summary>For the same kind of reward, but perhaps for more of it.</summary>
    public bool AsksTheSameAs(TaskData other) =>
        (Object, MainAction, RewardType) == (other.Object, other.MainAction, other.RewardType) && Math.Abs(Levels - other.Levels) < Tolerance;
}

/// <summary>Whether a task counts what was there before it began.</summary>
public enum TaskInitType
{
    None,
    Current,
    After,
}
