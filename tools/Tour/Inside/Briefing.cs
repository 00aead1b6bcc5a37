namespace Velmora.Tour;

/// <summary>What the insider must know before the game starts.</summary>
/// <param name="Time">Where the machine's clocks stand.</param>
/// <param name="Tables">A file with tables that take the place of the shipped ones.</param>
/// <param name="ExpectedErrors">Errors that contain these words are no complaint.</param>
internal sealed record Briefing(Moment Time, string? Tables, IReadOnlyList<string> ExpectedErrors)
{
    /// <summary>The variable of the environment that holds it.</summary>
    public const string Variable = "VELMORA_TOUR";
}

/// <summary>What both clocks of a machine show.</summary>
internal readonly record struct Moment(double Uptime, DateTime DeviceTime)
{
    public Moment After(double seconds) => new(Uptime + seconds, DeviceTime.AddSeconds(seconds));
}
