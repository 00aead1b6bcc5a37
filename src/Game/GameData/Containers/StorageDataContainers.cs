/*
 * Holds the storage and loader tables and gives fixed storages a property, so that callers need no
 * string keys.
 */
namespace Velmora.Game;

/// <summary>The data of depot and pit.</summary>
public sealed class StorageDataContainers : IPartialGameDataContainer
{
    public readonly StringKeyArray<StorageBasicData> Storages = new([]);
    public readonly StringKeyArray<LoadersData> LoadersData = new([]);

    public StorageBasicData BerryFieldStorage => Storages["BerryFieldStorage"];

    /// <summary>
    /// The key differs from the property's name; the field storage has a row of its own.
    /// </summary>
    public StorageBasicData BoxDepotStorage => Storages["BerryStorage"];

    public StorageBasicData SyrupStorage => Storages["SyrupStorage"];

    public StorageBasicData BasicStorage => Storages["BasicStorage"];
}
