using System.Runtime.InteropServices;

namespace Velmora.Engine.Desktop;

/// <summary>Graphics drivers free much when a place is left, but Linux' C library keeps it for the next who asks.</summary>
internal static partial class FreedMemory
{
    /// <summary>Gives it back to the system; from any thread.</summary>
    public static void GiveBack()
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
