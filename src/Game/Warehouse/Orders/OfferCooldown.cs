namespace Velmora.Game;

/// <summary>How long the player waits for new offers. A manager and the park's trade posts shorten it.</summary>
internal sealed class OfferCooldown(OrdersBasicGameData.OrderTimers timers, ISalesManagers managers, IParkCityTradePosts tradePosts)
{
    private readonly ISalesManager? _timeManager = managers.GetActiveSalesManager(SaleManagerType.Time);

    public int Seconds
    {
        get
        {
            int byManager = (int)(_timeManager?.Modifier ?? 0);
            int byPark = (int)tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Time, "TimeOrders");
            return Math.Max(timers.NewOrderCooldown - byManager - byPark, 0);
        }
    }
}
