/*
 * Answers for the workshop's loaders that none is idle, loaded or in need of waking, and leaves
 * the rest to TransportsController.
 */
namespace Velmora.Game;

/// <summary>Carries products from the warehouse to the workshop's trucks.</summary>
[Pending]
public sealed class WorkshopLoaderController : TransportsController, IWorkshopLoader
{
    public bool HasIdleAndInactiveEntities => false;

    /// <summary>
    /// Being empty, it makes ShowNext return false, and the tap goes on to the next fleet.
    /// </summary>
    public IEnumerable<TransportViewBase> GetIdleEntities() => [];

    public void AwakeEntities() { }

    public void SendToSleep() { }

    public bool NeedsAwaking(int? entityId = null) => false;

    public void SetCanAwake(bool value) { }

    public bool HasEntity(IWakeable entity) => false;

    public bool AnyLoaderHasProductTypeLoaded(ProductType type) => false;

    public IReadOnlyList<FinishedProduct> InstantRemoveProduct(ProductType type) => [];
}
