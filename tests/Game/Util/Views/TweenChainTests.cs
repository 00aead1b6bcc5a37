using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class TweenChainTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly TweenChain chain = new();
    private readonly List<string> told = [];
    private readonly SceneObject crane;

    public TweenChainTests()
    {
        crane = host.Add(new SceneObject("crane"));
        host.Step();
    }

    public void Dispose() => host.Dispose();

    private void Tell(string what) => told.Add($"{what} at {crane.Pose.LocalPosition.X:0}");

    [Fact]
    public void Moves_play_one_after_another_in_the_order_in_which_they_came()
    {
        chain.AddAndPlay(crane.Pose.MoveLocalXTo(5, .2));
        chain.AddAndPlay(() => Tell("taken"));
        chain.AddAndPlay(crane.Pose.MoveLocalXTo(0, .2));
        chain.AddAndPlay(() => Tell("given"));
        Assert.True(chain.IsRunning);

        host.Pass(.1);
        Assert.Empty(told);
        host.Pass(.7);
        Assert.Equal(["taken at 5", "given at 0"], told);
        Assert.False(chain.IsRunning);
    }

    [Fact]
    public void Moves_that_would_start_together_get_a_breath_between_them()
    {
        foreach (string call in (string[])["first", "second", "third"]) chain.AddAndPlay(() => Tell(call));
        host.Step(2);
        Assert.Equal(["first at 0", "second at 0"], told);
        host.Step();
        Assert.Equal("third at 0", told[^1]);
    }

    [Fact]
    public void A_destroyed_chain_stops_where_it_is()
    {
        chain.AddAndPlay(crane.Pose.MoveLocalXTo(10, 1).With(Ease.Linear));
        chain.AddAndPlay(() => Tell("over"));
        host.Pass(.5);
        chain.Destroy();
        host.Pass(1);
        Assert.Equal((5, false, 0), (MathF.Round(crane.Pose.LocalPosition.X), chain.IsRunning, told.Count));
    }
}
