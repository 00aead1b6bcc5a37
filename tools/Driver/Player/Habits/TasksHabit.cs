using Velmora.Game;
using TaskStatus = Velmora.Game.TaskStatus;

namespace Velmora.Driver;

/// <summary>Claims every task that is done, one a second, and hires the workers that a task asks for even where they do not pay.</summary>
public sealed class TasksHabit : PlayerHabit
{
    /// <summary>What the diary says before the number of a task.</summary>
    public const string Claim = "task ";

    /// <summary>In the city of an event, three tasks earn dice together.</summary>
    private const string GroupReward = $"{nameof(TasksWindowView)}/dice";

    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private ITask _claims = null!;
    [Inject] private IBrigadesController _brigades = null!;

    private bool IsGroupClaimed => _tasks.GetAllTasks().All(static task => task?.TaskStatus == TaskStatus.RewardClaimed);

    public override void Act()
    {
        if (IsAskedFor("Pickers") || IsAskedFor("Workers")) _brigades.BuyPickers();
        if (IsAskedFor("Waterers")) _brigades.BuyWateringMan();
        if (IsGroupClaimed && Game.Window is null && Game.Sees(GroupReward)) Game.Click(GroupReward);
        if (_tasks.GetAllTasks().FirstOrDefault(static task => task?.TaskStatus == TaskStatus.Completed) is not { } done) return;
        _claims.HandleTaskRewardClaim(done);
        Player.Diary.NoteFirst(Claim + done.TaskNumber);
    }

    private bool IsAskedFor(string workers) => _tasks.GetAllTasks().Any(task => task is { IsOpen: true, TaskType: TaskType.Hire } && task.Obj == workers);
}
