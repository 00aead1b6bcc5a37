/*
 * Checks how people and production parts choose and end their animations. Figures are built by
 * their plans, put into a TestHost and then moved or told to play, and the tests read the state of
 * the Animator after some frames or seconds. The last test does the same for a fill level, read
 * from the material of the view.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FigureTests : IDisposable
{
    private readonly TestHost _host = new();

    [Fact]
    public void A_worker_carries_things_there_walks_back_and_stands_between()
    {
        var worker = _host.Add(Figure.Build("people/worker", FigurePlans.Operator));
        var (operating, animator) = (worker.Add<OperatorAnimation>(), worker.Get<Animator>()!);
        _host.Step(2);
        Assert.Equal("idle", animator.State);

        // Nobody tells the figure what to play: it is derived from its movement and HasItem. Ten
        // moving frames with an item give "working", without one "walk", and three frames of rest
        // end the work.
        Assert.Equal("working", StateAfterWay());
        _host.Step(3);
        Assert.False(operating.IsWorking);
        Assert.Contains(animator.State, new[] { "idle", "look" });
        operating.HasItem = false;
        Assert.Equal("walk", StateAfterWay());

        string StateAfterWay()
        {
            for (int i = 0; i < 10; i++)
            {
                worker.Pose.LocalPosition += Vector3.UnitX;
                _host.Step();
            }
            return animator.State;
        }
    }

    [Fact]
    public void One_of_several_people_comes_keeps_busy_and_leaves_for_good()
    {
        var place = new SceneObject("place");
        for (int i = 0; i < 3; i++) Figure.Build($"people/visitor.{i}", FigurePlans.Random, place);
        var people = place.Add<RandomAnimatorClipAnimations>();
        _host.Add(place);
        // Single fails when none or several are active, so this also checks that just one of the
        // three was chosen.
        var animator = Assert.Single(place.Children, static person => person.ActiveSelf).Get<Animator>()!;

        people.PlayAppear();
        _host.Pass(1.5);
        // The entrance is still running after 1.5 seconds and over after 2.5. The exit is
        // different: ten seconds later its state is still held, as no idle clip may follow it.
        Assert.Equal(FigureClips.AppearFromAir, animator.State);
        _host.Pass(1);
        Assert.NotEqual(FigureClips.AppearFromAir, animator.State);
        people.PlayRemove();
        _host.Pass(10);
        Assert.Equal(FigureClips.RemoveToAir, animator.State);
    }

    [Theory]
    [InlineData(true, "happy")]
    [InlineData(false, "bye")]
    public void The_investor_comes_and_goes_and_his_host_shows_what_came_of_it(bool accepted, string mood)
    {
        var investor = _host.Add(InvestorView.Build("people/investor").Object).Get<InvestorView>()!;
        int arrivals = 0;
        // The callback is set before the arrival starts, and counted, so that a second call would
        // show.
        investor.SetOnArriveCallback(() => arrivals++);
        investor.Arrive();
        _host.Pass(5);
        Assert.Equal(1, arrivals);

        investor.Depart(accepted);
        // The mood is read half a second after the departure began, while the host still reacts.
        // Five seconds later the investor's model is hidden.
        _host.Pass(.5);
        Assert.Equal(mood, investor.Object.GetBelow<BusinnesAnimations>()!.Get<Animator>()!.State);
        _host.Pass(5);
        Assert.False(investor.Object.Find("model")!.ActiveSelf);
    }

    /// <summary>What it had is only the start of the way: time alone says how full it is.</summary>
    [Theory]
    [InlineData(true, .5f, 1)]
    [InlineData(false, .5f, 0)]
    public void A_part_is_filled_or_drained_in_exactly_its_time(bool filling, float middle, float end)
    {
        var part = new SceneObject("part");
        var view = part.Add(new ModelView { Model = "production/tank" });
        var fill = part.Add<ShaderAnimation>();
        _host.Add(part);
        _host.Step();

        // The way lasts 2 seconds and is given .3 to start from. Halfway the level is .5 in both
        // directions; if .3 counted, it would be .65 or .15.
        fill.PlayAnim(2, .3f, filling);
        _host.Pass(1);
        Assert.Equal(middle, view.OwnMaterial["_Full"], .02f);
        _host.Pass(1.2);
        // 2.2 seconds have passed, more than the way takes, so the level must rest exactly on its
        // end, without tolerance.
        Assert.Equal(end, view.OwnMaterial["_Full"]);
    }

    public void Dispose() => _host.Dispose();
}
