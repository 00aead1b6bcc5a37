using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells where the days of the game begin: at midnight UTC, not at the player's own.</summary>
public static class DayChecker
{
    static DayChecker() => Host.AddReset(nameof(DayChecker), static () => Cheat = false);

    /// <summary>Testers move the days with the device's clock.</summary>
    public static bool Cheat { get; set; }

    /// <summary>The time by which days are told apart.</summary>
    public static DateTime GetNowTime() => Cheat ? Clock.DeviceTime.ToLocalTime() : GameTime.Now.ToDateTime();

    public static long GetSecondsUntilNextDay() => (TimeSpan.TicksPerDay - GetNowTime().TimeOfDay.Ticks) / TimeSpan.TicksPerSecond;

    public static GameTimestamp GetNextDayTimestamp() => GetMidnight(1);

    public static GameTimestamp GetDayAfterTomorrowTimestamp() => GetMidnight(2);

    private static GameTimestamp GetMidnight(int daysAhead)
    {
        var now = GameTime.Now;
        return now.ShiftTo(now.ToDateTime().Date.AddDays(daysAhead));
    }
}
