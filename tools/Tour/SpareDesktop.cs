using System.Buffers.Binary;
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Velmora.Tour;

/// <summary>A desktop off the screen, with a window manager, a mouse, a keyboard and a loudspeaker of its own.</summary>
public sealed class SpareDesktop : IDisposable
{
    private const int Width = 1940, Height = 1120;

    private static readonly string[] Programs = ["Xvfb", "openbox", "xdotool"];

    private static readonly (string, string)[] Card = [("force_gl_renderer", "Some Card"), ("MESA_DEBUG", "silent")];

    private readonly string _folder = Directory.CreateTempSubdirectory("velmora-desktop-").FullName;
    private readonly Process _screen, _manager;
    private readonly string _display = "";
    private readonly bool _hasCard;

    /// <param name="hasCard">Mesa names its software renderer otherwise, so that the game draws as it does with a graphics card.</param>
    public SpareDesktop(bool hasCard = false)
    {
        _hasCard = hasCard;
        _screen = Start("Xvfb", "-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24", "-fbdir", _folder, "-nolisten", "tcp", "-noreset");
        Whole = new Box(Vector2.Zero, new Vector2(Width, Height));
        _display = $":{_screen.StandardOutput.ReadLine()}";
        // The first key gives a screen another keyboard, and a window manager misses what is pressed while it gets used to that.
        Do("key Shift_L");
        _manager = Start("openbox");
    }

    /// <summary>What this system lacks for one; empty when it has everything.</summary>
    public static string Missing => string.Join(", ", Programs.Where(program =>
        !(Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator).Any(place => File.Exists(Path.Combine(place, program)))));

    public Box Whole { get; }

    /// <summary>A picture of what reaches beyond the desktop would repeat its left edge at the right.</summary>
    public void MakeSureOfRoomFor(Vector2 window)
    {
        if (Vector2.Min(window, Whole.Size) != window) throw new TourException($"A desktop of {Whole.Size} has no room for a window of {window}");
    }

    /// <summary>What a program must find in its environment to be seen and heard here.</summary>
    public (string, string)[] Settings =>
    [
        ("DISPLAY", _display), ("SDL_VIDEO_DRIVER", "x11"), ("SDL_AUDIO_DRIVER", "disk"),
        ("SDL_AUDIO_DISK_OUTPUT_FILE", SoundFile), ("SDL_LOGGING", "audio=quiet"),
        .. _hasCard ? Card : [],
    ];

    /// <summary>All that the last program has played.</summary>
    public string SoundFile => Path.Combine(_folder, "sound");

    /// <summary>Does something with mouse, keyboard or windows, in the words of xdotool, and tells its answer.</summary>
    public string Do(string words) => Do(words.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    public string Do(string[] words)
    {
        using var tool = Start("xdotool", words);
        tool.WaitForExit();
        if (tool.ExitCode != 0) throw new TourException($"xdotool {string.Join(' ', words)}: {tool.StandardError.ReadToEnd()}");
        return tool.StandardOutput.ReadToEnd();
    }

    public Vector2 FindMouse(string after) => Do($"{after} getmouselocation").Split(' ', ':') is ["x", var x, "y", var y, ..]
        ? new Vector2(int.Parse(x, CultureInfo.InvariantCulture), int.Parse(y, CultureInfo.InvariantCulture))
        : throw new InvalidOperationException("The desktop has no mouse.");

    public Shot Shoot(Box part)
    {
        // The X server keeps its screen in a file: a head of big-endian numbers, a table of colours, and the pixels.
        const int HeadSize = 0, LineSize = 12, Colours = 19, ColourSize = 12;
        byte[] screen = File.ReadAllBytes(Path.Combine(_folder, "Xvfb_screen0"));
        int Number(int place) => BinaryPrimitives.ReadInt32BigEndian(screen.AsSpan(place * sizeof(int)));
        var all = MemoryMarshal.Cast<byte, int>(screen.AsSpan(Number(HeadSize) + Number(Colours) * ColourSize));
        var (left, top, width, height) = ((int)part.Low.X, (int)part.Low.Y, (int)part.Size.X, (int)part.Size.Y);
        int[] pixels = new int[width * height];
        for (int row = 0; row < height; row++)
            all.Slice((top + row) * Number(LineSize) / sizeof(int) + left, width).CopyTo(pixels.AsSpan(row * width));
        return new Shot(width, height, pixels);
    }

    public void Dispose()
    {
        foreach (var program in (Process[])[_manager, _screen])
        {
            program.Kill();
            program.WaitForExit();
            program.Dispose();
        }
        Directory.Delete(_folder, true);
    }

    private Process Start(string program, params string[] words)
    {
        var start = new ProcessStartInfo(program, words) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["DISPLAY"] = _display;
        return Process.Start(start)!;
    }
}
