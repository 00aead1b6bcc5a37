namespace Velmora.Game;

/// <summary>Counts what the player does towards the running tasks.</summary>
public interface ITaskBehaviour
{
    /// <param name="obj">What it was done with, as the tasks name it.</param>
    void ProcessActiveTaskChange(TaskType taskType, Progression progression, string obj, double amount);

    /// <summary>A building was bought or has a new level.</summary>
    void UpdateBuildingTask(string buildingId);

    void UpdateManagerTask();

    void UpdateHireWorkersTask();

    void UpdateUpgradeModulesTask();

    void UpdateMiniGameTask();

    /// <summary>The three places of the HUD, the primary task first; a place may be empty.</summary>
    IReadOnlyList<TaskEntity?> GetAllTasks();
}
