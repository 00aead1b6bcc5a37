using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Gives every offer of the gallery a price in real money, and sells nothing.</summary>
internal sealed class SampleSeller : IOfferSeller
{
    private static readonly Dictionary<string, float> Prices = new()
    {
        [VipClubOfferFamily.OfferId] = 9.99f, [PigBankController.OfferId] = 2.99f,
        ["Hard2"] = .99f, ["Hard3"] = 2.99f, ["Hard5"] = 9.99f, ["Hard6"] = 19.99f, ["Hard7"] = 49.99f,
    };

    public string GetPriceText(string offerId) => offerId.Length == 0 ? "" : ShopController.PriceTextOf(Prices.GetValueOrDefault(offerId, 4.99f));

    public void OnProductPurchase(string id, string? orderName, string? orderId, bool restore) { }
}
