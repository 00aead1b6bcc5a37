using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Gives a player the trade posts that are otherwise earned in the workshop.</summary>
public static class TradePostPermits
{
    /// <summary>As after the first order of each blueprint, which must be open for it.</summary>
    public static void PermitTradePosts(this GameDriver game, params IEnumerable<string> blueprints)
    {
        var workshop = game.Get<IWorkshop>();
        int credits = game.Tables<WorkshopGameDataContainer>().Default.CapacityData.ParkSoftReward;
        foreach (string id in blueprints)
        {
            workshop.UnlockBlueprint(id);
            game.Get<IParkCityTradePosts>().UnlockTradePost(id);
            game.Get<IParkSoftCurrency>().AddParkSoftCurrency(credits);
            if (((WorkshopController)workshop).House?.Blueprints is { } shelf)
                shelf.Change(id, snapshot => snapshot.CurrentExp += shelf.Get(id)!.CurrentLevel.Exp);
        }
    }

    /// <summary>The manager of the first post collects, as after the park's lessons.</summary>
    public static void HireFirstParkManager(this GameDriver game)
    {
        var manager = game.Get<IParkManagers>().GetTradePostManager(ParkCityController.FirstPost)!;
        while (!manager.IsAutomated)
        {
            manager.CollectCards(manager.UpgradeCardCost - manager.CardsCollected);
            manager.Upgrade(force: true);
        }
    }
}
