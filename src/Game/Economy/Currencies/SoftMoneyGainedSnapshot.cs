namespace Velmora.Game;

/// <summary>What is saved of the soft currency that came from one source.</summary>
public class SoftMoneyGainedSnapshot
{
    public double Amount;
    public string? ActionGroup, ActionName;
    public int Count;
}
