namespace Velmora.Game;

/// <summary>Begins the chain of tasks anew after a prestige.</summary>
public interface ITasksResetOnPrestige
{
    void ResetOnPrestige();
}
