namespace Velmora.Game;

/// <summary>Carries boxes or capsules, which are all alike, from the fullest store of one kind to the emptiest of another.</summary>
public abstract class StoreLoaderStateMachine<TView>(
    TransportController loader, bool isTruck, ITakeStorageBehaviour<TView> storageOut, IAddStorageBehaviour<TView> storageIn)
    : BaseLoaderStateMachine(loader, isTruck) where TView : TransportViewBase
{
    private readonly TView _view = (TView)loader.View;

    public override int CargoToTake => Math.Min(Vehicle.AvailableSpace, storageOut.ItemsInStorage(Destination));

    public override int CargoToAdd => Math.Min(Vehicle.CurrentLoad, storageIn.GetStorageAvailableSpace(Destination));

    protected override IReadOnlyList<int> StoragesOut => storageOut.GetStorageToTakeList();

    protected override IReadOnlyList<int> StoragesIn => storageIn.GetStorageToAddList();

    public override void Take(int count, Action onCompleted) =>
        storageOut.TakeFromStorage(count, Destination, _view, onCompleted, () => Vehicle.CurrentLoad++);

    public override void Add(int count, Action onCompleted) => storageIn.AddToStorage(count, Destination, _view, onCompleted, OnUnload);

    /// <summary>The store now counts one of them as its own.</summary>
    protected virtual void OnUnload() => Vehicle.CurrentLoad--;

    protected override float? RankToTake(int storage) => AtLeastOne(storageOut.ItemsInStorage(storage));

    protected override float? RankToAdd(int storage) => AtLeastOne(storageIn.GetStorageAvailableSpace(storage));

    private static float? AtLeastOne(int count) => count >= 1 ? count : null;
}
