/*
 * Checks what ViewPlan decides, without drawing: which views are to be made anew and in which
 * order, how much of one belongs in a frame, and whether frames may take long. Each test tells a
 * fresh plan frame by frame where the camera looks, and then asks it.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public sealed class ViewPlanTests
{
    private readonly ViewPlan _plan = new(scale: 10);

    [Fact]
    public void A_view_that_zooms_is_drawn_anew_only_when_it_rests()
    {
        Look(scale: 10, frames: 5);
        Assert.Equal([_plan.Now], _plan.Sharpened(drawn: 10));

        Look(scale: 12);
        // Nothing is to be drawn after one and after two looks at the new scale. The next question
        // comes after four.
        for (int frame = 0; frame < 2; frame++, Look(scale: 12)) Assert.Empty(_plan.Sharpened(drawn: 10));
        Look(scale: 12);
        Assert.Equal([new PlaneView(new(-100, -50, 200, 100), 12)], _plan.Sharpened(drawn: 10));
    }

    [Fact]
    public void Where_the_camera_is_led_is_drawn_first_a_share_in_each_frame_and_then_the_way()
    {
        var goal = new ViewGoal(new Vector2(30, 0), 10, Seconds: .5);
        _plan.Look(default, 10, 200, 100, goal);
        // 30 units at scale 10 are 300 pixels, less half the width of 200: the box begins at 200.
        var end = new PlaneView(new(200, -50, 200, 100), 10);
        Assert.Equal([end, _plan.Now], _plan.Sharpened(drawn: 10));
        // Half a second has ten frames of .05, so 20 missing pieces make two a frame. The view of
        // now is not rationed.
        Assert.Equal((2, int.MaxValue), (_plan.ShareOf(end, missing: 20, frame: .05), _plan.ShareOf(_plan.Now, missing: 20, frame: .05)));

        _plan.Look(default, 10, 200, 100, goal with { Scale = 20 });
        Assert.Equal([_plan.Wanted], _plan.Sharpened(drawn: 10));
    }

    [Fact]
    public void Frames_may_take_long_while_a_gap_stands_still()
    {
        Look(scale: 10);
        // Without a gap the plan holds up a new window, but no longer after NoteWhole; from then
        // on it takes a gap in a view at rest.
        Assert.True(_plan.IsHoldingUp(hasGap: false), "The window is new.");
        _plan.NoteWhole();
        Look(scale: 10, frames: 3);
        Assert.Equal((true, false), (_plan.IsHoldingUp(hasGap: true), _plan.IsHoldingUp(hasGap: false)));

        _plan.Look(new Vector2(5, 0), 10, 200, 100, goal: null);
        Assert.False(_plan.IsHoldingUp(hasGap: true), "A moving view must not stumble.");
    }

    [Fact]
    public void A_tall_window_knows_what_it_would_show_when_it_is_widened()
    {
        _plan.Look(default, 10, 100, 300, goal: null);
        // The box is as wide as the window is high, around the same middle.
        Assert.Equal(new PixelBox(-150, -150, 300, 300), _plan.Widened());
    }

    private void Look(float scale, int frames = 1)
    {
        for (int i = 0; i < frames; i++) _plan.Look(default, scale, 200, 100, goal: null);
    }
}
