/*
 * Furnishes the lagoon city, whose open ground is a sea 1.9 below the piers. OwnGround and KindOf
 * choose the paving that CityTown lays, and Furnish fills the sights. Surround works from large to
 * small: fixed pieces, then groups in the offing, corals, and waves, with one Sketch recording
 * what is taken so that later things keep off. The static furnishing methods place models around
 * the middle of a plot, which lets sights, beach and offing share them.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>A wooden round in a lagoon, with piers to its beaches; berries grow in floating rings, and tugs bring them in.</summary>
internal sealed class WaterCity : CityScenery
{
    private const string Corals = "water/coral water/coral.gold water/coral.pink";

    /// <summary>How far the sea lies below the piers.</summary>
    private const float Sea = -1.9f;

    /// <summary>What lies out at sea, in turns.</summary>
    private static readonly (bool IsIsland, Action<Gardener> Furnish)[] Offing =
        [(true, Huts), (false, Regatta), (true, Bathers), (false, Whales), (true, Huts), (false, Farms), (true, Beacon), (false, Ship)];

    public override float Open => Sea;

    public override string Theme => "water";

    public override string Ornaments => "water/palm water/palm water/starfish";

    public override string Wilderness => $"{Corals} {Corals} water/rock";

    public override string People => "people/worker people/worker.orange people/worker.teal";

    public override (string Large, string Small) Growth =>
        ("water/hut water/lighthouse water/hut.coral water/umbrella.blue water/hut", "water/umbrella place/keg.blue water/umbrella.blue");

    /// <summary>The lighthouse.</summary>
    public override Vector2 Emblem => Sketch.Place(55, -43);

    /// <summary>
    /// The order of the cases matters: fields and lanes go by their use, then single islands are
    /// picked out, and only then do the remaining sights get null. The terminus is therefore
    /// shallows although it is furnished as a sight. Null makes CityTown lay the common "island"; a
    /// name also keeps it from adding a platform or deck.
    /// </summary>
    public override string? OwnGround(Island island) => island.Use switch
    {
        IslandUse.Field => "ring",
        IslandUse.Lane => "shallows",
        _ when island == CityPlan.TruckYard || island == CityPlan.DepotYard || island == CityPlan.Terminus => "shallows",
        _ when island == CityPlan.SyrupYard || island == CityPlan.Helipad => "beach",
        _ when island == CityPlan.WarehouseYard => "dock",
        IslandUse.Sight => null,
        _ => "wharf",
    };

    /// <summary>
    /// A way for trucks is a channel even if it is a landing too. Neither kind gets a bend, since
    /// CityTown draws those for "way" alone.
    /// </summary>
    public override string KindOf(Way way) => way.IsForTrucks ? "channel" : way.IsLanding ? "landing" : base.KindOf(way);

    /// <summary>
    /// Goes by the ground and not by the use, so a sight without its own ground falls to the last
    /// case.
    /// </summary>
    public override string OrnamentsOf(Island island) => OwnGround(island) switch
    {
        "wharf" or "dock" => "place/keg.blue place/keg.gold place/sacks",
        "ring" or "shallows" => "",
        _ => Ornaments,
    };

    public override void Furnish(Island sight, Gardener plot)
    {
        if (sight == CityPlan.Landmark) Resort(plot);
        else if (sight == CityPlan.Terminus) Huts(plot.Put(Ground("island", new(46, 32)), 0, -16).Part("huts", 4, -15));
        else if (sight == CityPlan.LeftIslet) Huts(plot);
        else Bathers(plot);
    }

    public override void Surround(Gardener land)
    {
        land.Put(Ground("sea", new(1600)), 0, 0);
        Harbour(land);
        // Everything put through the sketch stands at sea level, while what is put on the land
        // directly keeps the height of the piers.
        var sketch = new Sketch(land, Sea);
        LongBeach(land, sketch);
        sketch
            .Put("water/farm", -61, -45, 0, 1.05f, 10).Put("water/farm", -62, -27, 40, .7f, 7)
            .Put("water/ship", -9, 82, -25, 1.05f, 13).Put("water/submarine", 51, 35, -30, 1.15f, 7)
            .Put("water/submarine.pink", -8, 108, -50, 1.05f, 7)
            .Put("transport/truck.blue.full", 60, 17, 40, 1.1f, 7)
            .Put("water/whale", -59, 22, -65, 1.15f, 9).Put("water/dolphin", 54, -24, -45, 1.3f);
        // Places are checked one by one as the loop asks for them, so each Take below already
        // counts for the next. With 23 taken and 26 asked for, two groups lie at least 49 apart.
        foreach (var (i, at) in sketch.Free(every: 66, room: 26).Index())
        {
            // Settle puts its models on the land, unknown to the sketch; without the Take after
            // it, corals and waves would run through the group.
            Settle(land.Part($"offing {i}", at.X, at.Y), i);
            sketch.Take(at, 23);
        }
        Strew(sketch);
        // Waves come last, to fill what is left. They take no room themselves but keep 2 from
        // anything taken, so 25 from the middle of a group in the offing.
        foreach (var at in sketch.Free(every: 16, room: 2)) sketch.Put("water/waves", at, scale: 1.3f, room: 0);
    }

    public override void Settle(Gardener plot, int turn)
    {
        // Eight entries take turns, so turn 9 is a regatta again, like turn 1.
        var (isIsland, furnish) = Offing[turn % Offing.Length];
        if (isIsland) plot.Put(Ground("island", new(44, 38)), 0, 0, turn * 70);
        else
            plot.Put(Ground("shallows", new(46, 38)), 0, 0, turn * 70, up: -Sea).Home(static part => part.Pose.LocalPosition += Vector3.UnitY * Sea);
        furnish(plot);
    }

    /// <summary>
    /// The corals are named twice to make them commoner: six of the seven names are corals, and
    /// Sketch picks evenly among the names. Its random factor of .85 to 1.2 turns the scale into
    /// about 1.06 to 1.5.
    /// </summary>
    public override void Strew(Sketch open) => open.Strew($"{Corals} {Corals} water/rock", every: 22, room: 2.5f, scale: 1.25f);

    /// <summary>The depot's wharf leaves room for the tugs, and a pier runs along their berths.</summary>
    private void Harbour(Gardener land) => land
        .Put(Ground("wharf", new(36, 48)), -53.5f, -147)
        .Put(Ground("way", new(6, 34)), -134, -162).Put("water/hut.coral", -134, -183, 0, .9f).Put("people/worker.teal", -134, -156, 90, 1.25f)
        .Put("place/keg.blue", -134, -168).Put("place/sacks", -134, -172, 40);

    /// <summary>It lies between the round and the fields, from the tanks' sand to the lighthouse.</summary>
    private void LongBeach(Gardener land, Sketch sketch)
    {
        Vector2 middle = new(-63, -24), size = new(25, 100);
        // The lighthouse stands at Emblem, about (-69.3, 8.5), where CityTown also puts the part
        // that can be tapped; both must move together.
        land.Put(Ground("island", size), middle.X, middle.Y, -5, up: -.06f).Put("water/lighthouse", Emblem.X, Emblem.Y, 0, 1.3f)
            .Put("water/hut", -64, -20, 0, 1.05f).Put("water/palm", -72, -8, 40, 1.7f).Put("water/palm", -70, -33, 160, 1.6f);
        Bathers(land.Part("bathers", -59, -46));
        // The sketch knows only circles, so a chain of eight covers the long beach: their middles
        // run from 50 south of its middle to 37.5 north, 12.5 apart, each with a radius of 15.5.
        for (float north = -size.Y / 2; north < size.Y / 2; north += size.X / 2) sketch.Take(middle + new Vector2(0, north), size.X / 2 + 3);
    }

    private static void Resort(Gardener plot) => plot.Arrange("""
        water/hut             2  -10    0  1.35
        water/hut.coral     -12   -4    0  1
        water/umbrella        2   12    0  1.3
        water/umbrella.blue  12    5   20  1.3
        water/palm           15   -8   70  1.7
        water/palm           -8    9  200  1.6
        water/sandcastle     10   17    0  1.3
        people/worker.orange -3   19   45  1.25
        """);

    /// <summary>
    /// Serves the terminus, the left islet and two turns of the offing, so it must fit islands of
    /// different sizes.
    /// </summary>
    private static void Huts(Gardener plot) => plot.Arrange("""
        water/hut            -4   -3    0  1.15
        water/hut.coral       9    3    0   .8
        water/palm            8   -8   20  1.7
        water/palm          -14   -2  250  1.4
        people/worker         2    9   45  1.25
        """);

    private static void Bathers(Gardener plot) => plot.Arrange("""
        water/umbrella        3   -4    0  1.3
        water/umbrella.blue  -3    5   30  1.3
        water/palm           -9   -4  190  1.7
        water/palm           -3  -10   60  1.5
        water/sandcastle      9    4    0  1.3
        water/starfish        6   10    0  1.3
        """);

    private static void Beacon(Gardener plot) =>
        plot.Put("water/lighthouse", -3, -2, 0, 1.1f).Put("water/palm", 11, 2, 40, 1.6f).Put("water/rock", 2, 11);

    /// <summary>
    /// Used with IsIsland false, like the whales, farms and ship, so the plot has been lowered and
    /// its zero height is the sea.
    /// </summary>
    private static void Regatta(Gardener plot) =>
        plot.Put("water/sailboat", -8, -6, -30, 1.4f).Put("water/sailboat.blue", 9, -2, -40, 1.4f).Put("water/sailboat", 0, 12, -55, 1.2f);

    private static void Whales(Gardener plot) => plot.Put("water/whale", -4, 4, -60, 1.6f).Put("water/dolphin", 12, -7, -45, 1.3f);

    private static void Farms(Gardener plot) =>
        plot.Put("water/farm", -8, -4).Put("water/farm", 9, -6, 50, .8f).Put("water/submarine", 4, 12, -40, 1.2f);

    private static void Ship(Gardener plot) => plot.Put("water/ship", 0, 0, -20, 1.3f);
}
