/*
 * Starts the whole game against a content host and checks that it reaches a town under good and
 * bad habits. The constructor puts the shipped files on the server, so a good host offers what the
 * game already has. Each test sets the habit before scene 0 is loaded, then steps frames until
 * GameLoaded and looks for the town among the scene's roots.
 */
using Velmora.Engine;
using static Velmora.Game.Tests.WebServer;

namespace Velmora.Game.Tests;

public sealed class ContentHostTests : IDisposable
{
    private const string Town = "Location2_Copy", Bundle = "location_main";
    private readonly OnlineGame _game = new(GameScenes.Register);

    public ContentHostTests()
    {
        Preferences.Set("FirstTimeBooted", 1);
        string shipped = ShippedContent.PathOf("");
        foreach (string file in Directory.GetFiles(shipped, "*", SearchOption.AllDirectories))
            _game.Publish(Path.GetRelativePath(shipped, file).Replace('\\', '/'), File.ReadAllBytes(file));
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(Habit.Good)]
    [MemberData(nameof(BadHabits), MemberType = typeof(WebServer))]
    public void The_game_starts_whatever_its_content_host_does(Habit habit)
    {
        _game.SetHabit(habit);
        Scenes.Load(0);
        _game.StepUntil(static () => EntryPoint.GameLoaded);
        Assert.Single(Scenes.Active.Roots, static root => root.Name.Contains(Town, StringComparison.Ordinal));
        Assert.Equal(habit == Habit.Good, _game.Said("GD SAVED TO CACHE"));
    }

    [Theory]
    [InlineData(Habit.Good, "a new town")]
    [InlineData(Habit.Damages, Town)]
    public void A_new_town_is_offered_for_download_and_without_it_the_old_one_stays(Habit habit, string town)
    {
        Packages.AddBuilder<string>("sign", static name => new SceneObject(name));
        // The package replaces the town's template by one that builds a bare object named after
        // its settings, so the root's name tells which town was loaded.
        _game.PublishBundle(Bundle, $"{Town}.template", """{ "builder": "sign", "settings": "a new town" }""");
        _game.SetHabit(habit, Bundle);
        // That town has no field for the tutor to show.
        FinishedLessons.InEveryScene();

        Scenes.Load(0);
        _game.StepUntil(static () => Offer is { Object.ActiveSelf: true });
        // The test relies on the window's last button being the one that starts the download.
        _game.Click(Offer!.Object.GetAllBelow<Button>().Last());
        _game.StepUntil(static () => EntryPoint.GameLoaded);
        Assert.Single(Scenes.Active.Roots, root => root.Name.Contains(town, StringComparison.Ordinal));
    }

    /// <summary>
    /// Hidden windows are found as well, so the caller has to check ActiveSelf.
    /// </summary>
    private static LoadBundlesWindowView? Offer => LoadCanvas.Instance?.Object.GetBelow<LoadBundlesWindowView>(inactiveToo: true);
}
