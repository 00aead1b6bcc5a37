namespace Velmora.Game;

/// <summary>Raises managers for cards and coins, and offers what is missing for crystals.</summary>
internal sealed class ManagerUpgrades(ManagersDataContainer data, Action<IManager> onUpgraded)
{
    private const string ActionGroup = "manager";

    /// <summary>Crystals for a missing card in an event city.</summary>
    private const int EventRareCardCost = 180, EventEpicCardCost = 120;

    [Inject] private IManagerPointCurrency _managerPoints = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private ICityEvents _cityEvents = null!;

    public event Action<IManager, MissingResources>? Lacking;

    public bool CanBuyWhatIsMissing => !_cityEvents.InEventCity || data.IsEventManagersInsufficientCardsBuyable;

    public void Upgrade(IManager manager)
    {
        if (!manager.IsUnlocked || manager.IsMaxLevel) return;
        if (manager.IsAffordable(_managerPoints)) Pay(manager);
        else if (CanBuyWhatIsMissing) Lacking?.Invoke(manager, MissingOf(manager));
    }

    /// <summary>False, and nothing happens, when the player has too few crystals.</summary>
    public bool Buy(IManager manager, MissingResources missing)
    {
        if (!_hardCurrency.HardCurrencyPurchase(ActionGroup, "add res", manager.ID, missing.Price)) return false;
        if (missing.Coins > 0) _managerPoints.AddManagerPointCurrency("offer", ActionGroup, manager.ID, missing.Coins, "hard", sendStats: true);
        manager.CollectCards(missing.Cards);
        Upgrade(manager);
        return true;
    }

    private void Pay(IManager manager)
    {
        string level = (manager.Level + 1).ToString(System.Globalization.CultureInfo.InvariantCulture);
        _managerPoints.ManagerPointCurrencyPurchase(ActionGroup, manager.AnalyticsId, level, manager.UpgradeCoinCost, sendStats: true);
        manager.Upgrade(force: false);
        onUpgraded(manager);
    }

    private MissingResources MissingOf(IManager manager)
    {
        int cards = Math.Max(0, manager.UpgradeCardCost - manager.CardsCollected);
        int coins = Math.Max(0, manager.UpgradeCoinCost - _managerPoints.MangerPointBalance);
        var (cardCost, coinCost) = _cityEvents.InEventCity
            ? (manager.CardRarity == ManagerCardRarity.Rare ? EventRareCardCost : EventEpicCardCost, data.ManagersCoins.EventManagerCoinsMod)
            : (manager.HardCurrencyCardCost, data.ManagersCoins.ManagerCoinsMod);
        return new(cards, coins, (int)MathF.Ceiling(coinCost * coins + cards * cardCost));
    }
}

/// <summary>What a manager's next level still takes, and its price in crystals.</summary>
public readonly record struct MissingResources(int Cards, int Coins, int Price);

public static class ManagerPrices
{
    /// <summary>There is a next level, and the player has its cards and its coins.</summary>
    public static bool IsAffordable(this IManager manager, IManagerPointCurrency coins) =>
        !manager.IsMaxLevel && manager.CanUpgrade && coins.MangerPointCurrencyAvailable(manager.UpgradeCoinCost);

    /// <summary>How many of the next level's cards there are, from 0 to 1; 1 at the last level.</summary>
    public static float CardProgress(this IManager manager) =>
        manager.UpgradeCardCost == 0 ? 1 : Math.Clamp((float)manager.CardsCollected / manager.UpgradeCardCost, 0, 1);
}
