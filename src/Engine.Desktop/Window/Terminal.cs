using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop;

/// <summary>The terminal that the program was started from, which shows what no window of the program does.</summary>
public static unsafe partial class Terminal
{
    private const uint OfTheStarter = uint.MaxValue;

    /// <summary>
    /// On Windows a program with windows gets no terminal of its own, so that none stands beside the game; but it can share its starter's.
    /// Answers whether it does so now.
    /// </summary>
    public static bool Share() => OperatingSystem.IsWindows() && AttachConsole(OfTheStarter);

    /// <summary>Gives up a shared one: closing it would end the program.</summary>
    internal static void Leave() => FreeConsole();

    internal static void Tell(string message)
    {
        try
        {
            Console.Error.WriteLine(message);
        }
        catch (IOException)
        {
            // It is gone, and the game goes on.
        }
    }

    /// <summary>Runs a whole program, and answers its exit code. What keeps it from starting is told in one sentence.</summary>
    public static int Run(Func<int> program)
    {
        try
        {
            return program();
        }
        catch (Exception reason) when (reason is StartException or IOException or InvalidDataException or UnauthorizedAccessException)
        {
            TellBeforeEnd(reason.Message);
            return 1;
        }
    }

    /// <summary>The last words of a program that does not start: in a box of their own where there is no terminal.</summary>
    private static void TellBeforeEnd(string message)
    {
        Tell(message);
        if (Console.OpenStandardError() == Stream.Null) SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Velmora", message, null);
    }

    [LibraryImport("kernel32.dll")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(uint process);

    [LibraryImport("kernel32.dll")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool FreeConsole();
}
