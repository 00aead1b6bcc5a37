namespace Velmora.Game;

/// <summary>What is saved of the sale of the VIP club.</summary>
public sealed class VipClubSaleSnapshot
{
    public GameTimestamp? StartTime, EndTime;
    public bool IsPurchasedOrExpired, Activated;
}
