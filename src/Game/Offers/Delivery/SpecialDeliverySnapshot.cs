namespace Velmora.Game;

/// <summary>What is saved of the special deliveries.</summary>
public sealed class SpecialDeliverySnapshot : BaseSnapshot<int>
{
    public int CurrentLevel = 1;

    /// <summary>Cases opened at this level.</summary>
    public int CurrentStage;

    /// <summary>When each case can be opened again; null when it can.</summary>
    public Dictionary<string, GameTimestamp?>? Timestamps = [];

    /// <summary>What each case held when it was opened last: rewards, named as on their cards, and how much of each.</summary>
    public Dictionary<string, Dictionary<string, double>?>? Contents = [];
}
