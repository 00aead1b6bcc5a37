namespace Velmora.Game;

/// <summary>Counts managers by level.</summary>
public interface IManagersStatistics
{
    /// <summary>Those who have reached it.</summary>
    int ManagersOfLevel(int level);
}
