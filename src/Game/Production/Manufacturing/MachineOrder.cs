/*
 * Lists the machines as pairs of kind and id, where ids count from 0 within each kind.
 */
namespace Velmora.Game;

/// <summary>The eleven machines, in the order in which a factory grows.</summary>
public static class MachineOrder
{
    /// <summary>
    /// Ids of a kind must rise by one, as PurchaseManufacturerController.TryPurchase sells a
    /// machine only when its id equals the number already owned.
    /// </summary>
    public static IReadOnlyList<(ManufacturingType Type, int Id)> All { get; } =
    [
        (ManufacturingType.Recycling, 0),
        (ManufacturingType.Oven, 0), (ManufacturingType.Oven, 1), (ManufacturingType.Oven, 2),
        (ManufacturingType.Recycling, 1),
        (ManufacturingType.Slicing, 0), (ManufacturingType.Slicing, 1), (ManufacturingType.Slicing, 2),
        (ManufacturingType.Tempering, 0), (ManufacturingType.Tempering, 1), (ManufacturingType.Tempering, 2),
    ];
}
