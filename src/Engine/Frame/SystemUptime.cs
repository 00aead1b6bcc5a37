using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>The machine's monotonic clock that goes on while it sleeps.</summary>
internal static class SystemUptime
{
    /// <summary>The number of that clock where the runtime's own tick count leaves sleep out; Windows counts it.</summary>
    private static readonly int? Clock = OperatingSystem.IsLinux() ? 7 : OperatingSystem.IsMacOS() ? 6 : null;

    [StructLayout(LayoutKind.Sequential)]
    private struct TimeSpec
    {
        public long Seconds, Nanoseconds;
    }

    public static double Read() => Clock is { } clock && ReadClock(clock, out var time) == 0
        ? time.Seconds + time.Nanoseconds / 1e9
        : Environment.TickCount64 / 1000d;

    [DllImport("libc", EntryPoint = "clock_gettime")]
    [DefaultDllImportSearchPaths(DllImportSearchPath.System32)]
    private static extern int ReadClock(int clock, out TimeSpec time);
}
