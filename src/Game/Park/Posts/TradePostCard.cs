namespace Velmora.Game;

/// <summary>What the card of a trade post tells.</summary>
/// <param name="IncomePerHour">What the running cycle will pay as soon as it can be collected, for an hour.</param>
/// <param name="Experience">Of its blueprint.</param>
public sealed record TradePostCard(ParkTradePost Post, double IncomePerHour, int Experience)
{
    public bool CanUpgrade => Post is { IsBuilt: true, UpgradeCost: > 0 } && Experience >= Post.UpgradeCost;
}
