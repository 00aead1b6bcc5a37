namespace Velmora.Game;

/// <summary>Writes how long something takes, in the units of the player's language.</summary>
public static class TimeFormatter
{
    /// <summary>The largest unit of a text.</summary>
    public enum TimeType
    {
        Days,
        Hours,
        Minutes,
        Seconds,

        /// <summary>Minutes up to an hour, hours up to a day, then days.</summary>
        Dynamic,
    }

    private const long Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    /// <param name="showSeconds">Also behind hours; a text without hours and days has them anyway.</param>
    /// <param name="limitElements">How many units may stand side by side; all when it is below 1.</param>
    public static string CreateTimeText(long seconds, TimeType timeType, bool showSeconds = false, int limitElements = -1)
    {
        var (days, hours, minutes, rest) = Split(seconds, timeType);
        var parts = new List<string>(4);
        if (days >= 1) parts.Add(AddTimeText(days, TimeType.Days));
        if (hours >= 1) parts.Add(AddTimeText(hours, TimeType.Hours));
        if (minutes >= 1) parts.Add(AddTimeText(minutes, TimeType.Minutes));

        bool secondsCount = days + hours == 0 ? rest > 0 || parts.Count == 0 : showSeconds && hours >= 1 && rest >= 1;
        if (secondsCount) parts.Add(AddTimeText(rest, TimeType.Seconds));
        return string.Join(' ', limitElements >= 1 ? parts.Take(limitElements) : parts).Trim();
    }

    /// <summary>For timers that show whole minutes, except in the last one.</summary>
    public static long UpToMinute(long seconds) => seconds > Minute ? (seconds + Minute - 1) / Minute * Minute : seconds;

    /// <summary>One number and its unit.</summary>
    public static string AddTimeText(long timeValue, TimeType timeType) => timeValue + LocalizationController.Localize(timeType switch
    {
        TimeType.Days => "days",
        TimeType.Hours => "hours",
        TimeType.Minutes => "minutes",
        _ => "seconds",
    });

    private static (long Days, long Hours, long Minutes, long Seconds) Split(long seconds, TimeType largest) => largest switch
    {
        TimeType.Days => (seconds / Day, seconds % Day / Hour, seconds % Hour / Minute, seconds % Minute),
        TimeType.Hours => (0, seconds / Hour, seconds % Hour / Minute, seconds % Minute),
        TimeType.Minutes => (0, 0, seconds / Minute, seconds % Minute),
        TimeType.Dynamic when seconds <= Hour => Split(seconds, TimeType.Minutes),
        TimeType.Dynamic when seconds <= Day => Split(seconds, TimeType.Hours),
        TimeType.Dynamic => (seconds / Day, seconds % Day / Hour, 0, 0), // smaller units say nothing beside days
        _ => (0, 0, 0, seconds),
    };
}
