using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class ManagersTour() : TourCase(typeof(ManagersWindow))
{
    protected override void Play() => Visit<ManagersWindow>(nameof(ActivateManagersWindowButton));
}
