using System.Globalization;

namespace Velmora.Engine.Desktop;

/// <summary>How a program shows itself on the desktop.</summary>
public sealed record DesktopOptions
{
    /// <summary>The options that every program with a window understands.</summary>
    public static readonly string[] Names = ["--data", "--size", "--shot", "--after"];

    /// <summary>What they are for, a line each.</summary>
    public const string Help = """
          --data FOLDER     keeps the game in this folder
          --size 540x960    opens a window of this size
          --shot FILE       saves a picture of the window, and ends
          --after SECONDS   when that picture is taken; 5 by default
        """;

    public string Title { get; init; } = "Velmora";

    /// <summary>The name of a sprite that is a drawing; it is looked up when the program has built what it shows.</summary>
    public string? Icon { get; init; }

    /// <summary>In pixels; by default the window opens as it was left, and at first in portrait, as high as fits the desktop.</summary>
    public (int Width, int Height)? Size { get; init; }

    /// <summary>False draws without any screen.</summary>
    public bool Visible { get; init; } = true;

    /// <summary>Saves a picture to this file after <see cref="ShotAfter"/> seconds, and ends.</summary>
    public string? Shot { get; init; }

    public double ShotAfter { get; init; } = 5;

    /// <summary>What the engine is given; drawing and sound are added.</summary>
    public HostOptions Engine { get; init; } = new();

    /// <summary>Reads "--data FOLDER", "--size 540x960", "--shot FILE" and "--after SECONDS".</summary>
    public static DesktopOptions From(Arguments arguments)
    {
        var options = new DesktopOptions { Shot = arguments["--shot"], Engine = new HostOptions { DataFolder = arguments["--data"] } };
        if (arguments["--size"] is { } size) options = options with { Size = ReadSize(size) };
        if (arguments["--after"] is { } after) options = options with { ShotAfter = Number("--after", after) };
        return options;
    }

    private static (int Width, int Height) ReadSize(string text) =>
        text.Split('x') is [var width, var height]
            ? ((int)Number("--size", width), (int)Number("--size", height))
            : throw Arguments.Unreadable("--size", text);

    private static double Number(string name, string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double number) && number > 0 ? number : throw Arguments.Unreadable(name, text);
}
