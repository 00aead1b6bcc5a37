/*
 * Builds loot boxes from four shapes and two colours each, together with the podium, treasure,
 * light and particle effects for opening them. Register walks the two tables: AddBox turns each
 * row into a body with a separate "lid" part, so that the lid can move by itself. Event rows are
 * added under their own names and also replace the plain boxes in their city. Body and Lid switch
 * on the same Shape, so a new shape needs a look at both. The effects find their particle models
 * by the names registered here.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A box for every sort of loot, and the stage on which they open. Their fronts look against x.</summary>
internal static class Lootboxes
{
    /// <summary>
    /// Height of the walls and of the lid's underside. Body, the lid's mesh and the lid part's
    /// position all use it, so the box stays shut when it changes.
    /// </summary>
    private const double LidSeat = 2.7;

    private static readonly Paint Gold = "FFC23A";

    /// <summary>
    /// Paper colours the walls and Band the trimmings. For a planter, Band is the colour of the
    /// leaves, both on the walls and in the crown of the tree on its lid.
    /// </summary>
    private static readonly (string Name, Shape Shape, string Paper, string Band)[] OfFactory =
    [
        ("freelootbox", Shape.Gift, "45A8F2", "FFF3DC"), ("premiumlootbox", Shape.Gift, "F0507F", "FFC23A"),
        ("saleslootbox", Shape.Gift, "8F5CF2", "7FEBD6"), ("workshoplootbox", Shape.Crate, "D9955A", "5B7C99"),
        ("pmlootbox", Shape.Gift, "5FB838", "FFC98A"), ("recipelootbox", Shape.Crate, "2F7FD6", "E8F4FF"),
        ("legendarylootbox", Shape.Chest, "FF8A2A", "FFE06E"), ("treesrarelootbox", Shape.Planter, "D9955A", "55B848"),
        ("treesepiclootbox", Shape.Planter, "A478F0", "FF8DB0"), ("modulexslootbox", Shape.Crate, "E8C28F", "FFF3DC"),
        ("modulesmalllootbox", Shape.Crate, "38C7B8", "FFF3DC"), ("modulebiglootbox", Shape.Chest, "8F5CF2", "D5DEE8"),
        ("moduleexlootbox", Shape.Chest, "EE3355", "FFC23A"),
    ];

    /// <summary>The papers of a city's free, premium and sales box, and its ribbon. In that city the factory's look the same.</summary>
    private static readonly (string City, string Free, string Premium, string Sales, string Band)[] OfEvents =
    [
        ("space", "38C6F4", "6F4BE8", "FF5CA8", "4DF0E0"), ("sky", "A5DCFF", "FF8FB8", "9B7BFF", "FFE98A"),
        ("asia", "2F9C86", "D8332E", "6A2426", "EFA722"), ("water", "38E0C0", "1488C8", "FF6F61", "FFF0CF"),
    ];

    private enum Shape
    {
        Gift,
        Crate,
        Chest,
        Planter,
    }

    public static void Register()
    {
        foreach (var (name, shape, paper, band) in OfFactory) AddBox(name, shape, paper, band);
        foreach (var (city, free, premium, sales, band) in OfEvents)
        {
            // Every event colouring is registered twice. For "space" the free box becomes
            // "lootbox/freelootboxspace" in the factory, and it also takes the place of
            // "lootbox/freelootbox" in the city itself.
            foreach (var (name, paper) in ((string, string)[])[("freelootbox", free), ("premiumlootbox", premium), ("saleslootbox", sales)])
            {
                AddBox(name + city, Shape.Gift, paper, band);
                Catalogue.Replace(city, $"lootbox/{name}", _ => Body(Shape.Gift, paper, band), ("lid", _ => SeatedLid(Shape.Gift, paper, band)));
            }
        }
        Catalogue.AddOnly("factory", "lootbox/podium", _ => Podium());
        Catalogue.AddOnly("factory", "lootbox/treasure", _ => Treasure());
        Catalogue.AddOnly("factory", "lootbox/confetti",
            _ => new Clay().Box(.2, .2, .3, new Paint("FFFFFF").Even.Shining(.3), default, .03, (20, 0, 30)));
        Catalogue.AddOnly("factory", "lootbox/coin", _ => new Clay().Add(Rewards.Coins(1), (0, .46, 0), (75, 0, 0), .8));
        // The sun stands towards negative x, the side the fronts face, so that they are lit and
        // not in shadow.
        Lights.Add("lootbox",
            new Light { ToSun = new(-.35f, 1, -.9f), SunStrength = .75f, SkyStrength = .55f, AroundStrength = .42f, Shoulder = .7f });
        RegisterParticles();
    }

    private static void RegisterParticles()
    {
        // Size over a particle's life, as fractions: it starts at half, is full after a tenth and
        // shrinks to nothing from .85 on, so that none vanishes abruptly. Confetti with a life of
        // 2.4 is full from .24 to 2.04.
        var lasting = Engine.Curve.Through(Ease.Linear, (0, .5), (.1, 1), (.85, 1), (1, 0));
        ParticleEffects.Add("lootbox/confetti", new ParticleEffect("lootbox/confetti")
        {
            Burst = 14, Loops = false, Life = 2.4f, Speed = 62, Spread = 32, Radius = 4, Pull = new Vector3(0, -42, 0), Spin = 400, Size = lasting,
        });
        // Coins are pulled down about twice as hard as confetti and live less than half as long,
        // so they drop where the paper floats.
        ParticleEffects.Add("lootbox/coins", new ParticleEffect("lootbox/coin")
        {
            Burst = 7, Loops = false, Life = 1.1f, Speed = 44, Spread = 30, Radius = 3, Pull = new Vector3(0, -85, 0), Spin = 360, Size = lasting,
        });
    }

    private static void AddBox(string name, Shape shape, Paint paper, Paint band) => Catalogue.AddOnly(
        "factory", $"lootbox/{name}",
        _ => Body(shape, paper, band), new Part("lid", (0, LidSeat, 0), _ => SeatedLid(shape, paper, band)));

    /// <summary>
    /// Raises the lid into the box's own coordinates. The part in AddBox names the same height as
    /// its position, so the two must agree.
    /// </summary>
    private static Clay SeatedLid(Shape shape, Paint paper, Paint band) => new Clay().Add(Lid(shape, paper, band), 0, LidSeat, 0);

    private static Clay Body(Shape shape, Paint paper, Paint band)
    {
        // The glowing floor lies at 2, well above the real bottom, so that an open box looks full
        // of light close under its rim.
        var box = new Clay().Box(3.5, .1, 3.5, new Paint("FFF3B0").Even.Lit("FFC030", .9), (0, 2, 0), .04);
        // One wall, on the negative x side, with its outer face at -2.05. The trimmings below are
        // centred at about -2.06 so that they stand out from it.
        var wall = new Clay().Box(.3, LidSeat, 4.1, paper.Shaded(.86), (-1.9, 0, 0), .12);
        if (shape == Shape.Gift) wall.Box(.12, 2.74, .9, band, (-2.06, 0, 0), .04);
        else if (shape == Shape.Planter)
            wall.Box(.12, .4, 4.2, paper.Shaded(.7, .8), (-2.06, .3, 0), .04).Ball(.6, band, (-2.05, 1.5, 0), 1, (.3, 1, 1));
        else wall.Box(.6, 2.76, .6, band, (-1.85, 0, 1.85), .1).Box(.12, .4, 3.6, band, (-2.06, 0, 0), .04);
        // The slanting plank is for crates alone; the corner post and foot band added just before
        // are shared with chests.
        if (shape == Shape.Crate) wall.Box(.1, .36, 3.9, paper.Shaded(.72, .8), (-2.06, 1.3, 0), .03, (28, 0, 0));
        // Turning the one wall by 0, 90, 180 and 270 degrees closes the box. A wall carries a
        // single corner post, which therefore appears once at each corner.
        for (int side = 0; side < 4; side++) box.Add(wall, 0, 0, 0, side * 90);
        // The lock and its gem are added after the turns, so they sit on the front only and not on
        // all four sides.
        return shape == Shape.Chest
            ? box.Box(.2, 1.1, 1, band, (-2.12, 1.4, 0), .08).Ball(.3, new Paint("4DD8FF").Shining(.4), (-2.25, 1.95, 0), 0)
            : box;
    }

    private static Clay Lid(Shape shape, Paint paper, Paint band)
    {
        // At 4.5 wide it overhangs the walls, 4.1 across, by .2 on each side. A chest's slab takes
        // the band colour because its paper goes on the rounded top above.
        var lid = new Clay().Box(4.5, shape == Shape.Gift ? .9 : .55, 4.5, shape == Shape.Chest ? band : paper.Shaded(.86), default, .18);
        // Bands are slightly larger than the slab and start .02 lower, so their faces do not
        // coincide with it: a gift's band is 4.56 long on 4.5. The last case is the planter, with
        // a trunk and a crown of three balls.
        return shape switch
        {
            Shape.Gift => lid.Box(.95, .96, 4.56, band, (0, -.02, 0), .06)
                .Box(4.56, .96, .95, band, (0, -.02, 0), .06).Add(Rewards.Bow(band), 0, .95, 0, 90, 1.25),
            Shape.Crate => lid.Box(4.6, .62, .6, band, (0, -.02, 1.5), .06).Box(4.6, .62, .6, band, (0, -.02, -1.5), .06)
                .Pipe((0, .5, -.7), (0, 1.1, -.6), .14, band).Pipe((0, .5, .7), (0, 1.1, .6), .14, band).Pipe((0, 1.1, -.7), (0, 1.1, .7), .18, band),
            Shape.Chest => lid.Box(4.1, 1.4, 4.2, paper, (0, .3, 0), .6)
                .Box(4.25, 1.5, .6, band, (0, .3, 1.2), .25).Box(4.25, 1.5, .6, band, (0, .3, -1.2), .25),
            _ => lid.Cylinder(.2, .28, .9, "9A6238", (0, .5, 0), 8).Ball(1, band, (0, 1.8, 0))
                .Ball(.7, band, (0, 1.4, .9)).Ball(.7, band, (0, 1.4, -.9)),
        };
    }

    /// <summary>Its top lies 1.04 high.</summary>
    private static Clay Podium()
    {
        var podium = new Clay()
            .Cylinder(4.3, 4.6, .5, "8F5CF2", default, 36)
            .Cylinder(4.1, 4.1, .16, Gold, (0, .44, 0), 36)
            .Cylinder(3.7, 3.8, .5, "CBA2FF", (0, .54, 0), 36);
        // Coins and crystals all lie at negative x, in front of the box, where they are seen.
        // Coins rest exactly on the top at 1.04.
        foreach (var (x, z, count) in new[] { (-1.7, 2.7, 2), (-2.7, 2, 1), (-1.3, -3, 1), (-2, -2.5, 2), (-2.8, -1.8, 1) })
            podium.Add(Rewards.Coins(count, x), x, 1.04, z);
        // Crystals are sunk by .09 and lean outwards in proportion to z, 12.8 degrees at z = 3.2
        // and -14 at z = -3.5.
        foreach (var (x, z, size) in new[] { (-2.1, 3.2, .5), (-3.4, 1.3, .36), (-3.1, -2.4, .52), (-1.5, -3.5, .4) })
            podium.Add(Crystal(), (x, .95, z), (z * 4, 0, 0), size);
        return podium;
    }

    /// <summary>
    /// Two six-sided pieces that meet at height 1.1 with the same radius of 1: the lower one
    /// narrows to a point, the upper one to .6.
    /// </summary>
    private static Clay Crystal() => new Clay()
        .Cylinder(1, .02, 1.1, new Paint("2FA2F3").Shining(.25), default, 6)
        .Cylinder(.6, 1, .45, new Paint("7FD6FF").Shining(.25), (0, 1.1, 0), 6);

    /// <summary>What lies on the shining floor of an open box.</summary>
    private static Clay Treasure()
    {
        var coins = new Clay();
        // Heights are written as in the box, whose floor is at 2. Taking 2 off makes that floor
        // the model's origin, so 2.3 becomes .3. The lean about z tips the coins' faces towards
        // the front.
        foreach (var (x, y, z, lean) in new[]
        {
            (-1, 2.3, .9, 60), (-1.2, 2.4, 0, 72), (-.8, 2.35, -.9, 55), (-.2, 2.55, -.3, 64), (0, 2.6, 1.1, 70), (.3, 2.65, -1.1, 58),
        })
            coins.Add(Rewards.Coins(1), (x, y - 2, z), (0, 0, lean), 1.05);
        return coins;
    }
}
