using Velmora.Engine;

namespace Velmora.Desktop;

/// <summary>The device's clock as the game reads it, with the system's timers.</summary>
internal sealed class DeviceClock : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => new(Clock.DeviceTime.Ticks, TimeSpan.Zero);
}
