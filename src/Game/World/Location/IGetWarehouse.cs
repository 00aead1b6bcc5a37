namespace Velmora.Game;

/// <summary>Finds the warehouse.</summary>
public interface IGetWarehouse
{
    WarehouseView GetWarehouseView();
}
