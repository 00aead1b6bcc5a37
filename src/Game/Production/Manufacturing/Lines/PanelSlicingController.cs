/*
 * Supplies the shared stage controller with the slicers' views and builds each slicer on its own
 * view; ticking, storage and saving run in the base class.
 */
namespace Velmora.Game;

/// <summary>The machines that cut panels.</summary>
public sealed class PanelSlicingController() : ProductManufacturerController<PanelSlicingManufacturer>(MachineKind.Slicer), IPanelSlicing
{
    protected override ManufacturerView ViewOf(int id) => _getManufacturerView.GetSlicingManufacturerView(id);

    protected override PanelSlicingManufacturer CreateManufacturer(MachineSetup setup) =>
        new(setup, _getManufacturerView.GetSlicingManufacturerView(setup.Id));
}
