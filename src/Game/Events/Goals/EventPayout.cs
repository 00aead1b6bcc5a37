namespace Velmora.Game;

/// <summary>Pays the rewards of one event, and notes what the player is to be shown.</summary>
internal sealed class EventPayout(CityEventType city)
{
    private const string Label = "reward", Free = "free", CardPrefix = "managerCard#", Crystals = "hard";

    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IOffersCollector _held = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IManagerPointCurrency _managerCoins = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IBattlePassPurchase _battlePass = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    private readonly string _group = $"event {city.LowerName()}";
    private readonly OrderedDictionary<string, double> _shown = [];

    /// <summary>Their content is paid; they are opened after the other rewards are shown.</summary>
    public List<LootboxInstance> Boxes { get; } = [];

    /// <summary>Equal rewards are added up. The first card of a manager leads.</summary>
    public List<(string Key, double Amount)> Shown
    {
        get
        {
            string? card = _shown.Keys.FirstOrDefault(static key => key.StartsWith(CardPrefix, StringComparison.Ordinal));
            return [.. _shown.OrderByDescending(it => it.Key == card).Select(static it => (it.Key, it.Value))];
        }
    }

    public void Pay(EventRewards row)
    {
        PayFirstReward(row);
        if (row.TypeReward2?.Contains("rank", StringComparison.Ordinal) != true || !_battlePass.IsActiveInTest) return;
        _battlePass.AddPoints(row.ValueReward2);
        Note("battlepasspoints", row.ValueReward2);
    }

    /// <summary>The first kind that the text contains counts; one that contains none pays nothing.</summary>
    private void PayFirstReward(EventRewards row)
    {
        var (key, count) = (row.TypeReward1 ?? "", row.ValueReward1);
        bool Has(string kind) => key.Contains(kind, StringComparison.Ordinal);
        bool HasInAnyCase(string kind) => key.Contains(kind, StringComparison.OrdinalIgnoreCase);

        if (Has("LegendaryLootbox") || Has("Trees") || Has("ModuleExLootbox")) FillBoxes(key, count);
        else if (Has("Lootbox")) HoldBoxes(key, count);
        else if (Has(Crystals)) AddCrystals(key, count);
        else if (Has("managercoins")) AddManagerCoins(key, count);
        else if (Has("CardManagersLegendary")) AddCards(_vipManagers.GetAllAvailableVipManagers.Where(static it => !it.IsMaxLevel), count);
        else if (Has("CardManagersSales")) AddCards(_salesManagers.GetActiveSalesManagers.Where(static it => !it.IsMaxLevel), count);
        else if (HasInAnyCase(".medal.manager")) AddCards(_vipManagers.GetAllAvailableVipManagers.Where(it => it.ID == key), count);
        else if (HasInAnyCase("bm1")) AddMaterials(row);
        else if (HasInAnyCase("skipTime")) Hold(key, count);
    }

    private void FillBoxes(string id, int count)
    {
        for (int i = 0; i < count; i++) Boxes.Add(_lootboxes.Generate(id, LootboxActionBy.free));
        _analytics.OnLootboxAction(_group, Label, Label, id, count, Free);
        Note(id, count);
    }

    private void HoldBoxes(string id, int count)
    {
        Hold(id, count);
        _analytics.OnLootboxAction(_group, Label, Label, id, count, Free);
    }

    /// <summary>It waits in the shop until the player uses it.</summary>
    private void Hold(string offerId, int count)
    {
        _held.TryStackOffer(offerId, count);
        Note(offerId, count);
    }

    private void AddCrystals(string key, int count)
    {
        _hardCurrency.AddHardCurrency(_group, Label, Label, count, Free);
        Note(key, count);
    }

    private void AddManagerCoins(string key, int count)
    {
        _managerCoins.AddManagerPointCurrency("event", city.LowerName(), Label, count, Free, sendStats: true);
        Note(key, count);
    }

    /// <summary>All go to one of the managers. Where there is none, a player who has no crystals from this event yet gets one.</summary>
    private void AddCards(IEnumerable<IManager> managers, int count)
    {
        if (managers.ToArray() is { Length: > 0 } candidates)
        {
            var manager = candidates.RandomElement();
            manager.CollectCards(count);
            Note(CardPrefix + manager.ID, count);
        }
        else if (!_shown.ContainsKey(Crystals))
        {
            AddCrystals(Crystals, 1);
        }
    }

    private void AddMaterials(EventRewards row)
    {
        _workshop.AddPurchasedMaterials(ProductType.BuildMaterial1, row.ValueReward1);
        _workshop.AddPurchasedMaterials(ProductType.BuildMaterial2, row.ValueReward2);
        _analytics.OnBuildingMaterial(true, _group, Label, Label, row.ValueReward1, 0);
        _analytics.OnBuildingMaterial(true, _group, Label, Label, 0, row.ValueReward2);
        Note(row.TypeReward1!, row.ValueReward1);
        Note(row.TypeReward2 ?? "", row.ValueReward2);
    }

    private void Note(string key, int count) => _shown[key] = _shown.GetValueOrDefault(key) + count;
}
