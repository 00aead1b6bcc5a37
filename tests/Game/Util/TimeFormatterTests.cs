using static Velmora.Game.TimeFormatter;

namespace Velmora.Game.Tests;

public sealed class TimeFormatterTests
{
    [Theory]
    [InlineData(0, TimeType.Days, "0seconds")]
    [InlineData(125, TimeType.Hours, "2minutes 5seconds")]
    [InlineData(3600, TimeType.Hours, "1hours")]
    [InlineData(3725, TimeType.Hours, "1hours 2minutes")]
    [InlineData(3725, TimeType.Hours, "1hours 2minutes 5seconds", true)]
    [InlineData(90_061, TimeType.Days, "1days 1hours 1minutes")]
    [InlineData(90_061, TimeType.Days, "1days 1hours 1minutes 1seconds", true)]
    [InlineData(90_061, TimeType.Days, "1days 1hours", false, 2)]
    [InlineData(86_401, TimeType.Days, "1days", true)]
    [InlineData(7200, TimeType.Minutes, "120minutes")]
    [InlineData(7200, TimeType.Seconds, "7200seconds")]
    [InlineData(3600, TimeType.Dynamic, "60minutes")]
    [InlineData(3601, TimeType.Dynamic, "1hours")]
    [InlineData(86_400, TimeType.Dynamic, "24hours")]
    [InlineData(86_401, TimeType.Dynamic, "1days")]
    [InlineData(90_061, TimeType.Dynamic, "1days 1hours", true)]
    [InlineData(-30, TimeType.Hours, "-30seconds")]
    [InlineData(-4000, TimeType.Hours, "")]
    [InlineData(-4000, TimeType.Dynamic, "-40seconds")]
    public void A_duration_shows_the_units_that_matter(long seconds, TimeType largest, string text, bool showSeconds = false, int limit = -1) =>
        Assert.Equal(text, CreateTimeText(seconds, largest, showSeconds, limit));
}
