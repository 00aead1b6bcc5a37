namespace Velmora.Game;

/// <summary>A sale that pays a lootbox of its city.</summary>
public sealed class VipOrder(int productCount, ProductType productType, CityEventType eventType) : ManagerOrder(productCount, productType, 0)
{
    public override OrderType Type => OrderType.ManualSaleVip;

    public string LootboxID => eventType == CityEventType.None ? OrderRewards.VipLootbox : OrderRewards.VipLootbox + eventType;

    private string Lootbox => eventType == CityEventType.None ? "<sprite=\"Lootbox\" index=0>" : $"<sprite=\"Lootbox.{eventType}\" index=0>";

    public override string GetRewardString(bool withoutDescription) => withoutDescription ? "" : Describe(Lootbox, withoutDescription);

    public override string GetRewardStringForNewOrdersBlock() => $"{Lootbox} ×1";
}
