using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The cards of the running tasks on the HUD.</summary>
public interface ITaskIcon
{
    /// <summary>Tells which tasks run, the primary one first. One that is shown already keeps its card.</summary>
    void InitializeTaskView(IReadOnlyList<TaskEntity?> tasks);

    /// <summary>Shows how far the tasks have come; costs nothing for those that have not moved.</summary>
    void UpdateTaskView();

    void SetProgressButtonCallback(Action<TaskEntity> callback);

    void SetClaimButtonCallback(Action<TaskEntity> callback);

    void ShowIcon(bool state);
}
