/*
 * Ties the chain of tasks to the saved record, the game data, the HUD and the rewards. The game
 * data and the database must be handed over before Init, which wires the callbacks and calls Begin
 * to build a TaskChain from the record and the rows not yet behind the player. Reports from the
 * game then reach the tasks in the slots, either as amounts to add or as a call to measure again.
 * A claim pays the reward, moves the chain on, and saves and redraws. Each change of a task's
 * status also passes through ReportOnceDone for analytics.
 */
namespace Velmora.Game;

/// <summary>Leads the player along the chain of tasks: counts progress, keeps the HUD up to date, and takes claims.</summary>
public sealed class TaskController(Engine.Component routines) :
    IInit, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, ITask, ITaskBehaviour, ITasksButton, ICameraMovingState,
    ITasksResetOnPrestige, ITaskInfo
{
    [Inject] private ITaskIcon _icons = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private TasksWindowView _window = null!;

    private readonly TaskFactory _factory = new(EntryPoint.DirectInject<TaskServices>());
    private TaskDataContainer _data = null!;
    private IDataBase _db = null!;
    private DbValue<TasksSnapshot?> _snapshot = null!;
    private TaskRewards _rewards = null!;
    private TaskHints? _hints;

    /// <summary>None before the start, while the buildings of a saved game are put up and report.</summary>
    private TaskChain? _chain;

    public Type ContainerType => typeof(TaskDataContainer);

    public bool IsMovingCamera => _hints is { IsMovingCamera: true };

    /// <summary>
    /// For code that runs after Begin; whatever may be called earlier goes through _chain with a
    /// null check, or through Slots.
    /// </summary>
    internal TaskChain Chain => _chain!;

    /// <summary>
    /// Makes an empty record when there is none, as in a new game or after BeginAnew. The chain
    /// writes its completed and claimed numbers straight into it.
    /// </summary>
    private TasksSnapshot Record => _snapshot.Value ??= new();

    /// <summary>
    /// Empty before the start, so that early reports loop over nothing.
    /// </summary>
    private TaskEntity?[] Slots => _chain?.Slots ?? [];

    /// <summary>
    /// Chosen anew at each use, so it follows a change of tier or city.
    /// </summary>
    private IEnumerable<TaskData> Rows =>
        _cityEvents.InEventCity ? TaskRows.OfEvent(_data, _cityEvents.CurrentCityEvent) : TaskRows.OfFactory(_data, _prestige.CurrentTier);

    // ---------- life ----------

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (TaskDataContainer)container;

    public void AcquireDatabase(IDataBase db)
    {
        _db = db;
        _snapshot = new(db, "tasks.snapshot", null, SaveType.CityDependent);
    }

    public void Init()
    {
        _hints = EntryPoint.DirectInject(new TaskHints(routines));
        _rewards = EntryPoint.DirectInject(new TaskRewards(routines, _db));
        _rewards.OpenLeftBoxes();
        _cheats.RegisterTab(new TaskCheats(this, _data.IsTaskBlocksInTest).Tab);
        _icons.SetProgressButtonCallback(HandleTaskHint);
        _icons.SetClaimButtonCallback(HandleTaskRewardClaim);
        _window.SetOnDiceGameRewardCallback(ClaimGroup);
        // Comes after the wiring above, since it already draws the HUD and may complete tasks that
        // the game has fulfilled.
        Begin();
        _updates.Every(1, () => _icons.UpdateTaskView(Slots));
    }

    public void Save()
    {
        // Progress lives in the task objects, so it has to be copied into the record before the
        // snapshot is saved. Without a chain the stored progress stays as it was.
        _chain?.WriteSlots();
        _snapshot.Save();
    }

    /// <summary>The chain goes on in the next tier.</summary>
    public void Reset() { }

    public void ResetOnPrestige()
    {
        // Open tasks count from zero again, so 7 of 10 becomes 0 of 10, while completed ones keep
        // their waiting reward. A MoveOn task is spared because its value is the tier itself.
        foreach (var task in Slots)
            if (task is { IsOpen: true, TaskType: not TaskType.MoveOn }) task.CurrentValue = 0;
        Save();
    }

    public void ResetEventData(ICityEvent startedEvent)
    {
        _snapshot.SaveIn(startedEvent.Type, null);
        _rewards.ForgetIn(startedEvent.Type);
    }

    public void SetActivateButtonState(bool state)
    {
        // Only showing needs work: the lesser places are filled and measured again before they are
        // drawn.
        if (!state || _chain is null) return;
        _chain.FillSlots();
        ShowTasks();
    }

    // ---------- reports ----------

    public void ProcessActiveTaskChange(TaskType taskType, Progression progression, string obj, double amount)
    {
        foreach (var task in Slots)
        {
            // The object must match exactly, and a task at its goal takes no more. One report may
            // advance several tasks.
            if (task is null || task.TaskType != taskType || task.Obj != obj || task.CurrentValue >= task.EndValue) continue;
            if (task.Progression != Progression.None && task.Progression != progression) continue;
            // The sum is not capped: a SellProductTask at 8 of 10 that gets 5 stands at 13 and is
            // completed. A LevelTask ignores the amount and measures the game.
            task.Count(amount);
            task.CheckCondition();
            // Noted in the record, so that Begin brings the task back as completed.
            if (!task.IsOpen) Chain.NoteCompleted(task.TaskNumber);
            _icons.UpdateTaskView(Slots);
        }
    }

    /// <summary>
    /// Covers buildings, machines and the workshop, as their tasks all derive from LevelTask.
    /// </summary>
    public void UpdateBuildingTask(string buildingId) => ReadAgain(static task => task is LevelTask);

    public void UpdateManagerTask() =>
        ReadAgain(static task => task is { TaskType: TaskType.Hire, Progression: Progression.None or Progression.Managers });

    public void UpdateHireWorkersTask() =>
        ReadAgain(static task => task is { TaskType: TaskType.Hire, Progression: Progression.None or Progression.Npc });

    public void UpdateUpgradeModulesTask() => ReadAgain(static task => task is { TaskType: TaskType.Increase, Progression: Progression.None });

    public void UpdateMiniGameTask() => ReadAgain(static task => task is { TaskType: TaskType.Play, Progression: Progression.None });

    public IReadOnlyList<TaskEntity?> GetAllTasks() => Slots;

    // ---------- the player's clicks ----------

    public void HandleCurrentTaskRewardClaim()
    {
        if (Chain.Primary is { } task) HandleTaskRewardClaim(task);
    }

    public void HandleTaskRewardClaim(TaskEntity task)
    {
        // A task already claimed fails the first test, so a second click pays nothing. The primary
        // task also waits until the camera has stopped.
        if (task.TaskStatus != TaskStatus.Completed || (IsMovingCamera && task == Chain.Primary)) return;
        _rewards.Pay(task);
        // In the factory this puts the next task into the place; in an event the claimed one stays
        // until its group ends.
        Chain.Claim(task);
        SaveAndShow();
    }

    public void HandleTaskHint(TaskEntity task) => _hints!.Show(task);

    public void HandleTaskHint(TaskData row)
    {
        // This task serves only the hint: it joins no chain, is not saved and has no status
        // callback. A row that cannot be counted gives no hint.
        if (_factory.GetTaskEntity(row) is { } task) HandleTaskHint(task);
    }

    // ---------- what the workshop asks ----------

    public void ForceCompleteTask(int taskNumber)
    {
        _chain?.Skip(taskNumber);
        Save();
    }

    public TaskEntity? GetTaskEntityById(int taskNumber) => _chain?.Find(taskNumber);

    public TaskEntity[] GetTaskEntitiesByRewardType(string rewardType) => [.. _chain?.Ahead.Where(task => task.RewardType == rewardType) ?? []];

    // ---------- for testers ----------

    internal TaskEntity? MakeTask(int number) => Rows.FirstOrDefault(row => row.TaskNumber == number) is { } row ? MakeTask(row) : null;

    internal void BeginAnew()
    {
        // With no value left, Record makes a new one when Begin asks for it.
        _snapshot.Value = null;
        // ShowTasks hides the icon at the end of the chain, so it has to be brought back here.
        _icons.ShowIcon(true);
        Begin();
    }

    internal void SaveAndShow()
    {
        Save();
        ShowTasks();
    }

    // ---------- steps ----------

    private void Begin()
    {
        _chain = new TaskChain(Record, _data.IsTaskBlocksInTest, _cityEvents.InEventCity);
        // The field is set before this line because the filter calls IsBehind on it. With 12 as
        // the last completed number, rows up to 12 are left out; later claimed ones are left out
        // only in the factory, as an event needs them to keep their places.
        _chain.Begin(Rows.Where(row => !_chain.IsBehind(row)).Select(MakeTask).OfType<TaskEntity>());
        SaveAndShow();
    }

    private TaskEntity? MakeTask(TaskData row)
    {
        var task = _factory.GetTaskEntity(row);
        // Attached after the factory's work, and before the chain restores a status.
        task?.OnTaskStatusChanged = ReportOnceDone;
        return task;
    }

    private void ReportOnceDone(TaskEntity task)
    {
        // The setter of TaskStatus calls this at each assignment, even when Begin restores a
        // completed task after a restart. The list of numbers already sent keeps task 7, say, from
        // being reported twice; factory and event have separate lists.
        var reported = _cityEvents.InEventCity ? Record.CompletedForAnalytics ??= [] : Record.FactoryCompletedForAnalytics ??= [];
        if (task.TaskStatus != TaskStatus.Completed || reported.Contains(task.TaskNumber)) return;
        reported.Add(task.TaskNumber);
        AutoSaver.SaveSoon();
        if (!_cityEvents.InEventCity) _analytics.OnFactoryTask($"{task.TaskNumber}");
        else
            _analytics.OnEventTaskCompletion(_cityEvents.CurrentCityEvent, _cityEvents.EventNumber,
                _cityEvents.GetRunningEvent?.GetPlayerStartDay ?? 1, task.TaskNumber);
    }

    private void ReadAgain(Predicate<TaskEntity> isConcerned)
    {
        foreach (var task in Slots)
        {
            if (task is null || !isConcerned(task)) continue;
            // Measures only an open task below its goal, so progress that has reached it is not
            // lost when the game's value falls later.
            task.UpdateValues();
            task.CheckCondition();
            _icons.UpdateTaskView(Slots);
        }
    }

    private void ClaimGroup()
    {
        // Holds only in an event with each place claimed or empty, so a repeated call after
        // EndGroup pays nothing while the next group has unclaimed tasks.
        if (!Chain.IsGroupClaimed) return;
        _rewards.PayGroup();
        Chain.EndGroup();
        SaveAndShow();
    }

    private void ShowTasks()
    {
        _icons.InitializeTaskView(Slots);
        // Offered under the same condition that ClaimGroup checks.
        _window.SetActiveDiceGameReward(Chain.IsGroupClaimed);
        _window.SetHasGroups(_cityEvents.InEventCity && !Chain.IsOver);
        if (Chain.IsOver) _icons.ShowIcon(false);
    }
}
