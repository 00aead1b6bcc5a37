namespace Velmora.Game;

/// <summary>What is saved of the special deliveries.</summary>
public sealed class SpecialDeliverySnapshot : BaseSnapshot<int>
{
    public int CurrentLevel = 1;

    /// <summary>Cases opened at this level.</summary>
    public int CurrentStage;

    /// <summary>When each case can be opened again; null when it can.</summary>
    public Dictionary<string, GameTimestamp?>? Timestamps = [];
}
