/*
 * Checks what is heard in the running game: which triggers sound, how loud, how fast and for how
 * long. A WorldGame without fleets is shared by each test's setup, and its Ears report the clips
 * that play now, with their loudness and rate. Sounds are called through the static
 * AudioController and heard from the next step on. They are ignored right after the start, so most
 * tests let three seconds pass first.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class AudioControllerTests : IDisposable
{
    private readonly WorldGame _game = new(withFleets: false);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Everything_that_can_be_called_for_has_a_sound()
    {
        // The dictionary fails on a trigger that has two rows, and its indexer on one that has
        // none. The names come from the public constants by reflection, so a new constant is
        // covered at once; it must be a string, or the cast fails.
        var rows = GameDataBase.Load<GameData>(GameDataBase.GameDataID)._soundData.ToDictionary(row => row.Trigger);
        var triggers = typeof(AudioController).GetFields().Where(field => field.IsLiteral).Select(field => (string)field.GetRawConstantValue()!);
        Assert.All(triggers, trigger => Assert.NotEqual("", rows[trigger].AudioID));
    }

    [Fact]
    public void Music_begins_at_once_and_sounds_a_moment_later()
    {
        _game.Host.Step();
        Assert.Equal(1, _game.Ears["Music"].Loudness);
        AudioController.CallTrigger(AudioController.RewardTrigger);
        _game.Host.Step();
        // This early call is dropped, not delayed: the same trigger has to be called again after
        // three seconds.
        Assert.Equal("Music", _game.Ears.Heard);
        _game.Host.Pass(3);
        AudioController.CallTrigger(AudioController.RewardTrigger);
        _game.Host.Step();
        Assert.Equal("Music, Reward", _game.Ears.Heard);
    }

    [Fact]
    public void Every_click_is_heard_once()
    {
        _game.Host.Pass(3);
        _game.Host.Click(ViewHolder.GetView<ActivateWarehousePanelButton>()!);
        Assert.Equal("AnyButtonClick, Music, WindowOpen", _game.Ears.Heard);
        // The sounds of opening have to fade out first, or the second list would still contain
        // WindowOpen.
        _game.Host.Pass(3);
        var window = ViewHolder.GetView<WarehouseUiView>()!;
        _game.Host.Click(window.Object.GetAllBelow<Button>().First(static button => button.Object.Name == "close"));
        // The closing takes several frames, so the step count is left to the window.
        _game.Host.StepUntil(() => !window.Activated);
        _game.Host.Step();
        Assert.Equal("AnyButtonClick, Music, WindowClose", _game.Ears.Heard);
    }

    [Fact]
    public void Each_city_has_its_own_music()
    {
        // Only the sky city gets a tune of its own; the Asia city has none here and falls back to
        // "Music".
        _game.Ears.AddClip("Music@sky");
        GameController.LoadEventScene(CityEventType.Sky);
        _game.Host.Pass(10);
        Assert.Equal("Music@sky", Tune());
        GameController.LoadEventScene(CityEventType.Asia);
        _game.Host.Pass(10);
        Assert.Equal("Music", Tune());

        // Single also makes sure that the former tune has stopped: two at a time would fail.
        string Tune() => _game.Ears.Heard.Split(", ").Single(static clip => clip.StartsWith("Music", StringComparison.Ordinal));
    }

    /// <summary>
    /// A sound volume of .05 is treated as off, while .1 is used as it is. The music volume is
    /// checked before and after the restart, so it must have been saved.
    /// </summary>
    [Theory]
    [InlineData(.05f, 0)]
    [InlineData(.1f, .1f)]
    public void Volumes_are_kept_but_those_that_hardly_count_leave_sounds_off(float saved, float heard)
    {
        (_game.Game.Audio.SoundVolume, _game.Game.Audio.MusicVolume) = (saved, .3f);
        _game.Host.Step();
        Assert.Equal(.3f, _game.Ears["Music"].Loudness, .001f);
        _game.Host.Restart();
        _game.Start();
        _game.Host.Pass(3);
        AudioController.CallTrigger(AudioController.RewardTrigger);
        _game.Host.Step();
        Assert.Equal(.3f, _game.Ears["Music"].Loudness, .001f);
        Assert.Equal(heard, _game.Ears["Reward"].Loudness, .001f);
    }

    [Fact]
    public void A_place_is_heard_from_near_and_better_when_the_camera_comes_nearer()
    {
        _game.Host.Pass(3);
        _game.Game.Audio.SoundVolume = .4f;
        var oven = Place("oven");
        AudioController.CallTriggerWithDurationAt(AudioController.OvenProcessTrigger, oven, 4);
        _game.Host.Step();
        // Halfway to the limit of hearing leaves half of .4, so .2. Asked to last 4 seconds, the
        // clip runs at half its rate.
        Assert.Equal((.2f, .5f), Rounded("OvenProcess"));

        _game.Game.Camera.Zoom(-1000);
        _game.Host.Step();
        Assert.Equal((.3f, .5f), Rounded("OvenProcess"));
        // The zoom stops at its limits: if it did not, this would lead back to .2. Near gives
        // three quarters of the volume, far one quarter.
        _game.Game.Camera.Zoom(1000);
        _game.Host.Step();
        Assert.Equal((.1f, .5f), Rounded("OvenProcess"));

        oven.Object.SetActive(false);
        _game.Game.Audio.SoundVolume = 1;
        oven.Object.SetActive(true);
        AudioController.CallTriggerAt(AudioController.CashGainTrigger, oven);
        _game.Host.Step();
        // The same source is used again, now at its normal rate and at half of the full volume,
        // although the camera is still far out.
        Assert.Equal((.5f, 1), Rounded("CashGain"));
    }

    [Fact]
    public void What_goes_on_in_places_ends_there()
    {
        _game.Host.Pass(3);
        var (truck, picker) = (Place("truck"), Place("picker"));
        AudioController.CallTriggerAt(AudioController.TruckMovingTrigger, truck);
        AudioController.CallTriggerAt(AudioController.HarvestProcessTrigger, picker);
        // Both are still heard after five seconds, so they go on until something ends them: a stop
        // for the truck, the end of its object for the picker. Neither may take the other along.
        _game.Host.Pass(5);
        Assert.Equal("HarvestProcess, Music, TruckMoving", _game.Ears.Heard);

        AudioController.StopTriggerAt(AudioController.TruckMovingTrigger, truck);
        _game.Host.Step();
        Assert.Equal("HarvestProcess, Music", _game.Ears.Heard);
        picker.Object.Destroy();
        _game.Host.Step(2);
        Assert.Equal("Music", _game.Ears.Heard);
    }

    [Fact]
    public void Music_of_another_player_is_as_loud_as_the_citys_and_pauses_alone()
    {
        _game.Game.Audio.MusicVolume = .3f;
        var other = _game.Host.Add(new SceneObject("other game")).Add<AudioPlayerView>();
        other.PlayMusic(_game.Ears.AddClip("Tune"));
        _game.Host.Step();
        // The other player has no place in the city, so its tune gets the music volume as it is,
        // without loss by distance.
        Assert.Equal(.3f, _game.Ears["Tune"].Loudness, .001f);

        AudioController.StopTriggerAt(AudioController.MusicTrigger, other);
        _game.Host.Step();
        Assert.Equal("Music", _game.Ears.Heard);
    }

    [Fact]
    public void A_click_is_as_loud_while_the_camera_flies()
    {
        _game.Host.Pass(3);
        // Two steps fall into the flight of the camera. A click belongs to no place, so the moving
        // listener must not change its loudness.
        _game.Game.Camera.SetPositionSmooth(new Vector3(150, 0, 380), .25f);
        AudioController.CallTrigger(AudioController.BuyButtonClickTrigger);
        _game.Host.Step(2);
        Assert.Equal(1, _game.Ears["BuyButtonClick"].Loudness);
    }

    [Fact]
    public void What_cannot_be_played_is_noted_and_hurts_nobody()
    {
        _game.Host.Step();
        AudioController.CallTrigger("Fanfare");
        AudioController.CallTrigger(AudioController.CashGainTrigger);
        // An unknown trigger and a sound that needs a place but got none each write one line, in
        // the order of the calls, and throw nothing.
        Assert.Equal(
            ["Sound data for Fanfare not found", "Place should not be empty for CashGain"],
            _game.Host.Lines.TakeLast(2).Select(line => line.Text));
    }

    /// <summary>
    /// A delay ends on a whole frame: .04 with the first, .05 with the second. In the first case
    /// Step(0) passes no time, so the silence is checked before any frame.
    /// </summary>
    [Theory]
    [InlineData(.04f, 1)]
    [InlineData(.05f, 2)]
    public void A_sound_may_wait_for_its_moment(float delay, int frames)
    {
        _game.Host.Pass(3);
        Place("gate").PlaySound(_game.Ears.AddClip("Bell"), delay, 1);
        _game.Host.Step(frames - 1);
        Assert.DoesNotContain("Bell", _game.Ears.Heard);
        _game.Host.Step();
        Assert.Contains("Bell", _game.Ears.Heard);
    }

    /// <summary>Half as far from the listener as anything can be heard.</summary>
    private CityAudioSource Place(string name)
    {
        var place = new SceneObject(name);
        // 125 is half of the 250 at which sounds fade out. It is measured from the camera's moving
        // object, not from the camera itself, so zooming changes the loudness without moving the
        // place.
        place.Pose.Position = _game.View.MovingObject.Pose.Position + new Vector3(0, -125, 0);
        var source = place.Add<CityAudioSource>();
        _game.Host.Add(place);
        return source;
    }

    /// <summary>
    /// Loudness is rounded as it depends on distances; the rate must match exactly.
    /// </summary>
    private (float Loudness, float Rate) Rounded(string name) => (MathF.Round(_game.Ears[name].Loudness, 2), _game.Ears[name].Rate);
}
