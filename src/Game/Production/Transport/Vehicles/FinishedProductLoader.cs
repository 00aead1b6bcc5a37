using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A vehicle that carries products. Its capacity is a weight.</summary>
public sealed class FinishedProductLoader(TransportsController fleet, TransportViewBase view, RoadPath path, int id)
    : TransportController(fleet, view, path, id)
{
    public new BaseProductLoaderView View => (BaseProductLoaderView)base.View;

    public FinishedProductStorage Cargo { get; } = new();

    /// <summary>Pieces, whatever they weigh.</summary>
    public override int CurrentLoad => Cargo.CurrentLoad;

    public float AvailableWeightSpace => Capacity - Cargo.CurrentLoadWeight;

    public ProductType LoadedProductType => Cargo.BottomType;

    /// <summary>Throws everything away.</summary>
    public void FlushStorage()
    {
        Cargo.Take(CurrentLoad);
        View.FlushStorage();
    }

    /// <summary>Clears the lift of pieces that were still being put on it when their kind was given up.</summary>
    public void ClearLeftovers()
    {
        if (CurrentLoad > 0 || View.Products.Count == 0) return;
        Journal.Warning($"LOADER TROUBLESHOOTING: LOADER SHOULD BE EMPTY, BUT CARGO LOAD IS {CurrentLoad}. ITEMS IS {View.Products.Count}");
        View.FlushStorage();
    }

    public override TransportSnapshot GetSnapshot()
    {
        var snapshot = base.GetSnapshot();
        snapshot.FinishedProducts = Cargo.GetArray();
        return snapshot;
    }

    /// <summary>It carries one kind of finished products; anything else in the record is left out.</summary>
    protected override void RestoreLoad(TransportSnapshot saved)
    {
        foreach (var product in saved.FinishedProducts ?? [])
        {
            if (product is { ProductType: >= ProductType.ProductType1 and <= ProductType.ProductType3 } && View.AddProduct(product))
                Cargo.Load(product);
            else Journal.Warning($"{Fleet.Type} {Id} cannot carry a saved piece.");
        }
    }
}
