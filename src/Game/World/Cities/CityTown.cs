/*
 * Turns one city's scenery and the shared CityPlan into a finished location. Register hands
 * Packages a builder for each city in Sceneries, and that builder calls Build. Build hangs a
 * raised and turned "town" object under the location, lays ways and islands in it, and then lets
 * CityWorks, CityOrnaments and the scenery add their things. The dice game and the location's view
 * come last, when the rest is in place.
 */
using System.Numerics;
using System.Text.Json;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds the location of an event city: the shared plan and chain, in the city's own scenery.</summary>
public static class CityTown
{
    /// <summary>The name of the place where the city's best-known building stands.</summary>
    public const string Emblem = "emblem";

    /// <summary>Bare ground around the paving of an island.</summary>
    private const float Rim = 4;

    /// <summary>The lane between the fields lies so much lower than their islands, which cover its edges.</summary>
    private const float Beneath = .12f;

    private static readonly IReadOnlyDictionary<CityEventType, CityScenery> Sceneries = new Dictionary<CityEventType, CityScenery>
    {
        [CityEventType.Space] = new SpaceCity(),
        [CityEventType.Sky] = new SkyCity(),
        [CityEventType.Asia] = new AsiaCity(),
        [CityEventType.Water] = new WaterCity(),
    };

    public static void Register()
    {
        foreach (var city in Sceneries.Keys) Packages.AddBuilder<JsonElement>(TemplateOf(city), _ => Build(city));
        CityRoads.Register();
    }

    public static SceneObject Build(CityEventType city)
    {
        // Throws for a city that has no entry in Sceneries, before anything is built.
        var scenery = Sceneries[city];
        var location = new SceneObject(TemplateOf(city));
        location.Add(new Surroundings { Light = scenery.Theme });
        var town = new SceneObject("town", location);
        town.Pose.LocalPosition = new Vector3(0, CityPlan.Level, 0);
        town.Pose.LocalAngles = new Vector3(0, FactoryTown.StreetYaw, 0);

        var land = new Gardener(town);
        LayWays(land.Part("ways"), scenery);
        foreach (var island in CityPlan.Islands) Lay(land.Part(island.Name, island.Middle.X, island.Middle.Y), island, scenery);
        CityWorks.Build(land.Part("works"), scenery);
        CityOrnaments.Plant(land.Part("ornaments"), scenery);
        scenery.Surround(land.Part("surroundings"));
        land.Part(Emblem, scenery.Emblem.X, scenery.Emblem.Y, new(20)).Tappable(TapLayer.CityEmblem, 26);
        scenery.Finish(location);
        FieldsView.Build(town);
        DiceGameRoot.Build(location, city);
        LocationView.Build(location);
        return location;
    }

    /// <summary>What one of the cities is made of.</summary>
    internal static CityScenery SceneryOf(CityEventType city) => Sceneries[city];

    /// <summary>
    /// The enum's number is the index, so CityLocation.All has to keep the order of CityEventType.
    /// </summary>
    private static string TemplateOf(CityEventType city) => CityLocation.All[(int)city].Template;

    private static void LayWays(Gardener land, CityScenery scenery)
    {
        foreach (var way in CityPlan.Ways)
        {
            Vector2 middle = (way.From + way.To) / 2, along = way.To - way.From;
            string piece = scenery.Ground(scenery.KindOf(way), new(way.Width, MathF.Round(along.Length())));
            // Atan2 gets X first, so the yaw counts from north towards east: a way running (10, 0)
            // gets 90 degrees, one running (0, 10) gets 0.
            land.Put(piece, middle.X, middle.Y, float.RadiansToDegrees(MathF.Atan2(along.X, along.Y)));
            // A bend is laid only where another way starts at exactly this end; the points are
            // compared without tolerance.
            if (scenery.KindOf(way) == "way" && Array.Exists(CityPlan.Ways, next => next.From == way.To))
                land.Put(scenery.Ground("bend", new(way.Width)), way.To.X, way.To.Y);
        }
    }

    private static void Lay(Gardener plot, Island island, CityScenery scenery)
    {
        string? own = scenery.OwnGround(island);
        plot.Put(scenery.Ground(own ?? "island", island.Size), 0, 0, room: 0, up: island.Use == IslandUse.Lane ? -Beneath : 0);
        // Sights are left to the scenery and lanes stay bare. The others get a second paving only
        // if the scenery has no ground of its own for them; it is 8 smaller each way, so an island
        // of 48 by 40 gets one of 40 by 32.
        if (island.Use == IslandUse.Sight) scenery.Furnish(island, plot);
        else if (island.Use != IslandUse.Lane && own is null)
            plot.Put(scenery.Ground(island.Use == IslandUse.Works ? "platform" : "deck", island.Size - new Vector2(2 * Rim)), 0, 0);
    }
}
