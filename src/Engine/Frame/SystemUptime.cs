using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>The machine's monotonic clock that goes on while it sleeps.</summary>
internal static partial class SystemUptime
{
    private const int LinuxBootTime = 7;

    [StructLayout(LayoutKind.Sequential)]
    private struct TimeSpec
    {
        public long Seconds, Nanoseconds;
    }

    public static double Read()
    {
        // The runtime's own tick count leaves sleep out on Linux and includes it elsewhere.
        if (OperatingSystem.IsLinux() && ReadClock(LinuxBootTime, out var time) == 0) return time.Seconds + time.Nanoseconds / 1e9;
        return Environment.TickCount64 / 1000d;
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    [DefaultDllImportSearchPaths(DllImportSearchPath.System32)]
    private static extern int ReadClock(int clock, out TimeSpec time);
}
