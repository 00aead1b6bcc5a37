/*
 * Adds to the shared stage controller a table of tempering times, handed to each new machine, and
 * a report once the last line's machine is fully upgraded.
 */
namespace Velmora.Game;

/// <summary>The machines that temper slices.</summary>
public sealed class PanelTemperingController() : ProductManufacturerController<PanelTemperingManufacturer>(MachineKind.Temperer), IPanelBurning
{
    private TimeTempering[] _timeTempering = [];

    public override void AcquireGameData(IPartialGameDataContainer container)
    {
        base.AcquireGameData(container);
        // Must be set before Init builds the saved machines: with an empty table, PlainSeconds
        // would throw, as it clamps between 1 and 0.
        _timeTempering = ((BuildingsDataContainer)container).TimeTempering;
    }

    protected override ManufacturerView ViewOf(int id) => _getManufacturerView.GetTemperingManufacturerView(id);

    protected override PanelTemperingManufacturer CreateManufacturer(MachineSetup setup) =>
        new(setup, _getManufacturerView.GetTemperingManufacturerView(setup.Id), _timeTempering);

    protected override void OnGrown(ProductManufacturer machine)
    {
        if (machine is { Id: MachinePlan.LastLine, IsMaxUpgradeLevel: true, IsMaxOptimizationLevel: true }) _analytics.OnTemperingMaxLevel();
    }
}
