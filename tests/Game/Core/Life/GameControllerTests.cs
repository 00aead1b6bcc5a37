/*
 * Checks what GameController reports at a launch and what it does after a pause, with _neighbours
 * in place of the controllers around it. Launch makes a new database controller and a new
 * GameController over the same saved state, as a new scene would, and can be called several times
 * in a test. Told gives the calls the neighbours received since it was last asked. Pauses are
 * measured on the game's clock, which Pass moves forward.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class GameControllerTests : IDisposable
{
    private readonly TestHost _host = new(start: GameScenes.Register);
    private readonly Neighbours _neighbours = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_first_launch_ever_and_the_first_of_every_tier_are_reported_once()
    {
        string[] launch = ["Initialize", "OnGameLaunch", "OnGameLaunch", "Propose False"];
        var game = Launch();
        Assert.Equal([.. launch, "OnNewSession", "OnFirstOpen False"], _neighbours.Told());
        // The saved state already knows of the first opening, so this launch lacks OnFirstOpen.
        Launch();
        Assert.Equal([.. launch, "OnNewSession"], _neighbours.Told());
        // The reset begins a new tier: the next launch reports an opening again, now with True and
        // ahead of the session.
        game.Reset();
        Launch();
        Assert.Equal([.. launch, "OnFirstOpen True", "OnNewSession"], _neighbours.Told());
    }

    [Fact]
    public void A_launch_that_fails_still_ends_the_change_of_scenes()
    {
        _host.ExpectsFailures = true;
        _neighbours.When((IAnalyticsController it) => it.OnGameLaunch(), static _ => throw new InvalidOperationException("no launch"));
        // Sets ReloadingGame, which the launch has to clear even though it fails. The proposal is
        // lost with the failure, but session and first opening are still reported.
        GameController.ReloadScene();
        Launch();
        Assert.Equal(["Initialize", "OnGameLaunch", "OnNewSession", "OnFirstOpen False"], _neighbours.Told());
        Assert.False(GameController.ReloadingGame);
    }

    /// <summary>
    /// After LeaveApp exactly 1800 seconds still bring a welcome and 1801 a reload. For Rewarded
    /// the limit lies between 599 and 601 seconds, and a short pause has no result at all. Shopping
    /// has no effect even after 90,000 seconds.
    /// </summary>
    [Theory]
    [InlineData(GamePauseReason.LeaveApp, 42, "welcome")]
    [InlineData(GamePauseReason.LeaveApp, 1800, "welcome")]
    [InlineData(GamePauseReason.LeaveApp, 1801, "reload")]
    [InlineData(GamePauseReason.Rewarded, 599, "")]
    [InlineData(GamePauseReason.Rewarded, 601, "reload")]
    [InlineData(GamePauseReason.Shopping, 90_000, "")]
    public void What_follows_a_pause_depends_on_its_reason_and_length(GamePauseReason reason, double seconds, string outcome)
    {
        var game = Launch();
        _neighbours.Told();
        game.Pause(true, reason);
        Pass(seconds);
        game.Pause(false, reason);
        // The length of a pause is not known at once; the outcome comes within these two frames.
        _host.Step(2);
        Assert.Equal(outcome switch { "welcome" => ["Propose True", "OnNewSession"], "reload" => ["FlushSession"], _ => [] }, _neighbours.Told());
        Assert.Equal(outcome == "reload", GameController.ReloadingGame);
        Assert.False(game.IsPaused);
    }

    [Fact]
    public void The_last_reason_to_end_counts_from_the_last_pause()
    {
        var game = Launch();
        _neighbours.Told();
        game.Pause(true, GamePauseReason.LeaveApp);
        Pass(1700);
        // Starts the count anew. From the first pause it would be 1700 + 400 = 2100 seconds and a
        // reload, but only the 400 count, measured against the limit of LeaveApp, the reason that
        // ends last.
        game.Pause(true, GamePauseReason.Rewarded);
        Pass(400);
        game.Pause(false, GamePauseReason.Rewarded);
        Assert.True(game.IsPaused);
        game.Pause(false, GamePauseReason.LeaveApp);
        _host.Step(2);
        Assert.Equal(["Propose True", "OnNewSession"], _neighbours.Told());
        Assert.Contains(_host.Lines, line => line.Text == "Game paused: False\n  Reason: LeaveApp\n  time: 400 / 1800 sec");
    }

    [Fact]
    public void Who_leaves_again_before_the_time_is_known_was_away_all_along()
    {
        var game = Launch();
        _neighbours.Told();
        game.Pause(true, GamePauseReason.LeaveApp);
        Pass(2000);
        game.Pause(false, GamePauseReason.LeaveApp);
        // No frame has passed since the return, so the 2000 seconds have not been judged yet. They
        // must be kept: counted from here, the 5 seconds below would bring a welcome instead of a
        // reload.
        game.Pause(true, GamePauseReason.LeaveApp);
        _host.Step(3);
        Assert.Empty(_neighbours.Told());
        Pass(5);
        game.Pause(false, GamePauseReason.LeaveApp);
        _host.Step(3);
        Assert.Equal(["FlushSession"], _neighbours.Told());
    }

    /// <summary>A new scene has come this far.</summary>
    private GameController Launch()
    {
        _neighbours.Answer((ITutorialBehaviour it) => it.IsTutorialStepCompleted(default), true);
        var db = new DataBaseController(CityEventType.None);
        var game = _neighbours.Surround(new GameController(), db);
        game.AcquireDatabase(db);
        // Database and game data are handed over before Init, in the order a scene would bring
        // them.
        game.AcquireGameData(GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<BasicGameDataContainer>());
        game.Init();
        _host.Step(3);
        return game;
    }

    private void Pass(double seconds)
    {
        _host.Sleep(seconds);
        // The game reads a cached time, so it is refreshed after the sleep and before the next
        // pause is measured.
        GameTime.Cache();
    }
}
