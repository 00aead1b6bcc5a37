using System.Buffers.Binary;
using System.Diagnostics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Velmora.Desktop.Tests;

/// <summary>A desktop that nobody sees, with a window manager, a mouse and a keyboard of its own.</summary>
internal sealed class SpareDesktop : IDisposable
{
    private static readonly string[] Programs = ["Xvfb", "openbox", "xdotool"];

    private readonly string folder = Directory.CreateTempSubdirectory("velmora-desktop-").FullName;
    private readonly Process screen, manager;

    public SpareDesktop(int width, int height)
    {
        screen = Start("Xvfb", "-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-fbdir", folder, "-nolisten", "tcp");
        Name = $":{screen.StandardOutput.ReadLine()}";
        manager = Start("openbox");
    }

    /// <summary>What this system lacks for one; empty when it has everything.</summary>
    public static string Missing => string.Join(", ", Programs.Where(program =>
        !(Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator).Any(place => File.Exists(Path.Combine(place, program)))));

    /// <summary>As programs find it in DISPLAY.</summary>
    public string Name { get; } = "";

    /// <summary>Does something with mouse, keyboard or windows, in the words of xdotool.</summary>
    public void Do(string words)
    {
        using var tool = Start("xdotool", words.Split(' '));
        tool.WaitForExit();
        Assert.True(tool.ExitCode == 0, $"xdotool {words}: {tool.StandardError.ReadToEnd()}");
    }

    /// <summary>Saves what the screen shows, and tells how much of it is of one colour.</summary>
    public double SavePicture(string file)
    {
        // The X server keeps its screen in a file: a head of big-endian numbers, a table of colours, and the pixels.
        const int HeadSize = 0, Width = 4, Height = 5, LineSize = 12, Colours = 19, ColourSize = 12;
        byte[] screen = File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0"));
        int Number(int place) => BinaryPrimitives.ReadInt32BigEndian(screen.AsSpan(place * sizeof(int)));
        var size = new SKImageInfo(Number(Width), Number(Height), SKColorType.Bgra8888, SKAlphaType.Opaque);
        var pixels = screen.AsSpan(Number(HeadSize) + Number(Colours) * ColourSize, Number(LineSize) * size.Height);

        using var picture = SKImage.FromPixelCopy(size, pixels, Number(LineSize));
        using var packed = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, packed.Span);
        int[] colours = MemoryMarshal.Cast<byte, int>(pixels).ToArray();
        return colours.CountBy(colour => colour).Max(same => same.Value) / (double)colours.Length;
    }

    public void Dispose()
    {
        foreach (var program in (Process[])[manager, screen])
        {
            program.Kill();
            program.WaitForExit();
            program.Dispose();
        }
        Directory.Delete(folder, true);
    }

    private Process Start(string program, params string[] words)
    {
        var start = new ProcessStartInfo(program, words) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["DISPLAY"] = Name;
        return Process.Start(start)!;
    }
}
