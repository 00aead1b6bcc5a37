namespace Velmora.Game;

/// <summary>What the card of a trade post tells.</summary>
/// <param name="Experience">Of its blueprint.</param>
public sealed record TradePostCard(ParkTradePost Post, double IncomePerHour, int Experience)
{
    public bool CanUpgrade => Post is { IsBuilt: true, UpgradeCost: > 0 } && Experience >= Post.UpgradeCost;
}
