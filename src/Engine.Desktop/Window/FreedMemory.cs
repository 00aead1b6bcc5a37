using System.Runtime.InteropServices;

namespace Velmora.Engine.Desktop;

/// <summary>Graphics drivers free much while the view moves and when a place is left, but Linux' C library keeps it for the next who asks.</summary>
internal static partial class FreedMemory
{
    /// <summary>The library's number for "larger blocks have pages of their own".</summary>
    private const int OwnPagesFrom = -3;

    /// <summary>
    /// Bytes. What comes and goes in every frame must be smaller, or be kept: new pages would take longer than drawing.
    /// </summary>
    private const int LargeBlock = 1024 * 1024;

    /// <summary>The library's number for "so much may lie free at the end".</summary>
    private const int KeptAtEnd = -1;

    /// <summary>Bytes: enough for what a moving view frees and needs again at once.</summary>
    private const int Reserve = 16 * 1024 * 1024;

    /// <summary>From now on large blocks go back to the system as soon as they are free, which the library by itself does ever more seldom.</summary>
    public static void KeepNoLargeBlocks()
    {
        Try(static () => SetOption(OwnPagesFrom, LargeBlock));
        Try(static () => SetOption(KeptAtEnd, Reserve));
    }

    /// <summary>Gives all of it back to the system; from any thread.</summary>
    public static void GiveBack() => Try(static () => Trim(0));

    private static void Try(Func<int> call)
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            call();
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, which keeps less.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
