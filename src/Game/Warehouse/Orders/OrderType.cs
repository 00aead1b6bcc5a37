namespace Velmora.Game;

/// <summary>The kinds of orders.</summary>
public enum OrderType
{
    None,
    ManualSale,
    Workshop,
    ManagerSale,
    ManualSaleVip,
    Blueprint,
    ManualSaleForMaterial,
}
