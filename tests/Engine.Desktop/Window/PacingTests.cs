namespace Velmora.Engine.Desktop.Tests;

public class PacingTests
{
    /// <summary>Screens show a picture at their next refresh, but not before the last one has had its time.</summary>
    /// <param name="said">What the desktop says of the refresh rate.</param>
    [Theory]
    [InlineData(60, 60, false, 2)]
    [InlineData(59.94, 59.94, false, 2)]
    [InlineData(120, 120, false, 4)]
    [InlineData(144, 144, false, 5)]
    [InlineData(61, 60, true, 2)]
    [InlineData(118, 120, true, 4)]
    public void Every_picture_lasts_the_same_number_of_refreshes(double refreshRate, double said, bool screenKeepsTime, int refreshes)
    {
        const int Pictures = 1000;
        var chance = new Random(1);
        double time = 5000;
        var pacing = new Pacing(() => time, seconds => time += seconds + chance.NextDouble() * .001);
        long shown = (long)(time * refreshRate);
        int uneven = 0;
        for (int i = 0; i < Pictures; i++)
        {
            Assert.InRange(pacing.NextFrame(30, said, screenKeepsTime), 0, .05);
            time += .003 + chance.NextDouble() * .012;
            long next = Math.Max((long)(time * refreshRate) + 1, shown + pacing.Refreshes);
            if (next != shown + refreshes) uneven++;
            shown = next;
            if (screenKeepsTime) time = shown / refreshRate;
        }
        Assert.InRange(uneven, 0, 3);
    }
}
