namespace Velmora.Game;

/// <summary>Knows the events that are not reported for some players.</summary>
public interface IBlockedAdjustTokens
{
    IReadOnlyList<string> GetBlockedTokens();
}
