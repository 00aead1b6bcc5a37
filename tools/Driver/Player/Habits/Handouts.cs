/*
 * Tops up cards and coins for unlocked managers who are below the level assumed for the starting
 * tier. It does not raise them itself: ManagersHabit spends what is given.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Gives a player who begins in a later tier the cards that boxes would have brought him on the way there.</summary>
internal sealed class Handouts : PlayerHabit
{
    private const int FirstTierWithCards = 3, TierOfSecondSpeedGate = 6;

    [Inject] private IManagerController _managers = null!;
    [Inject] private ICardInventory _cards = null!;

    private int? firstTier;

    public override void Act()
    {
        if (Player.City != CityEventType.None) return;
        // Set once, on the first turn outside an event's city, so later tiers do not raise the
        // assumed levels.
        firstTier ??= Player.Tier;
        if (firstTier < FirstTierWithCards) return;
        foreach (var manager in ((ManagersController)_managers).All)
        {
            if (!manager.IsUnlocked || manager.IsMaxLevel || manager.Level >= AssumedLevel(manager, firstTier.Value)) continue;
            // Covers the next level only; managers further behind are served again after each
            // upgrade.
            _cards.CollectCards(manager.ID, manager.UpgradeCardCost - manager.CardsCollected);
            Game.Purse.ManagerCoins = Math.Max(Game.Purse.ManagerCoins, manager.UpgradeCoinCost);
        }
    }

    private static int AssumedLevel(IManager manager, int tier)
    {
        // Starting in tier 5 gives 3 here: storage managers are assumed at level 6, time sellers
        // at 3, and transport at 4 * (5 / 3) = 4 by whole division.
        int tiers = tier - FirstTierWithCards + 1;
        return manager switch
        {
            _ when ManagerIds.IsOfWorkshop(manager.ID) => 0,
            ManufacturerManager machine => machine.LevelRequiredFor(tier < TierOfSecondSpeedGate ? 1 : 2),
            IStorageManager => 2 * tiers,
            ISalesManager { ManagerType: SaleManagerType.Time } => tiers,
            ITransportationManager => 4 * (tier / 3),
            _ => 0,
        };
    }
}
