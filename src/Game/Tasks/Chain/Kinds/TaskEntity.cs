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
    private const string Coins = "Soft";

    /// <summary>
    /// Of a minute's income. Below the first, what an open task has told is a joke; it then rises to the second, which is still far less than it was
    /// worth when it came. So nobody gains by waiting.
    /// </summary>
    private const double Joke = .1, Fair = .25;

    public TaskData Data { get; private set; } = null!;

    public TaskType TaskType { get; private set; }

    public Progression Progression { get; private set; }

    public int TaskNumber => Data.TaskNumber;

    /// <summary>What it is about: a building, a manager, a product.</summary>
    public string Obj => Data.Object ?? "";

    public string RewardType => Data.RewardType ?? "";

    /// <summary>One or two. Money is what the card tells.</summary>
    public IEnumerable<(string Kind, double Amount)> Rewards => string.IsNullOrWhiteSpace(Data.RewardType2) || Data.RewardType2 == "none"
        ? [(RewardType, Worth(RewardType, Data.Reward))]
        : [(RewardType, Worth(RewardType, Data.Reward)), (Data.RewardType2, Worth(Data.RewardType2, Data.Reward2))];

    /// <summary>What it pays is measured by the income.</summary>
    public bool PaysCoins => TaskStatus != TaskStatus.RewardClaimed && (RewardType == Coins || Data.RewardType2 == Coins);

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

    /// <summary>It is done, but in a factory that the player has left: the one that he sees has not come so far.</summary>
    public bool WasDoneBefore => TaskStatus == TaskStatus.Completed && EndsWithTier && Measure() < EndValue;

    /// <summary>The player had done it before he could see it; null until he can.</summary>
    public bool? CameDone { get; internal set; }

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

    /// <summary>It is about the factory, which a new tier takes from the player, and not about what he keeps.</summary>
    internal bool EndsWithTier => TaskType switch
    {
        TaskType.Open or TaskType.MoveOn or TaskType.Build or TaskType.Play => false,
        TaskType.Make => Progression != Progression.Workshop && !IsAbout("workshop"),
        TaskType.Collect => IsAbout("soft"),
        _ => !IsAbout("manager") && !IsAbout("office"),
    };

    /// <summary>It pays cards of a manager, who stays with the player for good.</summary>
    internal bool BringsManager => Reward.Parse(RewardType) is ManagerCardReward;

    /// <summary>The coins that its card tells and that it will pay; 0 before the player has seen it.</summary>
    internal double ToldCoins { get; set; }

    internal Action<TaskEntity>? OnTaskStatusChanged { private get; set; }

    /// <summary>Its kind knows how to count its progression.</summary>
    internal virtual bool IsCountable => true;

    private protected TaskServices Services { get; private set; } = null!;

    private protected ITransportsController? Fleet => TransportRow is { } row ? Services.Fleets.GetController(row) : null;

    /// <summary>Both are about the level, the number or the stage of the same thing.</summary>
    internal bool AsksForMoreThan(TaskEntity? other) =>
        TaskType is TaskType.Increase or TaskType.Optimize or TaskType.Hire or TaskType.Build && (TaskType, Obj) == (other?.TaskType, other?.Obj);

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
        ToldCoins = saved.IncomeWhenDone ?? 0;
    }

    /// <summary>Settles what it pays when it comes. Later that rises only where it would be a joke, and no more once the task is done.</summary>
    internal void TellCoins()
    {
        if (!PaysCoins) return;
        double minute = Services.Income.ProductionIncome;
        if (ToldCoins == 0) ToldCoins = Math.Max(RewardType == Coins ? Data.Reward : Data.Reward2, IncomeGift.Round(minute));
        else if (IsOpen && ToldCoins < Joke * minute) ToldCoins = IncomeGift.Round(Fair * minute);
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

    private double Worth(string kind, double amount) => kind == Coins ? Math.Max(amount, ToldCoins) : amount;
}
