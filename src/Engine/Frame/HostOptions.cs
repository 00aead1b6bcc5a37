namespace Velmora.Engine;

/// <summary>What the engine is given from outside; everything left out works without a window, a sound device or a disk.</summary>
public sealed record HostOptions
{
    /// <summary>Where preferences and all other written files go.</summary>
    public string? DataFolder { get; init; }

    /// <summary>What came with the game and is only read: fonts, pictures, data files.</summary>
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>The program's version: digits and dots.</summary>
    public string Version { get; init; } = typeof(HostOptions).Assembly.GetName().Version!.ToString(3);

    /// <summary>Seconds since the machine started, sleep included.</summary>
    public Func<double>? Uptime { get; init; }

    /// <summary>What the device takes for the time, in UTC.</summary>
    public Func<DateTime>? DeviceTime { get; init; }

    /// <summary>Start of the shared random numbers; by the clock when left out.</summary>
    public int? Seed { get; init; }

    /// <summary>Draws the frame when everything has moved.</summary>
    public Action? Draw { get; init; }

    public IAudioDevice? Audio { get; init; }
}
