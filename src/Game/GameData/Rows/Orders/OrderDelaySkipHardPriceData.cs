namespace Velmora.Game;

/// <summary>What it costs to skip the wait for new orders while so much of it is left.</summary>
public sealed class OrderDelaySkipHardPriceData
{
    public int Price;
    public float MinPercentage;
}
