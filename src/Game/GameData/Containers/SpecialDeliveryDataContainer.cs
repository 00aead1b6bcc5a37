namespace Velmora.Game;

/// <summary>The data of deliveries.</summary>
public sealed class SpecialDeliveryDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<SpecialDeliveryData> Data = new([]);
    public readonly SpecialDeliveryPoolData[] PoolData = [];
    public readonly StringKeyArray<ShopOfferData> Offers = new([]);
}
