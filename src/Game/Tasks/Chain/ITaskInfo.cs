namespace Velmora.Game;

/// <summary>Tells how far the chain of tasks has come.</summary>
public interface ITaskInfo
{
    /// <summary>Takes a task out of the chain without its reward.</summary>
    void ForceCompleteTask(int taskNumber);

    void ForceCompleteTask(TaskEntity task) => ForceCompleteTask(task.TaskNumber);

    TaskEntity? GetTaskEntityById(int taskNumber);

    /// <summary>Those still to come whose first reward it is, in their order; in the factory never the primary task.</summary>
    TaskEntity[] GetTaskEntitiesByRewardType(string rewardType);
}
