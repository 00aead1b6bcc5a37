namespace Velmora.Game;

/// <summary>Counts what the tanks have made.</summary>
public interface IRecyclingStatistics;
