namespace Velmora.Game;

/// <summary>Buys and upgrades machines.</summary>
public interface IPurchaseManufacturer
{
    /// <summary>The machine of a production line; null until it is bought.</summary>
    IProductManufacturer? Manufacturer(int id);
}
