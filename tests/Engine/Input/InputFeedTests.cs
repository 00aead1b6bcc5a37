/*
 * Feeds fingers, wheel notches and keys into InputFeed and checks what Touches and Keys show frame
 * by frame. What is sent between two frames waits in the feed until _host.Step runs the next one,
 * so the order of sends and steps decides each result. The helpers of the host, such as
 * _host.Press and _host.Release, are followed by checks without a further step.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class InputFeedTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Twenty_clicks_sent_at_once_arrive_one_after_another_within_two_seconds()
    {
        var places = new List<Vector2>();
        for (int i = 0; i < 20; i++)
        {
            InputFeed.Press(new Vector2(i, 0));
            InputFeed.Release(new Vector2(i, 0));
            // Lets the second ten clicks join a queue that is already being worked off. Nothing is
            // recorded here, so the first click must not end in this frame.
            if (i == 9) _host.Step();
        }

        // With the step above this makes 60 frames, on average three for each of the 20 clicks.
        for (int frame = 0; frame < 59; frame++)
        {
            _host.Step();
            Assert.True(Touches.Count <= 1);
            if (Touches.Count == 1 && Touches.All[0].Phase == TouchPhase.Ended) places.Add(Touches.All[0].Position);
        }

        // The x of each click is its number, so a lost, doubled or swapped click breaks the
        // equality.
        Assert.Equal(Enumerable.Range(0, 20).Select(i => new Vector2(i, 0)), places);
    }

    [Fact]
    public void A_finger_tells_its_way_since_the_last_frame_and_its_end_for_one_frame()
    {
        InputFeed.Press(new Vector2(10, 10));
        InputFeed.Move(new Vector2(15, 10));
        _host.Step();
        Assert.Equal(new Touch(0, new Vector2(10, 10), Vector2.Zero, TouchPhase.Began), Touches.All[0]);

        // The way is counted from the place last shown, not the last one sent: (20, 12) - (10, 10)
        // = (10, 2). The move to (15, 10) came in the same frame as the press and never shows.
        InputFeed.Move(new Vector2(20, 12));
        _host.Step();
        Assert.Equal(new Touch(0, new Vector2(20, 12), new Vector2(10, 2), TouchPhase.Moved), Touches.All[0]);

        _host.Step();
        Assert.Equal(new Touch(0, new Vector2(20, 12), Vector2.Zero, TouchPhase.Still), Touches.All[0]);

        _host.Release(new Vector2(21, 12));
        Assert.Equal(new Touch(0, new Vector2(21, 12), new Vector2(1, 0), TouchPhase.Ended), Touches.All[0]);

        _host.Step();
        Assert.Equal(0, Touches.Count);
    }

    [Fact]
    public void Pointing_is_no_touch_and_ignored_touches_reach_nobody_until_their_time_is_over()
    {
        int touched = 0;
        InputFeed.Touched += () =>
        {
            // Only the first event starts the ignoring; later ones are just counted.
            if (++touched != 1) return;
            InputFeed.Ignore(.5);
            // Must not cut short the half second asked for just before.
            InputFeed.Ignore(0);
        };
        _host.Move(new Vector2(5, 5));
        Assert.Equal(0, touched);
        _host.Press(Key.Escape);
        // A key raises Touched as well, and since the handler ignores input from that moment, the
        // very key that raised it does not go down.
        Assert.Equal((1, false), (touched, Keys.WentDown(Key.Escape)));
        _host.Press(new Vector2(5, 5));
        _host.Release(new Vector2(5, 5));
        // An ignored press still raises Touched, its release does not, and no touch appears.
        Assert.Equal((2, 0), (touched, Touches.Count));
        _host.Pass(.5);
        _host.Press(new Vector2(5, 5));
        Assert.Equal(1, Touches.Count);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-3)]
    public void The_wheel_over_the_world_is_two_fingers_that_part_softly_by_60_pixels_a_notch(int notches)
    {
        var steps = new List<float>();
        // Position - Delta is the place in the frame before, so each entry is the change in
        // distance within one frame. The loop ends when the two fingers are gone; the limit of 30
        // stops it if they stay.
        for (_host.Wheel(new Vector2(500, 900), notches); Touches.All is [var a, var b] && steps.Count < 30; _host.Step())
            steps.Add(Vector2.Distance(a.Position, b.Position) - Vector2.Distance(a.Position - a.Delta, b.Position - b.Delta));

        Assert.Equal(60f * notches, steps.Sum(), .01f);
        Assert.InRange(steps.Count, 4, 9);
        // Dividing by notches makes both directions positive: for -3, a step of -45 gives 15.
        Assert.All(steps, step => Assert.InRange(step / notches, 0, 30));
    }

    [Fact]
    public void A_press_ends_what_is_left_of_the_wheel()
    {
        // Three notches take several frames to play out, so both fingers are still down when the
        // press comes.
        _host.Wheel(new Vector2(500, 900), 3);
        _host.Press(new Vector2(500, 900));
        Assert.Equal(TouchPhase.Began, Assert.Single(Touches.All.ToArray()).Phase);

        _host.Release(new Vector2(500, 900));
        _host.Step();
        Assert.Equal(0, Touches.Count);
    }

    [Fact]
    public void A_key_goes_down_once_for_each_press_and_not_while_it_repeats()
    {
        InputFeed.KeyDown(Key.T);
        InputFeed.KeyUp(Key.T);
        InputFeed.KeyDown(Key.T);
        // A second down without an up between is a repeat. The two real presses, though sent
        // before the first frame, are spread over two frames, hence true, true, false.
        InputFeed.KeyDown(Key.T);
        var pressed = new List<bool>();
        for (int i = 0; i < 3; i++)
        {
            _host.Step();
            pressed.Add(Keys.WentDown(Key.T));
        }

        Assert.Equal([true, true, false], pressed);
        Assert.True(Keys.IsHeld(Key.T));
    }
}
