namespace Velmora.Game;

/// <summary>Counts managers by level.</summary>
public interface IManagersStatistics
{
    /// <summary>How many managers have reached a level.</summary>
    int ManagersOfLevel(int level);
}
