/*
 * Checks the layout of the built town: landmarks, plots, plants, and that building it twice gives
 * the same result. The plan's patches are compared as flat rectangles, while things are found in
 * the tree of scene objects through Find, Places or their models. The town is built once and
 * shared, so the tests just read it.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public class TownPlanTests
{
    private static readonly SceneObject Town = FactoryTown.Build();

    /// <summary>Lessons, arrows and the first view point at these places of the world.</summary>
    [Theory]
    [InlineData("field 1", -135, -75)]
    [InlineData("tank 1", -102, 25)]
    [InlineData("workshop", -197, 100)]
    public void Landmarks_stand_where_lessons_point(string name, float x, float z)
    {
        var place = Find(Town, name)!.Pose.Position;

        // Compares on the ground alone, leaving out the height, and allows a distance of 3.
        Assert.InRange(Vector2.Distance(new(place.X, place.Z), new(x, z)), 0, 3);
    }

    [Fact]
    public void No_plot_lies_on_a_street_or_on_another_plot()
    {
        var plots = TownPlan.Plots;

        Assert.All(plots, plot => Assert.DoesNotContain(TownPlan.Streets, street => Overlap(plot.Patch, street.Patch)));
        Assert.All(plots, plot => Assert.DoesNotContain(plots, other => other != plot && Overlap(plot.Patch, other.Patch)));
    }

    [Fact]
    public void Nothing_grows_on_a_street_on_the_rails_or_in_the_river()
    {
        string[] plants = ["place/tree", "place/tree.light", "place/pine", "place/birch", "place/blossom", "place/bush", "farm/fruit_tree"];
        Patch[] ways = [TownPlan.Railway, TownPlan.River, .. TownPlan.Streets.Select(street => street.Patch)];
        // The patches are given in the plan's own coordinates, so places in the world are turned
        // into those before Holds is asked.
        var plan = Find(Town, "town")!.Pose;

        // Includes plants that are switched off, as they can come into sight later.
        var places = Town.GetAllBelow<ModelView>(inactiveToo: true).Where(view => plants.Contains(view.Model))
            .Select(view => plan.ToLocal(view.Pose.Position));

        Assert.DoesNotContain(places, at => ways.Any(way => way.Holds(new(at.X, at.Z))));
    }

    [Fact]
    public void The_town_is_the_same_at_every_start() => Assert.Equal(Places(Town), Places(FactoryTown.Build()));

    private static bool Overlap(Patch one, Patch other)
    {
        // Plots may share an edge. If one ends in the east at 10, another that starts at 9.95 is
        // not yet over it, since 9.95 is not below 9.9; one that starts at 9.8 is.
        const float Touching = .1f;
        return one.West < other.East - Touching && other.West < one.East - Touching &&
            one.South < other.North - Touching && other.South < one.North - Touching;
    }

    /// <summary>
    /// Looks at the object itself, then goes down child by child. It stops at the first match and
    /// gives null if there is none.
    /// </summary>
    private static SceneObject? Find(SceneObject at, string name) =>
        at.Name == name ? at : at.Children.Select(child => Find(child, name)).FirstOrDefault(found => found is not null);

    /// <summary>
    /// Lists parents before children, so a changed order, name or local position makes two towns
    /// unequal.
    /// </summary>
    private static IEnumerable<(string, Vector3)> Places(SceneObject at) => at.Children.SelectMany(Places).Prepend((at.Name, at.Pose.LocalPosition));
}
