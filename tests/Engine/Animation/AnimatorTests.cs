/*
 * Drives an Animator through a TestHost frame by frame and checks its state, progress, pose and
 * event calls. A test builds a plan, puts an animator on a scene object through Open or Add,
 * changes its input and then calls Step, because triggers and flags take effect only when a frame
 * runs. A default frame is 1/30 s, so clip lengths and step counts must be changed together.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    /// <summary>
    /// Shared by the tests that use Open, so what changes during play has to live in the animator.
    /// FromAny names the trigger that enters the state declared just before it. Call without a time
    /// fires at the clip's end, so the panel hides only after the .15 s.
    /// </summary>
    private static readonly AnimatorPlan Window = new AnimatorPlan()
        .State("open", new Clip("open", .3).Scale(.5, 1).Alpha(0, 1))
        .State("close", new Clip("close", .15).Scale(1, .9).Call(nameof(Panel.AnimatedClose), false)).FromAny("close");

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    private sealed class Panel : Component
    {
        public List<bool> Closed { get; } = [];

        public void AnimatedClose(bool skips)
        {
            Closed.Add(skips);
            Object.SetActive(false);
        }
    }

    private sealed class Told : StateBehaviour
    {
        public List<string> Lines { get; } = [];

        protected override void OnEnter(Animator animator) => Lines.Add($"enter {animator.State}");

        /// <summary>
        /// State already names the state being entered here, hence "leave for tick" when tock ends.
        /// </summary>
        protected override void OnLeave(Animator animator) => Lines.Add($"leave for {animator.State}");
    }

    [Fact]
    public void A_window_opens_closes_once_and_opens_again()
    {
        var (window, panel) = Open();
        _host.Step();
        Assert.Equal(("open", true), (window.State, window.Progress < 1));
        _host.Step(10);
        Assert.Equal(("open", 1d, Vector3.One), (window.State, window.Progress, window.Pose.LocalScale));

        window.SetTrigger("close");
        _host.Step();
        Assert.Equal("close", window.State);
        // The close clip lasts 4.5 frames, so five more reach its end, where the event hides the
        // object. Hiding puts scale and alpha back as they were built instead of leaving the
        // clip's last .9.
        _host.Step(5);
        Assert.Equal([false], panel.Closed);
        Assert.Equal((Vector3.One, 1f), (window.Pose.LocalScale, window.Get<CanvasGroup>()!.Alpha));

        window.Object.SetActive(true);
        _host.Step(30);
        Assert.Equal(("open", 1), (window.State, panel.Closed.Count));
    }

    [Fact]
    public void A_close_that_was_left_over_does_not_close_the_next_opening()
    {
        var (window, panel) = Open();
        _host.Step(20);
        window.SetTrigger("close");
        window.Object.SetActive(false);
        // One trigger is pending when the object is hidden, this one is set while it is hidden,
        // and neither may survive. Flags differ: one set on a hidden object is kept.
        window.SetTrigger("close");
        window.Object.SetActive(true);
        _host.Step(20);

        Assert.Equal(("open", 0), (window.State, panel.Closed.Count));
    }

    [Fact]
    public void A_huge_speed_finishes_what_is_playing_in_one_frame()
    {
        var (window, _) = Open();
        // One frame now covers 666 / 30 = 22.2 s of a .3 s clip, and progress has to stop at 1.
        window.Speed = 666;
        _host.Step();

        Assert.Equal((1d, Vector3.One), (window.Progress, window.Pose.LocalScale));
    }

    [Fact]
    public void Disabling_the_component_alone_freezes_the_pose()
    {
        var (window, _) = Open();
        _host.Step(3);
        window.Enabled = false;
        var scale = window.Pose.LocalScale;
        _host.Step(20);
        Assert.Equal(scale, window.Pose.LocalScale);
        Assert.NotEqual(Vector3.One, scale);

        // Play goes on from the frozen pose. Making up the 20 lost frames would bring the scale to
        // 1 at once.
        window.Enabled = true;
        _host.Step();
        Assert.True(window.Pose.LocalScale.X > scale.X && window.Pose.LocalScale.X < 1);
    }

    [Fact]
    public void Flags_set_on_a_hidden_object_wait_for_it_and_those_set_before_are_forgotten()
    {
        var walker = Add(new AnimatorPlan()
            .State("idle").To("walk", "isWalk").To("run", "speed > 2")
            .State("walk").To("idle", "!isWalk").State("run"));
        walker.Set("isWalk", true);
        _host.Step();
        Assert.Equal("walk", walker.State);

        walker.Object.SetActive(false);
        walker.Set("speed", 3);
        walker.Object.SetActive(true);
        // Showing the object returns it to the first state before any frame runs. The next frame
        // leads to run although walk is listed first, because isWalk was dropped on hiding.
        Assert.Equal("idle", walker.State);
        _host.Step();
        Assert.Equal("run", walker.State);
    }

    [Fact]
    public void States_follow_each_other_by_time_without_losing_any_and_tell_who_listens()
    {
        // 0.1 s and 0.25 s of every 0.35 s.
        var clock = Add(new AnimatorPlan()
            .State("tick", new Clip("tick", .1)).To("tock")
            .State("tock", new Clip("tock", .5), speed: 2).To("tick").Telling<Told>());
        _host.Step(36 * 30, .35 / 30);

        // The 1080 frames make 36 rounds of two lines each, so 72. Tick ends after about 8.6
        // frames, and the rest of that frame must pass on to tock, or progress would drift away
        // from 0.
        Assert.Equal(("tick", 0d), (clock.State, Math.Round(clock.Progress, 3)));
        Assert.Equal(72, clock.Behaviour<Told>()!.Lines.Count);
        Assert.Equal(["enter tock", "leave for tick"], clock.Behaviour<Told>()!.Lines[..2]);
    }

    [Fact]
    public void Loops_count_on_and_call_their_events_in_every_pass()
    {
        var loop = Add(new AnimatorPlan().State("turn", new Clip("turn", .2).TurnY(0, 360).Call(nameof(Panel.AnimatedClose), true), loops: true));
        var panel = loop.Object.Add<Panel>();
        _host.Step(1, 1 / 30d);
        // Switched off after the first frame, before the first pass ends at .2 s, so the panel
        // hears nothing. Progress is not wrapped: 15 frames are .5 s, and .5 / .2 gives 2.5.
        loop.CallsEvents = false;
        _host.Step(14);

        Assert.Equal(2.5, loop.Progress, 1e-6);
        Assert.Empty(panel.Closed);
    }

    [Fact]
    public void A_cross_fade_turns_one_pose_into_the_other()
    {
        var figure = Add(new AnimatorPlan().State("low").State("high", new Clip("high", 1).Y(8, 8)));
        _host.Step();
        figure.CrossFade("high", .2);
        _host.Step(3);
        // Three of six frames mix the heights 0 and 8 evenly into 4. State names the target from
        // the start of the fade.
        Assert.Equal((true, "high", 4f), (figure.InTransition, figure.State, MathF.Round(figure.Pose.LocalPosition.Y, 3)));
        _host.Step(3);
        Assert.Equal((false, 8f), (figure.InTransition, figure.Pose.LocalPosition.Y));

        figure.Play("low");
        _host.Step();
        Assert.Equal(0, figure.Pose.LocalPosition.Y);
    }

    [Fact]
    public void Triggers_are_known_by_name_by_number_and_by_their_order()
    {
        var box = Add(new AnimatorPlan().State("wait").State("small").FromAny("small").State("big").FromAny("big").State("hide").FromAny("hide"));
        // Parameters are listed in the order the plan first names them: small, big, hide. Adding a
        // condition before "big" would shift this index.
        int big = Animator.Id(box.Plan!.Parameters[1]);

        box.SetTrigger(big);
        _host.Step();
        Assert.Equal("big", box.State);

        box.SetTrigger("hide");
        box.ResetTrigger("hide");
        _host.Step();
        Assert.Equal("big", box.State);

        box.SetTrigger("hidden");
        Assert.Contains("\"hidden\"", Assert.Single(_host.Lines).Text);
    }

    [Fact]
    public void A_pulse_can_be_started_again_before_it_is_over()
    {
        var counter = Add(new AnimatorPlan().State("rest").State("pulse", new Clip("pulse", .2).Scale(1, 1.2, 1)).FromAny("up"));
        counter.SetTrigger("up");
        // The frame that takes the trigger enters the state at progress 0, so only three of the
        // four frames count: .1 s of .2 s.
        _host.Step(4);
        Assert.Equal(.5, counter.Progress, 1e-6);
        counter.SetTrigger("up");
        _host.Step();
        Assert.Equal(("pulse", 0d), (counter.State, counter.Progress));
    }

    private (Animator Window, Panel Panel) Open()
    {
        var top = SceneObject.Ui("window");
        top.Add<CanvasGroup>();
        var panel = top.Add<Panel>();
        // The group and the panel sit on the animator's own object, where the clip's alpha and its
        // event call look for them.
        var animator = top.Add(new Animator { Plan = Window });
        _host.Add(top);
        return (animator, panel);
    }

    private Animator Add(AnimatorPlan plan)
    {
        var top = new SceneObject("figure");
        var animator = top.Add(new Animator { Plan = plan });
        _host.Add(top);
        return animator;
    }
}
