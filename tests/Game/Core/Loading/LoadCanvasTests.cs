/*
 * Checks the loading screen during real changes of scene: its texts and bar, changes that wait for
 * each other, and the park, which is loaded on top of the main scene. A test starts a change
 * through the static methods of LoadCanvas and then steps the host until a condition holds. The
 * state lies in statics such as LoadCanvas, Scenes and Host, so each test works with a host of its
 * own.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class LoadCanvasTests : IDisposable
{
    private readonly TestHost _host = new(start: GameScenes.Register);

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The first number is the count of finished files, and the text names the one in progress: 1
    /// of 4 gives 2/4, while 4 of 4 stays at 4/4. Shares of 62.5 and 12.5 percent are shown as 62
    /// and 12.
    /// </summary>
    [Theory]
    [InlineData(1, 4, .625f, "2/4 (62%)")]
    [InlineData(3, 4, 1, "4/4 (100%)")]
    [InlineData(4, 4, .125f, "4/4 (12%)")]
    public void A_download_shows_its_file_and_its_share(int done, int all, float progress, string text)
    {
        LoadCanvas.SetLoadProgress(done, all, progress);
        Assert.Contains(LoadCanvas.Instance!.ProgressBar.Object.GetAllBelow<TextLabel>(), label => label.Text == text);
    }

    [Fact]
    public void The_bar_is_full_when_the_place_behind_it_is_drawn()
    {
        // Nothing is drawn yet, which keeps the screen up after the scene itself has been loaded.
        Host.WorldProgress = 0;
        LoadCanvas.ChangeToScene(LoadCanvas.MainSceneName);
        _host.StepUntil(() => EntryPoint.GameLoaded);
        DrawStepByStep();
        // The main scene was drawn to the end, so the progress goes back to 0 as soon as the park
        // is there, and the second round starts like the first.
        LoadCanvas.LoadParkScene(static () => Host.WorldProgress = 0);
        _host.StepUntil(static () => !LoadCanvas.UsingLoadingScreen);
        DrawStepByStep();

        void DrawStepByStep()
        {
            _host.Pass(3);
            // Drawn anew, a piece may be missing again for a moment.
            foreach (var (drawn, text) in new[] { (0, "50%"), (.5f, "75%"), (.2f, "75%"), (1, "100%") })
            {
                // Drawing fills the second half of the bar: 0 gives 50%, .5 gives 75% and 1 gives
                // 100%. The .2 that follows .5 would be 60%, but the bar must not go back and
                // stays at 75%.
                Host.WorldProgress = drawn;
                _host.Step(2);
                Assert.Contains(LoadCanvas.Instance!.ProgressBar.Object.GetAllBelow<TextLabel>(), label => label.Text == text);
            }
            _host.StepUntil(static () => !LoadCanvas.Instance!.Object.ActiveSelf);
        }
    }

    [Fact]
    public void Changes_of_scenes_wait_for_each_other()
    {
        LoadCanvas.ChangeToScene(LoadCanvas.EventAsiaSceneName);
        // Asked for in the same frame as the change before it. It has to be kept and may load only
        // after the first scene has started, as the order of the log lines shows.
        LoadCanvas.ChangeToScene(LoadCanvas.EventSkySceneName, additionalRequirement: static () =>
        {
            // As in the game, the views of the scene that was left are forgotten.
            if (!ViewHolder.GetView<PanelHolder>().Exists()) ViewHolder.Reset();
            return true;
        });
        _host.StepUntil(() => !LoadCanvas.Instance!.Object.ActiveSelf);
        Assert.Equal(["Load scene EventAsiaScene", "Start scene", "Load scene EventSkyScene", "Start scene"],
            _host.Lines.Select(line => line.Text).Where(text => text.StartsWith("Load scene", StringComparison.Ordinal) || text == "Start scene"));
        Assert.Equal([LoadCanvas.EventSkySceneName], Scenes.Loaded.Select(scene => scene.Name));
    }

    [Fact]
    public void A_scene_waits_at_the_door_until_it_may_come_in()
    {
        bool open = false;
        LoadCanvas.ChangeToScene(LoadCanvas.MainSceneName, additionalRequirement: () => open);
        _host.Pass(3);
        // The time stamp says that the scene is loaded, while the empty one is still active
        // because the requirement is not met.
        Assert.Equal(("empty", true), (Scenes.Active.Name, LoadCanvas.SceneLoadedTimeStamp.HasValue));
        open = true;
        _host.StepUntil(() => EntryPoint.GameLoaded);
    }

    [Fact]
    public void The_park_opens_while_the_screen_still_fades_and_holds_up_no_later_change()
    {
        LoadCanvas.ChangeToScene(LoadCanvas.MainSceneName);
        _host.StepUntil(() => EntryPoint.GameLoaded);
        // Short enough that the screen of the first change is still fading when the park is asked
        // for.
        _host.Pass(.7);
        bool entered = false, left = false;
        LoadCanvas.LoadParkScene(() => entered = true);
        _host.StepUntil(() => entered && !LoadCanvas.Instance!.Object.ActiveSelf);
        Assert.False(LoadCanvas.UsingLoadingScreen);
        // The park joins the main scene instead of replacing it.
        Assert.Equal([LoadCanvas.MainSceneName, LoadCanvas.ParkCitySceneName], Scenes.Loaded.Select(scene => scene.Name));

        LoadCanvas.UnloadParkScene(() => left = true);
        _host.StepUntil(() => left);
        Assert.False(LoadCanvas.Instance!.Object.ActiveSelf);
        left = false;
        // The park is already gone. The callback has to come all the same, and the reload after it
        // must not wait for an unloading that never ends.
        LoadCanvas.UnloadParkScene(() => left = true);
        _host.ExpectsFailures = true;
        _host.StepUntil(() => left);
        GameController.ReloadScene();
        _host.StepUntil(() => EntryPoint.GameLoaded);
    }

    [Fact]
    public void The_way_to_the_park_speaks_the_players_language()
    {
        LoadCanvas.ChangeToScene(LoadCanvas.MainSceneName);
        _host.StepUntil(() => EntryPoint.GameLoaded);
        // The screen already exists in the old language, so its title has to be translated anew
        // when it is shown.
        LocalizationController.SetCurrentLanguage(CurrentLanguage.German);
        LoadCanvas.LoadParkScene(static () => { });
        Assert.Contains(LoadCanvas.Instance!.Object.GetAllBelow<TextLabel>(), static label => label.Text == "Die süßeste Fabrik");
    }

    /// <summary>A player who minimises the game soon after a trip to the park, and returns late, causes both within two frames.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_change_of_scenes_is_not_stopped_by_the_end_of_the_park(int framesBetween)
    {
        LoadCanvas.ChangeToScene(LoadCanvas.MainSceneName);
        _host.StepUntil(() => EntryPoint.GameLoaded);
        LoadCanvas.LoadParkScene(static () => { });
        _host.StepUntil(() => !LoadCanvas.Instance!.Object.ActiveSelf);

        LoadCanvas.UnloadParkScene(static () => { });
        // With 0 the reload comes in the same frame as the unloading, with 1 a frame later; both
        // must reach a loaded game.
        _host.Step(framesBetween);
        GameController.ReloadScene();
        _host.StepUntil(() => EntryPoint.GameLoaded);
    }
}
