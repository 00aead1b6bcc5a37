/*
 * Answers queries about the order loaders with fixed values: no idle or known entities, no need to
 * wake and no loaded products. The waking and sleeping calls change nothing, and lists come back
 * empty, not null.
 */
namespace Velmora.Game;

/// <summary>Carries products from the warehouse to the trucks.</summary>
[Pending]
public sealed class OrderLoaderController : TransportsController, IOrderLoader
{
    public bool HasIdleAndInactiveEntities => false;

    public IEnumerable<TransportViewBase> GetIdleEntities() => [];

    public void AwakeEntities() { }

    public void SendToSleep() { }

    public bool NeedsAwaking(int? entityId = null) => false;

    public void SetCanAwake(bool value) { }

    public bool HasEntity(IWakeable entity) => false;

    public bool AnyLoaderHasProductTypeLoaded(ProductType type) => false;

    public IReadOnlyList<FinishedProduct> InstantRemoveProduct(ProductType type) => [];
}
