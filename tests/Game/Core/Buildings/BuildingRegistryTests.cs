/*
 * Tries GetBuildingController with small EmptyBuilding objects: lookup by name, callbacks for
 * added buildings and the highest number among owned ones. xUnit makes a new instance of the class
 * for each test, so no building passes from one test to another.
 */
using System.Numerics;

namespace Velmora.Game.Tests;

public sealed class BuildingRegistryTests
{
    private readonly GetBuildingController _registry = new();

    [Fact]
    public void The_last_building_of_a_name_stays_and_everybody_hears_of_each()
    {
        var heard = new List<IBuilding>();
        _registry.SetOnBuildingAdded(heard.Add);
        _registry.SetOnBuildingAdded(heard.Add);
        // Number 0 and the prefix give the name Field1, so this building and the next one compete
        // for one name.
        var site = new EmptyBuilding(0, "Field", false, Vector3.Zero, null);
        var field = new EmptyBuilding("Field1", true, Vector3.One, null);
        _registry.AddBuilding(site);
        _registry.AddBuilding(field);

        Assert.Same(field, _registry.GetBuilding("Field1"));
        Assert.Equal([site, site, field, field], heard);
        Assert.Same(EmptyBuilding.Instance, _registry.GetBuilding("Workshop"));
    }

    [Fact]
    public void Only_what_the_player_owns_counts_for_the_highest_building()
    {
        int opened = -1;
        _registry.AddBuilding(new EmptyBuilding(2, "Field", true, Vector3.Zero, number => opened = number));
        _registry.AddBuilding(new EmptyBuilding("Tank", true, Vector3.Zero, null).OverrideAnalyticsNumber(5));
        // The 9 is the highest number here but is not owned, so 5 must win.
        _registry.AddBuilding(new EmptyBuilding(9, "Field", false, Vector3.Zero, null));
        Assert.Equal(5, _registry.MaxBuiltItem());

        _registry.GetBuilding("Field3").ActivateWindowView();
        Assert.Equal(2, opened);
    }
}
