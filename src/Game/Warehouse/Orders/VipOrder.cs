namespace Velmora.Game;

/// <summary>A sale that pays a lootbox of its city.</summary>
public sealed class VipOrder(int productCount, ProductType productType, CityEventType eventType) : ManagerOrder(productCount, productType, 0)
{
    public override OrderType Type => OrderType.ManualSaleVip;

    /// <summary>The sheet of inline pictures that holds the lootbox.</summary>
    public string LootboxSheet => eventType == CityEventType.None ? "Lootbox" : $"Lootbox.{eventType}";

    public override string GetRewardString(bool withoutDescription) =>
        withoutDescription ? "" : Describe($"<size=40><sprite=\"{LootboxSheet}\" index=0></size>", withoutDescription);
}
