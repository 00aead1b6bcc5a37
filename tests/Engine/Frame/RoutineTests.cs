/*
 * Checks when routines go on, what they can wait for and what ends them. Worker is the component
 * they run on, and Waiting turns a list of waits into a routine that notes the frame after each
 * one. Run carries out the first part at once, in frame 0 if nothing has been stepped, and later
 * parts follow as the host steps. Routines that are ended from outside still run their finally
 * blocks, which several tests use to see the end.
 */
using System.Collections;

namespace Velmora.Engine.Tests;

public sealed class RoutineTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Worker _worker;
    private readonly List<string> _log = [];

    public RoutineTests() => _worker = _host.Add<Worker>();

    public void Dispose() => _host.Dispose();

    private sealed class Worker : Component
    {
        /// <summary>
        /// Lets a test see when a physics step happens, in order with the routines' notes.
        /// </summary>
        public Action? Stepping { get; set; }

        protected override void OnStep() => Stepping?.Invoke();
    }

    private sealed class Operation : IOperation
    {
        public bool IsDone { get; set; }
    }

    private void Note(string what) => _log.Add($"{what} {Clock.Frame}");

    /// <summary>
    /// Without arguments it ends at its first move and notes nothing. Two nulls are two waits of a
    /// frame, but a single literal null would be taken as the array itself and fail.
    /// </summary>
    private IEnumerator Waiting(params object?[] waits)
    {
        foreach (object? wait in waits)
        {
            yield return wait;
            Note("on");
        }
    }

    [Fact]
    public void The_first_step_runs_inside_the_call()
    {
        bool busy = false;
        IEnumerator Load()
        {
            busy = true;
            yield return null;
            busy = false;
        }

        var routine = _worker.Run(Load());
        // No step has been made, so only Run can have set this.
        Assert.True(busy);
        _host.Step();
        Assert.False(busy);
        Assert.True(routine.IsDone);
    }

    /// <summary>The frame, at 30 a second, in which the last of these waits is over when the routine began before the first frame.</summary>
    public static TheoryData<string, object?[], int> Waits => new()
    {
        { "ten short ones do not add up their rounding", Enumerable.Repeat<object?>(Wait.Seconds(.05), 10).ToArray(), 15 },
        { "real time counts the same", Enumerable.Repeat<object?>(Wait.RealSeconds(.05), 10).ToArray(), 15 },
        { "at most one goes on in a frame", [Wait.Seconds(.001), Wait.Seconds(.001), Wait.Seconds(.001)], 3 },
        { "another wait in between begins a new count", [Wait.Seconds(.05), null, Wait.Seconds(.05)], 5 },
        { "nothing", [null, null], 2 },
        { "a test that holds already", [Wait.Until(() => true)], 1 },
        { "the end of the frame, then a frame", [Wait.FrameEnd, null], 2 },
        { "a finished task", [Task.CompletedTask], 1 },
    };

    /// <summary>
    /// Waits of the same kind in a row share one count: ten of .05 s end at .5 s, in frame 15,
    /// where rounding each up to two frames would give 20. A different wait between them starts the
    /// count anew, so .05 s, null, .05 s take 2 + 1 + 2 = 5 frames.
    /// </summary>
    [Theory]
    [MemberData(nameof(Waits))]
    public void Waits_end_in_their_frame(string what, object?[] waits, int frame)
    {
        int ended = 0;
        IEnumerator Steps()
        {
            foreach (object? wait in waits) yield return wait;
            ended = (int)Clock.Frame;
        }

        _worker.Run(Steps());
        // Twenty frames are more than any case needs. A routine that never got through would leave
        // ended at 0.
        _host.Step(20);

        Assert.True(ended == frame, $"{what}: frame {ended} instead of {frame}");
    }

    [Fact]
    public void Scaled_waits_follow_the_time_scale_and_real_ones_do_not()
    {
        Clock.Scale = 5;
        _worker.Run(Waiting(Wait.Seconds(1)));
        _host.Step(6);
        // Each frame adds 5 / 30 s of scaled time, so one second is full after six.
        Assert.Equal(["on 6"], _log);

        Clock.Scale = 0;
        _worker.Run(Waiting(Wait.Seconds(.01)));
        _worker.Run(Waiting(Wait.RealSeconds(.1)));
        _host.Step(30);
        // Under a scale of 0 the scaled wait never ends. The real one of .1 s takes three frames,
        // from 6 to 9.
        Assert.Equal(["on 6", "on 9"], _log);
    }

    [Fact]
    public void A_wait_for_a_physics_step_skips_frames_without_one()
    {
        _worker.Stepping = () => Note("step");
        _worker.Run(Waiting(Wait.NextStep));

        _host.Step(2, .015);

        // The first .015 s are too short for a physics step, so the wait lasts until frame 2 and
        // ends after the components' own step.
        Assert.Equal(["step 2", "on 2"], _log);
    }

    [Fact]
    public void Other_steps_and_routines_are_waited_for_and_cost_no_frame_of_their_own()
    {
        var operation = new Operation();
        var other = _worker.Run(Waiting(operation));
        IEnumerator Outer()
        {
            // Nested steps and a routine that has already ended are passed without a frame, so "at
            // once" is noted in frame 0.
            yield return Waiting();
            yield return _worker.Run(Waiting());
            Note("at once");
            yield return Waiting(null, null);
            Note("inner over");
            yield return other;
            Note("other over");
        }

        _worker.Run(Outer());
        _host.Step(3);
        operation.IsDone = true;
        _host.Step();

        // The nested steps end in frame 2 and their caller goes on in that same frame. The
        // operation is done before frame 4, where first its routine and then the one waiting for
        // that routine go on.
        Assert.Equal(["at once 0", "on 1", "on 2", "inner over 2", "on 4", "other over 4"], _log);
    }

    [Fact]
    public void Steps_may_be_driven_by_hand_and_hand_their_waits_on()
    {
        IEnumerator Guarded(IEnumerator steps)
        {
            // Current is null before the first move, which costs frame 1. The .1 s then last until
            // frame 4, and the null until frame 5.
            do yield return steps.Current;
            while (steps.MoveNext());
        }

        _worker.Run(Guarded(Waiting(Wait.Seconds(.1), null)));
        _host.Step(10);

        Assert.Equal(["on 4", "on 5"], _log);
    }

    [Fact]
    public void Hiding_the_own_object_lets_the_step_finish_and_ends_the_routine_for_good()
    {
        IEnumerator Close()
        {
            try
            {
                yield return null;
                // The running part is not cut off: "flag" is still noted, and the routine ends at
                // its next yield, running the finally block in the same frame.
                _worker.Object.SetActive(false);
                Note("flag");
                yield return null;
                Note("never");
            }
            finally
            {
                Note("clean-up");
            }
        }

        var routine = _worker.Run(Close());
        _host.Step();
        Assert.True(routine.IsDone);
        // Showing the object again does not bring the routine back.
        _worker.Object.SetActive(true);
        _host.Step(3);

        Assert.Equal(["flag 1", "clean-up 1"], _log);
    }

    [Theory]
    [InlineData("disable", false)]
    [InlineData("stop", true)]
    [InlineData("stop all", true)]
    [InlineData("destroy component", true)]
    [InlineData("destroy object", true)]
    [InlineData("hide parent", true)]
    public void Routines_end_with_their_object_but_not_with_a_disabled_component(string what, bool ends)
    {
        var parent = _host.Add(new SceneObject("parent"));
        _worker.Object.SetParent(parent);
        IEnumerator Inner()
        {
            try
            {
                yield return null;
            }
            finally
            {
                Note("inner");
            }
        }
        IEnumerator Outer()
        {
            try
            {
                yield return Inner();
            }
            finally
            {
                Note("outer");
            }
        }
        // Both routines are now at their first yield inside try, so ending them has to run both
        // finally blocks.
        var routine = _worker.Run(Outer());

        switch (what)
        {
            case "disable": _worker.Enabled = false; break;
            case "stop": _worker.Stop(routine); break;
            case "stop all": _worker.StopAll(); break;
            case "destroy component": SceneObject.Destroy(_worker); break;
            case "destroy object": _worker.Object.Destroy(); break;
            case "hide parent": parent.SetActive(false); break;
        }

        // Nothing is stepped in between, so the end comes within the call itself, inner steps
        // before outer ones.
        Assert.Equal(ends, routine.IsDone);
        Assert.Equal(ends ? ["inner 0", "outer 0"] : [], _log);
    }

    [Fact]
    public void Starting_on_a_hidden_object_warns_and_gives_an_ended_handle()
    {
        _worker.Object.SetActive(false);

        Assert.True(_worker.Run(Waiting()).IsDone);

        // Single also checks that nothing else was reported.
        Assert.Equal(JournalLevel.Warning, _host.Lines.Single().Level);
    }

    [Fact]
    public void An_error_ends_the_routine_and_those_that_wait_for_it_but_no_others()
    {
        _host.ExpectsFailures = true;
        IEnumerator Fail()
        {
            yield return null;
            throw new InvalidOperationException("broken");
        }
        var broken = _worker.Run(Fail());
        // Ends together with the routine it waits for and never reaches its own note, so no "on"
        // of its own is in the log.
        var follower = _worker.Run(Waiting(broken, null));
        // The test is called while the host waits for it, outside the routine's own code, and its
        // exception still ends just this routine.
        var badTest = _worker.Run(Waiting(Wait.Until(() => throw new InvalidOperationException("bad test"))));
        _worker.Run(Waiting(null, null));

        _host.Step(3);

        Assert.True(broken.IsDone && follower.IsDone && badTest.IsDone);
        // Both notes come from the fourth routine, which the failures around it leave alone.
        Assert.Equal(["on 1", "on 2"], _log);
        Assert.Equal(["broken", "bad test"], _host.Failures.Select(error => error.Message));
    }
}
