namespace Velmora.Game;

/// <summary>Counts what the player has for the office.</summary>
public interface IPlayerOfficeStatistics
{
    /// <summary>The modules of this level or a higher one, equipped or not.</summary>
    int ModulesOfLevel(int level);
}
