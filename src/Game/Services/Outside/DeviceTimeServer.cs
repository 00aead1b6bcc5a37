using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Stands in for the time servers: it knows the right time, and that is the device's.</summary>
internal sealed record DeviceTimeServer() : TimeServer("device")
{
    public override Task<DateTime?> Ask(int milliseconds, CancellationToken stop) => Task.FromResult<DateTime?>(Clock.DeviceTime);
}
