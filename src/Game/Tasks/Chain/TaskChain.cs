namespace Velmora.Game;

/// <summary>The tasks that lie ahead, the three of them that the player sees, and the record of those behind him.</summary>
/// <param name="inEvent">There, tasks come in groups of three, and a claimed one keeps its place until the group is over.</param>
internal sealed class TaskChain(TasksSnapshot record, bool inBlocks, bool inEvent)
{
    public const int Places = 3;

    private readonly SortedDictionary<int, TaskEntity> _ahead = [];

    /// <summary>The last task of the tier before.</summary>
    private int _lastOfEarlierTiers;

    /// <summary>The player has seen these tasks, and what they pay.</summary>
    private int[] _seen = [];

    /// <summary>The primary task first.</summary>
    public TaskEntity?[] Slots { get; } = new TaskEntity?[Places];

    public TaskEntity? Primary => Slots[0];

    /// <summary>By their numbers, and then what was left behind; in the factory without the primary task.</summary>
    public IEnumerable<TaskEntity> Ahead => _ahead.Values.OrderBy(IsLeftBehind);

    public bool IsOver => _ahead.Count == 0 && Primary is null;

    public bool IsGroupClaimed =>
        inEvent && _ahead.Count > 0 && Array.TrueForAll(Slots, static task => task is null or { TaskStatus: TaskStatus.RewardClaimed });

    private TaskSavedValues?[] Saved => [record.ActiveTask, record.SecondaryTask, record.TertiaryTask];

    /// <summary>The first task of the old factory that still brings a manager.</summary>
    private TaskEntity? NextManager => _ahead.Values.Prepend(Primary).FirstOrDefault(task => task is { BringsManager: true } && IsOfOldFactory(task));

    private List<int> Completed => inBlocks ? record.TaskBlockCompletedTasks ??= [] : record.CompletedTasks ??= [];

    private List<int> Claimed => inBlocks ? record.TaskBlockClaimedRewardTasks ??= [] : record.ClaimedRewardTasks ??= [];

    public bool IsCompleted(int number) => Completed.Contains(number);

    public bool IsBehind(TaskData row) => row.TaskNumber <= record.SavedLastCompletedTask || (!inEvent && Claimed.Contains(row.TaskNumber));

    public TaskEntity? Find(int number) => _ahead.GetValueOrDefault(number) ?? Array.Find(Slots, task => task?.TaskNumber == number);

    /// <summary>
    /// The sheet may have grown since the record was written. The running tasks are looked for in the new one, and what the player has done moves
    /// as far as most of them: whatever was added before them lies behind him. What several tiers ask for is looked for in the last.
    /// </summary>
    /// <param name="rows">Of all tiers that he has reached.</param>
    public void MoveWith(IReadOnlyCollection<TaskData> rows)
    {
        if (inEvent) return;
        TaskSavedValues[] running = [.. Saved.OfType<TaskSavedValues>().Where(static place => place.TaskNumber > 0)];
        if (running.All(place => rows.Any(row => row.TaskNumber == place.TaskNumber && row.Equals(place.Data)))) return;
        var moves = running.SelectMany(place => FindAgain(place.Data, rows).Select(row => row.TaskNumber - place.TaskNumber));
        int move = moves.Where(static move => move >= 0).GroupBy(static move => move).MaxBy(static found => (found.Count(), found.Key))?.Key ?? 0;
        if (move == 0) return;

        int first = running.Min(static place => place.TaskNumber);
        foreach (var place in running) place.TaskNumber += move;
        Move(Claimed);
        Move(Completed);

        void Move(List<int> numbers)
        {
            int[] later = [.. numbers.Where(number => number >= first).Select(number => number + move)];
            numbers.Clear();
            numbers.AddRange([.. Enumerable.Range(1, first + move - 1), .. later]);
        }
    }

    /// <summary>Goes on where the record has left off. A task that asks for something else since begins anew.</summary>
    public void Begin(IEnumerable<TaskEntity> tasks, int lastOfEarlierTiers)
    {
        _lastOfEarlierTiers = lastOfEarlierTiers;
        var places = Saved;
        _seen = [.. places.OfType<TaskSavedValues>().Select(static place => place.TaskNumber)];
        foreach (var task in tasks)
        {
            _ahead[task.TaskNumber] = task;
            var saved = Array.Find(places, place => place?.TaskNumber == task.TaskNumber);
            if (saved?.Data is { } row && task.Data.AsksTheSameAs(row)) task.Restore(saved);
            if (saved is not null) task.CameDone = false;
            if (Claimed.Contains(task.TaskNumber)) task.TaskStatus = TaskStatus.RewardClaimed;
            else if (IsCompleted(task.TaskNumber)) task.TaskStatus = TaskStatus.Completed;
            // What was left behind unseen is looked at when it has its turn: done, it would come before the tier's own.
            if (saved is not null || !IsLeftBehind(task)) task.CheckCondition();
        }
        var primary = _ahead.GetValueOrDefault(places[0]?.TaskNumber ?? 0);
        MakePrimary(primary is null || IsLeftBehind(primary) ? Ahead.FirstOrDefault() : primary);
    }

    public void WriteSlots() =>
        (record.ActiveTask, record.SecondaryTask, record.TertiaryTask) = (ValuesOf(Slots[0]), ValuesOf(Slots[1]), ValuesOf(Slots[2]));

    public void ActivateNext() => MakePrimary(Ahead.FirstOrDefault());

    /// <summary>
    /// The two lesser places show the first tasks that lie ahead. One that asks for more of what another card asks for waits, if it can, until that
    /// is claimed.
    /// </summary>
    public void FillSlots()
    {
        var next = Ahead.Where(task => task != Primary).ToList();
        for (int place = 1; place < Places; place++)
        {
            var shown = Slots[..place];
            Slots[place] = (inEvent ? null : next.Find(task => !Array.Exists(shown, task.AsksForMoreThan))) ?? next.FirstOrDefault();
            if (Slots[place] is { } chosen) next.Remove(chosen);
        }
        foreach (var task in Slots[1..].OfType<TaskEntity>()) Start(task);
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

    private static IEnumerable<TaskData> FindAgain(TaskData? saved, IReadOnlyCollection<TaskData> rows)
    {
        TaskData[] same = [.. rows.Where(row => row.Equals(saved))];
        return same.Length > 0 ? same : rows.Where(row => row.IsSuccessorOf(saved));
    }

    private static TaskSavedValues ValuesOf(TaskEntity? task) => task is null
        ? new() { TaskNumber = -1 }
        : new()
        {
            TaskNumber = task.TaskNumber, TaskCurrentValue = task.CurrentValue, TaskEndValue = task.EndValue, Data = task.Data,
            IncomeWhenDone = task.ToldCoins,
        };

    private static void Start(TaskEntity task)
    {
        if (task.IsOpen) task.Init();
        else task.CurrentValue = Math.Max(task.CurrentValue, task.EndValue);
        task.UpdateValues();
        task.CheckCondition();
        task.CameDone ??= !task.IsOpen;
        task.TellCoins();
    }

    /// <summary>
    /// It waits until the player has done what the new tier asks for. Managers do not wait, since the new factory needs them as much: what was
    /// promised comes along, and of the others one at a time.
    /// </summary>
    private bool IsLeftBehind(TaskEntity task) =>
        IsOfOldFactory(task) && !(task.BringsManager && (_seen.Contains(task.TaskNumber) || task == NextManager));

    /// <summary>It is about a factory that the player has given up.</summary>
    private bool IsOfOldFactory(TaskEntity task) => task is { IsOpen: true, EndsWithTier: true } && task.TaskNumber <= _lastOfEarlierTiers;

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
