/*
 * Models the chest with its lid, key and lamps, and the long room around it, and registers them
 * with the light and the coin burst of the scene. The room is cut into bays along x, each a model
 * of its own. RoomBay works in coordinates of the whole room, adds what falls inside its stretch,
 * and at the end shifts the result to the bay's own origin. Patterns that cross bays are therefore
 * counted over the whole room and filtered, so that they continue unbroken over the seams.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The chest that two keys open, and the room in which it stands. All of it looks to the right.</summary>
internal static class ChestRoom
{
    /// <summary>From one rack, or window, to the next.</summary>
    private const int Bay = 11;

    /// <summary>Enough for a window of two screens side by side. Each bay is lit by itself: all at once, and those in view first.</summary>
    private const int Bays = 11;

    /// <summary>
    /// 11 * 11 = 121, so the room runs from -60.5 to 60.5.
    /// </summary>
    private const double Length = Bays * Bay;

    /// <summary>
    /// Wall is the depth of the wall's front face: RoomBay centres a box .6 thick at Wall - .3. The
    /// floor, 16 deep around .6, runs from behind that face, at -7.4, to 8.6, which is Edge, so
    /// these have to be changed together.
    /// </summary>
    private const double Wall = -7, BeltMiddle = 1.9, BeltTop = .8;

    /// <summary>The floor ends in front of the belt; below, beside the cubes, a wide window shows the front of a counter.</summary>
    private const double Edge = 8.6, CounterHeight = 20;

    public static void Register()
    {
        // The lid is modelled in the chest's own coordinates, and its point, (0, 3.9, -4.4), is on
        // the chest's upper back edge: -2.2 - 4.4 / 2 = -4.4.
        Catalogue.AddOnly("factory", "chest/chest", _ => Chest(), new Part("lid", (0, 3.9, -4.4), ChestLid));
        // Middles run from -55 to 55. The whole-number division puts bay 5 at 0, around the chest;
        // this needs an odd number of bays.
        foreach (int bay in Enumerable.Range(0, Bays))
            Catalogue.AddOnly("factory", $"stage/chestroom.{bay}", p => RoomBay(p, (bay - Bays / 2) * Bay));
        Catalogue.AddOnly("factory", "chest/slats", _ => Slats());
        // The key and the lamp go straight to Models as meshes and keep the faces that look down,
        // which Solid.Visible drops unless told otherwise.
        Models.Add("chest/key", static () => Key().ToMesh(underside: true));
        Models.Add("chest/lamp",
            static () => new Clay().Disc(.8, .06, new Paint("7BE05A").Even.Lit("40C020", .5), (0, .8, 0), (90, 0, 0), 28).ToMesh(underside: true));
        // The colours behind the scene repeat the paints of RoomBay's wall, at the top, and floor,
        // below, so the backdrop blends with the room; change them together.
        Lights.Add("chest", new Light
        {
            ToSun = new(.95f, 1, -.55f), SunStrength = .62f, SkyStrength = .5f, AroundStrength = .46f, Shoulder = .7f,
            BehindTop = "FFE9C4", BehindMiddle = "F4D9AC", BehindFoot = "F4D9AC",
        });
        ParticleEffects.Add("chest/coins", new ParticleEffect("lootbox/coin")
        {
            Burst = 22, Loops = false, Life = 1.2f, Speed = 42, Spread = 40, Radius = 6, Pull = new Vector3(14, -80, 0), Spin = 360,
        });
    }

    private static readonly Paint Lilac = "A67BFF", Violet = "7E4FE0", Gold = "FFC83E";
    /// <summary>
    /// More than signs: Shelves and Counter use side + 1, which is 0 or 2, to pick boxes.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    private static Clay Chest()
    {
        var chest = new Clay()
            .Box(8.4, .7, 4.6, Violet, (0, 0, -2.2), .16)
            .Box(7.8, 3.6, 4.2, Lilac.Shaded(.86), (0, .5, -2.2), .3)
            .Box(8, .5, 4.4, Gold, (0, .5, -2.2), .12)
            .Box(8, .46, 4.4, Gold, (0, 3.4, -2.2), .12)
            .Box(7, .1, 3.4, new Paint("FFF3B0").Even.Lit("FFC030", .9), (0, 4.06, -2.2), .04);
        // Seven heaps from -2.7 to 2.7, in two rows by turns. They start at 4.14, just under the
        // top of the glowing slab at 4.16, so none floats.
        for (int i = 0; i < 7; i++) chest.Add(Rewards.Coins(1 + i % 3, i), -2.7 + i * .9, 4.14, -1.5 - i % 2 * .9);
        foreach (int side in Sides)
        {
            chest.Box(.7, 3.7, 4.36, Gold, (side * 3.2, .3, -2.2), .12);
            // Two locks, one for each key. Each disc reaches further forward than the one before
            // it, or it would be buried.
            chest.Disc(1.02, .3, Gold, (side * 1.45, 2.15, -.02), (90, 0, 0), 28)
                .Disc(.8, .36, "4A2A6C", (side * 1.45, 2.15, 0), (90, 0, 0), 28)
                .Disc(.2, .3, "2A1648", (side * 1.45, 2.3, .08), (90, 0, 0)).Box(.2, .62, .3, "2A1648", (side * 1.45, 1.68, .08), .05);
        }
        return chest;
    }

    private static Clay ChestLid(Palette p)
    {
        var lid = new Clay().Barrel(7.8, 2.5, 4.5, Lilac, (0, 3.9, -2.2));
        foreach (double z in new[] { -4.1, -.25 }) lid.Barrel(8, 2.64, .5, Gold, (0, 3.88, z));
        lid.Disc(.98, .24, Gold, (0, 4.9, .18), (90, 0, 0), 30).Disc(.78, .3, "FFE9A0", (0, 4.9, .2), (90, 0, 0), 30);
        // Offsets of three, two and one balls, which make a bunch that narrows downwards.
        foreach (var (x, y) in new[] { (-.24, .16), (.24, .16), (0, .2), (-.13, -.1), (.13, -.1), (0, -.32) })
            lid.Ball(.21, p.Berry, (x, 4.84 + y, .37));
        foreach (int side in Sides) lid.Ball(.14, "4DB23F", (side * .14, 5.32, .37)).Ball(.2, Gold, (side * 2.6, 4.35, .16), 2);
        return lid;
    }

    /// <summary>
    /// Stands on its tip with its teeth towards positive x. The shaft ends at .85, inside the lower
    /// rim of the ring, so the two join without a gap.
    /// </summary>
    private static Clay Key() => new Clay()
        .Ring(.26, .1, "FFE27A", (0, 1.05, 0), (90, 0, 0), 16)
        .Box(.15, .85, .16, "FFE27A", default, .04)
        .Box(.34, .14, .16, "FFE27A", (.16, .05, 0), .03)
        .Box(.28, .14, .16, "FFE27A", (.14, .29, 0), .03);

    private static Clay Slats()
    {
        var slats = new Clay();
        // Runs over the whole room and not one bay. At 2.7 wide the slats fit between the belt's
        // two rails, whose inner edges are 2.8 apart.
        for (double x = -Length / 2; x < Length / 2; x += 1.4) slats.Box(.16, .04, 2.7, "9A88AE", (x, 0, 0), 0);
        return slats;
    }

    /// <summary>Its place is the foot of its wall.</summary>
    /// <param name="middle">Where it lies in the room.</param>
    private static Clay RoomBay(Palette p, double middle)
    {
        // Bays are drawn slightly wider than they are spaced, so that no slit opens between
        // neighbours.
        const double Overlap = .02, Width = Bay + Overlap;
        // Includes the left border but not the right one, so a thing right on a seam goes to one
        // bay and not to both or neither. Bay 5 holds -5.5 up to, but not including, 5.5.
        bool Holds(double x) => x >= middle - Bay / 2d && x < middle + Bay / 2d;

        var room = new Clay()
            .Box(Width, .2, 16, new Paint("F4D9AC").Even, (middle, -.2, .6), 0)
            .Box(Width, 17, .6, new Paint("FFE9C4").Even.Lit("FFD79A", .16), (middle, 0, Wall - .3), 0)
            .Box(Width, 2.6, .3, "F0889C", (middle, 0, Wall + .1), 0).Box(Width, .24, .5, p.Cream, (middle, 2.6, Wall + .15), 0)
            .Box(Width, CounterHeight, .6, "F0889C", (middle, -.2 - CounterHeight, Edge - .3), 0).Box(Width, .5, .5, p.Cream, (middle, -.5, Edge), 0)
            .Box(Width, BeltTop, 3.4, "7C6A90", (middle, 0, BeltMiddle), 0);
        if (Holds(0)) room.Box(8.8, BeltTop, 4.8, "5F35B3", (0, 0, -2.2), .1);
        // Counted from the room's end, not the bay's: 2.6 does not divide 11, so panels started
        // afresh in each bay would be unevenly spaced at the seams.
        for (double x = -Length / 2 + 1.8; x < Length / 2; x += 2.6)
            if (Holds(x)) room.Box(1.3, 14, .06, new Paint("FFD9A0").Even.Lit("FFC880", .14), (x, 2.8, Wall), 0);
        foreach (int side in Sides)
        {
            room.Box(Width, .2, .4, p.Cream, (middle, BeltTop - .06, BeltMiddle + side * 1.6), 0);
            Put(() => p.Make("produce/box"), side * 8.6, 0, 4.8, side * 12, 1.4);
            // 121 / 2 / 11 - 1 = 4.5, so five rounds on each side. The furthest counters have
            // their middles at 59 on either side, still within the last bays.
            for (int bay = 0; bay < Length / 2 / Bay - 1; bay++)
            {
                Put(() => Shelves(p, bay + side + 1), side * (8 + bay * Bay), 0, Wall + 1.1);
                Put(() => Window(p), side * (13.5 + bay * Bay), 4.2, Wall);
                Put(() => Counter(p, bay + side + 1), side * (15 + bay * Bay), 0, Edge);
            }
        }
        // Moves the finished bay from room coordinates to its own: its middle to x = 0 and the
        // wall's face to z = 0.
        return new Clay().Add(room.Add(Bunting(Holds), 0, 9.4, Wall + .4), -middle, 0, -Wall);

        // The middle of a thing decides which bay gets it, and the thing may reach over the seam.
        // It is passed as a function so that bays which don't hold it don't build it.
        void Put(Func<Clay> thing, double x, double y, double z, double yaw = 0, double scale = 1)
        {
            if (Holds(x)) room.Add(thing(), x, y, z, yaw, scale);
        }
    }

    /// <summary>A low rack with boxes that wait for their turn.</summary>
    private static Clay Shelves(Palette p, int first)
    {
        string[] boxes = ["modulesmalllootbox", "freelootbox", "modulexslootbox", "premiumlootbox", "modulebiglootbox"];
        var rack = new Clay().Box(5, .24, 1.8, "D9955A", (0, 1.5, 0), .06);
        foreach (int side in Sides)
        {
            rack.Box(.3, 1.5, 1.6, "B9773F", (side * 2.1, 0, 0), .05);
            // On one rack the two boxes are two places apart in the list and so differ: first = 2
            // gives 4 and 6 % 5 = 1. The caller's bay + side + 1 is never negative, which the
            // index needs.
            rack.Add(p.Make("lootbox/" + boxes[(first * 2 + side + 1) % boxes.Length]), side * 1.15, 1.74, 0, 90 + side * 10, .34);
        }
        return rack;
    }

    /// <summary>Two boards with larger boxes.</summary>
    private static Clay Counter(Palette p, int first)
    {
        string[] boxes = ["modulebiglootbox", "modulesmalllootbox", "modulexslootbox"];
        // A post at the left end only. Counters on one side of the room are a Bay apart, so the
        // next one's post closes this one on the right.
        var counter = new Clay().Box(.5, CounterHeight, .5, p.Cream, (-Bay / 2.0, -CounterHeight, 0), 0);
        for (int board = 0; board < 2; board++)
        {
            // Height of the board's upper face, on which the boxes stand: -6.4, then -13.
            double top = -6.4 - board * 6.6;
            counter.Box(Bay - 1.4, .4, 3, "D9955A", (0, top - .4, 1.4), .08);
            foreach (int side in Sides)
                counter.Add(p.Make("lootbox/" + boxes[(first + board * 2 + side + 1) % boxes.Length]), side * 2.3, top, 1.4, 90 + side * 10, .7);
        }
        return counter;
    }

    /// <summary>
    /// Frame, pane and bars are .2, .24 and .3 deep around the same plane, so each shows in front
    /// of the last.
    /// </summary>
    private static Clay Window(Palette p) => new Clay()
        .Box(4.2, 4.4, .2, p.Cream, default, .06).Box(3.6, 3.8, .24, new Paint("A5DCFF").Shining(.35), (0, .3, 0), 0)
        .Box(.18, 3.8, .3, p.Cream, (0, .3, 0), 0).Box(3.6, .18, .3, p.Cream, (0, 2.1, 0), 0).Box(4.8, .24, .8, p.Cream, (0, -.1, .2), .05);

    private static Clay Bunting(Func<double, bool> holds)
    {
        const int Flags = 96, FlagsInBow = 8;
        Paint[] colours = ["F0507F", "45C8F6", Gold, "8F7BFF"];
        var line = new Clay();
        for (int i = -Flags / 2; i < Flags / 2; i++)
        {
            if (!holds((i + .5) * 1.2)) continue;
            // Eight flags hang in one bow, least at its ends (.195) and most in its middle (.98).
            // Since i counts over the whole room, bows and colours carry on from bay to bay.
            double sag = Math.Abs(Math.Sin((i + .5) * Math.PI / FlagsInBow));
            // i starts at -48, and adding Flags keeps the index from being negative.
            line.Extrude([(-.5, 0), (0, -1.1), (.5, 0)], .06, 0, colours[(i + Flags) % colours.Length], ((i + .5) * 1.2, -sag, 0));
        }
        return line;
    }
}
