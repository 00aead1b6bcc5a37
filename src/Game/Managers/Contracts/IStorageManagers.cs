namespace Velmora.Game;

/// <summary>Finds the managers of the stores.</summary>
public interface IStorageManagers
{
    IWarehouseStorageManager GetWarehouseManager { get; }

    /// <summary>Those who are unlocked, without the workshop's.</summary>
    IStorageManager[] GetActiveStorageManagers { get; }

    string[] GetAllStorageManagers { get; }
}
