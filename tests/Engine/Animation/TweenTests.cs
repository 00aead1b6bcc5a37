/*
 * Checks tweens and sequences on a scene object: where they start, when their end calls run, and
 * how they stop. Each test starts them on a box in a TestHost and steps frames of 1/30 s. Time
 * left over in a frame is handed on to what follows, so many expected counts rest on exact
 * durations. The last test measures memory instead of motion.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class TweenTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _box;

    public TweenTests() => _box = _host.Add(new SceneObject("box"));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_tween_starts_from_where_the_thing_is_when_it_begins_and_ends_on_its_target()
    {
        bool ended = false;
        var move = _box.Pose.MoveLocalXTo(6, .3).With(Ease.Linear).OnEnd(() => ended = true).Paused();
        // Set after the tween is made but before it plays. Starting from 3, a third of the way to
        // 6 is 4, and Y keeps its 5 because only X is moved.
        _box.Pose.LocalPosition = new Vector3(3, 5, 0);
        move.Play();

        _host.Step(3);
        Assert.Equal(4, _box.Pose.LocalPosition.X, 1e-5f);
        _host.Step(5);
        Assert.False(ended);
        _host.Step();
        Assert.Equal((new Vector3(6, 5, 0), true), (_box.Pose.LocalPosition, ended));
    }

    [Fact]
    public void A_cycle_of_moves_that_start_each_other_lasts_as_long_as_its_parts()
    {
        // 14 moves of 0.07 s need 29.4 frames; each rounded up to whole frames they would need 42.
        int moves = 0;
        void Next()
        {
            // Starting the next move through a sequence with no length checks that left-over time
            // passes through it as well. After 29 frames .967 / .07 gives 13 finished moves, after
            // 30 frames 14.
            if (++moves < 14) _box.Pose.MoveLocalZTo(moves, .07).OnEnd(() => new Sequence().Call(Next));
        }
        _box.Pose.MoveLocalZTo(0, .07).OnEnd(Next);

        _host.Step(29);
        Assert.Equal(13, moves);
        _host.Step();
        Assert.Equal(14, moves);
    }

    [Fact]
    public void A_sequence_runs_its_parts_in_order_even_through_a_long_frame()
    {
        var told = new List<string>();
        void Tell(string what) => told.Add($"{what} at {_box.Pose.LocalPosition.X:0.##}");
        // WaitFirst delays the whole sequence although it is chained last. The first move runs
        // from .1 to .2 s, the second from .2 to .3, and the end comes at .4 after the wait.
        new Sequence()
            .Append(_box.Pose.MoveLocalXTo(1, .1).OnEnd(() => Tell("moved")))
            .Join(_box.Pose.ScaleTo(2, .05).OnEnd(() => Tell("grown")))
            .Call(() => Tell("called"))
            .Append(_box.Pose.MoveLocalXTo(5, .1).With(Ease.Linear))
            .Wait(.1)
            .WaitFirst(.1)
            .OnEnd(() => Tell("over"));

        _host.Step();
        Assert.Empty(told);
        // Brings the total to .25 s in one long frame, halfway through the second move from 1 to
        // 5, so X is 3. "Moved" precedes "grown", though growth is over sooner, because parts run
        // in the order they were added.
        _host.Step(1, .25 - TestHost.FrameLength);
        Assert.Equal(["moved at 1", "grown at 1", "called at 1"], told);
        Assert.Equal(3, _box.Pose.LocalPosition.X, 1e-4f);
        _host.Step(30);
        Assert.Equal("over at 5", Assert.Single(told[3..]));
    }

    [Fact]
    public void A_tween_can_wait_be_finished_at_once_or_stopped_where_it_is()
    {
        int ends = 0;
        Tween Start() => _box.Pose.ScaleTo(2, 1).With(Ease.Linear).OnEnd(() => ends++);

        var waiting = Start().Paused();
        _host.Step(30);
        Assert.Equal(Vector3.One, _box.Pose.LocalScale);
        waiting.Play();
        _host.Step(15);
        waiting.Pause();
        _host.Step(30);
        Assert.Equal(1.5f, _box.Pose.LocalScale.X, 1e-4f);

        waiting.Kill();
        // Completing a killed tween does nothing: the scale stays at 1.5 and no end call is made.
        waiting.Complete();
        Assert.Equal((1.5f, 0), (MathF.Round(_box.Pose.LocalScale.X, 4), ends));

        var finished = Start();
        finished.Complete();
        // The end call was made by Complete, and further frames must not repeat it.
        _host.Step(60);
        Assert.Equal((2f, 1, true), (_box.Pose.LocalScale.X, ends, finished.IsDone));
    }

    [Fact]
    public void What_is_destroyed_ends_its_tweens_without_a_word_and_what_is_hidden_goes_on()
    {
        var hidden = _host.Add(new SceneObject("hidden"));
        var told = new List<string>();
        _box.Pose.MoveTo(Vector3.One, .1).OnEnd(() => told.Add("box"));
        // The box is the target of a part of this sequence, so destroying it silences the
        // sequence's own call too.
        new Sequence().Append(_box.Pose.ScaleTo(2, .1)).Call(() => told.Add("sequence"));
        hidden.Pose.MoveTo(Vector3.One, .1).OnEnd(() => told.Add("hidden"));
        _box.Destroy();
        hidden.SetActive(false);

        _host.Step(10);

        Assert.Equal(["hidden"], told);
    }

    [Fact]
    public void A_call_that_fails_or_starts_itself_again_and_again_does_not_hold_up_the_others()
    {
        // Lets the host collect the exception in Failures for the check below.
        _host.ExpectsFailures = true;
        bool ended = false;
        new Sequence().Call(() => throw new InvalidOperationException("wrong")).Call(() => ended = true);
        // Takes no time, so it could go on forever within one frame. Step has to return all the
        // same.
        void Again() => new Sequence().Call(Again);
        Again();

        _host.Step(2);

        Assert.True(ended);
        Assert.Equal("wrong", Assert.Single(_host.Failures).Message);
    }

    [Fact]
    public void Running_tweens_and_animators_add_no_garbage_to_a_frame()
    {
        var plan = new AnimatorPlan()
            .State("hop", new Clip("hop", .3).Y(0, 12, 0).TurnZ(0, 10), loops: true).To("rest", "tired")
            .State("rest").FromAny("rest");
        // Lets the host settle before the baseline is taken.
        _host.Step(60);
        long without = Garbage();
        // At 100 s each, the tweens outlast the 200 frames that follow, so none ends during the
        // measurement.
        for (int i = 0; i < 100; i++) _box.Pose.MoveTo(Vector3.One, 100);
        for (int i = 0; i < 100; i++) _host.Add<Animator>().Plan = plan;
        // Its result is dropped: this run takes up what starting the tweens and animators
        // allocates once.
        Garbage();

        Assert.InRange(Garbage() - without, 0, 1000);
    }

    /// <summary>Bytes in a hundred frames.</summary>
    private long Garbage()
    {
        // The counter only grows, whatever the collector does, but it covers this thread alone, so
        // the frames must run on it.
        long before = GC.GetAllocatedBytesForCurrentThread();
        _host.Step(100);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
