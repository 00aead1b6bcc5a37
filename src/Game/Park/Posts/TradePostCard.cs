namespace Velmora.Game;

/// <summary>What the card of a trade post tells.</summary>
/// <param name="Experience">Of its blueprint.</param>
/// <param name="Condition">What unlocks it.</param>
public sealed record TradePostCard(ParkTradePost Post, double IncomePerHour, int Experience, Phrase Condition)
{
    public bool CanUpgrade => Post is { IsBuilt: true, UpgradeCost: > 0 } && Experience >= Post.UpgradeCost;
}
