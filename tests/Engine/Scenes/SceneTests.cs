/*
 * Checks loading, replacing and unloading of scenes, which Scenes spreads over several frames.
 * Load and Unload return at once with an object whose IsDone turns true as _host.Step runs frames,
 * while _host.Load hands back the loaded scene. Each registered scene is one root with a Probe, so
 * the static Probe.Log shows in which order scenes begin and end.
 */
namespace Velmora.Engine.Tests;

public sealed class SceneTests : IDisposable
{
    private readonly TestHost _host = new();

    public SceneTests()
    {
        Probe.Log.Clear();
        // The order matters: tests also name scenes by their position here, 0 for loader, 1 for
        // MainScene and 2 for CityScene. The builder makes a new root at every load.
        foreach (string name in (string[])["loader", "MainScene", "CityScene"]) Scenes.Register(name, () => [Root(name)]);
    }

    public void Dispose() => _host.Dispose();

    private static SceneObject Root(string name)
    {
        var root = new SceneObject(name);
        root.Add<Probe>();
        return root;
    }

    [Fact]
    public void A_load_stays_at_nine_tenths_until_it_may_go_on_and_then_all_happens_in_one_frame()
    {
        var load = Scenes.Load("MainScene");
        // Holds the load back before any hook has run; even create waits for permission.
        load.AllowActivation = false;
        _host.Step(5);
        Assert.Equal((.9f, false), (load.Progress, load.IsDone));
        Assert.Empty(Probe.Log);

        load.AllowActivation = true;
        _host.Step();
        Assert.Equal((1f, true), (load.Progress, load.IsDone));
        Assert.Equal(["create MainScene", "enable MainScene", "start MainScene", "frame MainScene"], Probe.Log);
        Assert.Same(Scenes.Active, load.Scene);
    }

    [Fact]
    public void A_load_takes_two_frames_at_least()
    {
        var load = Scenes.Load(1);
        _host.Step();
        Assert.False(load.IsDone);
        _host.Step();
        Assert.True(load.IsDone);
    }

    [Fact]
    public void A_single_scene_is_born_after_all_others_have_ended_but_what_is_kept_lives_on()
    {
        _host.Load("loader");
        _host.Load("CityScene", SceneMode.Additive);
        var kept = _host.Add(Root("kept"));
        // Takes the object out of the fate of its scene, so the single load below must not end it.
        Scenes.KeepAcrossScenes(kept);

        _host.Load("MainScene");

        // The old scenes end one after another before the new one is created. SkipWhile drops what
        // the earlier loads logged, and Take cuts off what follows the create.
        Assert.Equal(["disable loader", "destroy loader", "disable CityScene", "destroy CityScene", "create MainScene"],
            Probe.Log.SkipWhile(line => line != "disable loader").Take(5));
        Assert.True(kept.ActiveInScene);
        Assert.Equal(["kept", "MainScene"], Scenes.All<Probe>().Select(probe => probe.Object.Name));
        // What holds the kept object does not count as a loaded scene.
        Assert.Equal(["MainScene"], Scenes.Loaded.Select(scene => scene.Name));
    }

    [Fact]
    public void Scenes_are_unloaded_by_position_and_unknown_ones_raise_an_error_in_the_call()
    {
        List<string> events = [];
        Scenes.SceneLoaded += (scene, mode) => events.Add($"{scene} {mode}");
        Scenes.SceneUnloaded += scene => events.Add($"{scene} gone");
        _host.Load("MainScene");
        var city = _host.Load("CityScene", SceneMode.Additive);
        // An additive load leaves the active scene as it was.
        Assert.Equal("MainScene", Scenes.Active.Name);

        // 2 is the position at registration; among the loaded scenes CityScene is only the second.
        var unload = Scenes.Unload(2);
        _host.StepUntil(() => unload.IsDone);

        Assert.False(city.Exists());
        Assert.Equal(["MainScene Single", "CityScene Additive", "CityScene gone"], events);
        // CityScene is still registered but no longer loaded, so its position is refused just like
        // the old scene object.
        Assert.Throws<ArgumentException>(() => Scenes.Unload(2));
        Assert.Throws<ArgumentException>(() => Scenes.Unload(city));
        Assert.Throws<ArgumentException>(() => Scenes.Load("nowhere"));
    }

    [Fact]
    public void An_empty_scene_made_at_run_time_can_take_over_before_the_old_one_goes()
    {
        var old = _host.Load("MainScene");
        var empty = Scenes.NewScene("empty");
        // Must come before the copy: an object without a parent goes to the active scene, and in
        // the old one the camera would be unloaded with it.
        Scenes.Active = empty;
        var camera = SceneObject.Copy(new SceneObject("camera"));

        var unload = Scenes.Unload(old);
        var release = Scenes.ReleaseUnusedAssets();
        _host.Step();
        // The release needs one frame, while the unload is only required to be done after the
        // second.
        Assert.True(release.IsDone);
        _host.Step();

        Assert.True(unload.IsDone);
        Assert.Equal([camera], Scenes.Active.Roots);
    }

    [Fact]
    public void A_scene_that_cannot_be_built_is_tried_once_and_never_done()
    {
        _host.ExpectsFailures = true;
        // Registering does not run the builder, so it throws only once the load is under way.
        Scenes.Register("broken", () => throw new InvalidOperationException("no ground"));

        var load = Scenes.Load("broken", SceneMode.Additive);
        _host.Step(10);

        Assert.False(load.IsDone);
        // Single also proves that ten frames brought no second try.
        Assert.Equal("no ground", _host.Failures.Single().Message);
    }
}
