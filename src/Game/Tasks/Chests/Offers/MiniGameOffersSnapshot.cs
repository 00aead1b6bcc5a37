namespace Velmora.Game;

/// <summary>What is saved of the offers that follow the chest game.</summary>
public sealed class MiniGameOffersSnapshot
{
    public List<string>? ActiveOffers = [];
    public GameTimestamp? EndTimestamp, CooldownTimestamp;

    /// <summary>Games since the last offers began.</summary>
    public int MiniGameSessionCount;
    public bool FirstTriggerActivated;
}
