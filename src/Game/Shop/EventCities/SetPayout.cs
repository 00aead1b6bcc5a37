namespace Velmora.Game;

/// <summary>Pays what a row of the sheet of sets holds, and shows it.</summary>
/// <param name="place">What the reports call the city.</param>
/// <param name="name">What they call the offer.</param>
internal sealed class SetPayout(string place, string name)
{
    [Inject] private IShop _shop = null!;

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
            var reward = Reward.Parse(item.RewardType);
            payout.Source = reward switch { DiceMoveReward => ofDice, BoxReward => ofBoxes, _ => ofMoney };
            if (reward is BoxReward box) box.OpensAtOnce = OpensBoxes;
            payout.Add(reward, item.RewardCount);
        }
        payout.Show(purchase);
    }
}
