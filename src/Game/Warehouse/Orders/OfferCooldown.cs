namespace Velmora.Game;

/// <summary>How long the player waits for new offers. A manager and the park's trade posts shorten it.</summary>
internal sealed class OfferCooldown(OrdersBasicGameData.OrderTimers timers)
{
    [Inject] private ISalesManagers _managers = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;

    public int Seconds
    {
        get
        {
            int byManager = (int)(_managers.GetActiveSalesManager(SaleManagerType.Time)?.Modifier ?? 0);
            int byPark = (int)_tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Time, "TimeOrders");
            return Math.Max(timers.NewOrderCooldown - byManager - byPark, 0);
        }
    }
}
