using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class MachinesTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_crane_comes_to_build_a_machine_and_leaves_when_it_stands()
    {
        foreach (var build in (Func<SceneObject, int, FactoryAnimation>[])[Machines.Oven, Machines.Slicer, Machines.Temperer, Machines.Tank])
        {
            var site = new SceneObject("site");
            FactoryAnimation[] grades = [.. Enumerable.Range(0, Machines.Grades).Select(grade => build(site, grade))];
            host.Add(site);
            var crane = site.Find("builders' crane/mast")!;
            var body = grades[2].Object.Find("body")!;

            grades[2].PlayBuild();
            host.Pass(.8);
            Assert.Equal((true, false), (crane.ActiveSelf, body.ActiveSelf));
            host.Pass(4);
            Assert.Equal((false, true), (crane.ActiveSelf, body.ActiveSelf));
        }
    }

    [Fact]
    public void Each_line_has_a_manager_of_its_own()
    {
        var machine = Machines.Slicer(new SceneObject("site"), 1);
        host.Add(machine.Object.Parent!);

        machine.SetActiveManager(3);

        Assert.Equal("people/mechanic.2", Assert.Single(machine._managers_list, static manager => manager.ActiveSelf).Children[0].Name);
    }
}
