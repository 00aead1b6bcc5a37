/*
 * Extends the shared stage controller with the oven's intake, which offers no storage to fill: the
 * list is empty and the free space is 0 for every id.
 */
namespace Velmora.Game;

/// <summary>Makes panels of syrup.</summary>
[Pending]
public sealed class OvenController : ProductManufacturerController, IOven, ITutorialControlled
{
    public IReadOnlyList<int> GetStorageToAddList() => [];

    public int GetStorageAvailableSpace(int id) => 0;

    public void AddToStorage(int count, int id, OvenLoaderView? transportView, Action? unloadCallBack, Action? onEachUnload) { }
}
