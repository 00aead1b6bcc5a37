namespace Velmora.Engine.Desktop.Tests;

public class SoundDeviceTests
{
    /// <summary>Where there is a device, it asks for its sound itself.</summary>
    [Fact]
    public void Without_a_device_a_sleep_of_the_machine_is_not_made_up_for()
    {
        using var device = new SoundDevice();
        long before = GC.GetAllocatedBytesForCurrentThread();
        device.Advance(TimeSpan.FromDays(1).TotalSeconds);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1 << 20);
    }
}
