namespace Velmora.Game;

/// <summary>The loader that tips capsules into the pit.</summary>
public sealed class TankToPitLoaderView : TransportViewBase
{
    public override TransportType Type => TransportType.TankToPitTransport;

    /// <summary>One capsule more.</summary>
    public void Load() { }

    /// <summary>Drops all capsules; calls back when the last has fallen.</summary>
    public void Unload(Action callback) { }
}
