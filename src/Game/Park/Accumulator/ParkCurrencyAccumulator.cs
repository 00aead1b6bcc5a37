namespace Velmora.Game;

/// <summary>What is saved of the park currency gained within two days, and the reward stage that it reached.</summary>
public sealed class ParkCurrencyAccumulator
{
    public GameTimestamp? ResetDay;
    public double Accumulated;
    public int Stage;
}
