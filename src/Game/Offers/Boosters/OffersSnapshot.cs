namespace Velmora.Game;

/// <summary>What is saved of the two boosters beside the factory. Ends are ticks of the network's clock.</summary>
public sealed class OffersSnapshot
{
    public long SpeedUpEnd, SuddenSaleEnd;

    /// <summary>Started by an advert since the last absence, which therefore costs nothing of it.</summary>
    public bool SpeedUpJustSet, SuddenSaleJustSet;
    public bool SuddenSaleDoubleTimeUsed, SpeedUpDoubleTimeUsed;
}
