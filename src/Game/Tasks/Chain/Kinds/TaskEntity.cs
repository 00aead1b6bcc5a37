namespace Velmora.Game;

public enum TaskStatus
{
    /// <summary>Made, and not the primary task.</summary>
    Generated,
    Active,

    /// <summary>Its reward waits.</summary>
    Completed,
    RewardClaimed,
}

/// <summary>One goal of the chain. By itself it counts what is reported to it; its kinds may look at the game instead.</summary>
public abstract class TaskEntity
{
    public TaskData Data { get; private set; } = null!;

    public TaskType TaskType { get; private set; }

    public Progression Progression { get; private set; }

    public int TaskNumber => Data.TaskNumber;

    /// <summary>What it is about: a building, a manager, a product.</summary>
    public string Obj => Data.Object ?? "";

    public string RewardType => Data.RewardType ?? "";

    /// <summary>One or two.</summary>
    public IEnumerable<(string Kind, double Amount)> Rewards => string.IsNullOrWhiteSpace(Data.RewardType2) || Data.RewardType2 == "none"
        ? [(RewardType, Data.Reward)]
        : [(RewardType, Data.Reward), (Data.RewardType2, Data.Reward2)];

    public double CurrentValue { get; internal set; }

    public double EndValue { get; internal set; }

    public TaskStatus TaskStatus
    {
        get;
        internal set
        {
            field = value;
            OnTaskStatusChanged?.Invoke(this);
        }
    }

    /// <summary>The player still works on it.</summary>
    public bool IsOpen => TaskStatus is TaskStatus.Generated or TaskStatus.Active;

    /// <summary>There is a place to which the player can be led now.</summary>
    public virtual bool HasHint => true;

    /// <summary>Where the transport window sells what it asks for; null when it is about no fleet.</summary>
    public Tab? TransportRow => TaskType switch
    {
        TaskType.Hire when Enum.TryParse($"Buy{Obj}", out Tab row) => row,
        TaskType.Increase when Enum.TryParse($"Upgrade{Obj}", out Tab row) => row,
        _ => null,
    };

    /// <summary>The machine that it is about, as the production window lists it.</summary>
    public string MachineId => Obj.Split('.')[0];

    /// <summary>Its machine has yet to be bought, perhaps once more: a new tier begins without any.</summary>
    public bool AwaitsMachine =>
        TaskType is TaskType.Increase or TaskType.Optimize && !Services.Buildings.GetBuilding(Obj).IsBuilt && Services.Equipment.Lists(MachineId);

    internal Action<TaskEntity>? OnTaskStatusChanged { private get; set; }

    /// <summary>Its kind knows how to count its progression.</summary>
    internal virtual bool IsCountable => true;

    private protected TaskServices Services { get; private set; } = null!;

    private protected ITransportsController? Fleet => TransportRow is { } row ? Services.Fleets.GetController(row) : null;

    public bool IsAbout(string word) => Obj.Contains(word, StringComparison.OrdinalIgnoreCase);

    internal void SetUp(TaskData data, TaskType type, Progression progression, TaskServices services)
    {
        (Data, TaskType, Progression, Services) = (data, type, progression, services);
        EndValue = type == TaskType.Buy ? 1 : data.Levels;
    }

    /// <summary>The task has come into sight.</summary>
    internal virtual void Init() { }

    /// <summary>Goes on where a saved game left it.</summary>
    internal virtual void Restore(TaskSavedValues saved)
    {
        CurrentValue = saved.TaskCurrentValue;
        if (saved.TaskEndValue > 0) EndValue = saved.TaskEndValue;
    }

    /// <summary>Takes a report.</summary>
    internal virtual void Count(double amount) => CurrentValue += amount;

    /// <summary>Looks at the game, unless the goal was reached before.</summary>
    internal void UpdateValues()
    {
        if (IsOpen && CurrentValue < EndValue) CurrentValue = Measure() ?? CurrentValue;
    }

    internal virtual void CheckCondition()
    {
        if (IsOpen && EndValue <= CurrentValue) TaskStatus = TaskStatus.Completed;
    }

    /// <summary>The progress as the game has it; none where only reports tell it.</summary>
    private protected virtual double? Measure() => null;
}
