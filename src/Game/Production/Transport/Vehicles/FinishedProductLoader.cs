using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A vehicle that carries products. Its capacity is a weight.</summary>
public sealed class FinishedProductLoader : TransportController
{
    public FinishedProductLoader(TransportsController fleet, TransportViewBase view, RoadPath path, int id, TransportSnapshot? snapshot)
        : base(fleet, view, path, id, snapshot)
    {
        foreach (var product in snapshot?.FinishedProducts ?? [])
        {
            if (product is null) continue;
            Cargo.Load(product);
            View.AddProduct(product);
        }
    }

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

    /// <summary>What was given up while it was on its way to the vehicle arrives there all the same.</summary>
    public void ClearLeftovers()
    {
        if (CurrentLoad > 0 || View.Products.Count == 0) return;
        Journal.Error($"LOADER TROUBLESHOOTING: LOADER SHOULD BE EMPTY, BUT CARGO LOAD IS {CurrentLoad}. ITEMS IS {View.Products.Count}");
        View.FlushStorage();
    }

    public override TransportSnapshot GetSnapshot()
    {
        var snapshot = base.GetSnapshot();
        snapshot.FinishedProducts = Cargo.GetArray();
        return snapshot;
    }
}
