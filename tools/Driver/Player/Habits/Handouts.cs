using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Gives the cards that the sheets assume of lootboxes, until those take their share out of here.</summary>
[Pending]
internal sealed class Handouts : PlayerHabit
{
    private const int FirstTierWithCards = 3, TierOfSecondSpeedGate = 6;

    [Inject] private IManagerController _managers = null!;
    [Inject] private ICardInventory _cards = null!;

    public override void Act()
    {
        if (Player.City != CityEventType.None) return;
        if (Player.Tier < FirstTierWithCards) return;
        foreach (var manager in ((ManagersController)_managers).All)
        {
            if (!manager.IsUnlocked || manager.IsMaxLevel || manager.Level >= AssumedLevel(manager)) continue;
            _cards.CollectCards(manager.ID, manager.UpgradeCardCost - manager.CardsCollected);
            Game.Purse.ManagerCoins = Math.Max(Game.Purse.ManagerCoins, manager.UpgradeCoinCost);
        }
    }

    private int AssumedLevel(IManager manager)
    {
        int tiers = Player.Tier - FirstTierWithCards + 1;
        return manager switch
        {
            _ when ManagerIds.IsOfWorkshop(manager.ID) => 0,
            ManufacturerManager machine => machine.LevelRequiredFor(Player.Tier < TierOfSecondSpeedGate ? 1 : 2),
            IStorageManager => 2 * tiers,
            ISalesManager { ManagerType: SaleManagerType.Time } => tiers,
            ITransportationManager => 4 * (Player.Tier / 3),
            _ => 0,
        };
    }
}
