/*
 * Checks how a factory building plays its three work steps, its building and removal, its idle
 * parts and its managers. Build makes a small site with one arm whose height tells which step is
 * playing, and hands it to the host. Each test then starts an animation, lets the host pass some
 * seconds and reads the scene. The expected times all follow from the clip lengths 2, 4 and 2 set
 * in Build, so a change there shifts most of them.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FactoryAnimationTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>A step of two seconds that keeps its length, and two of four and two seconds that fill the rest.</summary>
    [Theory]
    [InlineData(10, 1, 2, 5.333, 2.667)]
    [InlineData(10, 2, 1, 2.667, 1.333)]
    [InlineData(2, 1, .5, 1, .5)]
    public void The_steps_of_the_work_take_as_long_as_the_production(float duration, float booster, double first, double second, double third)
    {
        var building = Build();
        building.PlayAnimation(duration, booster);

        // Clip length divided by playing speed gives the seconds a step really takes. For 10
        // seconds the first step keeps its 2 and the other 8 are shared 4 to 2, giving 5.333 and
        // 2.667. Booster 2 halves all three. A production of 2 seconds leaves no room for a fixed
        // step, so all shrink alike to .5, 1 and .5.
        double[] lengths = [.. new[] { "0", "1", "2" }.Select(name => building.Get<ClipPlayer>()![name]!).Select(step => step.Length / step.Speed)];

        Assert.Equal([first, second, third], lengths.Select(length => Math.Round(length, 3)));
    }

    [Fact]
    public void A_step_tells_of_its_end_when_the_next_begins()
    {
        int ends = 0;
        var building = Build();
        building.SetClipEndCallback(() => ends++);

        building.PlayAnimation(10, 1);
        _host.Pass(1.9);
        Assert.Equal(0, ends);
        _host.Pass(.3);
        Assert.Equal(1, ends);
        // Only the first step has trigger_callback_on_end set, so the later steps end without
        // adding to the count.
        _host.Pass(20);
        Assert.Equal(1, ends);
    }

    /// <summary>The arm stands at 1 in the first step, at 2 in the second and at 3 in the third.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(.19f, 1)]
    [InlineData(.21f, 2)]
    [InlineData(.72f, 2)]
    [InlineData(.75f, 3)]
    public void A_building_can_start_in_the_midst_of_its_work(float progress, float step)
    {
        var building = Build();

        // Progress counts over the whole production: .21 of 10 seconds is 2.1, just past the first
        // step of 2. The second step ends at 7.333, so .72 still falls within it and .75 falls in
        // the third.
        building.PlayAnimationAtProgress(10, 1, progress);
        _host.Step();

        Assert.Equal(step, building.Object.Find("arm")!.Pose.LocalPosition.Y);
    }

    [Fact]
    public void A_plan_grows_until_the_building_takes_its_place_and_goes_the_same_way()
    {
        int ends = 0;
        var building = Build();
        var arm = building.Object.Find("arm")!;
        // The plan is a sibling of the building, not a child. It is looked up at each call, so the
        // search first happens after PlayBuild has begun.
        SceneObject Plan() => building.Object.Parent!.Find("CopyParent_(building)")!;

        building.PlayBuild(() => ends++);
        _host.Pass(.4);
        Assert.Equal((true, false), (Plan().ActiveSelf, arm.ActiveSelf));
        Assert.InRange(Plan().Find("arm")!.Get<ModelView>()!.Material!["_full_anim"], .5f, .99f);
        // At .54 seconds the _appear_frame of .5 has passed: the building is already visible while
        // its plan still covers it. The callback waits until the plan has gone.
        _host.Pass(.14);
        Assert.Equal((true, true, 0), (Plan().ActiveSelf, arm.ActiveSelf, ends));
        _host.Pass(.5);
        Assert.Equal((false, true, 1), (Plan().ActiveSelf, arm.ActiveSelf, ends));

        // Removal keeps the same overlap, plan and building both showing midway, and reports its
        // end once both are hidden.
        building.PlayRemove(() => ends++);
        _host.Pass(.45);
        Assert.Equal((true, true), (Plan().ActiveSelf, arm.ActiveSelf));
        _host.Pass(.7);
        Assert.Equal((false, false, 2), (Plan().ActiveSelf, arm.ActiveSelf, ends));
    }

    [Fact]
    public void A_step_switches_its_things_and_people_while_idle_parts_fill_again_and_again()
    {
        var building = Build();
        var (lamp, gauge) = (new SceneObject("lamp", building.Object), building.Object.Find("arm")!.Add<ShaderAnimation>());
        var cook = new SceneObject("cook", building.Object).Add(new Animator
        {
            Plan = new AnimatorPlan().State("idle").To("work", "work").State("work").To("idle", "idle"),
        });
        // Index 1 is the second step, which runs from 2 to 7.333 seconds of a production of 10.
        building._animations[1].disable_objects.Add(new(lamp, false));
        building._animations[1].character_animation_objects.Add(cook.Object);
        building._shaderIdleAnimationList.Add(gauge);

        building.PlayAnimation(10, 1);
        _host.Pass(2.6);
        // The second step stretches its clip of 4 seconds to 5.333, and the cook's animator gets
        // the same speed, 4 / 5.333 = .75.
        Assert.Equal((false, "work", .75), (lamp.ActiveSelf, cook.State, cook.Get("speed")));
        Assert.Equal(.55f, gauge.CurrentFill, .1f);
        _host.Pass(7.6);
        Assert.Equal("idle", cook.State);
    }

    [Fact]
    public void One_manager_stands_at_a_building_or_none()
    {
        var building = Build();
        var managers = building._managers_list;
        string Shown() => string.Join(' ', managers.Where(manager => manager.ActiveSelf).Select(manager => manager.Name));

        // Managers are counted from one, so 2 shows the second in the list and 0 shows nobody. A
        // number beyond the list is logged and leaves the present manager standing.
        building.SetActiveManager(2);
        Assert.Equal("Bo", Shown());
        building.SetActiveManager(3);
        Assert.Equal("Bo", Shown());
        Assert.Contains(_host.Lines, line => line.Text.Contains("Manager value is out of range (building, have only 2 managers.)"));
        building.SetActiveManager(0);
        Assert.Equal("", Shown());
    }

    /// <summary>
    /// Builds the site, the building with its arm, and the three steps. Each clip holds the arm at
    /// one constant height, 1, 2 or 3. The site joins the host last, when all components and their
    /// settings are in place.
    /// </summary>
    private FactoryAnimation Build()
    {
        var site = new SceneObject("site");
        var building = new SceneObject("building", site);
        new SceneObject("arm", building).Add(new ModelView { Model = "arm" });
        building.Add<ClipPlayer>();
        building.Add(new BuildingAnimation { _anim_speed = 1, _appear_frame = .5f });
        var animation = building.Add(new FactoryAnimation
        {
            _animations =
            [
                new() { clip = new Clip("load", 2).On("arm").Y(1, 1), trigger_callback_on_end = true },
                new() { clip = new Clip("work", 4).On("arm").Y(2, 2), scaling = true },
                new() { clip = new Clip("rest", 2).On("arm").Y(3, 3), scaling = true },
            ],
            _managers_list = [new SceneObject("Al", building), new SceneObject("Bo", building)],
        });
        _host.Add(site);
        return animation;
    }
}
