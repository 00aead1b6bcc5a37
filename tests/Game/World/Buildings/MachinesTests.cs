/*
 * Runs the real machines of the factory through building, working and staffing. Each test makes a
 * machine on an empty site, adds the site to the host and then lets time pass. They check that the
 * crane and the machine's body change places, that the slicer's reports and the tank's syrup keep
 * to the production time even when work starts midway, and that managers are shown one at a time
 * and not during building.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class MachinesTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_crane_comes_to_build_a_machine_and_leaves_when_it_stands()
    {
        // The cast gives the method names a common delegate type. Every machine gets a fresh site,
        // so the crane found there belongs to it alone.
        foreach (var build in (Func<SceneObject, int, FactoryAnimation>[])[Machines.Oven, Machines.Slicer, Machines.Temperer, Machines.Tank])
        {
            var site = new SceneObject("site");
            FactoryAnimation[] grades = [.. Enumerable.Range(0, Machines.Grades).Select(grade => build(site, grade))];
            _host.Add(site);
            var crane = site.Find("builders' crane/mast")!;
            var body = grades[2].Object.Find("body")!;

            grades[2].PlayBuild();
            _host.Pass(.8);
            Assert.Equal((true, false), (crane.ActiveSelf, body.ActiveSelf));
            _host.Pass(4);
            Assert.Equal((false, true), (crane.ActiveSelf, body.ActiveSelf));
        }
    }

    /// <summary>Four cuts, each followed by a quarter of a second in which the panel is pushed on; no frame adds to them.</summary>
    [Theory]
    [InlineData(28, 1, 0, 4)]
    [InlineData(8, 4, 0, 4)]
    [InlineData(8, 2, .6f, 2)]
    public void A_slicer_tells_of_each_cut_in_time(float duration, float booster, float progress, int cuts)
    {
        var slicer = Machines.Slicer(new SceneObject("site"));
        _host.Add(slicer.Object.Parent!);
        var left = new List<double>();
        // The moment the work should end, fixed before it starts; each callback notes how many
        // seconds were left until then. With duration 8, booster 2 and progress .6, 8 / 2 * .4 =
        // 1.6 seconds remain, enough for two cuts.
        double end = Clock.Time + duration / booster * (1 - progress);
        slicer.SetClipEndCallback(() => left.Add(end - Clock.Time));

        slicer.PlayAnimationAtProgress(duration, booster, progress);
        _host.Pass(duration / booster * (1 - progress) + .05);

        Assert.Equal(cuts, left.Count);
        // The last cut must come one push before the end, and a booster shortens the push too:
        // .125 seconds at booster 2. The tolerance is little more than a thirtieth of a second, so
        // an error that grew with each cut would show.
        Assert.Equal(.25 / booster, left[^1], .034);
        Assert.False(slicer.Get<ClipPlayer>()!.IsPlaying);
    }

    [Fact]
    public void A_new_grade_takes_over_the_work_while_it_is_built_and_ends_it_in_time()
    {
        var tank = Machines.Tank(new SceneObject("site"), 1);
        _host.Add(tank.Object.Parent!);
        var syrup = tank.Object.GetBelow<ShaderAnimation>()!;
        tank.SetActiveManager(1);

        tank.PlayBuild();
        tank.PlayAnimationAtProgress(20, 1, .5f);
        _host.Pass(1);
        // The manager was chosen before the building began, yet nobody may be seen while it goes
        // on.
        Assert.DoesNotContain(ModelView.Shown, static view => view.Model.StartsWith("people/", StringComparison.Ordinal));
        _host.Pass(7.9);
        Assert.InRange(syrup.CurrentFill, .97f, 1);
        Assert.InRange(tank.Get<ClipPlayer>()!.Progress, .98, 1);
        Assert.Equal(1, tank.Object.Find("body")!.Pose.LocalScale.Y);
        // Half of 20 seconds was left at the start. After 8.9 seconds the syrup is nearly full,
        // and after 10.1 the work is over and the tank empty.
        _host.Pass(1.2);
        Assert.Equal(0, syrup.CurrentFill);
    }

    [Fact]
    public void Each_line_has_a_manager_of_its_own()
    {
        var machine = Machines.Slicer(new SceneObject("site"), 1);
        _host.Add(machine.Object.Parent!);

        machine.SetActiveManager(3);

        // The third manager has the model numbered 2, as the models count from zero. Assert.Single
        // also fails if a second manager is active.
        Assert.Equal("people/mechanic.2", Assert.Single(machine._managers_list, static manager => manager.ActiveSelf).Children[0].Name);
    }
}
