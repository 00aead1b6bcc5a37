namespace Velmora.Game;

/// <summary>The tasks that lie ahead, the three that the player sees, and the record of those that are done.</summary>
/// <param name="inEvent">There, tasks come in groups of three, and a claimed one keeps its place until the group is over.</param>
internal sealed class TaskChain(TasksSnapshot record, bool inBlocks, bool inEvent)
{
    public const int Places = 3;

    private readonly SortedDictionary<int, TaskEntity> _ahead = [];

    /// <summary>The primary task first.</summary>
    public TaskEntity?[] Slots { get; } = new TaskEntity?[Places];

    public TaskEntity? Primary => Slots[0];

    /// <summary>By their numbers; in the factory without the primary task.</summary>
    public IEnumerable<TaskEntity> Ahead => _ahead.Values;

    public bool IsOver => _ahead.Count == 0 && Primary is null;

    public bool IsGroupClaimed =>
        inEvent && _ahead.Count > 0 && Array.TrueForAll(Slots, static task => task is null or { TaskStatus: TaskStatus.RewardClaimed });

    private List<int> Completed => inBlocks ? record.TaskBlockCompletedTasks ??= [] : record.CompletedTasks ??= [];

    private List<int> Claimed => inBlocks ? record.TaskBlockClaimedRewardTasks ??= [] : record.ClaimedRewardTasks ??= [];

    public bool IsCompleted(int number) => Completed.Contains(number);

    public bool IsBehind(TaskData row) => row.TaskNumber <= record.SavedLastCompletedTask || (!inEvent && Claimed.Contains(row.TaskNumber));

    public TaskEntity? Find(int number) => _ahead.GetValueOrDefault(number) ?? Array.Find(Slots, task => task?.TaskNumber == number);

    /// <summary>Goes on where the record has left off. A task that asks for something else since begins anew.</summary>
    public void Begin(IEnumerable<TaskEntity> tasks)
    {
        TaskSavedValues?[] places = [record.ActiveTask, record.SecondaryTask, record.TertiaryTask];
        foreach (var task in tasks)
        {
            _ahead[task.TaskNumber] = task;
            if (Array.Find(places, place => place?.TaskNumber == task.TaskNumber) is { Data: { } row } saved && task.Data.AsksTheSameAs(row))
                task.Restore(saved);
            if (Claimed.Contains(task.TaskNumber)) task.TaskStatus = TaskStatus.RewardClaimed;
            else if (IsCompleted(task.TaskNumber)) task.TaskStatus = TaskStatus.Completed;
            task.CheckCondition();
        }
        MakePrimary(_ahead.GetValueOrDefault(places[0]?.TaskNumber ?? 0) ?? Ahead.FirstOrDefault());
    }

    public void WriteSlots() =>
        (record.ActiveTask, record.SecondaryTask, record.TertiaryTask) = (Saved(Slots[0]), Saved(Slots[1]), Saved(Slots[2]));

    public void ActivateNext() => MakePrimary(Ahead.FirstOrDefault());

    /// <summary>The two lesser places show the first tasks that lie ahead.</summary>
    public void FillSlots()
    {
        TaskEntity[] next = [.. Ahead.Where(task => task != Primary).Take(Places - 1)];
        for (int place = 1; place < Places; place++) Slots[place] = next.ElementAtOrDefault(place - 1);
        foreach (var task in next) Start(task);
    }

    public void NoteCompleted(int number) => AddOnce(Completed, number);

    public void Claim(TaskEntity task)
    {
        task.TaskStatus = TaskStatus.RewardClaimed;
        NoteClaimed(task.TaskNumber);
        if (inEvent) return;
        _ahead.Remove(task.TaskNumber);
        if (task == Primary && !inBlocks) record.SavedLastCompletedTask = task.TaskNumber;
        if (task == Primary) ActivateNext();
        else FillSlots();
    }

    /// <summary>Takes a task out as if it had been claimed; the places stay as they are.</summary>
    public void Skip(int number)
    {
        NoteClaimed(number);
        _ahead.Remove(number);
    }

    public void EndGroup()
    {
        foreach (var task in Slots.OfType<TaskEntity>())
        {
            Skip(task.TaskNumber);
            record.SavedLastCompletedTask = task.TaskNumber;
        }
        ActivateNext();
    }

    /// <summary>For testers: the chain goes on with the first task that has this number or a higher one.</summary>
    public void SkipUntil(int number)
    {
        int[] earlier = [.. Ahead.Prepend(Primary).OfType<TaskEntity>().Select(static task => task.TaskNumber).Where(known => known < number)];
        if (earlier.Length == 0) return;
        foreach (int known in earlier) Skip(known);
        if (!inBlocks) record.SavedLastCompletedTask = number - 1;
        ActivateNext();
    }

    /// <summary>For testers: shows any task, also one that was claimed before.</summary>
    public void Force(TaskEntity task, int place)
    {
        Place(task, place);
        Claimed.Remove(task.TaskNumber);
        Completed.Remove(task.TaskNumber);
        if (!inBlocks) record.SavedLastCompletedTask = task.TaskNumber - 1;
    }

    private static TaskSavedValues Saved(TaskEntity? task) => task is null
        ? new() { TaskNumber = -1 }
        : new() { TaskNumber = task.TaskNumber, TaskCurrentValue = task.CurrentValue, TaskEndValue = task.EndValue, Data = task.Data };

    private static void Start(TaskEntity task)
    {
        if (task.IsOpen) task.Init();
        else task.CurrentValue = Math.Max(task.CurrentValue, task.EndValue);
        task.UpdateValues();
        task.CheckCondition();
    }

    private static void AddOnce(List<int> numbers, int number)
    {
        if (!numbers.Contains(number)) numbers.Add(number);
    }

    private void NoteClaimed(int number)
    {
        AddOnce(Claimed, number);
        NoteCompleted(number);
    }

    private void MakePrimary(TaskEntity? task)
    {
        Slots[0] = null;
        if (task is not null) Place(task, 0);
        FillSlots();
    }

    private void Place(TaskEntity task, int place)
    {
        Slots[place] = task;
        if (task.IsOpen) task.TaskStatus = TaskStatus.Active;
        if (!inEvent) _ahead.Remove(task.TaskNumber);
        Start(task);
    }
}
