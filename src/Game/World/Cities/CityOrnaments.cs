using System.Numerics;

namespace Velmora.Game;

/// <summary>What stands about in an event city without a task: things along the rims, onlookers, and what appears with the goals.</summary>
internal static class CityOrnaments
{
    /// <summary>From one thing on a rim to the next, and how far they keep from lanes and buildings.</summary>
    private const float Every = 10, Clear = 5.5f;

    private const float Within = 3.2f, PersonSize = 1.35f;

    /// <summary>Where things appear, one with each goal; the large ones bring an islet of their own.</summary>
    private static readonly (float East, float North, bool IsLarge)[] Growth =
    [
        (37, -4, false), (136, 66, true), (-37, 2, false), (-24, 90, true), (36, 17, false),
        (14, -104, true), (-36, -18, false), (116, -48, true), (36, -20, false), (-104, 22, true),
        (-36, 19, false), (160, 14, true), (-56, -80, false), (72, 160, true), (-10, -84, false),
        (160, 156, true), (9, 96, false), (-36, 130, true), (58, 114, false), (-170, -162, true),
    ];

    private static readonly Vector2 IsletSize = new(26, 26);

    /// <summary>The ground of the warehouse's hall, the depot, the investor and the fields' beds, which reach to the rims.</summary>
    private static readonly Patch[] Built = [new(48, 74, 74, 107), new(-81, -161, -44, -128), new(65, 19, 79, 33), new(-190, -122, -90, -14)];

    /// <summary>Where an islet will rise, or stands already.</summary>
    public static bool IsNearGrowth(Vector2 at, float margin) =>
        Array.Exists(Growth, place => place.IsLarge && Vector2.Distance(at, new(place.East, place.North)) < IsletSize.X / 2 + margin);

    public static void Plant(Gardener land, CityScenery scenery)
    {
        Rims(land, scenery);
        var (large, small) = (scenery.Growth.Large.Split(' '), scenery.Growth.Small.Split(' '));
        foreach (var (i, (east, north, isLarge)) in Growth.Index())
        {
            var place = land.Part("event progress", east, north, shown: false);
            if (isLarge) place.Put(scenery.Ground("island", IsletSize), 0, 0).Put(large[i / 2 % large.Length], 0, 0);
            else place.Put(small[i / 2 % small.Length], 0, 0, scale: 1.2f);
        }
        land.Part("before event progress", Growth[0].East, Growth[0].North).Put("place/pallet.planks", 0, 0, 20);
    }

    private static void Rims(Gardener land, CityScenery scenery)
    {
        string[] people = scenery.People.Split(' ');
        var lanes = new Lanes(CityRoads.Names.Select(CityRoads.Build));
        var chance = new Random(0);
        foreach (var island in CityPlan.Islands.Where(static island => island.Use != IslandUse.Lane))
        {
            string[] things = scenery.OrnamentsOf(island).Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (things.Length == 0) continue;
            int count = (int)(MathF.PI * island.Size.X / Every);
            for (int i = 0; i < count; i++)
            {
                var at = island.Middle + island.Rim((i + chance.NextSingle() * .6f) * 360 / count, Within);
                if (lanes.IsNear(at, Clear) || !IsFree(at)) continue;
                if (i % 4 == 1) land.Put(people[chance.Next(people.Length)], at.X, at.Y, chance.Next(10, 80), PersonSize);
                else land.Put(things[chance.Next(things.Length)], at.X, at.Y, chance.Next(360), 1.1f + chance.NextSingle() * .5f);
            }
        }
    }

    private static bool IsFree(Vector2 at) =>
        !Array.Exists(CityPlan.Ways, way => way.DistanceTo(at) < way.Width / 2 + 2) && !Array.Exists(Built, patch => patch.Holds(at));
}
