namespace Velmora.Game;

/// <summary>Finds the managers of the stores.</summary>
public interface IStorageManagers
{
    IStorageManager GetWarehouseManager { get; }
}
