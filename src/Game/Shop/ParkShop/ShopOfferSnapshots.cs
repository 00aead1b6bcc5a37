namespace Velmora.Game;

/// <summary>What is saved of the park's shop. It keeps no records of single offers.</summary>
public sealed class ShopOfferSnapshots : BaseSnapshots<ShopOfferSnapshot, string>
{
    /// <summary>Cards of each manager that are still for sale.</summary>
    public SerializableDictionary<string, int>? ManagerCardsOffers = [];
}

/// <summary>One offer of the shop.</summary>
public sealed class ShopOfferSnapshot : BaseSnapshot<string>;
