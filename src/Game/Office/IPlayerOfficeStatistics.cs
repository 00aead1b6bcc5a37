namespace Velmora.Game;

/// <summary>Counts what stands in the office.</summary>
public interface IPlayerOfficeStatistics
{
    int ModulesOfLevel(int level);
}
