namespace Velmora.Game;

/// <summary>The tasks of the day, one of each kind.</summary>
public sealed class PassTasks(IDataBase db)
{
    private readonly DbValue<BattlePassTaskSnapshots?> _saved = new(db, "BattlePassTasks", null, SaveType.CityIndependent);
    private readonly DbValue<GameTimestamp?> _renewal = new(db, "BattlePassTaskUpdateTimer", null, SaveType.CityIndependent);
    private readonly OrderedDictionary<TaskTypesBP, BattlePassTaskSnapshot> _tasks = [];
    private StringKeyArray<BattlePassTasksData> _table = null!;

    /// <summary>Those that the sheet still has.</summary>
    public IEnumerable<BattlePassTaskSnapshot> Shown => _tasks.Values.Where(task => _table.ContainsKey(task.ID));

    public long SecondsToRenewal => _renewal.Value is { } renewal ? GameTime.Now.SecondsUntil(renewal) : 0;

    /// <summary>A saved list that is longer or shorter than the sheet is brought in line with it.</summary>
    public void Load(StringKeyArray<BattlePassTasksData> table)
    {
        _table = table;
        var saved = _saved.Value?.Snapshots ?? [];
        foreach (var task in saved)
            if (saved.Length <= table.Length || table.ContainsKey(task.ID)) _tasks[task.Type] = task;
        if (saved.Length >= table.Length) return;
        foreach (var row in table.Reverse().DistinctBy(static row => row.TaskType).Reverse()) _tasks.TryAdd(row.TaskType, Fresh(row));
    }

    public void Renew()
    {
        RenewAt(DayChecker.GetNextDayTimestamp());
        _tasks.Clear();
        foreach (var row in _table) _tasks[row.TaskType] = Fresh(row);
    }

    public void RenewAt(GameTimestamp time) => _renewal.Save(time);

    public BattlePassTaskSnapshot? Find(TaskTypesBP kind) => _tasks.GetValueOrDefault(kind);

    public void Remove(TaskTypesBP kind) => _tasks.Remove(kind);

    /// <summary>What goes beyond the goal is not carried over.</summary>
    /// <returns>Whether the task was done once more.</returns>
    public static bool Advance(BattlePassTaskSnapshot task, double amount)
    {
        task.CurrentProgress += amount;
        if (task.CurrentProgress < task.Progression) return false;
        task.CurrentProgress = 0;
        task.CurrentNumberRepeat++;
        return true;
    }

    public void Save() => _saved.Save(new() { Snapshots = [.. _tasks.Values] });

    private static BattlePassTaskSnapshot Fresh(BattlePassTasksData row) =>
        new() { ID = row.TaskNumber, Type = row.TaskType, Progression = row.Progression, Reward = row.Reward, NumberRepeat = row.NumberRepeat };
}
