namespace Velmora.Game;

/// <summary>What is saved of the pig bank.</summary>
public sealed class PigBankSnapshot
{
    public int Level = 1;

    /// <summary>Hard currency.</summary>
    public int Collected;

    /// <summary>Counts how often it began anew.</summary>
    public int Index = 1;
    public GameTimestamp? UntilReset;
}
