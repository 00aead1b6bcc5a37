using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds the factory's location from the plan of its town.</summary>
public static class FactoryTown
{
    public const string TemplateName = "Location2_Copy";

    /// <summary>The streets run a little turned in the world, so that its camera sees them as diagonals.</summary>
    public const float StreetYaw = -12.24f;

    private const float LandSize = 1600;

    /// <summary>Plots lie on half of the kerbs around them.</summary>
    private const float OverKerb = .8f;

    public static SceneObject Build()
    {
        var location = new SceneObject(TemplateName);
        location.Add(new Surroundings { Light = "factory" });
        var town = new SceneObject("town", location);
        town.Pose.LocalAngles = new Vector3(0, StreetYaw, 0);

        Lay(town, new Paving("ground/land", default, new Vector2(LandSize)));
        foreach (var piece in Roadworks.Pave(TownPlan.Streets)) Lay(town, piece);
        foreach (var plot in TownPlan.Plots)
        {
            Lay(town, Paving.Over(plot.Ground, plot.Patch.Grown(OverKerb)));
            var ground = new SceneObject(plot.Name, town);
            ground.Pose.LocalPosition = new Vector3(plot.Patch.Middle.X, plot.Height, plot.Patch.Middle.Y);
            var gardener = new Gardener(ground, plot.Patch.Size);
            plot.Plant(gardener);
            if (plot.Ground is not (Plot.Country or Plot.Yard)) Light(gardener, plot.Patch);
        }
        Lay(town, Paving.Over("ground/river", TownPlan.River, Runs.East));
        Kerbside.LayRails(Land("railway"));
        Kerbside.Bridge(Land("bridges"));
        Kerbside.Park(Land("parked cars"));
        Countryside.Plant(Land("countryside"));
        Passers.Send(town);
        Seasons.PrepareNewYear(location, town);
        FieldsView.Build(town);
        AddGame<MiniGameRoot>(location, "game of chests");
        LocationView.Build(location);
        return location;

        Gardener Land(string name) => new(new SceneObject(name, town));
    }

    /// <summary>From places on the plan to the world.</summary>
    public static Vector3 ToWorld(float east, float north, float height = 0) =>
        Vector3.Transform(new Vector3(east, height, north), Turn.FromAngles(0, StreetYaw, 0));

    /// <summary>From the world to how far east and north that is on the plan.</summary>
    public static Vector2 ToPlan(Vector3 world)
    {
        var place = Vector3.Transform(world, Turn.FromAngles(0, -StreetYaw, 0));
        return new Vector2(place.X, place.Z);
    }

    /// <summary>A lamp at the left corner, as the screen shows it, and one at the right, unless trucks turn there.</summary>
    private static void Light(Gardener plot, Patch patch)
    {
        const float Room = 6;
        var reach = plot.Reach(1.7f);
        foreach (var corner in (Vector2[])[new(reach.X, -reach.Y), new(-reach.X, reach.Y)])
            if (!FactoryRoads.IsNear(patch.Middle + corner, Room)) plot.Put("place/lamp", corner.X, corner.Y);
    }

    /// <summary>Hidden while it is not played.</summary>
    private static void AddGame<T>(SceneObject location, string name) where T : Component, new() =>
        new SceneObject(name, location).Add<T>().Object.SetActive(false);

    private static void Lay(SceneObject town, Paving piece)
    {
        var ground = new SceneObject(piece.Model, town);
        ground.Pose.LocalPosition = new Vector3(piece.Middle.X, 0, piece.Middle.Y);
        ground.Pose.LocalAngles = new Vector3(0, piece.Yaw, 0);
        ground.Add(new ModelView { Model = piece.Model });
    }
}
