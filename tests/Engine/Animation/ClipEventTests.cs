namespace Velmora.Engine.Tests;

public sealed class ClipEventTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Ear ear;
    private readonly ClipPlayer player;

    public ClipEventTests()
    {
        ear = host.Add<Ear>();
        player = ear.Object.Add<ClipPlayer>();
        player.Add(new Clip("work", 1).Call("Hear", "end").Call("Hear", "start", at: 0).Call("Hear", "middle", at: .5));
    }

    public void Dispose() => host.Dispose();

    private sealed class Ear : Component
    {
        public List<string> Heard { get; } = [];
        public Action? Then { get; set; }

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
        player.Play("work");
        host.Step((int)(1.5 / frame), frame);
        Assert.Equal(["start", "middle", "end"], ear.Heard);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void One_frame_over_the_whole_clip_calls_all_of_its_events()
    {
        player["work"]!.Speed = 6;
        player.Play("work");
        host.Step(1, 1 / 3d);

        Assert.Equal(["start", "middle", "end"], ear.Heard);
    }

    [Fact]
    public void What_is_skipped_calls_no_events()
    {
        player.Play("work");
        player.Progress = .6;
        host.Step(30);

        Assert.Equal(["end"], ear.Heard);
    }

    [Fact]
    public void An_event_that_hides_the_object_is_the_last_of_its_frame()
    {
        ear.Then = () => ear.Object.SetActive(false);
        player["work"]!.Speed = 6;
        player.Play("work");
        host.Step(3, 1 / 3d);

        Assert.Equal(["start"], ear.Heard);
    }

    [Fact]
    public void An_event_that_starts_the_clip_again_begins_it_from_the_start()
    {
        ear.Then = () =>
        {
            if (ear.Heard.Count == 2) player.Play("work");
        };
        player["work"]!.Speed = 6;
        player.Play("work");
        host.Step(3, 1 / 3d);

        Assert.Equal(["start", "middle", "start", "middle", "end"], ear.Heard);
    }

    [Fact]
    public void An_event_carries_one_value_of_its_own_kind_or_none()
    {
        player.Add(new Clip("all", .1).Call("Count", 3).Call("Weigh", 1.5f).Call("Switch", true).Call("Nod").Call("Missing"));
        player.Play("all");
        host.Step(5);

        Assert.Equal(["int 3", "float 1.5", "bool True", "nothing"], ear.Heard);
        Assert.Contains("Missing", Assert.Single(host.Lines).Text);
    }

    [Fact]
    public void A_copied_player_has_the_clips_and_plays_for_itself()
    {
        player["work"]!.Speed = 2;
        var copy = SceneObject.Copy(player);
        copy["work"]!.Speed = 4;
        player.Play("work");
        host.Step(30);

        Assert.Equal((2d, 4d), (player["work"]!.Speed, copy["work"]!.Speed));
        Assert.Equal((3, 0), (ear.Heard.Count, copy.Get<Ear>()!.Heard.Count));
    }
}
