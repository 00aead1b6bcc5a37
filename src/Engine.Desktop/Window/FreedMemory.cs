using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Velmora.Engine.Desktop;

/// <summary>Graphics drivers free much while the player looks around, and most when a place is left, but Linux' C library keeps it for the next who asks.</summary>
internal static partial class FreedMemory
{
    /// <summary>Seconds after which enough has gathered to be given back.</summary>
    private const double Rest = 60;

    private static readonly Stopwatch SinceGivenBack = Stopwatch.StartNew();

    /// <summary>Gives it back to the system once in a while, on another thread; called in every frame.</summary>
    public static void Tidy(bool now)
    {
        if (!now && SinceGivenBack.Elapsed.TotalSeconds < Rest) return;
        SinceGivenBack.Restart();
        _ = Task.Run(GiveBack);
    }

    private static void GiveBack()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = Trim(0);
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, which keeps less.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);
}
