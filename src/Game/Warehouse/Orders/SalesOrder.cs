namespace Velmora.Game;

/// <summary>A sale that the player chooses, for money and coins for managers.</summary>
public sealed class SalesOrder(int productCount, ProductType productType, double reward, int managerPointsReward, bool isGoodDeal)
    : ManagerOrder(productCount, productType, reward), ISalesOrder
{
    public override OrderType Type => OrderType.ManualSale;

    public int ManagerPointReward { get; private set; } = managerPointsReward;

    public bool IsGoodDeal => isGoodDeal;

    public void DoubleReward()
    {
        Reward *= 2;
        ManagerPointReward *= 2;
    }

    public override void Settle()
    {
        ManagerPointReward = (int)Math.Ceiling(ManagerPointReward * DeliveredShare);
        base.Settle();
    }

    public override OrderSnapshot GetSnapshot()
    {
        var snapshot = base.GetSnapshot();
        snapshot.ManagerPointReward = ManagerPointReward;
        snapshot.IsGoodDeal = IsGoodDeal;
        return snapshot;
    }

    public override string GetRewardString(bool withoutDescription)
    {
        string coins = Money.ManagerCoins(ManagerPointReward);
        if (!withoutDescription) coins = LocalizationController.Localize("price.managers.SnO", coins);
        return $"{base.GetRewardString(withoutDescription)}\n{coins}";
    }

    public override string GetRewardStringForNewOrdersBlock() => $"{Money.Soft(Reward)}\n{Money.ManagerCoins(ManagerPointReward)}";
}
