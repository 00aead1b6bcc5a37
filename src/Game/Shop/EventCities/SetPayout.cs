namespace Velmora.Game;

/// <summary>Pays what a row of the sheet of sets holds, and shows it.</summary>
/// <param name="place">What the reports call the city.</param>
/// <param name="name">What they call the offer.</param>
internal sealed class SetPayout(string place, string name)
{
    [Inject] private IShop _shop = null!;
    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IVipManagers _vipManagers = null!;

    /// <summary>Otherwise they wait in the shop.</summary>
    public bool OpensBoxes { get; init; }

    /// <summary>The reports file its crystals and coins under "offer", like boxes, and not under the city.</summary>
    public bool ReportsMoneyAsOffer { get; init; }

    public void Pay(Purchase purchase)
    {
        EntryPoint.DirectInject(this);
        PayoutSource ofBoxes = new("offer", name, place), ofDice = new(name, place, purchase.Id);
        var ofMoney = ReportsMoneyAsOffer ? ofBoxes : new(place, name, purchase.Id) { CoinsGroup = place };
        var payout = Payout.From(ofMoney);
        foreach (var item in _shop.Data.SpecialOffers[purchase.Id].StageContentData)
        {
            payout.Source = Is(item, "Cubes") ? ofDice : Is(item, "Lootbox") ? ofBoxes : ofMoney;
            Add(payout, item);
        }
        purchase.Content.AddRange(payout.Content);
        payout.Show();
    }

    private static bool Is(SpecialOfferStageContent item, string kind) => item.RewardType.Contains(kind, StringComparison.OrdinalIgnoreCase);

    private static void Draw(Payout payout, SpecialOfferStageContent item, IEnumerable<IManager> managers)
    {
        string[] ids = [.. managers.Select(static manager => manager.ID)];
        if (ids.Length > 0) payout.AddDrawnCards(ids, item.RewardCount);
        else payout.Skip(item.RewardType);
    }

    private void Add(Payout payout, SpecialOfferStageContent item)
    {
        var (reward, count) = (item.RewardType, item.RewardCount);
        if (Is(item, ".Manager")) payout.AddCards(reward, count);
        else if (Is(item, "Cubes")) payout.AddDice(count);
        else if (Is(item, "managercoins")) payout.AddManagerCoins(count);
        else if (Is(item, "hard")) payout.AddCrystals(count);
        else if (Is(item, "SkipTime")) payout.AddHeld(reward, count);
        else if (Is(item, "Lootbox") && OpensBoxes) payout.OpenBoxes(reward, count);
        else if (Is(item, "Lootbox")) payout.AddHeldBoxes(reward, count);
        else if (Is(item, "CardManagersSales")) Draw(payout, item, _salesManagers.GetActiveSalesManagers);
        else if (Is(item, "CardManagersLegendary")) Draw(payout, item, _vipManagers.GetAllAvailableVipManagers);
        else payout.Skip(reward);
    }
}
