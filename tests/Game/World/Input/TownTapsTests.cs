/*
 * Checks that rays along the camera's line of sight meet the right colliders in a newly built
 * town. Find looks a thing up by the name of its object, and Under casts a ray at a point of the
 * world and tells what is hit first, so no clicks or windows take part. The tests differ in what
 * they change before they look: nothing, the building on a site, or a hired manager.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>What a finger finds in the town.</summary>
public sealed class TownTapsTests : IDisposable
{
    private readonly WorldGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_place_of_a_new_factory_is_found_where_it_is_seen_and_nobody_who_is_not_there()
    {
        var places = Scenes.Active.All<Collider>().Where(static box => box.Object.Layer > 0).Select(static box => box.Object).Distinct().ToList();

        Assert.All(places, place => Assert.Same(place, Under(place.Pose.Position)));
        // Pairs of a layer and the number of things on it, sorted by layer. A thing with several
        // colliders counts once because of Distinct.
        Assert.Equal(
            [(6, 4), (8, 7), (9, 9), (10, 2), (11, 2), (12, 2), (13, 1), (14, 2), (18, 1), (19, 4)],
            places.CountBy(static place => place.Layer).Select(static layer => (layer.Key, layer.Value)).Order());
        Assert.Equal((1, ManufacturingType.Slicing),
            Find("slicer 2").Get<ManufacturerView>() is { } view ? (view.Id, view.ManufacturingType) : default);
        Assert.Equal(1, Find("tank 2").Get<RecyclingTankView>()!.Id);
    }

    [Fact]
    public void A_site_is_flat_and_takes_taps_up_to_the_roof_only_while_something_stands_on_it()
    {
        var tank = Find("tank 2");
        var (built, roof) = (tank.Children.Single(static part => part.Name == "built"), tank.Pose.Position + new Vector3(0, 20, 0));
        // Going back to false shows that the tall collider also shrinks again, not just that it
        // grows.
        foreach (bool stands in (bool[])[false, true, false])
        {
            built.SetActive(stands);
            Assert.Equal(stands, Under(roof) == tank);
        }
    }

    [Fact]
    public void A_hired_manager_is_tapped_on_the_gift_too()
    {
        var place = Scenes.Active.All<ManagerView>().Single(static view => view.Object.Name == "card.sales.manager");
        place.SetActiveManager(1);
        _game.Host.Step();

        // The effect floats apart from the manager, so the ray is aimed at its own position and
        // must still end on a thing of the manager's layer.
        Assert.Equal(TapLayer.SalesManager, Under(place.Object.GetBelow<ManagerModelEffect>()!.Pose.Position)?.Layer);
    }

    private static SceneObject Find(string name) => Scenes.Active.All<Collider>().Single(box => box.Object.Name == name).Object;

    private SceneObject? Under(Vector3 point)
    {
        var sight = _game.View.Camera.Pose.Forward;
        // The ray starts 150 before the point and reaches 150 beyond it. Anything standing in
        // between is nearer and is returned instead, which is how a hidden place would show.
        return Picking.Nearest(new Ray(point - sight * 150, sight), 300)?.Object;
    }
}
