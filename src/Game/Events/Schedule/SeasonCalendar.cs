using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells for which season of the year the factory's town is dressed.</summary>
internal static class SeasonCalendar
{
    static SeasonCalendar() => Host.AddReset(nameof(SeasonCalendar), static () => Forced = CityEnvironmentType.None);

    /// <summary>A tester's choice, which holds on any day.</summary>
    public static CityEnvironmentType Forced { get; set; }

    /// <summary>The first row that holds the day counts.</summary>
    public static CityEnvironmentType On(DateTime day, IEnumerable<EnvironmentData> rows) => Forced != CityEnvironmentType.None
        ? Forced
        : rows.Select(row => SeasonOf(row, day)).FirstOrDefault(static season => season != CityEnvironmentType.None);

    private static CityEnvironmentType SeasonOf(EnvironmentData row, DateTime day)
    {
        try
        {
            return Holds(row, day) ? row.GetCityEnvironment() : CityEnvironmentType.None;
        }
        catch (Exception error) when (error is NotImplementedException or FormatException or OverflowException)
        {
            Journal.Error($"The season {row.ID} is left out: {error.Message}");
            return CityEnvironmentType.None;
        }
    }

    /// <summary>A season that ends before it starts reaches over the new year.</summary>
    private static bool Holds(EnvironmentData row, DateTime day)
    {
        var (start, end, today) = ((row.StartMonth, row.StartDay), (row.EndMonth, row.EndDay), (day.Month, day.Day));
        bool hasBegun = today.CompareTo(start) >= 0, hasNotEnded = today.CompareTo(end) <= 0;
        return start.CompareTo(end) <= 0 ? hasBegun && hasNotEnded : hasBegun || hasNotEnded;
    }
}
