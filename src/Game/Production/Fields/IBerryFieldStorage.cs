namespace Velmora.Game;

/// <summary>The boxes that wait at the fields; each field is a zone.</summary>
public interface IBerryFieldStorage : ITakeStorageBehaviour<BerryTruckView>
{
    int[] GetFieldsWithBoxes() => [.. GetStorageToTakeList().Where(id => ItemsInStorage(id) > 0)];

    /// <summary>Gives a field boxes that no worker has picked, as far as it has room.</summary>
    void AddToStorage(int id, int count);
}
