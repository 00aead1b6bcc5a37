/*
 * Checks the text for a duration given in seconds, depending on the largest unit, whether seconds
 * are wanted and how many units may appear.
 */
using Velmora.Engine;
using static Velmora.Game.TimeFormatter;

namespace Velmora.Game.Tests;

public sealed class TimeFormatterTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Dynamic moves to a larger unit just above its limit: 3600 is still "60min" and 3601 is "1h".
    /// Days and Hours leave the seconds out beside larger units unless asked for. For -4000,
    /// Dynamic shows the rest of the division by 60, which is -40.
    /// </summary>
    [Theory]
    [InlineData(0, TimeType.Days, "0s")]
    [InlineData(125, TimeType.Hours, "2min 5s")]
    [InlineData(3600, TimeType.Hours, "1h")]
    [InlineData(3725, TimeType.Hours, "1h 2min")]
    [InlineData(3725, TimeType.Hours, "1h 2min 5s", true)]
    [InlineData(90_061, TimeType.Days, "1d 1h 1min")]
    [InlineData(90_061, TimeType.Days, "1d 1h 1min 1s", true)]
    [InlineData(90_061, TimeType.Days, "1d 1h", false, 2)]
    [InlineData(86_401, TimeType.Days, "1d", true)]
    [InlineData(7200, TimeType.Minutes, "120min")]
    [InlineData(7200, TimeType.Seconds, "7200s")]
    [InlineData(3600, TimeType.Dynamic, "60min")]
    [InlineData(3601, TimeType.Dynamic, "1h")]
    [InlineData(86_400, TimeType.Dynamic, "24h")]
    [InlineData(86_401, TimeType.Dynamic, "1d")]
    [InlineData(90_061, TimeType.Dynamic, "1d 1h", true)]
    [InlineData(-30, TimeType.Hours, "-30s")]
    [InlineData(-4000, TimeType.Hours, "")]
    [InlineData(-4000, TimeType.Dynamic, "-40s")]
    public void A_duration_shows_the_units_that_matter(long seconds, TimeType largest, string text, bool showSeconds = false, int limit = -1) =>
        Assert.Equal(text, CreateTimeText(seconds, largest, showSeconds, limit));
}
