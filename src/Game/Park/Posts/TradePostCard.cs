namespace Velmora.Game;

/// <summary>What the card of a trade post tells.</summary>
/// <param name="IncomePerHour">What the running cycle will pay as soon as it can be collected, for an hour.</param>
/// <param name="NextIncomePerHour">The same on its next level; 0 at the highest.</param>
/// <param name="Experience">Of its blueprint.</param>
public sealed record TradePostCard(ParkTradePost Post, double IncomePerHour, double NextIncomePerHour, int Experience)
{
    /// <summary>How far the player is with its blueprint, and the tier that this asks for in words.</summary>
    public (BlueprintState State, Phrase Condition) Blueprint { get; init; }

    public bool CanUpgrade => Post is { IsBuilt: true, UpgradeCost: > 0 } && Experience >= Post.UpgradeCost;
}
