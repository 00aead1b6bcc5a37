/*
 * Runs the game's scenes in a test host and checks what EntryPoint brings about: the order of
 * controllers, saves, sessions, changes of scene and a failed start. Start loads the main scene
 * and throws away the news of that start. After it, a test acts on the host and asks News, which
 * counts certain log lines written since the last question. The counts therefore depend on the
 * exact log texts, and asking twice gives the second answer only what is new.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class EntryPointTests : IDisposable
{
    private readonly TestHost _host = new(start: GameScenes.Register);
    /// <summary>
    /// How many of the host's log lines News has already counted.
    /// </summary>
    private int _read;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_roots_own_controllers_come_first_and_campaigns_before_their_holder()
    {
        Start();
        var hooks = EntryPoint.DirectInjectNow<Hooks>();
        Assert.IsType<DataBaseController>(hooks.Ticks[0]);
        Assert.Equal([typeof(DataBaseController), typeof(GameDataController)], hooks.LateInits.Take(2).Select(hook => hook.GetType()));
        Assert.IsType<InitController>(hooks.Pauses[0]);
        // OnInjection noted the length of Ticks; had it run before the arrays were filled, it
        // would have noted 0.
        Assert.Equal(hooks.Ticks.Length, hooks.TicksWhenInjected);
        // The range ends before the holder: with the holder at index 5 it takes 3 and 4, the two
        // campaigns.
        int holder = Array.FindIndex(hooks.Savables, hook => hook is AdCampaignsHolder);
        Assert.All(hooks.Savables[(holder - 2)..holder], hook => Assert.IsType<AdCampaignController>(hook));
    }

    [Fact]
    public void A_second_root_takes_the_place_of_the_first()
    {
        EntryPoint? first = null, second = null;
        Scenes.SceneLoaded += (_, _) =>
        {
            first = Scenes.All<EntryPoint>().Single();
            second = _host.Add<EntryPoint>();
        };
        Start();
        Assert.Equal((false, true), (first.Exists(), second.Exists()));
        // The end of the first root must not take away what the second one has set up, or this
        // injection would find no controllers.
        Assert.NotNull(EntryPoint.DirectInjectNow<Hooks>());
    }

    [Fact]
    public void The_way_from_the_loader_to_the_first_scene_is_reported_in_seconds()
    {
        var sent = new List<AttributionEvent>();
        ((LocalAttribution)Platform.Attribution).Tracked += known =>
        {
            if (known.ContainsKey("time")) sent.Add(known);
        };
        StartUpStopwatch.Start(isFirstTimeBoot: 0);
        _host.Pass(3.5);
        Start();
        // The reload starts a scene again but must add no event: the list below still has just two
        // stages.
        GameController.ReloadScene();
        _host.Pass(10);
        Assert.Equal(["start scene upload", "full scene uploaded"], sent.Select(known => known["stage"]));
        // The 3.5 seconds are sent as the whole number 3. The second stage counts from the same
        // start, so it cannot be smaller.
        Assert.Equal("3", sent[0]["time"]);
        Assert.InRange(int.Parse(sent[1]["time"]), 3, 60);
        Assert.All(sent, known => Assert.Equal(AnalyticsController.AdjustTokens["loading first"].Token, known.Token));
    }

    [Fact]
    public void Leaving_saves_once_and_stops_the_game_until_the_player_is_back()
    {
        Start();
        _host.Hide();
        // The save comes with leaving itself, before the host is shown again. The second question
        // then proves that coming back adds none.
        Assert.Equal((1, 0, 0), News());
        Assert.True(Host.Suspended);
        _host.Show();
        _host.Pass(1);
        Assert.Equal((0, 0, 0), News());
    }

    /// <summary>
    /// The limit is 1800 seconds, and the rows lie 50 seconds below and above it.
    /// </summary>
    [Theory]
    [InlineData(1750, false)]
    [InlineData(1850, true)]
    public void A_long_absence_begins_a_new_session(double seconds, bool isNew)
    {
        Start();
        _host.Hide();
        _host.Sleep(seconds);
        _host.Show();
        _host.Pass(10);
        // In the long case one save comes from hiding and the other from the new scene.
        Assert.Equal(isNew ? (2, 1, 1) : (1, 0, 0), News());
        Assert.True(EntryPoint.GameLoaded);
        Assert.False(GameController.ReloadingGame);
    }

    [Fact]
    public void A_night_of_sleep_counts_as_an_absence()
    {
        Start();
        // Nothing hides the game here. The gap of 28800 seconds alone has to be taken for a leave,
        // with the same result as a real one.
        _host.Sleep(8 * 3600);
        _host.Pass(10);
        Assert.Equal((2, 1, 1), News());
        Assert.Contains(_host.Lines,
            line => line.Text.StartsWith("Game paused: False\n  Reason: LeaveApp\n  time: 28800 / 1800 sec", StringComparison.Ordinal));
    }

    [Fact]
    public void Within_a_session_a_change_of_cities_begins_no_new_one()
    {
        Start();
        GameController.LoadEventScene(CityEventType.Asia);
        // This request comes while the change to Asia is under way and is dropped, so just one
        // scene starts, without a new session.
        GameController.LoadEventScene(CityEventType.Sky);
        _host.Pass(10);
        Assert.Equal([LoadCanvas.EventAsiaSceneName], Scenes.Loaded.Select(scene => scene.Name));
        Assert.Equal((1, 1, 0), News());
        // An unknown city has to be refused before the change is marked as running, or
        // ReloadingGame would stay true and block later changes.
        Assert.Throws<ArgumentOutOfRangeException>(() => GameController.LoadEventScene((CityEventType)5));
        Assert.False(GameController.ReloadingGame);
    }

    [Fact]
    public void Quitting_saves_all_controllers_only_when_they_hold_the_players_state()
    {
        Start();
        _host.Quit();
        Assert.Equal(1, News().Saved);

        _host.Restart();
        LoadCanvas.ChangeToScene(LoadCanvas.MainSceneName);
        // Twenty frames end in the middle of the initialisation, which the range below makes sure
        // of. Controllers that are half set up must not be saved, neither on hiding nor on
        // quitting.
        _host.Step(20);
        Assert.InRange(InitController.InitReference!.InitProgress, .1f, .9f);
        _host.Hide();
        _host.Show();
        _host.Quit();
        Assert.Equal(0, News().Saved);

        _host.Restart();
        Start();
        // The reload has been asked for but no new scene has started, so quitting at this moment
        // must not save either.
        GameController.ReloadScene();
        _host.Quit();
        Assert.Equal(0, News().Saved);
    }

    [Fact]
    public void A_scene_that_cannot_start_says_so_and_lets_the_player_leave()
    {
        _host.ExpectsFailures = true;
        // A package the main scene needs throws while it is built, so the start fails before the
        // game is loaded.
        Packages.AddBuilder<object>("Location2_Copy", static _ => throw new InvalidOperationException("no ground"));
        LoadCanvas.ChangeToScene(LoadCanvas.MainSceneName);
        _host.Pass(2);
        Assert.False(EntryPoint.GameLoaded || LoadCanvas.UsingLoadingScreen);
        Assert.Equal("no ground", Assert.Single(_host.Failures).Message);

        _host.Click(ViewHolder.GetView<ErrorPanel>()!.Object.GetBelow<Button>()!);
        _host.StepUntil(() => Host.HasQuit);
        Assert.Equal(0, News().Saved);
    }

    /// <summary>
    /// The last call of News drops the lines of this start, so a test's own counts begin at zero.
    /// </summary>
    private void Start()
    {
        _host.Load(LoadCanvas.MainSceneName);
        _host.Pass(1);
        Assert.True(EntryPoint.GameLoaded);
        News();
    }

    /// <summary>
    /// How often all controllers were saved, scenes started and sessions begun since this was last asked. A new session and a change
    /// of cities ask for a copy in the cloud, which brings one save in the new scene.
    /// </summary>
    private (int Saved, int Scenes, int Sessions) News()
    {
        string[] lines = [.. _host.Lines.Skip(_read).Select(line => line.Text)];
        _read = _host.Lines.Count;
        // A reload after a long absence logs the completed session init twice and one start, so 2
        // - 1 = 1 session. A change of cities logs each once and gives 0.
        int started = lines.Count("Start scene".Equals);
        // A new session is told in addition to the start.
        return (lines.Count("GAME SAVER: SAVE ALL".Equals), started, lines.Count("Session init completed".Equals) - started);
    }

    private sealed class Hooks : IInjectable
    {
        [Inject] public ITick[] Ticks { get; private set; } = [];
        [Inject] public ILateInit[] LateInits { get; private set; } = [];
        [Inject] public IPause[] Pauses { get; private set; } = [];
        [Inject] public ISavable[] Savables { get; private set; } = [];
        public int TicksWhenInjected { get; private set; }

        public void OnInjection() => TicksWhenInjected = Ticks.Length;
    }
}
