using System.Collections;

namespace Velmora.Engine.Tests;

public sealed class RoutineTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Worker worker;
    private readonly List<string> log = [];

    public RoutineTests() => worker = host.Add<Worker>();

    public void Dispose() => host.Dispose();

    private sealed class Worker : Component
    {
        public Action? Stepping { get; set; }

        protected override void OnStep() => Stepping?.Invoke();
    }

    private sealed class Operation : IOperation
    {
        public bool IsDone { get; set; }
    }

    private void Note(string what) => log.Add($"{what} {Clock.Frame}");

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

        var routine = worker.Run(Load());
        Assert.True(busy);
        host.Step();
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

        worker.Run(Steps());
        host.Step(20);

        Assert.True(ended == frame, $"{what}: frame {ended} instead of {frame}");
    }

    [Fact]
    public void Scaled_waits_follow_the_time_scale_and_real_ones_do_not()
    {
        Clock.Scale = 5;
        worker.Run(Waiting(Wait.Seconds(1)));
        host.Step(6);
        Assert.Equal(["on 6"], log);

        Clock.Scale = 0;
        worker.Run(Waiting(Wait.Seconds(.01)));
        worker.Run(Waiting(Wait.RealSeconds(.1)));
        host.Step(30);
        Assert.Equal(["on 6", "on 9"], log);
    }

    [Fact]
    public void A_wait_for_a_physics_step_skips_frames_without_one()
    {
        worker.Stepping = () => Note("step");
        worker.Run(Waiting(Wait.NextStep));

        host.Step(2, .015);

        Assert.Equal(["step 2", "on 2"], log);
    }

    [Fact]
    public void Other_steps_and_routines_are_waited_for_and_cost_no_frame_of_their_own()
    {
        var operation = new Operation();
        var other = worker.Run(Waiting(operation));
        IEnumerator Outer()
        {
            yield return Waiting();
            yield return worker.Run(Waiting());
            Note("at once");
            yield return Waiting(null, null);
            Note("inner over");
            yield return other;
            Note("other over");
        }

        worker.Run(Outer());
        host.Step(3);
        operation.IsDone = true;
        host.Step();

        Assert.Equal(["at once 0", "on 1", "on 2", "inner over 2", "on 4", "other over 4"], log);
    }

    [Fact]
    public void Steps_may_be_driven_by_hand_and_hand_their_waits_on()
    {
        IEnumerator Guarded(IEnumerator steps)
        {
            do yield return steps.Current;
            while (steps.MoveNext());
        }

        worker.Run(Guarded(Waiting(Wait.Seconds(.1), null)));
        host.Step(10);

        Assert.Equal(["on 4", "on 5"], log);
    }

    [Fact]
    public void Hiding_the_own_object_lets_the_step_finish_and_ends_the_routine_for_good()
    {
        IEnumerator Close()
        {
            try
            {
                yield return null;
                worker.Object.SetActive(false);
                Note("flag");
                yield return null;
                Note("never");
            }
            finally
            {
                Note("clean-up");
            }
        }

        var routine = worker.Run(Close());
        host.Step();
        Assert.True(routine.IsDone);
        worker.Object.SetActive(true);
        host.Step(3);

        Assert.Equal(["flag 1", "clean-up 1"], log);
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
        var parent = host.Add(new SceneObject("parent"));
        worker.Object.SetParent(parent);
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
        var routine = worker.Run(Outer());

        switch (what)
        {
            case "disable": worker.Enabled = false; break;
            case "stop": worker.Stop(routine); break;
            case "stop all": worker.StopAll(); break;
            case "destroy component": SceneObject.Destroy(worker); break;
            case "destroy object": worker.Object.Destroy(); break;
            case "hide parent": parent.SetActive(false); break;
        }

        Assert.Equal(ends, routine.IsDone);
        Assert.Equal(ends ? ["inner 0", "outer 0"] : [], log);
    }

    [Fact]
    public void Starting_on_a_hidden_object_warns_and_gives_an_ended_handle()
    {
        worker.Object.SetActive(false);

        Assert.True(worker.Run(Waiting()).IsDone);

        Assert.Equal(JournalLevel.Warning, host.Lines.Single().Level);
    }

    [Fact]
    public void An_error_ends_the_routine_and_those_that_wait_for_it_but_no_others()
    {
        host.ExpectsFailures = true;
        IEnumerator Fail()
        {
            yield return null;
            throw new InvalidOperationException("broken");
        }
        var broken = worker.Run(Fail());
        var follower = worker.Run(Waiting(broken, null));
        var badTest = worker.Run(Waiting(Wait.Until(() => throw new InvalidOperationException("bad test"))));
        worker.Run(Waiting(null, null));

        host.Step(3);

        Assert.True(broken.IsDone && follower.IsDone && badTest.IsDone);
        Assert.Equal(["on 1", "on 2"], log);
        Assert.Equal(["broken", "bad test"], host.Failures.Select(error => error.Message));
    }
}
