namespace Velmora.Game;

/// <summary>A sale for money that the warehouse's manager makes by himself.</summary>
public class ManagerOrder(int productCount, ProductType productType, double reward) : BaseOrder(productCount, productType), IManagerOrder
{
    public override OrderType Type => OrderType.ManagerSale;

    public double Reward { get; protected set; } = reward;

    public override void Settle()
    {
        Reward *= DeliveredShare;
        base.Settle();
    }

    public override OrderSnapshot GetSnapshot()
    {
        var snapshot = base.GetSnapshot();
        snapshot.Reward = Reward;
        return snapshot;
    }

    public override string GetRewardString(bool withoutDescription) => Describe(Money.Soft(Reward), withoutDescription);

    public override string GetRewardStringForNewOrdersBlock() => Money.Soft(Reward);

    /// <summary>Without its description the amount begins a line of its own.</summary>
    protected static string Describe(string amount, bool withoutDescription) =>
        LocalizationController.Localize("price.orders.SnO", withoutDescription ? "\n" + amount : amount);
}
