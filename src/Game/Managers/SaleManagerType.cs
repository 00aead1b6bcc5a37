namespace Velmora.Game;

/// <summary>What a manager of sales improves.</summary>
public enum SaleManagerType
{
    Coins,
    Time,
    Product,
    Income,
    Sale,
}
