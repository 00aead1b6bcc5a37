namespace Velmora.Game;

/// <summary>The tanks as buildings with levels.</summary>
public interface ISyrupTanksController : IPurchaseManufacturer
{
    /// <summary>Null until it is bought.</summary>
    IProductManufacturer? GetSyrupTank(int id) => Manufacturer(id);
}
