namespace Velmora.Game;

/// <summary>One bay of the depot or the pit. Its view always shows what it holds.</summary>
public sealed class UnloadZone<TView>(int id, int storageCapacity, TView view) where TView : StorageBase
{
    private int _boxesInStorage;

    public int Id => id;

    public int StorageItemCapacity => storageCapacity;

    public TView View => view;

    public int ItemInStorage
    {
        get => _boxesInStorage;
        set
        {
            _boxesInStorage = value;
            view.SetBoxesCount(value);
        }
    }

    /// <summary>Below 0 when it holds more than it should.</summary>
    public int FreeSpace => storageCapacity - _boxesInStorage;
}
