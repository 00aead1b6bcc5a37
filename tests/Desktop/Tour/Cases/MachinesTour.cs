using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class MachinesTour() : TourCase(typeof(EquipmentWindow))
{
    protected override void Play() => Visit<EquipmentWindow>(nameof(ActivateProductionWindowButton), nameof(ActivateManufactureTabButton));
}
