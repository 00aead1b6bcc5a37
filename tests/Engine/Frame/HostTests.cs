/*
 * Checks the host's frame: the order of component calls, the clock, suspending, sleeping,
 * quitting, random draws and garbage. Tests drive a TestHost by hand, with an optional frame
 * length in seconds as the second argument of Step. Ticker records the calls a component receives,
 * and _log what the host's events tell.
 */
namespace Velmora.Engine.Tests;

public sealed class HostTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _log = [];

    public void Dispose() => _host.Dispose();

    private sealed class Ticker : Component
    {
        public List<string> Log { get; } = [];

        protected override void OnStep() => Log.Add("step");

        protected override void OnFrame() => Log.Add("frame");

        protected override void OnLate() => Log.Add("late");
    }

    [Fact]
    public void Physics_steps_come_first_and_as_many_as_time_has_passed()
    {
        var ticker = _host.Add<Ticker>();

        _host.Step(1, .05);
        _host.Step(1, .005);

        // The .05 s hold two physics steps, run before the frame. The .005 s hold none, yet frame
        // and late are still called.
        Assert.Equal(["step", "step", "frame", "late", "frame", "late"], ticker.Log);
    }

    [Fact]
    public void A_hitch_counts_as_a_third_of_a_second()
    {
        _host.Step(1, 3);

        // Time advances by the same limited amount as Delta, so 3 s of standstill never reach the
        // game.
        Assert.Equal(1 / 3f, Clock.Delta);
        Assert.Equal(1 / 3d, Clock.Time, 1e-9);
    }

    [Fact]
    public void While_suspended_nothing_moves_until_the_window_is_shown_again()
    {
        var ticker = _host.Add<Ticker>();
        Host.FocusChanged += focused =>
        {
            _log.Add($"focus {focused}");
            if (!focused) Host.Suspend();
        };

        _host.Hide();
        // The window is already hidden, so the second call raises no event.
        _host.Hide();
        _host.Step(100);
        Assert.Equal(["focus False"], _log);
        Assert.Empty(ticker.Log);
        Assert.Equal(0, Clock.Time);

        _host.Show();
        Assert.Equal(["focus False", "focus True"], _log);
        // No step follows Show, so the frame recorded here was run by Show itself.
        Assert.Contains("frame", ticker.Log);
    }

    [Fact]
    public void After_a_sleep_the_pause_is_told_with_the_time_of_the_last_frame_and_the_return_with_the_true_one()
    {
        _host.Step();
        double lastFrame = Clock.Uptime;
        var lastTime = Clock.DeviceTime;
        Host.FocusChanged += focused => _log.Add($"{focused} {Clock.Uptime - lastFrame:F1} {(Clock.DeviceTime - lastTime).TotalSeconds:F1}");

        // A frame of 4.9 s is merely slow and raises no event; the sleep below does.
        _host.Step(1, 4.9);
        Assert.Empty(_log);
        // The handler reads these variables when it is called, so it measures from here.
        lastFrame = Clock.Uptime;
        lastTime = Clock.DeviceTime;
        _host.Sleep(3600);
        _host.Step(1, .1);

        // The loss is told with the clock still at the last frame, the return with 3600 s of sleep
        // and .1 s of frame added.
        Assert.Equal(["False 0.0 0.0", "True 3600.1 3600.1"], _log);
    }

    [Fact]
    public void A_machine_that_sleeps_while_the_window_is_hidden_reports_no_second_pause()
    {
        Host.FocusChanged += focused =>
        {
            _log.Add($"{focused}");
            if (!focused) Host.Suspend();
        };

        // The handler suspends the host here, so the sleep falls into a pause already told and
        // adds no second pair of events.
        _host.Hide();
        _host.Sleep(3600);
        _host.Step();
        Assert.True(Host.Suspended);
        _host.Show();

        Assert.Equal(["False", "True"], _log);
    }

    [Theory]
    [InlineData(.8, true)]
    [InlineData(1.2, false)]
    public void Services_get_a_second_to_finish_before_the_program_stands_still(double seconds, bool finishes)
    {
        bool saved = false;
        async Task Save()
        {
            await Host.Delay((int)(seconds * 1000));
            saved = true;
        }
        Host.FocusChanged += focused =>
        {
            if (focused) return;
            // The host keeps running for this task after Suspend, for up to a second. A delay of
            // .8 s ends in that time; one of 1.2 s stands still until the window is shown again.
            Host.LetFinish(Save());
            Host.Suspend();
        };

        _host.Hide();
        _host.Pass(5);
        Assert.Equal(finishes, saved);

        _host.Show();
        _host.Pass(1);
        Assert.True(saved);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1.5, 1.5)]
    [InlineData(60, 2)]
    public void Quitting_is_told_once_and_waits_two_seconds_for_services_at_most(double operation, double lasts)
    {
        var ticker = _host.Add<Ticker>();
        Host.Quitting += () =>
        {
            _log.Add("quit");
            Host.LetFinish(Host.Delay((int)(operation * 1000)));
        };
        double start = Clock.Uptime;
        Host.Quit();

        // Quitting was already asked for above, and still the event is raised only once.
        _host.Quit();

        Assert.Equal(["quit"], _log);
        // The wait lasts as long as the operation but at most two seconds: 1.5 stays 1.5 and 60
        // becomes 2. Components get no call meanwhile.
        Assert.Equal(lasts, Clock.Uptime - start, .1);
        Assert.Empty(ticker.Log);
    }

    [Fact]
    public void Random_draws_repeat_with_their_seed_and_a_source_of_ones_own_leaves_them_alone()
    {
        float[] Draws(bool another)
        {
            _host.Restart();
            var own = another ? Chance.New() : null;
            // Multiplying by 0 draws from the own source without changing the value, so any
            // difference would come from disturbing the shared one.
            return [.. Enumerable.Range(0, 5).Select(_ => Chance.Shared.Value + 0 * (own?.Value ?? 0))];
        }
        Assert.Equal(Draws(false), Draws(true));

        // Sets the next three draws. The float range includes its end, so 1 gives 20. The
        // whole-number range leaves it out: .25 gives 2 + .25 * 4 = 3, and 1 gives 5.
        TestHost.Draw(1, .25f, 1);
        Assert.Equal(20, Chance.Shared.Range(10f, 20f));
        Assert.Equal(3, Chance.Shared.Range(2, 6));
        Assert.Equal(5, Chance.Shared.Range(2, 6));
    }

    [Fact]
    public void A_steady_frame_leaves_no_garbage()
    {
        // Room for all entries is reserved first, or growing lists would count as garbage.
        for (int i = 0; i < 50; i++) _host.Add<Ticker>().Log.EnsureCapacity(100_000);
        System.Collections.IEnumerator Wait()
        {
            // One wait is made and yielded again and again. Engine is named because the local
            // function hides the type Wait.
            var wait = Engine.Wait.Seconds(.1);
            while (true) yield return wait;
        }
        foreach (var ticker in Scenes.All<Ticker>()) ticker.Run(Wait());
        InputFeed.Press(new(100, 100));
        // Lets one-time allocations happen before the measurement begins.
        _host.Step(200);

        long before = GC.GetAllocatedBytesForCurrentThread();
        _host.Step(200);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
