namespace Velmora.Game;

/// <summary>A sale that pays building material for the workshop; its reward is the amount.</summary>
public sealed class WorkshopMaterialOrder(int productCount, ProductType productType, double reward, ProductType rewardType)
    : ManagerOrder(productCount, productType, reward)
{
    public override OrderType Type => OrderType.ManualSaleForMaterial;

    public ProductType RewardProductType => rewardType;

    /// <summary>1 or 2, as in the names of pictures and in the tables.</summary>
    public int MaterialNumber => NumberOf(rewardType);

    public static int NumberOf(ProductType material) => material == ProductType.BuildMaterial2 ? 2 : 1;

    /// <summary>Half a brick is none.</summary>
    public override void Settle()
    {
        base.Settle();
        Reward = Math.Ceiling(Reward);
    }

    /// <summary>Saves have no field for the material: it lies where other orders keep their coins.</summary>
    public override OrderSnapshot GetSnapshot()
    {
        var snapshot = base.GetSnapshot();
        snapshot.ManagerPointReward = (int)rewardType;
        return snapshot;
    }

    public override string GetRewardString(bool withoutDescription) => Describe(GetRewardStringForNewOrdersBlock(), withoutDescription);

    public override string GetRewardStringForNewOrdersBlock() => $"<sprite=\"buildProduct{MaterialNumber}Icon\" index=0> {(int)Reward}";
}
