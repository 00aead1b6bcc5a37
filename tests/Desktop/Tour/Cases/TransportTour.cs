using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class TransportTour() : TourCase(typeof(TransportingWindow))
{
    protected override void Play() => Visit<TransportingWindow>(nameof(ActivateProductionWindowButton), nameof(ActivateTransportTabButton));
}
