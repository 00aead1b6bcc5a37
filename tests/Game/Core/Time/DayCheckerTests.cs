/*
 * Checks where DayChecker puts the end of the day, both on the game's clock and with the testers'
 * switch that follows the device's clock. The device time is set first and GameTime.Cache then
 * takes it over, so the expected distances can be worked out from the time of day.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class DayCheckerTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("00:00:00", 86_400)]
    [InlineData("12:00:00", 43_200)]
    [InlineData("23:30:00", 1800)]
    [InlineData("23:59:59.5", 0)]
    public void A_day_ends_at_midnight_of_the_game_clock(string time, long left)
    {
        // The last day of the year makes the next midnight cross day, month and year at once. At
        // 23:59:59.5 the remaining half second is cut to 0 whole seconds.
        _host.DeviceTime = new DateTime(2026, 12, 31).Add(TimeSpan.Parse(time));
        var now = GameTime.Cache();
        Assert.Equal(left, DayChecker.GetSecondsUntilNextDay());
        Assert.Equal(new DateTime(2027, 1, 1), DayChecker.GetNextDayTimestamp().ToDateTime());
        Assert.Equal(left, now.SecondsUntil(DayChecker.GetNextDayTimestamp()));
        Assert.Equal(left + 86_400, now.SecondsUntil(DayChecker.GetDayAfterTomorrowTimestamp()));
    }

    [Fact]
    public void Testers_move_the_days_with_the_devices_clock()
    {
        // Fixes the game's clock before the device's clock is moved, so that the match below can
        // only come from Cheat.
        GameTime.Cache();
        _host.DeviceTime = new DateTime(2026, 3, 9, 22, 0, 0, DateTimeKind.Utc);
        DayChecker.Cheat = true;
        Assert.Equal(_host.DeviceTime, GameTime.Now.ToDateTime());
        Assert.Equal(2, GameTime.Now.HoursUntil(DayChecker.GetNextDayTimestamp()));
        Assert.Equal(_host.DeviceTime.ToLocalTime(), DayChecker.GetNowTime());
    }
}
