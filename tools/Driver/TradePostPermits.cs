using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Gives a player the trade posts that he would otherwise earn in the workshop.</summary>
public static class TradePostPermits
{
    /// <summary>As after the first order of each blueprint, which must be open for it.</summary>
    public static void PermitTradePosts(this GameDriver game, params IEnumerable<string> blueprints)
    {
        foreach (string id in blueprints)
        {
            game.Get<IWorkshop>().UnlockBlueprint(id);
            game.Get<IParkCityTradePosts>().UnlockTradePost(id);
        }
    }
}
