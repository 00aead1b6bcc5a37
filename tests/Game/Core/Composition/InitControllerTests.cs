/*
 * Checks in which order and how often InitController calls the hooks of the other controllers, and
 * that one failing controller does not hold up the rest. The constructor builds a small registry
 * by hand, with three actors that write each call into the shared list _told. The test class
 * itself plays the compositor and writes the load status into the same list, so the order between
 * status and hooks shows as well. Told hands out the list and empties it, so each check sees only
 * what came since the one before.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class InitControllerTests : IDisposable, ICompositor
{
    private readonly TestHost _host = new() { ExpectsFailures = true };
    private readonly List<string> _told = [];
    private readonly InitController _init;

    public InitControllerTests()
    {
        var registry = new ControllerRegistry(_host.Add<Root>(), CityEventType.None);
        _init = (InitController)registry.CreateController(typeof(InitController), this);
        // The actors are made in the order a, b, c, and the expected lists rely on the hooks being
        // called in that order.
        foreach (string name in (string[])["a", "b", "c"]) registry.CreateController(typeof(Actor), name, _told);
        registry.CreateController(typeof(DataBaseController), CityEventType.None);
        registry.CreateController(typeof(Neighbours));
        // Injection comes last, when all controllers exist; InitController finds the actors
        // through it.
        registry.InjectControllers();
    }

    public void Dispose() => _host.Dispose();

    void ICompositor.SetLoadStatus(bool status) => _told.Add($"loaded {status}");

    [Fact]
    public void Without_a_loading_screen_everything_starts_at_once_and_a_failure_stops_nobody()
    {
        // Without a loading screen there is no waiting for frames, so the task is complete on
        // return, and b's exception does not make it fail.
        Assert.True(_init.Init().IsCompletedSuccessfully);
        _init.LateInit();
        _init.SessionInit();
        Assert.Equal(["loaded True", "a init", "b init", "c init", "a late", "b late", "c late", "a session", "b session", "c session"], Told());
        // b throws in Init and again in LateInit. It is listed once as failed, while the host
        // counts both exceptions, and it still gets its later calls.
        Assert.Equal(["b"], _init.Failed.Select(failed => failed.ToString()));
        Assert.Contains(_host.Lines, line => line.Text.StartsWith("Init failed at Actor + ", StringComparison.Ordinal));
        Assert.Equal(2, _host.Failures.Count);
    }

    [Fact]
    public void Behind_the_loading_screen_every_step_has_a_frame_and_comes_only_once()
    {
        LoadCanvas.UsingLoadingScreen = true;
        // Posted to the host, so that Init begins inside the first frame and goes on frame by
        // frame.
        Host.Post(() => _ = _init.Init());
        var steps = new List<(string, float)>();
        for (int frame = 0; frame < 7; frame++)
        {
            _host.Step();
            steps.Add((string.Join(", ", Told()), _init.InitProgress));
        }
        // Progress counts only the Init calls: one of three, two of three, then full. The last
        // Init and the first LateInit share the third frame. One frame passes empty before the
        // load status, which comes last here but first without a loading screen.
        Assert.Equal(
            [("a init", 1 / 3f), ("b init", 2 / 3f), ("c init, a late", 1), ("b late", 1), ("c late", 1), ("", 1), ("loaded True", 1)], steps);
        _init.LateInit();
        Assert.Empty(Told());
    }

    [Fact]
    public void A_session_lasts_until_the_player_leaves()
    {
        _init.SessionInit();
        // The session is already running, so this second call has to do nothing.
        _init.SessionInit();
        Assert.Equal(["a session", "b session", "c session"], Told());

        _init.Pause(true, GamePauseReason.Rewarded);
        _init.Pause(false, GamePauseReason.Rewarded);
        // A pause does not end the session, so this call adds nothing to the list either.
        _init.SessionInit();
        Assert.Equal(["a True Rewarded", "b True Rewarded", "c True Rewarded", "a False Rewarded", "b False Rewarded", "c False Rewarded"], Told());

        // b throws here too, but c still hears of the exit and the session counts as ended, so the
        // next SessionInit reaches all three.
        _init.OnExit();
        _init.SessionInit();
        Assert.Equal(["a exit", "b exit", "c exit", "a session", "b session", "c session"], Told());
    }

    private string[] Told()
    {
        // Copied before the clearing, because the caller would otherwise get the emptied list.
        string[] all = [.. _told];
        _told.Clear();
        return all;
    }

    private sealed class Root : Component;

    /// <summary>What the save asks for.</summary>
    private sealed class Neighbours : IDatabaseUser, IAddCheatTab, ITutorialBehaviour
    {
        public bool IsShowingTutorial => false;

        public TutorialStep CurrentStep => TutorialStep.None;

        public void AcquireDatabase(IDataBase db) { }

        public void AddOnOpenCheatsWindowCallback(Action callback) { }

        public void AddOnCertainTabOpenCallback(string tabName, Action callback) { }

        public void AmendSelectorCheat(string cheatTab, string selectorCheatID, SelectorCheatItem newItem) { }

        public void ClearSelectorsExcept(string exception) { }

        public void RegisterTab(CheatTab tab) { }

        public void Proceed(Type command) { }

        public bool IsTutorialStepCompleted(TutorialStep step) => true;

        public void ForceCompleteStep(TutorialStep step, bool track) { }
    }

    /// <summary>Takes part in everything; the one named b fails wherever it can.</summary>
    private sealed class Actor(string name, List<string> told) : IInit, ILateInit, ISessionInit, IPause, IReturn, IExit, IFocus, IDestroy
    {
        public void Init() => Tell("init");

        public void LateInit() => Tell("late");

        public void SessionInit() => told.Add($"{name} session");

        public void Pause(bool pauseStatus, GamePauseReason reason) => told.Add($"{name} {pauseStatus} {reason}");

        public void OnReturn(GameTimestamp leftAt) => told.Add($"{name} return");

        public void OnExit() => Tell("exit");

        public void FocusChange(bool status) => told.Add($"{name} focus");

        public void OnDestroy() => told.Add($"{name} destroy");

        public override string ToString() => name;

        private void Tell(string what)
        {
            // Written down before the exception, so a failed call shows in the list like any
            // other.
            told.Add($"{name} {what}");
            if (name == "b") throw new InvalidOperationException(what);
        }
    }
}
