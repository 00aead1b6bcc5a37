namespace Velmora.Game;

public partial class CrossPromoController
{
    /// <summary>How far a promoted game has come: it was offered, or its reward is taken.</summary>
    public enum RewardStatus
    {
        Showed,
        Claimed,
    }
}
