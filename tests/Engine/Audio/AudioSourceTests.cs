/*
 * Checks what audio sources tell a device about volume, balance, rate and position as time passes.
 * The constructor builds a host whose device is Ears, which plays nothing and keeps the voices it
 * hands out. A test adds a source through Add, plays it and steps the host, 30 steps making one
 * second. Voices are opened during a step and not by Play, so a test steps before it looks at
 * them.
 */
using System.Numerics;

namespace Velmora.Engine.Tests;

public sealed class AudioSourceTests : IDisposable
{
    private readonly Ears _ears = new();
    private readonly TestHost _host;
    private readonly AudioListener _listener;

    public AudioSourceTests()
    {
        _host = new TestHost(new HostOptions { Audio = _ears });
        _listener = _host.Add<AudioListener>();
    }

    public void Dispose() => _host.Dispose();

    /// <summary>A device that writes down what it is told.</summary>
    private sealed class Ears : IAudioDevice
    {
        public List<Voice> Voices { get; } = [];

        /// <summary>
        /// Stopped voices stay in Voices, so what is audible has to be asked for here. The filter
        /// runs anew on each enumeration and shows the state of that moment.
        /// </summary>
        public IEnumerable<Voice> Heard => Voices.Where(voice => !voice.Stopped);

        public IVoice Play(SoundTake take, bool loop, double position)
        {
            Voices.Add(new Voice { Position = position });
            return Voices[^1];
        }
    }

    private sealed class Voice : IVoice
    {
        public double Position { get; init; }
        public float Left { get; private set; }
        public float Right { get; private set; }
        public float Pitch { get; private set; }
        public bool Paused { get; private set; }
        public bool Stopped { get; private set; }

        public void Set(float left, float right, float pitch, bool paused) => (Left, Right, Pitch, Paused) = (left, right, pitch, paused);

        public void Stop() => Stopped = true;
    }

    /// <summary>
    /// While IsMade is false, Next answers null. A source that has a device then stays at its
    /// beginning and opens its voice once a take is there.
    /// </summary>
    private sealed class Clip(double length) : ISoundClip
    {
        public bool IsMade { get; set; } = true;

        public double Length => length;

        public SoundTake? Next(double now) => IsMade ? new SoundTake(new short[(int)(length * SoundTake.Rate)], 1) : null;
    }

    /// <summary>
    /// Volume falls in a straight line, 1 - distance / 250, so 125 gives .5 and 249 gives .004. The
    /// source lies straight ahead, hence both ears get the same.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(125, .5)]
    [InlineData(249, .004)]
    public void A_sound_of_the_world_fades_evenly_until_its_radius(float distance, float volume)
    {
        var source = Add(250, new Clip(1));
        source.Pose.Position = new Vector3(0, 0, distance);
        source.Play();
        _host.Step();

        var voice = Assert.Single(_ears.Voices);
        Assert.Equal(volume, voice.Left, .0001f);
        Assert.Equal(volume, voice.Right, .0001f);
    }

    [Fact]
    public void What_nobody_hears_goes_on_and_is_heard_from_there_when_somebody_comes()
    {
        // At 300 the source is beyond its radius of 250, so no voice is opened, yet its position
        // moves on. After 30 steps it stands at 1 s, and there the voice begins when the listener
        // arrives. The last 30 steps carry it past the 2 s of the clip.
        var source = Add(250, new Clip(2));
        source.Pose.Position = new Vector3(0, 0, 300);
        source.Play();
        _host.Step(30);
        Assert.Empty(_ears.Voices);

        _listener.Pose.Position = new Vector3(0, 0, 300);
        _host.Step();
        Assert.Equal(1, Assert.Single(_ears.Voices).Position, 1e-3);
        _host.Step(30);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_sound_comes_from_where_it_is_on_the_screen()
    {
        _host.Add<Camera>().Size = 50;
        var source = Add(250, new Clip(1));
        source.Pose.Position = new Vector3(-20, 0, 0);
        source.Play();
        _host.Step();

        Assert.True(_ears.Voices[0].Left > _ears.Voices[0].Right * 1.5f);
    }

    [Fact]
    public void Music_is_the_same_everywhere_starts_when_it_is_made_and_goes_on_after_a_pause()
    {
        var tune = new Clip(60) { IsMade = false };
        // A radius of 0 means no place in the world: full volume at any distance, which the far
        // position below confirms.
        var music = Add(0, tune);
        (music.Loops, music.Volume) = (true, 3);
        music.Pose.Position = new Vector3(9999);
        music.Play();
        _host.Step(30);
        Assert.True(music.IsPlaying);
        Assert.Empty(_ears.Voices);

        tune.IsMade = true;
        _host.Step(30);
        var voice = Assert.Single(_ears.Voices);
        // The second spent waiting for the clip does not count, so the voice begins at 0. A volume
        // of 3 reaches the device as 1.
        Assert.Equal((0d, 1f), (voice.Position, voice.Left));

        music.Pause();
        _host.Step(30);
        Assert.Equal((true, false), (voice.Paused, music.IsPlaying));
        music.Play();
        _host.Step();
        Assert.Equal((false, 1), (voice.Paused, _ears.Voices.Count));
        // 30 steps before the pause and one after it make 31 / 30 s; the 30 paused steps add
        // nothing. The same voice is resumed, as the count of 1 shows.
        Assert.Equal(31 / 30d, music.Position, 1e-3);
    }

    [Fact]
    public void Sounds_played_once_overlap_and_keep_each_its_own_rate()
    {
        // The source has no clip of its own, because PlayOnce brings one along. After six steps
        // the first clip of 1 s is still running, so both voices are heard, and hiding the object
        // stops them together.
        var source = Add(250, null);
        source.PlayOnce(new Clip(1));
        _host.Step(5);
        source.PlayOnce(new Clip(1), .5f);
        _host.Step();
        Assert.Equal([1, .5f], _ears.Heard.Select(voice => voice.Pitch));

        source.Object.SetActive(false);
        Assert.Empty(_ears.Heard);
    }

    [Fact]
    public void Of_many_loops_of_a_kind_only_the_nearest_are_heard()
    {
        var engine = new Clip(2);
        for (int i = 0; i < 20; i++)
        {
            // Distances run from 200 down to 10, and all 20 lie within the radius. The limit of
            // eight is therefore what silences the others, and not the distance.
            var source = Add(250, engine);
            (source.Loops, source.Pose.Position) = (true, new Vector3(0, 0, 200 - i * 10));
            source.Play();
        }
        _host.Step();

        Assert.Equal(8, _ears.Heard.Count());
        // The nearest source is the last one added, at 10: 1 - 10 / 250 = .96.
        Assert.Equal(.96f, _ears.Heard.Max(voice => voice.Left), .001f);
        // Loops of one clip begin at different places; in step they would merge into a single
        // louder sound.
        Assert.Equal(8, _ears.Heard.Select(voice => voice.Position).Distinct().Count());
    }

    [Fact]
    public void A_suspended_game_is_silent_and_a_faster_one_sounds_the_same()
    {
        var source = Add(0, new Clip(1));
        source.Play();
        Clock.Scale = 5;
        _host.Step(15);
        // 15 steps are half a second of real time. Had the scale of 5 counted, the clip of 1 s
        // would be over.
        Assert.Equal(.5, source.Position, 1e-3);

        Host.FocusChanged += focused =>
        {
            if (!focused) Host.Suspend();
        };
        _host.Hide();
        Assert.True(_ears.Voices[0].Paused);
        // Two seconds of steps would outlast the clip, so it still plays afterwards only because
        // the suspended host did not advance it.
        _host.Step(60);
        _host.Show();
        Assert.False(_ears.Voices[0].Paused);
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void Without_a_device_a_sound_lasts_as_long()
    {
        // Starts the host again with options that name no device. The clip is never made, yet its
        // length of .5 s runs off: 14 steps are .47 s, 16 are .53 s.
        Host.Start(new HostOptions());
        var source = Add(250, new Clip(.5) { IsMade = false });
        source.Play();
        _host.Step(14);
        Assert.True(source.IsPlaying);
        _host.Step(2);
        Assert.False(source.IsPlaying);
    }

    private AudioSource Add(float radius, ISoundClip? clip)
    {
        var source = _host.Add<AudioSource>();
        (source.Radius, source.Clip) = (radius, clip);
        return source;
    }
}
