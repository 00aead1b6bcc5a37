/*
 * Dresses the shared CityPlan as a river landscape, with model names for rims, fields and ways,
 * and code that furnishes the sights and fills the country. Surround marks the river and the large
 * pieces on one Sketch before it seeks free places for Settle and strews the rest, so its order
 * decides what may stand where. Sketch positions count right and down on the screen, Gardener
 * positions along the plan's axes.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>A paved square in a bend of a river, between a tea hill and a pagoda; cherry trees, villages and rice fields all around.</summary>
internal sealed class AsiaCity : CityScenery
{
    private const string Trees = "place/tree place/tree.light";

    /// <summary>How far the open land lies below the paving.</summary>
    private const float Land = -1.5f;

    private const float RiverWidth = 13;

    /// <summary>As the picture shows it, from left to right: under all bridges of the square, and far out on both sides.</summary>
    private static readonly (float Right, float Down)[] River =
    [
        (-560, 60), (-420, -10), (-300, 50), (-200, -10), (-130, 16), (-92, 26), (-62, 24), (-57, -8), (-47, -36), (-26, -53), (0, -59), (28, -54),
        (47, -36), (58, -8), (62, 15), (98, 17), (140, -6), (210, 40), (300, -20), (420, 40), (560, -10),
    ];

    /// <summary>What lies in the country, in turns.</summary>
    private static readonly Action<Gardener>[] Country = [Village, RiceFields, Hill, Garden, RiceFields, Shrine, Bamboo];

    public override float Open => Land;

    public override string Theme => "asia";

    /// <summary>
    /// CityOrnaments draws evenly from the split list, so a repeated name weighs double: two of
    /// these five entries are lanterns.
    /// </summary>
    public override string Ornaments => $"{Trees} asia/lantern asia/lantern asia/bamboo";

    public override string Wilderness => $"{Trees} place/tree asia/grove asia/bamboo place/flowers";

    public override string People => "asia/peddler people/worker people/worker.teal asia/peddler";

    /// <summary>
    /// Small and large goals alternate, and CityOrnaments takes entry i / 2 in turns: index 7 is
    /// large, and 7 / 2 = 3 gives the red house. Names need single blanks between them, since a
    /// double one would yield an empty name.
    /// </summary>
    public override (string Large, string Small) Growth =>
        ("asia/tea_house asia/pond asia/pagoda asia/house.red asia/paddy", "asia/stone_lamp asia/panda place/stall");

    /// <summary>The pagoda.</summary>
    public override Vector2 Emblem => Sketch.Place(58, -50);

    public override string? OwnGround(Island island) => island.Use == IslandUse.Field ? "garden" : null;

    public override string KindOf(Way way) => way.IsForTrucks ? "cartway" : base.KindOf(way);

    /// <summary>
    /// The last branch serves the right islet, the one sight of the plan not named before it.
    /// </summary>
    public override void Furnish(Island sight, Gardener plot)
    {
        if (sight == CityPlan.Landmark) Market(plot);
        else if (sight == CityPlan.Terminus) plot.Put(Ground("deck", new(42)), 0, 0).Put("asia/tea_house", 4, -8, 0, 1.35f);
        else if (sight == CityPlan.LeftIslet) plot.Put("asia/pond", -1, 2, 0, 1.15f).Put("asia/panda", 9, -7, 45, 1.3f);
        else plot.Put(Ground("deck", new(28)), 0, 0).Put("asia/tea_house", 0, 0, 0, 1.25f);
    }

    public override void Surround(Gardener land)
    {
        // The plan must keep a lane island; the cartway is turned by 90 so that its 104 run along
        // the lane's longer side.
        var lane = Array.Find(CityPlan.Islands, static island => island.Use == IslandUse.Lane)!;
        land.Put(Ground("land", new(1600)), 0, 0).Put(Ground("cartway", new(26, 104)), lane.Middle.X, lane.Middle.Y, 90);
        var sketch = new Sketch(land, Land);
        Flow(land, sketch);
        land.Put(Ground("railings", new(9, 15)), -33, -47).Put(Ground("railings", new(9, 15)), -12, -56)
            .Put("asia/gate", 38, 61, 90, 1.05f).Put("asia/gate", 83, 125, 0, 1.35f);
        sketch.Put("asia/pagoda_hill", Emblem, 0, .76f, 19).Put("asia/tea_hill", -61, -47, 0, .76f, 18)
            .Put("asia/boat", 8, -57, Sketch.Across, 1.15f).Put("asia/boat.empty", 51, -27, 15, 1.1f).Put("asia/boat", -59, 16, 55, 1.1f)
            .Put("place/tree", 1, -80, 20, 1.5f).Put("place/tree.light", 16, -76, 140, 1.4f)
            .Put("asia/boat", 175, 17, -12, 1.2f).Put("asia/boat.empty", -165, 3, -25, 1.2f);
        foreach (var (i, at) in sketch.Free(every: 62, room: 25).Index())
        {
            Settle(land.Part($"country {i}", at.X, at.Y), i);
            sketch.Take(at, 21);
        }
        // OpenPlaces knows the plan's islands and ways but not the sketch, so meadows may also
        // spread where something is settled.
        foreach (var (i, at) in CityPlan.OpenPlaces(every: 70, room: 0).Index()) land.Put(Ground("meadow", new(46, 38)), at.X, at.Y, i * 50);
        Strew(sketch);
    }

    /// <summary>
    /// Turn 9 gives 9 % 7 = 2, a hill; a negative turn would fail. The callback lowers parts by
    /// 1.5, so the methods in Country can count heights from 0.
    /// </summary>
    public override void Settle(Gardener plot, int turn) =>
        Country[turn % Country.Length](plot.Home(static part => part.Pose.LocalPosition += Vector3.UnitY * Land));

    public override void Strew(Sketch open) => open
        .Strew(Trees, every: 19, room: 4, scale: 1.4f).Strew("asia/bamboo place/flowers asia/grove place/flowers", every: 29, room: 2);

    /// <summary>Lays the river in short reaches, its corners cut twice.</summary>
    private void Flow(Gardener land, Sketch sketch)
    {
        // Two rounds make 40 and then 78 points out of 21, hence 77 reaches.
        var course = Rounded(Rounded([.. River.Select(static at => Sketch.Place(at.Right, at.Down))]));
        foreach (var (from, to) in course.Zip(course.Skip(1)))
        {
            Vector2 middle = (from + to) / 2, along = to - from;
            // Rounding up to a multiple of 4, as 9.3 to 12, makes neighbouring reaches overlap and
            // limits how many different river pieces are needed.
            float length = MathF.Ceiling(along.Length() / 4) * 4;
            land.Put(Ground("river", new(RiverWidth, length)), middle.X, middle.Y, float.RadiansToDegrees(MathF.Atan2(along.X, along.Y)));
            // The share way / length stays below 1, so these circles of radius 7.5 keep to the
            // reach, at most 6.5 apart, and leave no gap for a tree.
            for (float way = 0; way < length; way += RiverWidth / 2) sketch.Take(from + along * way / length, RiverWidth / 2 + 1);
        }
    }

    /// <summary>
    /// Puts points at a quarter and three quarters of each stretch, so 0 to 8 gives 2 and 6; both
    /// ends of the line draw in by a quarter.
    /// </summary>
    private static Vector2[] Rounded(Vector2[] line) =>
        [.. line.Zip(line.Skip(1))
            .SelectMany(static reach => (Vector2[])[(reach.First * 3 + reach.Second) / 4, (reach.First + reach.Second * 3) / 4])];

    /// <summary>Stalls on both sides of a street that begins at a gate.</summary>
    private void Market(Gardener plot)
    {
        var street = new Sketch(plot.Put(Ground("cartway", new(10, 40)), -3, 3, 45), -.5f).Put("asia/gate", 4, -13, Sketch.Across, 1.1f);
        // The gate stands at 4 to the right, and the stalls 11 to either side of it.
        foreach (float down in (float[])[0, 15])
            street.Put("place/stall", -7, down, Sketch.Across, 1.15f).Put("place/stall", 15, down, Sketch.Across, 1.15f)
                .Put("asia/lantern", -1.5f, down + 6, Sketch.Across, 1.3f);
        street.Put("asia/peddler", 5, 3, 45, 1.25f).Put("people/worker.teal", 3, 16, 70, 1.25f).Put("asia/house.red", -17, -10, 0, .95f);
    }

    private static void Village(Gardener plot) => plot.Arrange("""
        asia/house        -9   -6    0  1.2
        asia/house.red     8  -10    0  1
        asia/house        -4   12    0  1
        place/stall       12    7  -45  1.1
        asia/lantern       3    2    0  1.2
        asia/peddler       7   15   45  1.25
        """);

    private static void RiceFields(Gardener plot) => plot.Grid("asia/paddy", default, (2, 2), new(17.6f, 21.6f))
        .Put("people/worker", 0, 3, 60, 1.25f, up: .6f);

    private static void Hill(Gardener plot) => plot.Put("asia/tea_hill", 0, 0);

    private static void Shrine(Gardener plot) => plot.Put("asia/pagoda_hill", 0, 0, 0, .9f);

    private static void Garden(Gardener plot) => plot.Put("asia/pond", 5, 5, 0, 1.3f).Put("asia/tea_house", -10, -9, 0, 1.1f)
        .Put("asia/stone_lamp", 14, -11, 0, 1.3f);

    private static void Bamboo(Gardener plot) => plot.Put("asia/hill", -5, -5, 0, .8f).Put("asia/panda", 14, 8, 45, 1.5f).Put("asia/panda", 9, 15, 10)
        .Put("asia/grove", 15, -4, 0, 1.3f).Put("asia/grove", -2, 16, 70, 1.3f);
}
