namespace Velmora.Game;

/// <summary>What is saved of the big legendary offer of the city events.</summary>
public sealed class EventBigLegendaryOfferSnapshot
{
    public GameTimestamp? EndTime;
}
