/*
 * Drives TickController by hand and checks the order, timing and memory use of its controllers and
 * of the calls subscribed through Every, OnceAfter and On. Frame moves the host's clock first and
 * then ticks the controller, so subscriptions see the time that has just passed. Give sets the
 * private injected array of controllers by reflection and has to run before the ticks that should
 * reach them. Most results are gathered in _told.
 */
using System.Reflection;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class TickControllerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly TickController _ticks = new();
    private readonly List<string> _told = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void All_controllers_of_a_frame_tick_in_order_at_one_game_time()
    {
        var times = new List<long>();
        ITick Ticking(string name) => new Ticker(() =>
        {
            _told.Add(name);
            times.Add(GameTime.Now.TargetOSStartTime);
            // Each controller uses up a second, so two that read a running clock would differ.
            // With one time per frame both note the same moment, and the next frame begins two
            // seconds later.
            _host.Sleep(1);
        });
        // Give looks for a field of exactly this array type, so the elements must be typed as the
        // interface; an array of Ticker would match no field.
        Give(new[] { Ticking("first"), Ticking("second") });

        _ticks.Tick();
        _ticks.Tick();

        Assert.Equal(["first", "second", "first", "second"], _told);
        Assert.Equal((times[0], times[2]), (times[1], times[3]));
        Assert.Equal(2, (times[2] - times[0]) / TimeSpan.TicksPerSecond);
    }

    [Fact]
    public void A_period_is_kept_however_long_the_frames_are()
    {
        int calls = 0, once = 0;
        _ticks.Every(.01f, () => calls++);
        var single = _ticks.OnceAfter(.2f, () => once++);

        Frame();
        Assert.Equal(3, calls);
        // The controller is ticked once for the whole .3 seconds, so 30 periods of .01 are made up
        // in a single TickCoroutines: 3 + 30 = 33.
        Frame(.3);
        Assert.Equal((33, 1, CoroutineState.DISPOSED), (calls, once, single.State));
        Frame(.3);
        Assert.Equal(1, once);
        // A one-time call is disposed after it has run; pausing it then is refused with false and
        // an error in the journal, not with an exception.
        Assert.False(single.Pause());
        Assert.Contains(_host.Lines, line => line is { Level: JournalLevel.Error, Text: "Cannot pause coroutine when it is disposed" });
    }

    [Fact]
    public void A_short_period_still_passes_after_days_of_play()
    {
        // The huge scale makes one step pass a very long game time. A period of .01 must still
        // count when added to so large a time.
        Clock.Scale = 900_000;
        _host.Step(1, Clock.LongestFrame);
        Clock.Scale = 1;
        int calls = 0;
        _ticks.Every(.01f, () => calls++);
        // A period of zero must neither stop the frame in an endless loop nor be skipped. The .01
        // period gives about two calls in .025 seconds, this one at least one more, and 100 bounds
        // them both.
        _ticks.Every(0, () => calls++);
        Frame(.025);
        Assert.InRange(calls, 3, 100);
    }

    [Fact]
    public void A_paused_call_makes_up_what_it_missed_unless_it_paused_itself()
    {
        int calls = 0, own = 0;
        var paused = _ticks.Every(.1f, () => calls++);
        // The callback needs its own handle, which exists only after Every returns; it is first
        // read in Frame, when the variable is set.
        IUpdateCoroutine pausing = null!;
        pausing = _ticks.Every(.1f, () =>
        {
            own++;
            pausing.Pause();
        });

        paused.Pause();
        Frame(.32);
        Assert.Equal((0, 1), (calls, own));
        paused.Resume();
        pausing.Resume();
        Frame(.01);
        // Paused from outside, the first call catches up on .33 seconds with three calls. The
        // second paused itself during its own call, so its missed periods are dropped and it stays
        // at 1.
        Assert.Equal((3, 1), (calls, own));
    }

    [Fact]
    public void What_a_call_subscribes_has_its_turn_in_the_same_frame_and_what_it_ends_has_none()
    {
        IUpdateCoroutine victim = null!;
        _ticks.On(() => true, () =>
        {
            _ticks.On(() => true, () => _told.Add("subscribed"), once: true);
            victim.Dispose();
        }, once: true);
        // Subscribed after the call that disposes it, so its turn in that frame is still to come
        // when it is ended.
        victim = _ticks.On(() => true, () => _told.Add("ended"), once: false);

        Frame();
        Frame();
        Assert.Equal(["subscribed"], _told);
    }

    [Fact]
    public void A_steady_frame_leaves_no_garbage()
    {
        var machine = new StateMachine();
        machine.SetStates(new IdleState(() => _told.Clear()));
        machine.SetCurrentState(typeof(IdleState));
        var end = GameTime.Now.AddHours(1);
        Give(new ITick[] { new Ticker(() =>
        {
            if (GameTime.Now.IsBefore(end.SubtractSeconds(1))) machine.Tick();
        }) });
        _ticks.Every(.01f, () => _told.Clear());
        _ticks.On(() => _told.Count > 0, () => _told.Clear(), once: false);

        // One frame in advance takes the allocations of first use out of the measurement.
        Frame();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
        {
            _ticks.Tick();
            _ticks.FixedTick();
            _ticks.TickCoroutines();
            _ticks.LateTick();
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Controllers_hear_when_the_network_comes_and_goes()
    {
        var network = (LocalNetwork)Platform.Network;
        network.IsReachable = false;
        Give(new IInternetUser[] { new Listener(_told) });

        _ticks.Init();
        // Init tells listeners nothing, even when the game begins offline; only a change is
        // reported. That is also why the third frame below, with the network still gone, adds no
        // second "False".
        Assert.Empty(_told);
        network.IsReachable = true;
        Frame(1);
        network.IsReachable = false;
        Frame(1);
        Frame(1);
        Assert.Equal(["True", "False"], _told);
        _host.Step(5);
        // Nothing here asks for the time directly, yet it must be synchronised a few frames after
        // the network was back.
        Assert.True(GameTime.TimeSynced);
    }

    private void Frame(double seconds = TestHost.FrameLength)
    {
        // Long spans are cut into steps no longer than Clock.LongestFrame; .3 seconds still end in
        // one tick of the controller.
        for (; seconds > 0; seconds -= Clock.LongestFrame) _host.Step(1, Math.Min(seconds, Clock.LongestFrame));
        _ticks.Tick();
        _ticks.TickCoroutines();
    }

    /// <summary>Fills the list that the composition root would fill.</summary>
    private void Give<T>(T[] users) =>
        typeof(TickController).GetFields(BindingFlags.Instance | BindingFlags.NonPublic)
            .Single(field => field.FieldType == typeof(T[]) && field.IsDefined(typeof(InjectAttribute)))
            .SetValue(_ticks, users);

    private sealed class Ticker(Action tick) : ITick
    {
        public void Tick() => tick();
    }

    private sealed class Listener(List<string> told) : IInternetUser
    {
        public void OnNetworkStateChanged(bool available) => told.Add($"{available}");
    }
}
