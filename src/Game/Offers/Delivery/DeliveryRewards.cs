using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Draws and pays what lies in a case, and pays the prize of a level.</summary>
internal sealed class DeliveryRewards
{
    public const string Group = "special delivery";

    private const string OfCase = "case reward", OfLevel = "level reward";

    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IMedalCurrency _medals = null!;
    [Inject] private IManagerPointCurrency _managerCoins = null!;
    [Inject] private IInvestorPanelButton _investor = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IOffersCollector _held = null!;
    [Inject] private ICardInventory _cards = null!;
    [Inject] private IManufacturerManagers _machineManagers = null!;
    [Inject] private IWorkshopManagers _workshopManagers = null!;
    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private RewardEffectContainer _effects = null!;

    /// <summary>What only the workshop needs is left out until that stands.</summary>
    public void PayCase(SpecialDeliveryRewardAtLevel[] pool, string priceType)
    {
        var possible = Array.FindAll(pool, reward => reward.Chance > 0 && (_workshop.IsCompleted || reward.ID is not ("BM1/BM2" or "RecipeLootbox")));
        if (possible.Length == 0) return;
        var drawn = possible.RandomElement(possible.Select(static reward => reward.Chance)) ?? possible[^1];
        Journal.Log($"Special delivery generated: {drawn.ID}_{drawn.Amount()}");
        Pay(drawn, priceType switch { PriceTypes.FreeTime => "free", PriceTypes.Hard => "hard", PriceTypes.Advert => "adv", _ => "" });
    }

    public void PayLevel(SpecialDeliveryData level)
    {
        var source = new PayoutSource(Group, OfLevel, $"{level.LevelSpecialDelivery}", "free");
        string reward = level.LevelReward;
        if (reward.Contains("hard", StringComparison.Ordinal)) PayCrystals(level.ValueReward, source);
        else if (reward.Contains("CoinsManagers", StringComparison.Ordinal)) PayManagerCoins(level.ValueReward, source);
        else if (reward.Contains("SkipTime", StringComparison.Ordinal)) Hold(reward);
        else PayBox(reward, source);
    }

    private void Pay(SpecialDeliveryRewardAtLevel reward, string by)
    {
        var source = new PayoutSource(Group, OfCase, OfCase, by);
        switch (reward.ID)
        {
            case var id when id.Contains("Lootbox", StringComparison.Ordinal):
                PayBox(id, source);
                break;
            case var id when id.Contains("SkipTime", StringComparison.Ordinal):
                Hold(id);
                break;
            case "MedalPrestige":
                _medals.AddMedalCurrency(Group, OfCase, OfCase, reward.Amount());
                _effects.EnableRewardEffect(reward.Amount(), "prestigemedals");
                break;
            case "CardManagersProduction":
                PayCards(_machineManagers.GetAllManufacturerManagers, reward.Amount());
                break;
            case "Hard":
                PayCrystals(reward.Amount(), source);
                break;
            case "Soft":
                PayMoney();
                break;
            case "CoinsManager":
                PayManagerCoins(reward.Amount(), source);
                break;
            case "CardManagersWorkshop/CardManagersSales":
                if (Chance.Shared.Value <= .5f) PayCards(_workshopManagers.GetAllWorkshopManagers.Select(static manager => manager.ID), reward.Amount());
                else PayCards(_salesManagers.GetActiveSalesManagersStr, reward.Amount(1));
                break;
            case "BM1/BM2":
                PayMaterials(reward.Amount(), reward.Amount(1));
                break;
        }
    }

    /// <summary>A legendary box opens at once; the others wait in the shop.</summary>
    private void PayBox(string id, PayoutSource source)
    {
        if (id.Contains("LegendaryLootbox", StringComparison.Ordinal))
            _lootboxes.Open(id, Enum.TryParse(source.By, out LootboxActionBy by) ? by : LootboxActionBy.free, null, noAnim: false);
        else Hold(id);
        _analytics.OnLootboxAction(source.Group, source.Action, source.Object, id, 1, source.By);
    }

    private void Hold(string id)
    {
        _held.TryStackOffer(id, 1, refreshShopWindowAfter: false);
        _effects.EnableRewardEffect(1, id);
    }

    private void PayCrystals(int count, PayoutSource source)
    {
        _hardCurrency.AddHardCurrency(source.Group, source.Action, source.Object, count, source.By);
        _effects.EnableRewardEffect(count, TaskRewardType.Hard);
    }

    private void PayManagerCoins(int count, PayoutSource source)
    {
        _managerCoins.AddManagerPointCurrency(source.Group, source.Action, source.Object, count, source.By, sendStats: true);
        _effects.EnableRewardEffect(count, "managercoins");
    }

    /// <summary>As much as the investor would offer.</summary>
    private void PayMoney()
    {
        double amount = _investor.CurrentReward;
        _softCurrency.AddSoftCurrency(Group, OfCase, amount);
        _effects.EnableRewardEffect(amount, TaskRewardType.Soft);
    }

    /// <summary>While there is no such manager, the case holds money.</summary>
    private void PayCards(IEnumerable<string> managers, int count)
    {
        if (managers.RandomElementNullable() is not { } id)
        {
            PayMoney();
            return;
        }
        _cards.CollectCards(id, count);
        _effects.EnableRewardEffect(count, "managerCard#" + id);
    }

    private void PayMaterials(int first, int second)
    {
        _workshop.AddPurchasedMaterials(ProductType.BuildMaterial1, first);
        _workshop.AddPurchasedMaterials(ProductType.BuildMaterial2, second);
        _analytics.OnBuildingMaterial(true, Group, OfCase, OfCase, first, 0);
        _analytics.OnBuildingMaterial(true, Group, OfCase, OfCase, 0, second);
        _effects.EnableMultipleEffects(null, null, (first, $"{ProductType.BuildMaterial1}"), (second, $"{ProductType.BuildMaterial2}"));
    }
}
