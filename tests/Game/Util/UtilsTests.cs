/*
 * Checks the short texts for amounts of money. The general form rounds to the nearest, what a
 * player owns is rounded down and a price is rounded up, so that no text promises more than the
 * player can pay. The host is set up for each case, and the last test changes the culture.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class UtilsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The unit is chosen before rounding, so 999,999 becomes "1000k" and not "1m". The whole form
    /// rounds halves to the even number: 2.5k gives "2k" and 3.5k gives "4k". Negative amounts get
    /// no unit.
    /// </summary>
    [Theory]
    [InlineData(0, "0", "0")]
    [InlineData(.04, "0", "0")]
    [InlineData(.05, "0.1", "0")]
    [InlineData(12.05, "12.1", "12")]
    [InlineData(12.95, "13.0", "13")]
    [InlineData(12.97, "13", "13")]
    [InlineData(999.4, "999.4", "999")]
    [InlineData(999.96, "1000", "1000")]
    [InlineData(1000, "1k", "1k")]
    [InlineData(1049, "1k", "1k")]
    [InlineData(1050, "1.1k", "1k")]
    [InlineData(1460, "1.5k", "2k")]
    [InlineData(1950, "2.0k", "2k")]
    [InlineData(2500, "2.5k", "2k")]
    [InlineData(3500, "3.5k", "4k")]
    [InlineData(999_999, "1000k", "1000k")]
    [InlineData(1_500_000, "1.5m", "2m")]
    [InlineData(2.5e12, "2.5t", "2t")]
    [InlineData(1.23e15, "1.2aa", "1aa")]
    [InlineData(1e90, "1000ay", "1000ay")]
    [InlineData(1e306, "1dt", "1dt")]
    [InlineData(double.MaxValue, "179.8dt", "180dt")]
    [InlineData(-.3, "0", "0")]
    [InlineData(-1234.5, "-1235", "-1235")]
    [InlineData(double.PositiveInfinity, "+INF", "+INF")]
    [InlineData(double.NaN, "NaN", "NaN")]
    public void Amounts_of_any_size_have_a_short_text(double number, string shortText, string whole) =>
        Assert.Equal((shortText, whole), (Utils.ShortString(number), Utils.ShortStringWithDot(number)));

    [Fact]
    public void Each_place_rounds_amounts_its_own_way()
    {
        Assert.Equal(("999", "1.1k"), (Utils.ShortStringRound(999.9), Utils.ShortStringRound(1050)));
        // The progress is rounded down, so 1999 of 2000 does not look complete.
        Assert.Equal(("1.9k/2k", "2k/2k"), (Utils.ShortProgress(1999, 2000), Utils.ShortProgress(2000, 2000)));
    }

    /// <summary>
    /// RoundDown cuts after the decimal that will be shown, so 1456 reads "1.4k". The value 6.7e18
    /// guards against losing a tenth to floating-point error.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1456, "1.4k")]
    [InlineData(1500, "1.5k")]
    [InlineData(999_999, "999.9k")]
    [InlineData(1_100_000, "1.1m")]
    [InlineData(6.7e18, "6.7ab")]
    public void Nobody_reads_that_he_owns_more_than_he_does(double owned, string text) =>
        Assert.Equal(text, Utils.ShortString(Utils.RoundDown(owned)));

    /// <summary>
    /// Prices go up to the next tenth of their unit, 1410 to "1.5k", but one that already fits,
    /// such as 6.7e18, must stay.
    /// </summary>
    [Theory]
    [InlineData(12.3, "12.3")]
    [InlineData(1410, "1.5k")]
    [InlineData(1500, "1.5k")]
    [InlineData(999_999, "1m")]
    [InlineData(6.7e18, "6.7ab")]
    public void Nothing_costs_more_than_its_price_says(double price, string text) => Assert.Equal(text, Utils.ShortPrice(price));

    [Fact]
    public void Whoever_reads_that_he_has_as_much_as_something_costs_can_pay_it()
    {
        // Walks prices from 5 to a billion in steps of 0.7 percent and tries shares from .9 to
        // about .999 of each. If both texts were equal, a player would seem to have enough while
        // the purchase fails.
        for (double price = 5; price < 1e9; price *= 1.007)
            for (double share = .9; share < 1; share += .0099)
                Assert.NotEqual(Utils.ShortPrice(price), Utils.ShortString(Utils.RoundDown(share * price)));
    }

    [Fact]
    public void Numbers_are_written_as_the_device_writes_them()
    {
        // German writes a comma for the decimal point.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        Assert.Equal("1,2k", Utils.ShortString(1234));
    }
}
