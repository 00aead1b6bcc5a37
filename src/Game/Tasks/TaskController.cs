namespace Velmora.Game;

/// <summary>Leads the player along the chain of tasks.</summary>
[Pending]
public sealed class TaskController :
    IInit, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, ITask, ITaskBehaviour, ITasksButton, ICameraMovingState,
    ITasksResetOnPrestige, ITaskInfo
{
    public Type ContainerType => typeof(TaskDataContainer);

    public bool IsMovingCamera => false;

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public void ProcessActiveTaskChange(TaskType taskType, Progression progression, string obj, double amount) { }

    public void ResetOnPrestige() { }

    public void UpdateBuildingTask(string buildingId) { }

    public void UpdateHireWorkersTask() { }

    public void SetActivateButtonState(bool state) { }

    public void UpdateManagerTask() { }
}
