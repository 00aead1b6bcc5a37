/*
 * Checks when a ClipPlayer calls the events of a clip, in which order and with which value. The
 * constructor puts a listener and a player on one object, and the tests then play the clip with
 * chosen frame lengths and compare what the listener wrote down. Speed and frame length together
 * decide how many events fall into a single frame.
 */
namespace Velmora.Engine.Tests;

public sealed class ClipEventTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Ear _ear;
    private readonly ClipPlayer _player;

    public ClipEventTests()
    {
        _ear = _host.Add<Ear>();
        _player = _ear.Object.Add<ClipPlayer>();
        // Declared out of order on purpose of the checks: events must come by their time, 0, .5
        // and 1, with "end" last because it has no time of its own.
        _player.Add(new Clip("work", 1).Call("Hear", "end").Call("Hear", "start", at: 0).Call("Hear", "middle", at: .5));
    }

    public void Dispose() => _host.Dispose();

    private sealed class Ear : Component
    {
        public List<string> Heard { get; } = [];
        public Action? Then { get; set; }

        /// <summary>
        /// Found by its name although it is private. The entry is added before Then runs, so a
        /// callback that counts Heard includes the current event.
        /// </summary>
        private void Hear(string what)
        {
            Heard.Add(what);
            Then?.Invoke();
        }

        public void Count(int number) => Heard.Add($"int {number}");

        public void Weigh(float number) => Heard.Add($"float {number}");

        public void Switch(bool on) => Heard.Add($"bool {on}");

        public void Nod() => Heard.Add("nothing");

        public void Nod(bool on) => Heard.Add($"too much {on}");
    }

    [Theory]
    [InlineData(1 / 30d)]
    [InlineData(.3)]
    [InlineData(1 / 7d)]
    public void Each_event_comes_once_a_pass_in_order_whatever_the_frames(double frame)
    {
        _player.Play("work");
        // Runs about 1.5 s, enough to pass the end of the 1 s clip with any of the frame lengths:
        // .3 gives 5 frames, 1/7 gives 10.
        _host.Step((int)(1.5 / frame), frame);
        Assert.Equal(["start", "middle", "end"], _ear.Heard);
        Assert.False(_player.IsPlaying);
    }

    [Fact]
    public void One_frame_over_the_whole_clip_calls_all_of_its_events()
    {
        _player["work"]!.Speed = 6;
        _player.Play("work");
        // A third of a second at speed 6 is 2 s of clip time, twice its length.
        _host.Step(1, 1 / 3d);

        Assert.Equal(["start", "middle", "end"], _ear.Heard);
    }

    [Fact]
    public void What_is_skipped_calls_no_events()
    {
        _player.Play("work");
        // Set before the first frame, so the events at 0 and .5 are jumped over and only the one
        // at 1 is left.
        _player.Progress = .6;
        _host.Step(30);

        Assert.Equal(["end"], _ear.Heard);
    }

    [Fact]
    public void An_event_that_hides_the_object_is_the_last_of_its_frame()
    {
        _ear.Then = () => _ear.Object.SetActive(false);
        _player["work"]!.Speed = 6;
        _player.Play("work");
        _host.Step(3, 1 / 3d);

        Assert.Equal(["start"], _ear.Heard);
    }

    [Fact]
    public void An_event_that_starts_the_clip_again_begins_it_from_the_start()
    {
        _ear.Then = () =>
        {
            // The second entry is "middle". Playing again there drops the "end" still due in the
            // old pass, and the count keeps this from happening twice.
            if (_ear.Heard.Count == 2) _player.Play("work");
        };
        _player["work"]!.Speed = 6;
        _player.Play("work");
        _host.Step(3, 1 / 3d);

        Assert.Equal(["start", "middle", "start", "middle", "end"], _ear.Heard);
    }

    [Fact]
    public void An_event_carries_one_value_of_its_own_kind_or_none()
    {
        // All five fall on the clip's end and run as declared. Nod has two overloads, and a call
        // without a value must pick the one without a parameter.
        _player.Add(new Clip("all", .1).Call("Count", 3).Call("Weigh", 1.5f).Call("Switch", true).Call("Nod").Call("Missing"));
        _player.Play("all");
        _host.Step(5);

        Assert.Equal(["int 3", "float 1.5", "bool True", "nothing"], _ear.Heard);
        Assert.Contains("Missing", Assert.Single(_host.Lines).Text);
    }

    [Fact]
    public void A_copied_player_has_the_clips_and_plays_for_itself()
    {
        _player["work"]!.Speed = 2;
        var copy = SceneObject.Copy(_player);
        copy["work"]!.Speed = 4;
        _player.Play("work");
        _host.Step(30);

        Assert.Equal((2d, 4d), (_player["work"]!.Speed, copy["work"]!.Speed));
        // Only the first player was started, so the copy's own listener stays empty.
        Assert.Equal((3, 0), (_ear.Heard.Count, copy.Get<Ear>()!.Heard.Count));
    }
}
