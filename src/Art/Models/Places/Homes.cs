/*
 * Models the town's houses, from cottages to a school, and enters them in the Catalogue, three of
 * them in four colourings each. The builders share Door and Gable and set doors and windows a hair
 * outside a wall's face, so those numbers depend on the size of the walls. Front walls face z and
 * right-hand walls face x, where windows are turned by 90. The other two sides are left plain.
 */
namespace Velmora.Art;

/// <summary>Where the people of the town live and shop. Every house has its best sides in front and to the right.</summary>
internal static class Homes
{
    public static void Register()
    {
        // Roofs are functions because their colour comes from the Palette, which is only known
        // when a house is built; wall colours are fixed. The names are endings, so ".blue" gives
        // "home/cottage.blue" and the empty one the plain key. Each pass has its own variables, so
        // the builders keep their own colours.
        foreach (var (name, roof, wall) in new (string, Func<Palette, Paint>, Paint)[]
                 { ("", p => p.RoofA, "FFF0D2"), (".blue", p => p.RoofB, "FFF6E6"), (".gold", p => p.RoofC, "FFE3C2"),
                     (".teal", p => p.Slicing, "FFF0D2") })
        {
            Catalogue.Add("home/cottage" + name, p => Cottage(p, wall, roof(p)));
            Catalogue.Add("home/terrace" + name, p => Terrace(p, wall, roof(p)));
            Catalogue.Add("home/shop" + name, p => Shop(p, wall, roof(p)));
        }
        Catalogue.Add("home/farmhouse", Farmhouse);
        Catalogue.Add("home/press_house", PressHouse);
        Catalogue.Add("home/school", School);
    }

    /// <summary>
    /// The leaf is .28 thick and the frame .2, so it stands out by .04. The door is made around its
    /// own origin, at the middle of its foot, for Add to put in place.
    /// </summary>
    private static Clay Door(Palette p, Paint colour) => new Clay().Box(.95, 1.5, .2, p.Cream, default, .06)
        .Box(.72, 1.34, .28, colour, default, .08);

    /// <summary>A roof with two slopes over a length, its ridge running sideways.</summary>
    private static Clay Gable(this Clay house, double length, double height, double width, Paint paint, Point at, double yaw = 0) =>
        house.Extrude([(length / 2, -.2), (length / 2, 0), (0, height), (-length / 2, 0), (-length / 2, -.2)], width, .06, paint, at, (0, yaw, 0));

    /// <summary>
    /// In Gable the first measure spans both slopes and the third runs along the ridge. Turned by
    /// 90, as here, the ridge follows x and 4 covers the depth of 3.1. The chimney starts at 2.6,
    /// well under the slope, which is about 3 high there, so no gap shows at its foot.
    /// </summary>
    private static Clay Cottage(Palette p, Paint wall, Paint roof) => new Clay()
        .Box(4.1, .2, 3.7, p.Cream, default, .08).Box(3.5, 1.9, 3.1, wall.Shaded(.88), (0, .2, 0), .12)
        .Gable(4, 1.45, 3.7, roof, (0, 2.15, 0), 90)
        .Box(.5, 1.5, .5, p.Cream, (-.9, 2.6, -.8), .06).Box(.62, .16, .62, roof, (-.9, 4.05, -.8), .04)
        .Add(Door(p, roof), -.75, .2, 1.56).Window(.8, .8, p, (.75, .85, 1.56))
        .Window(.75, .8, p, (1.76, .85, -.6), 90).Window(.75, .8, p, (1.76, .85, .6), 90)
        .Box(.95, .2, .4, p.Wood, (.75, .62, 1.75), .04).Ball(.16, "FF6FA5", (.5, .88, 1.78), 0).Ball(.16, "FFD23F", (.8, .88, 1.78), 0)
        .Ball(.16, "FF6FA5", (1.08, .88, 1.78), 0);

    /// <summary>A narrow house of two floors, made to stand in a row.</summary>
    private static Clay Terrace(Palette p, Paint wall, Paint roof)
    {
        // This roof is not turned, so its ridge runs from front to back and its slopes fall
        // towards the neighbours. The cream band at 2 marks the floor between the two rows of
        // windows.
        var house = new Clay()
            .Box(3.4, .2, 3.5, p.Cream, default, .08).Box(3, 3.6, 3, wall.Shaded(.88), (0, .2, 0), .12)
            .Box(3.15, .18, 3.15, p.Cream, (0, 2, 0), .06).Gable(3.4, 1.3, 3.5, roof, (0, 3.85, 0))
            .Add(Door(p, roof), -.6, .2, 1.5).Window(.75, .8, p, (.65, .85, 1.5))
            .Box(.5, 1.1, .5, wall, (-.7, 4.3, -.6), .06).Box(.62, .16, .62, roof, (-.7, 5.35, -.6), .04);
        // One number does for two walls: it is x for the upper front window and z for the pair on
        // the right. Downstairs the front has its own window, since the door takes the left place.
        foreach (double at in new[] { -.65, .65 })
            house.Window(.7, .8, p, (at, 2.5, 1.5)).Window(.7, .8, p, (1.5, .85, at), 90).Window(.7, .8, p, (1.5, 2.5, at), 90);
        return house;
    }

    /// <summary>A flat roof with a garden on it, shop windows and a striped awning below.</summary>
    private static Clay Shop(Palette p, Paint wall, Paint colour)
    {
        var shop = new Clay()
            .Box(4.7, .25, 4.5, p.Cream, default, .08).Box(4, 2.9, 3.8, wall.Shaded(.88), (0, .25, 0), .14)
            .Box(4.25, .4, 4.05, colour, (0, 3.05, 0), .1).Box(3.7, .12, 3.5, p.LightLeaf, (0, 3.4, 0), .04)
            .Ball(.42, p.Leaf, (-1.1, 3.7, -.9)).Ball(.36, p.LightLeaf, (-.5, 3.66, -1.1)).Box(.9, .5, .7, p.Metal, (.9, 3.45, -.8), .08)
            .Cylinder(.08, .08, 1, p.Dark, (.9, 3.4, .9), 7)
            .Add(Door(p, colour), -1.2, .25, 1.92).Window(1.7, 1.1, p, (.65, .8, 1.92)).Window(1.2, 1.1, p, (2, .8, .8), 90)
            .Window(1.2, 1.1, p, (2, .8, -.8), 90);
        // Seven strips of .56 make 3.92, nearly the 4 of the wall. They start at -1.68, three
        // strips left of the middle, and the odd count gives both ends the same colour.
        for (int i = 0; i < 7; i++)
            shop.Box(.56, .12, 1.1, i % 2 > 0 ? p.Cream : colour, (-1.68 + i * .56, 2.3, 2.3), .03, (20, 0, 0));
        return shop;
    }

    /// <summary>
    /// The porch carries a gable at right angles to the main one, and it starts at z = 1.15, inside
    /// the main roof, so that the two grow together. The door belongs to the porch and is placed at
    /// its front, 2.78, not at the house's 1.86.
    /// </summary>
    private static Clay Farmhouse(Palette p) => new Clay()
        .Box(6.4, .25, 4.6, p.Cream, default, .1).Box(5.4, 2.3, 3.7, new Paint("FFF6E6").Shaded(.88), (0, .25, 0), .14)
        .Gable(4.5, 1.8, 6, p.RoofA, (0, 2.6, 0), 90)
        .Box(1.9, 1.9, 1.5, new Paint("FFF6E6").Shaded(.9), (.9, .25, 2), .12).Gable(2.3, 1, 1.9, p.RoofA, (.9, 2.2, 2.1))
        .Box(.6, 1.6, .6, "C98A5C", (-1.6, 3.3, -.7), .06).Box(.74, .18, .74, p.Cream, (-1.6, 4.9, -.7), .04)
        .Add(Door(p, p.RoofB), .9, .25, 2.78).Window(.9, .9, p, (-1.2, 1, 1.86))
        .Window(.9, .9, p, (2.72, 1, -.8), 90).Window(.9, .9, p, (2.72, 1, .8), 90).Box(2, .1, 1, p.Wood, (-1.3, .25, 2.3), .03);

    /// <summary>Where an orchard's fruit becomes juice: an apple on its ridge, an awning over its door, a huge barrel in front.</summary>
    private static Clay PressHouse(Palette p)
    {
        Paint wall = "FFE3C2";
        // The house is moved to x = -1.1 to leave room on the right for the barrel, which lies
        // along x. The apple's underside, 4.7 - .72 = 3.98, sinks into the ridge at 4.15. The
        // barrel's pale inner disc is .1 longer than the wood and shows at its ends.
        var house = new Clay()
            .Box(7.4, .25, 4.8, p.Cream, default, .1).Box(4.4, 2.3, 3.8, wall.Shaded(.88), (-1.1, .25, 0), .14)
            .Gable(4.5, 1.5, 4.9, p.Slicing, (-1.1, 2.65, 0), 90)
            .Ball(.8, "FF5A4D", (-1.1, 4.7, 0), 2, (1, .9, 1)).Cylinder(.07, .09, .45, p.Trunk, (-1.1, 5.3, 0), 6)
            .Ball(.26, p.Leaf, (-.85, 5.6, -.2), 1, (1.4, .5, 1))
            .Add(Door(p, p.Slicing), -2.3, .25, 1.92).Window(1.6, .9, p, (-.4, .85, 1.92))
            .Disc(1.25, 2.2, p.Wood, (2.3, 1.6, 0), (0, 0, 90), 16).Disc(1.05, 2.3, "E8B070", (2.3, 1.6, 0), (0, 0, 90), 16)
            .Box(.4, .3, .24, p.RoofC, (3.55, .95, 0), .06);
        // Hoops and cradles share one x, so each cradle stands under a hoop. The hoops are .05
        // larger in radius than the barrel, or they would be hidden in it.
        foreach (int end in CityKit.Sides)
            house.Disc(1.3, .2, p.Dark, (2.3 + end * .7, 1.6, 0), (0, 0, 90), 16).Box(.3, .6, 2, p.Trunk, (2.3 + end * .7, .25, 0), .05);
        // The strips are centred on the house, not on the base: -2.78 + 3 * .56 = -1.1.
        for (int i = 0; i < 7; i++) house.Box(.56, .12, 1.1, i % 2 > 0 ? p.Cream : p.RoofC, (-2.78 + i * .56, 1.95, 2.4), .03, (20, 0, 0));
        return house;
    }

    private static Clay School(Palette p)
    {
        // The clock is layered on the tower's front at z = 1.5 + 1.1 = 2.6: the rim reaches 2.7,
        // the white face 2.73, and the hands start there. The spire is a cone of four sides,
        // turned by 45 to bring its flat sides in line with the tower's walls.
        var school = new Clay()
            .Box(9, .3, 5.4, p.Cream, default, .1).Box(8, 2.8, 4.2, new Paint("FFE0B0").Shaded(.88), (0, .3, 0), .16)
            .Box(8.4, .4, 4.6, p.RoofB, (0, 3, 0), .12).Box(2.2, 4.4, 2.2, new Paint("FFF3DC").Shaded(.9), (0, .3, 1.5), .14)
            .Cone(1.95, 1.6, p.RoofB.Shaded(.9), (0, 4.6, 1.5), 4, (0, 45, 0)).Ball(.2, p.RoofC, (0, 6.2, 1.5))
            .Disc(.55, .2, p.RoofC, (0, 3.9, 2.6), (90, 0, 0), 18).Disc(.42, .26, "FFFFFF", (0, 3.9, 2.6), (90, 0, 0), 16)
            .Box(.05, .3, .06, p.Dark, (0, 3.9, 2.76), .01).Box(.22, .05, .06, p.Dark, (.1, 3.88, 2.76), .01)
            .Box(1.1, 1.6, .2, p.Cream, (0, .3, 2.6), .06).Box(.86, 1.42, .28, p.RoofA, (0, .3, 2.6), .06);
        // The gap between -1.9 and 1.9 is kept free for the tower and its door.
        foreach (double x in new[] { -3.2, -1.9, 1.9, 3.2 }) school.Window(.9, 1.2, p, (x, 1.1, 2.1));
        foreach (double z in new[] { -1.2, 0, 1.2 }) school.Window(.8, 1.2, p, (4, 1.1, z), 90);
        return school;
    }
}
