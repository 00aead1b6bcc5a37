/*
 * Gives the fleets simple machines whose stock a test sets and reads directly. Outputs hold
 * finished products and Machines the bought ones, both by the same number from 0 to 2, while what
 * is brought in is left to the base class Store. When a ManufacturingLoaderView takes products,
 * the number comes from the list toTake, which must not be null, and not from count.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>Three machines of one kind: capsules are brought to them, products wait there.</summary>
internal abstract class Stage(ProductType product) : Store<OvenLoaderView, ManufacturingLoaderView>(100, 0, 0, 0), IManufacturingLineBehaviour
{
    public FinishedProductStorage[] Outputs { get; } = [new(), new(), new()];

    /// <summary>Those that are bought.</summary>
    public IProductManufacturer?[] Machines { get; } = new IProductManufacturer?[3];

    public ProductType ProductType => product;

    /// <summary>
    /// The same for all three stages; they differ in their ProductType and in the interface they
    /// carry.
    /// </summary>
    public ManufacturingType ManufacturingType => ManufacturingType.Oven;

    public int TotalFinishedInStorage => Outputs.Sum(static output => output.CurrentLoad);

    /// <summary>
    /// Null means that this machine is not bought, as it is for all of them until a test sets one.
    /// </summary>
    public IProductManufacturer? Manufacturer(int id) => Machines[id];

    public IFinishedProductStorage? GetFinishedProductStorage(int id) => Outputs[id];

    /// <summary>
    /// Gives the weight, whereas ItemsInStorage gives the number of products.
    /// </summary>
    public float GetFinishedProductStorageLoad(int id) => Outputs[id].CurrentLoadWeight;

    /// <summary>
    /// Implemented explicitly, so it answers only callers that use the interface for this loader
    /// view.
    /// </summary>
    int ITakeStorageBehaviour<ManufacturingLoaderView>.ItemsInStorage(int id) => Outputs[id].CurrentLoad;

    /// <summary>The loader has taken the products already; here they only change their place.</summary>
    void ITakeStorageBehaviour<ManufacturingLoaderView>.TakeFromStorage(
        int count, int id, ManufacturingLoaderView? loaderView, Action? loadCallBack,
        Action? onEach, bool instant, IReadOnlyList<FinishedProduct>? toTake) =>
        TakeFromStorage(toTake!.Count, id, loaderView, loadCallBack, onEach);

    public Pose? GetProductViewToTake(int id) => null;

    /// <summary>
    /// Nothing can be bought or upgraded through these members; a test places a machine in Machines
    /// instead.
    /// </summary>
    public bool CanBePurchased(int id) => false;

    public double PurchasePrice(int id) => 0;

    public void PurchaseManufacturer(int id, bool isFromEquipmentWindow) { }

    public void UpgradeManufacturer(int id) { }

    public void UpgradeManufacturerOptimization(int id) { }

    public void CheatUpgrade(int id, int level) { }

    public void CenterCameraOnManufacturer(int id) { }
}

internal sealed class Ovens() : Stage(ProductType.ProductType1), IOven;

internal sealed class Slicers() : Stage(ProductType.ProductType2), IPanelSlicing;

internal sealed class Temperers() : Stage(ProductType.ProductType3), IPanelBurning;
