using Velmora.Game;
using TaskStatus = Velmora.Game.TaskStatus;

namespace Velmora.Driver;

/// <summary>Claims every task that is done, one a second.</summary>
internal sealed class TasksHabit : PlayerHabit
{
    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private ITask _claims = null!;

    public override void Act()
    {
        if (_tasks.GetAllTasks().FirstOrDefault(static task => task?.TaskStatus == TaskStatus.Completed) is not { } done) return;
        _claims.HandleTaskRewardClaim(done);
        Player.Diary.NoteFirst($"task {done.TaskNumber}");
    }
}
