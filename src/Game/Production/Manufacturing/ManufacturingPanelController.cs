/*
 * Hands out the injected controllers of the four machine kinds, either directly through properties
 * or by lookup from a machine kind or a product type.
 */
namespace Velmora.Game;

/// <summary>Shows machines and their upgrades.</summary>
[Pending]
public sealed class ManufacturingPanelController :
    ControllerBase, IManufacturingPanel, IManufacturingWindow, ITutorialControlled, IGetManufacturer
{
    [Inject] private ISyrupTanksController _recycler = null!;
    [Inject] private IOven _oven = null!;
    [Inject] private IPanelSlicing _slicing = null!;
    [Inject] private IPanelBurning _burning = null!;

    public ISyrupTanksController Recycler => _recycler;

    public IOven Oven => _oven;

    public IPanelSlicing Slicer => _slicing;

    public IPanelBurning Tempering => _burning;

    /// <summary>
    /// Tempering falls under the discard arm, so a new kind without an arm of its own would get the
    /// tempering controller too.
    /// </summary>
    public IPurchaseManufacturer GetManufactureController(ManufacturingType type) => type switch
    {
        ManufacturingType.Recycling => _recycler,
        ManufacturingType.Oven => _oven,
        ManufacturingType.Slicing => _slicing,
        _ => _burning,
    };

    /// <summary>
    /// Unlike the lookup by machine kind, this one gives null for a product type without an arm, so
    /// callers must check the result.
    /// </summary>
    public IPurchaseManufacturer? GetManufactureController(ProductType type) => type switch
    {
        ProductType.ProductType1 => _oven,
        ProductType.ProductType2 => _slicing,
        ProductType.ProductType3 => _burning,
        _ => null,
    };

    public void UpdateAll() { }

    public void UpdateInfoView(ManufacturingType type, int id) { }

    public void EnableView(int id, ManufacturingType type) { }
}
