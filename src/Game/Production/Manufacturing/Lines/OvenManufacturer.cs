namespace Velmora.Game;

/// <summary>Bakes one capsule into one panel.</summary>
public sealed class OvenManufacturer : Manufacturer
{
    private readonly OvenManufacturerView _view;
    private readonly int _capacity;

    /// <summary>Capsules that have left their loader. The oven uses them when the whole delivery is over, but saves them from now on.</summary>
    private int _arriving;

    public OvenManufacturer(MachineSetup setup, OvenManufacturerView view) : base(setup, view)
    {
        _view = view;
        _capacity = setup.Data.RawMaterialStorageCapacity;
    }

    /// <summary>How many capsules it can use.</summary>
    public int Capsules { get; private set; }

    public int RoomForCapsules => Math.Max(0, _capacity - Capsules - _arriving);

    public void ReceiveCapsule()
    {
        _arriving++;
        _view.AddToStorageCapsule();
    }

    /// <summary>So many of the capsules that it has received are ready for use.</summary>
    public void EndDelivery(int count)
    {
        _arriving -= count;
        Capsules += count;
    }

    public override void Tick()
    {
        if (CurrentState == MachineState.UnloadingState) Unload();
        else base.Tick();
    }

    public override ManufacturerSnapshot GetSnapshot()
    {
        var snapshot = base.GetSnapshot();
        snapshot.CapsulesStored = Capsules + _arriving;
        return snapshot;
    }

    public override void Restore(ManufacturerSnapshot snapshot)
    {
        base.Restore(snapshot);
        Capsules = snapshot.CapsulesStored;
        for (int i = 0; i < Capsules; i++) _view.AddToStorageCapsule();
    }

    protected override bool HasRawMaterial => Capsules > 0;

    protected override void TakeIn(Action onLoaded)
    {
        Capsules--;
        _view.Take();
        onLoaded();
    }

    protected override void FinishWork()
    {
        Earn(Income);
        CurrentState = MachineState.UnloadingState;
        Unload();
    }

    private void Unload()
    {
        if (!HasRoom) return;
        Deliver();
        Rest();
    }
}
