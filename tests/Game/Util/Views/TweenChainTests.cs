/*
 * Checks a chain that plays tweens and calls in the order of their arrival. The shared crane is
 * what the tweens move, and Tell notes its place at the moment of a call, so the notes prove both
 * the order and that the move before had ended.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class TweenChainTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly TweenChain _chain = new();
    private readonly List<string> _told = [];
    private readonly SceneObject _crane;

    public TweenChainTests()
    {
        _crane = _host.Add(new SceneObject("crane"));
        _host.Step();
    }

    public void Dispose() => _host.Dispose();

    private void Tell(string what) => _told.Add($"{what} at {_crane.Pose.LocalPosition.X:0}");

    [Fact]
    public void Moves_play_one_after_another_in_the_order_in_which_they_came()
    {
        _chain.AddAndPlay(_crane.Pose.MoveLocalXTo(5, .2));
        _chain.AddAndPlay(() => Tell("taken"));
        _chain.AddAndPlay(_crane.Pose.MoveLocalXTo(0, .2));
        _chain.AddAndPlay(() => Tell("given"));
        Assert.True(_chain.IsRunning);

        _host.Pass(.1);
        Assert.Empty(_told);
        // The two moves take .4 seconds together; the .8 that have passed by now leave room for
        // the pauses between the links.
        _host.Pass(.7);
        Assert.Equal(["taken at 5", "given at 0"], _told);
        Assert.False(_chain.IsRunning);
    }

    [Fact]
    public void Moves_that_would_start_together_get_a_breath_between_them()
    {
        foreach (string call in (string[])["first", "second", "third"]) _chain.AddAndPlay(() => Tell(call));
        // Three calls without a move do not run in one frame: after two steps the third is still
        // waiting.
        _host.Step(2);
        Assert.Equal(["first at 0", "second at 0"], _told);
        _host.Step();
        Assert.Equal("third at 0", _told[^1]);
    }

    [Fact]
    public void A_destroyed_chain_stops_where_it_is()
    {
        _chain.AddAndPlay(_crane.Pose.MoveLocalXTo(10, 1).With(Ease.Linear));
        _chain.AddAndPlay(() => Tell("over"));
        _host.Pass(.5);
        _chain.Destroy();
        _host.Pass(1);
        // Half of a linear move over 10 ends at 5. Rounding allows for the frame in which the
        // chain was destroyed, and the empty list shows that the waiting call was dropped.
        Assert.Equal((5, false, 0), (MathF.Round(_crane.Pose.LocalPosition.X), _chain.IsRunning, _told.Count));
    }
}
