/*
 * Feeds a picker with the times of calls, in seconds, and checks which take it answers with, or -1
 * for a call to be swallowed.
 */
namespace Velmora.Art.Tests;

public class TakePickerTests
{
    [Fact]
    public void Takes_never_come_twice_in_a_row_and_all_come()
    {
        var picker = new TakePicker(3, climbs: false);
        int[] takes = [.. Enumerable.Range(0, 60).Select(i => picker.Next(i))];
        Assert.All(takes.Zip(takes.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.Equal([0, 1, 2], takes.Distinct().Order());
    }

    [Fact]
    public void Calls_that_the_ear_cannot_part_are_swallowed()
    {
        var picker = new TakePicker(1, climbs: false);
        // The call at 10.08 sounds although a swallowed one came just .03 before, so the wait
        // counts from the last take played.
        Assert.Equal([0, -1, -1, 0], new[] { 10, 10, 10.05, 10.08 }.Select(picker.Next));
        Assert.Equal(0, picker.Next(1));
    }

    [Fact]
    public void Quick_repeats_climb_and_hover_at_the_top_until_a_pause()
    {
        var picker = new TakePicker(6, climbs: true);
        int[] takes = [.. Enumerable.Range(0, 9).Select(i => picker.Next(i * .2))];
        // After the top take 5 the climb falls back to 2, not to 0.
        Assert.Equal([0, 1, 2, 3, 4, 5, 2, 3, 4], takes);
        Assert.Equal(0, picker.Next(5));
    }
}
