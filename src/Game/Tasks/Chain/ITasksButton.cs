namespace Velmora.Game;

/// <summary>Lets other windows show and hide the tasks.</summary>
public interface ITasksButton
{
    void SetActivateButtonState(bool state);
}
