namespace Velmora.Game;

/// <summary>A machine whose crane fetches the top product from the stack of the machine before it.</summary>
public abstract class CraneFedManufacturer : Manufacturer
{
    private readonly IManufacturingLineBehaviour _source;
    private readonly CraneFedManufacturerView _view;

    protected CraneFedManufacturer(MachineSetup setup, CraneFedManufacturerView view, IManufacturingLineBehaviour source) : base(setup, view)
    {
        _view = view;
        _source = source;
    }

    protected override bool HasRawMaterial => _source.ItemsInStorage(Id) > 0;

    /// <summary>The product belongs to this machine from now on; its picture follows when the crane grabs it.</summary>
    protected sealed override void TakeIn(Action onLoaded)
    {
        var product = _source.GetFinishedProductStorage(Id)!.Take()!;
        OnTaken(product);
        _view.TakeProduct(_source.GetProductViewToTake(Id),
            () => _source.TakeFromStorage(1, Id, null, null, null, instant: true, [product]), onLoaded);
    }

    protected virtual void OnTaken(FinishedProduct product) { }
}
