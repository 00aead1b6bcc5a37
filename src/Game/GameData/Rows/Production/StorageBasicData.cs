namespace Velmora.Game;

/// <summary>How much one kind of store holds.</summary>
public sealed class StorageBasicData : IGDDDataTypeString
{
    public string IdStorage = "";
    public int MaxCapacity, StoragesCount;

    public string ID => IdStorage;
}
