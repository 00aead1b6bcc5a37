using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The cards of the running tasks on the HUD.</summary>
public interface ITaskIcon
{
    /// <summary>Gives each card its task, the primary one first; a card without a task is hidden.</summary>
    void InitializeTaskView(IReadOnlyList<TaskEntity?> tasks);

    /// <summary>Shows how far the tasks have come; costs nothing for those that have not moved.</summary>
    void UpdateTaskView(IReadOnlyList<TaskEntity?> tasks);

    void SetProgressButtonCallback(Action<TaskEntity> callback);

    void SetClaimButtonCallback(Action<TaskEntity> callback);

    void ShowIcon(bool state);
}
