namespace Velmora.Game;

/// <summary>Counts managers by level.</summary>
public interface IManagersStatistics;
