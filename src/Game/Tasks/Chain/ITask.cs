namespace Velmora.Game;

/// <summary>Claims and explains the tasks that the player sees.</summary>
public interface ITask
{
    /// <summary>Claims the primary task.</summary>
    void HandleCurrentTaskRewardClaim();

    /// <summary>Pays a task that is done, and lets the next one follow.</summary>
    void HandleTaskRewardClaim(TaskEntity task);

    /// <summary>Leads the player to where the task can be done.</summary>
    void HandleTaskHint(TaskEntity task);

    /// <summary>The same for a task that is not of the chain.</summary>
    void HandleTaskHint(TaskData row);
}
