/*
 * Checks the arithmetic of GameTimestamp, which carries one moment on several clocks: the time the
 * system has run, the device's clock and the network's. Comparing two stamps means choosing one of
 * these clocks, while moving a stamp must shift them all alike. ClockMemory is tested here too,
 * with stamps moved back and forth.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class GameTimestampTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Moments_are_compared_by_the_best_clock_that_both_know()
    {
        static GameTimestamp Stamp(long uptime, long device, long network, bool synced) =>
            new(uptime * TimeSpan.TicksPerSecond, device * TimeSpan.TicksPerSecond, network * TimeSpan.TicksPerSecond, synced);

        // The stamps compared with this one lie 100, 200 and 300 seconds ahead on the three
        // clocks, so the result shows which clock was chosen: 300 is the network's, used only when
        // both are synchronised, and 100 the running time.
        var synced = Stamp(10, 20, 30, true);
        var unsynced = Stamp(10, 20, 30, false);
        _host.Sleep(3600);
        Assert.Equal(300, synced.SecondsUntil(Stamp(110, 220, 330, true)));
        Assert.Equal(100, synced.SecondsUntil(Stamp(110, 220, 330, false)));
        Assert.Equal(100, unsynced.SecondsUntil(Stamp(110, 220, 330, true)));

        _host.Sleep(2 * 3600);
        var later = Stamp(110, 220, 330, false);
        // After three hours of running, two unsynchronised stamps are compared by the device's
        // clock, hence 200.
        Assert.Equal((200, -200), (unsynced.SecondsUntil(later), later.SecondsUntil(unsynced)));
        // The OrConst forms do not trust that clock: both directions give 5 minutes and both
        // stamps count as before the other. The plain comparisons stay strict.
        Assert.Equal((5, 5), (unsynced.MinutesUntilOrConst(later), later.MinutesUntilOrConst(unsynced)));
        Assert.True(unsynced.IsBeforeOrConst(later) && later.IsBeforeOrConst(unsynced));
        Assert.True(unsynced.IsBefore(later) && !unsynced.IsAfter(later) && unsynced != later);
    }

    [Fact]
    public void A_moved_moment_moves_on_every_clock_by_what_single_precision_makes_of_the_way()
    {
        var now = GameTime.Now;
        var moved = now.AddHours(1);
        // An hour is 36,000,000,000 ticks. Single precision has steps of 4096 there, so the
        // nearest value is 2048 ticks short; a tenth of a second still comes out exact.
        Assert.Equal(35_999_997_952, now.TicksUntil(moved));
        Assert.Equal((now.NetworkTime + 35_999_997_952, now.TargetLocalOSTime + 35_999_997_952), (moved.NetworkTime, moved.TargetLocalOSTime));
        Assert.Equal(1_000_000, now.TicksUntil(now.AddSeconds(.1f)));
        // 1.9 seconds are cut to 1, not rounded.
        Assert.Equal(1, now.SecondsUntil(now.AddTicks(19_000_000)));

        var midnight = now.ShiftTo(new DateTime(2026, 5, 1));
        Assert.Equal(new DateTime(2026, 5, 1), midnight.ToDateTime());
        // Only the date is compared, so 23:00 of the same day matches midnight.
        Assert.True(midnight.CompareToDateTime(new DateTime(2026, 5, 1, 23, 0, 0)));
        Assert.Equal(midnight.NetworkTime - now.NetworkTime, midnight.TargetOSStartTime - now.TargetOSStartTime);
    }

    [Fact]
    public void Small_corrections_of_the_clock_add_up_and_end_nothing()
    {
        var (now, memory) = (GameTime.Now, new ClockMemory(null, []));
        // The clock goes 30 days back, returns, and then slips back twice by four minutes. A
        // moment an hour ahead may lose at most those eight minutes, and nothing of the 30 days.
        foreach (float minutes in (float[])[-43_200, 0, -4, -8]) memory.Follow(now.AddMinutes(minutes));
        long lost = now.AddHours(1).NetworkTime - memory.Correct(now.AddHours(1));
        Assert.InRange(lost / TimeSpan.TicksPerMinute, 0, 8);
    }

    [Fact]
    public void A_moment_too_far_ahead_is_pulled_in()
    {
        var now = GameTime.Now;
        Assert.Equal(30, now.SecondsUntil(now.AddSeconds(30).ClampFromNow(60)));
        Assert.Equal(60, now.SecondsUntil(now.AddHours(2).ClampFromNow(60)));
    }
}
