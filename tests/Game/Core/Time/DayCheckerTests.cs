using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class DayCheckerTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("00:00:00", 86_400)]
    [InlineData("12:00:00", 43_200)]
    [InlineData("23:30:00", 1800)]
    [InlineData("23:59:59.5", 0)]
    public void A_day_ends_at_midnight_of_the_game_clock(string time, long left)
    {
        host.DeviceTime = new DateTime(2026, 12, 31).Add(TimeSpan.Parse(time));
        var now = GameTime.Cache();
        Assert.Equal(left, DayChecker.GetSecondsUntilNextDay());
        Assert.Equal(new DateTime(2027, 1, 1), DayChecker.GetNextDayTimestamp().ToDateTime());
        Assert.Equal(left, now.SecondsUntil(DayChecker.GetNextDayTimestamp()));
        Assert.Equal(left + 86_400, now.SecondsUntil(DayChecker.GetDayAfterTomorrowTimestamp()));
    }

    [Theory]
    [InlineData("2027-01-01 00:00:01", "2026-12-31 23:59:59", true)]
    [InlineData("2026-12-31 23:59:59", "2026-12-31 00:00:01", false)]
    [InlineData("2026-12-30 12:00:00", "2026-12-31 00:00:01", false)]
    public void The_next_day_is_one_with_a_later_date(string now, string previous, bool next) =>
        Assert.Equal(next, DayChecker.IsNextDay(DateTime.Parse(now), DateTime.Parse(previous)));

    [Fact]
    public void Testers_move_the_days_with_the_devices_clock()
    {
        GameTime.Cache();
        host.DeviceTime = new DateTime(2026, 3, 9, 22, 0, 0, DateTimeKind.Utc);
        DayChecker.Cheat = true;
        Assert.Equal(host.DeviceTime, GameTime.Now.ToDateTime());
        Assert.Equal(2, GameTime.Now.HoursUntil(DayChecker.GetNextDayTimestamp()));
        Assert.Equal(host.DeviceTime.ToLocalTime(), DayChecker.GetNowTime());
    }
}
