namespace Velmora.Game;

/// <summary>One offer of the shop: what it grants and what it costs.</summary>
public sealed class ShopOfferData : IGDDDataTypeString
{
    public string ItemID = "";
    public int Amount;
    public PurchaseAmountType AmountType;

    /// <summary>"Hard", "Park", "FreeTime", "ADS" or "Real".</summary>
    public string PriceType = "";

    /// <summary>For lootboxes and dice against adverts: minutes until the next one.</summary>
    public float Price;
    public string AndroidProductID = "", IOSProductID = "";
    public bool PurchasedOnce;

    /// <summary>What a real-money offer shows as its price; the shop sets it.</summary>
    public string PriceText = "";

    public string ID => ItemID;

    public string ShopID => AndroidProductID;
}
