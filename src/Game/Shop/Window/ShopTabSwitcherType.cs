namespace Velmora.Game;

/// <summary>The tabs of the shop, from left to right.</summary>
public enum ShopTabSwitcherType
{
    FactoryOffers,
    ParkOffers,
    Lootboxes,
    Others,
    Park,
}
