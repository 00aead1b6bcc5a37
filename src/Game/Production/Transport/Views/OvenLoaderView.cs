namespace Velmora.Game;

/// <summary>The loader that brings capsules to the ovens.</summary>
public sealed class OvenLoaderView : BaseLoaderView
{
    public override TransportType Type => TransportType.PitToOvenTransport;
}
