/*
 * Builds the models of an office, its furniture, its boss and a dog, and one scene that puts them
 * together. Register ties each name to a builder that returns a Clay made of simple solids,
 * coloured in part from the palette it is given. Scene asks for the pieces by those same names
 * through p.Make, except for the boss, whom it builds directly with cheering turned on. The pieces
 * are modelled around their own origin and get place, turn and size only in Scene. The shared
 * fields are paints and a pair of signs, and they are only read.
 */
namespace Velmora.Art;

/// <summary>The player's office: a room open towards the viewer, and each thing that can stand in it.</summary>
internal static class OfficeRoom
{
    public static void Register()
    {
        Catalogue.Add("office/room", Room);
        Catalogue.Add("office/desk", Desk);
        Catalogue.Add("office/chair", Chair);
        Catalogue.Add("office/shelf", Shelf);
        Catalogue.Add("office/sofa", Sofa);
        Catalogue.Add("office/rug", Rug);
        Catalogue.Add("office/plant", Plant);
        Catalogue.Add("office/picture", Picture);
        Catalogue.Add("office/sign", Sign);
        Catalogue.Add("office/garden", Garden);
        // Dog leaves the tail out, because it is a part of its own. The part's point (-.6, .75, 0)
        // is also where the pipe begins, so the two have to move together.
        Catalogue.Add("office/dog", Dog, new Part("tail", (-.6, .75, 0), _ => new Clay()
            .Pipe((-.6, .75, 0), (-.95, 1.25, 0), .08, "B5673A")));
        Figure.Add("people/boss", _ => Boss(false));
        Catalogue.Add("stage/office", Scene);
    }

    private static readonly Paint Wall = new Paint("FFE3B8").Shaded(.92), Panel = "F0889C", DarkWood = "B5673A";
    /// <summary>
    /// The signs of the two sides: multiplied into an offset or an angle they mirror a piece, so
    /// 1.5 becomes -1.5 and 1.5 for the desk's supports.
    /// </summary>
    private static readonly double[] Both = [-1, 1];

    private static Clay Room(Palette p)
    {
        // The base is .45 high, which is why the walls are set on at .45. One wall piece serves
        // twice: yaw 0 leaves it at x = -5.2, yaw -90 carries it round to z = -5.2.
        var room = new Clay().Box(11, .45, 11, p.Cream, default, .12);
        // Ten planks with centres from -4.5 to 4.5, one apart and .98 wide, so a gap of .02 stays
        // between neighbours.
        for (int i = 0; i < 10; i++) room.Slab(-4.5 + i, 0, .98, 10, .51, i % 2 > 0 ? "E9B27C" : "DFA46C", 0, .06);
        // Two walls with panelling, the corner at the back.
        foreach (double yaw in new[] { 0, -90 })
            room.Add(new Clay()
                .Box(.4, 5.6, 10.8, Wall, (-5.2, 0, 0), .08)
                .Box(.5, .3, 11, p.Cream, (-5.2, 5.5, 0), .08)
                .Box(.16, 1.3, 10, Panel, (-4.96, 0, 0), .03)
                .Box(.24, .16, 10, p.Cream, (-4.93, 1.26, 0), .03), 0, .45, 0, yaw);
        // Windows are added to the room and not to the wall piece, so only the wall at x = -5.2
        // has them. Frame, pane and bars reach out to -4.85, -4.82 and -4.78: each layer stands a
        // little before the last instead of sharing its surface.
        foreach (double z in new[] { -2.6, .9 })
            room.Box(.2, 2.5, 2.3, p.Cream, (-4.95, 2.35, z), .06).Box(.26, 2.1, 1.9, p.Glass.Lit("2A6A88"), (-4.95, 2.55, z), .05)
                .Box(.3, .1, 1.9, p.Cream, (-4.93, 3.5, z), .02).Box(.3, 2.1, .1, p.Cream, (-4.93, 2.55, z), .02);
        return room;
    }

    private static Clay Desk(Palette p)
    {
        // The top spans 1.15 to 1.37, so the supports are 1.15 high and the things on the desk
        // start at 1.37. A change to one height has to be carried to the others.
        var desk = new Clay().Box(4.2, .22, 1.7, "C97A4A", (0, 1.15, 0), .08);
        foreach (double side in Both) desk.Box(.9, 1.15, 1.5, DarkWood, (side * 1.5, 0, 0), .08);
        return desk
            .Box(1.2, .8, .12, p.Dark, (.2, 1.6, .1), .05).Box(.9, .06, .5, p.Cream, (.2, 1.37, -.35), .02)
            .Box(.3, .24, .16, p.Dark, (.2, 1.37, .1), .02)
            .Cylinder(.42, .3, .18, p.Cream, (-1.2, 1.37, .15), 14).Ball(.2, p.Berry, (-1.3, 1.62, .1))
            .Ball(.2, p.Berry, (-1.05, 1.62, .25))
            .Cylinder(.06, .14, .5, p.RoofC, (1.5, 1.37, 0), 8).Cone(.34, .34, p.RoofC.Lit("AA6600"), (1.5, 1.8, 0));
    }

    private static Clay Chair(Palette p) => new Clay().Box(1.3, 1.9, .3, "F0507F", (0, .7, 0), .13)
        .Box(1.2, .3, 1, "F0507F", (0, .7, .5), .1).Cylinder(.12, .4, .7, p.Dark, (0, 0, .4), 10);

    private static Clay Shelf(Palette p)
    {
        // The list needs four entries, as (k + row) % 4 picks from 0 to 3.
        Paint[] covers = [p.RoofB, p.RoofA, p.RoofC, p.Slicing];
        var shelf = new Clay().Box(1, 4.2, 2.6, DarkWood, default, .08).Cylinder(.2, .26, .4, p.RoofC, (.05, 4.2, .6), 10)
            .Ball(.34, p.Leaf, (.05, 4.85, .6));
        for (int row = 0; row < 3; row++)
        {
            double y = .3 + row * 1.05;
            shelf.Box(.9, .86, 2.3, "8A4A2A", (.1, y, 0), .03);
            // Adding the row shifts heights and colours by one book from row to row, so the rows
            // differ. For row 1 and k 2 the sum is 3: 3 % 3 = 0 gives the full height .62, 3 % 4 =
            // 3 the last cover, and z is -.8 + .84 = .04.
            for (int k = 0; k < 4; k++)
                shelf.Box(.5, .62 - .08 * ((k + row) % 3), .34, covers[(k + row) % 4], (.42, y, -.8 + k * .42), .04);
        }
        return shelf;
    }

    private static Clay Sofa(Palette p)
    {
        var sofa = new Clay().Box(3.2, .7, 1.4, "38C7B8", (0, .15, 0), .2).Box(3.2, 1.3, .5, "38C7B8", (0, .3, -.65), .2)
            .Box(3, .2, 1.2, p.Dark, default, .05);
        foreach (double side in Both) sofa.Box(.5, 1, 1.4, "27A99C", (side * 1.6, .15, 0), .18);
        return sofa.Box(.7, .5, .2, p.RoofC, (-.8, .85, -.2), .09, (-17, 0, 6))
            .Box(.7, .5, .2, "FF8FBC", (.7, .85, -.2), .09, (-17, 0, -6));
    }

    private static Clay Rug(Palette p) => new Clay().Cylinder(2.9, 2.9, .06, new Paint("F4577F").Even, default, 30)
        .Cylinder(2.4, 2.4, .03, new Paint("FFB3C6").Even, (0, .06, 0), 30);

    private static Clay Plant(Palette p) => new Clay().Cylinder(.36, .28, .6, p.Cream, default, 14)
        .Ball(.5, p.Leaf, (0, 1, 0)).Ball(.36, p.LightLeaf, (.2, 1.45, .1)).Ball(.34, p.LightLeaf, (-.26, 1.3, 0));

    /// <summary>
    /// The blue panel is deeper than the frame, .26 against .2, so it is not hidden inside it. The
    /// discs have to stay within the panel: the larger green one reaches down to .82 - .62 = .2,
    /// exactly its lower edge.
    /// </summary>
    private static Clay Picture(Palette p) => new Clay()
        .Box(2.9, 2, .2, p.RoofC, default, .08)
        .Box(2.5, 1.6, .26, new Paint("7CC6F8").Even, (0, .2, 0), .05)
        .Disc(.5, .12, new Paint("5FB838").Even, (-.6, .75, .12), (90, 0, 0), 20)
        .Disc(.62, .12, new Paint("8ED053").Even, (.4, .82, .1), (90, 0, 0), 20)
        .Disc(.24, .12, new Paint("FFE27A").Even, (.75, 1.45, .12), (90, 0, 0), 20);

    private static Clay Sign(Palette p)
    {
        var sign = new Clay().Ring(.95, .13, new Paint("FF5C94").Lit("FF2A70"), (0, 1.08, 0), (90, 0, 0));
        foreach (var (x, y) in new[] { (-.3, .1), (.3, .1), (0, -.35), (0, .12), (-.24, -.25), (.24, -.25) })
            sign.Ball(.25, new Paint("FF3A78").Lit("C01050"), (x, 1.08 + y, .06));
        return sign.Ball(.17, new Paint("5FD04A").Lit("208010"), (-.2, 1.63, .08), 0)
            .Ball(.17, new Paint("5FD04A").Lit("208010"), (.2, 1.63, .08), 0);
    }

    private static Clay Garden(Palette p)
    {
        var garden = new Clay().Box(5.4, .5, 1.9, p.Cream, default, .1).Box(5, .5, 1.5, p.Soil, (0, .06, 0), .06);
        // Places -2, 0 and 2 get flowers, -1 and 1 a bush. The test compares with 0 because -1 % 2
        // is -1 in C#. The place also sets the turn, from -80 to 80 degrees, so equal models show
        // different sides.
        for (int i = -2; i <= 2; i++)
            garden.Add(p.Make(i % 2 == 0 ? "place/flowers" : "field/Base_Tree.ripe"), i, .5, 0, i * 40, i % 2 == 0 ? .7 : .8);
        return garden;
    }

    private static Figure Boss(bool cheers) => new("5B3A66")
    {
        Hair = "6A4030", Sleeves = "5B3A66", Cheers = cheers, Dress = (body, _) => body.Box(.08, .4, .2, "F0507F", (.29, .66, 0), .02),
    };

    private static Clay Dog(Palette p)
    {
        Paint coat = "F2C184", ear = "B5673A", eye = "4A2A3C";
        var dog = new Clay()
            .Capsule(.36, .6, coat, (0, .62, 0), (0, 0, 77), 12)
            .Ball(.4, coat, (.62, 1.05, 0), 2).Ball(.2, "FFF3DC", (.92, .94, 0), 2).Ball(.09, eye, (1.08, 1, 0))
            .Ring(.3, .07, "F0507F", (.4, .84, 0), (0, 0, -60), 16);
        // Each pass makes an eye, an ear and two legs of one side. The ear's turn is multiplied by
        // the side like its offset, or both ears would lean the same way.
        foreach (double side in Both)
            dog.Ball(.055, eye, (.93, 1.16, side * .16)).Capsule(.12, .26, ear, (.5, 1.2, side * .36), (side * 29, 0, 11), 8)
                .Cylinder(.1, .11, .4, "E8B070", (-.35, 0, side * .2), 8).Cylinder(.1, .11, .4, "E8B070", (.36, 0, side * .2), 8);
        return dog;
    }

    /// <summary>
    /// Picture and sign hang just before the wall at z = -5.2 and need no turn. The boss at z =
    /// -3.2 fits between the desk at -1.8 and the chair at -3.95. The garden stands outside at
    /// height 0: the floor ends at z = 5.5 and its box begins at 6.9 - .95 = 5.95.
    /// </summary>
    private static Clay Scene(Palette p) => new Clay()
        .Add(p.Make("office/room"))
        .Add(p.Make("office/picture"), -2.6, 2.65, -4.95)
        .Add(p.Make("office/sign"), 2.5, 2.9, -4.85)
        .Add(p.Make("office/rug"), .5, .51, .9)
        .Add(p.Make("office/desk"), -.6, .5, -1.8, 0, 1.05)
        .Add(Boss(true).Whole(p), -.6, .65, -3.2, -84, 1.6)
        .Add(p.Make("office/chair"), -.6, .45, -3.95, 0, 1.1)
        .Add(p.Make("office/shelf"), -4.3, .5, 3.5)
        .Add(p.Make("office/sofa"), 3.1, .5, -3.9)
        .Add(p.Make("office/plant"), -4.2, .5, -.9, 0, 1.2)
        .Add(p.Make("office/dog"), 2.2, .57, 2.2, -43, 1.45)
        .Add(p.Make("office/garden"), -2.2, 0, 6.9);
}
