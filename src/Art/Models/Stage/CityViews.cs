/*
 * Builds one model per event theme, a small city laid out by pixel, and a picture taken of it.
 * Cities ties a theme to its ground and to a text table of things. Register enters the models, for
 * which Furnish reads the table and sets each thing on the ground; RegisterPictures enters sprites
 * that refer to those models by name. Under links the two: it turns a pixel and a height into a
 * place, so the tables, the grounds and the pictures all rely on the same size, step and viewing
 * angle.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The postcard of each event's city, arranged from its own things as they stand in the picture.</summary>
internal static class CityViews
{
    /// <summary>The picture in pixels, and how many of them a step is long.</summary>
    private const int Width = 992, Height = 640;
    private const double Step = 36.7;

    /// <summary>
    /// A new entry here is enough for both the model and its picture. The sky has no ground, so its
    /// city starts from empty clay.
    /// </summary>
    private static readonly (string Theme, Func<Palette, Clay> Ground, string Things)[] Cities =
        [("space", Stars, Space), ("sky", static _ => new Clay(), Sky), ("asia", River, Asia), ("water", Lagoon, Water)];

    // Each line: model, pixels from the left and from the top to its foot, then heading in degrees, scale and height where they are not 0, 1 and 0.

    private const string Space = """
        space/planet           500 250   0  .9  -9
        space/rock              40  80   0  .8  -4
        space/rock             520 300   0  1   -4
        space/rock              40 520   0  1.1 -4
        space/rock             960 500   0  .9  -4
        space/island           197 355   0  1   -4
        space/island           808 345   0  .95 -3.8
        space/island           496 745   0  1.55 -6.2
        space/greenhouse       130 245   0  .98
        space/greenhouse       275 200   0  .72
        space/crater           262 300
        space/rocket           808 245  17  .98
        space/saucer           365 235   0  .95  6
        space/crystal.pink      50 210   0  1.3
        space/crystal          915 215   0  1.1
        space/crystal.gold     772 315   0  1.5
        space/crystal.gold     350 545   0  1.5
        production/oven        428 485   0  .9
        production/slicer      540 575   0  .9
        production/tank        590 480   0  .92
        production/tank        695 555   0  .86
        transport/truck.full   340 455 -54  .8
        people/worker.teal     200 325 -60  1.12
        people/worker.orange   735 295 -30  1.12
        people/worker.teal     505 470 -50  1.12
        """;

    /// <summary>
    /// What stands on the terraces has height 3.3. The front terrace is larger and is sunk to
    /// match: 1.6 * 3.3 - 2 = 3.28. Space does the same with its islands, lowered by 4 times their
    /// scale (1.55 * 4 = 6.2) so that their tops stay at 0. Change scale and height together.
    /// </summary>
    private const string Sky = """
        sky/cloud               60 110   0  1.8 -8
        sky/cloud              510 120   0  1.6 -8
        sky/cloud              500 360   0  1.4 -8
        sky/cloud              950 590   0  1.9 -8
        sky/cloud               50 580   0  1.8 -8
        sky/terrace            170 370   0  1    0
        sky/terrace            822 385   0  1    0
        sky/terrace            496 745   0  1.6 -2
        sky/rainbow            320 410   8  .8   3.2
        sky/rainbow            685 410  82  .8   3.2
        sky/castle             825 295   0  .82  3.3
        place/tree              75 265   0  1    3.3
        place/tree.light       255 265   0  1    3.3
        field/Base_Tree.ripe   130 300   0  1.2  3.3
        field/Base_Tree.ripe   165 260   0  1.2  3.3
        field/Base_Tree.ripe   195 305   0  1.2  3.3
        sky/airship            360 190  45  1    6
        sky/plane              590 190  12  1    7
        production/oven        435 530   0  .86  3.3
        production/oven        320 600   0  .86  3.3
        production/slicer      545 610   0  .86  3.3
        production/tank        590 535   0  .8   3.3
        production/tank        690 600   0  .74  3.3
        people/worker          160 345 -40  1.12 3.3
        people/worker.teal     760 345 -30  1.12 3.3
        people/worker.orange   505 510 -60  1.12 3.3
        """;

    /// <summary>
    /// The tea house stands at 2.9 on a terrace of full size. The other terrace has scale .95 and
    /// height -1, so its top is at 2.9 * .95 - 1 = 1.755, and the pagoda on it is at 1.8.
    /// </summary>
    private const string Asia = """
        asia/terrace           150 235
        asia/tea_house         150 150   0  .78  2.9
        asia/terrace           815 360   0  .95 -1
        asia/pagoda            815 285   0  .68  1.8
        field/Base_Tree.ripe    60 270   0  .9   2
        field/Base_Tree.ripe   110 285   0  .9   2
        field/Base_Tree.ripe   165 288   0  .9   2
        field/Base_Tree.ripe   220 280   0  .9   2
        field/Base_Tree.ripe   265 255   0  .9   2
        place/tree             410 190   0  1.2
        place/tree.light       500 170   0  1.3
        place/tree             590 205   0  1.2
        place/tree.light       640 130   0  1.2
        place/tree             400 100   0  1.2
        place/tree.light       965 130   0  1.3
        place/tree              40 590   0  1.3
        place/tree.light       130 630   0  1.2
        asia/bridge            345 400 -20  1    .1
        asia/boat              515 312  50  .95  .1
        asia/boat.empty        110 468  50  .95  .1
        asia/bamboo            440 420   0  1.1
        asia/lantern           270 530   0  1.1
        production/oven        400 570   0  .85
        production/slicer      500 630   0  .85
        production/tank        560 535   0  .82
        production/tank        665 600   0  .76
        people/worker          470 510 -50  1.12
        people/worker.orange   320 590 -30  1.12
        """;

    /// <summary>
    /// Heights follow the plates that Lagoon lays: .5 on sand and .8 on the wooden deck. Things
    /// with small negative heights sit a little deeper in the water.
    /// </summary>
    private const string Water = """
        water/lighthouse       830 260   0  .78  .5
        water/hut              185 175   0  .98  .5
        water/hut.coral        320 150   0  .8   .5
        water/palm              70 200   0  1.3  .5
        water/palm             410 170  70  1.4  .5
        water/palm             600 190 140  1.3  .5
        water/palm             700 150 200  1.5  .5
        water/palm             945 210  30  1.4  .5
        water/umbrella         480 190   0  1    .5
        water/umbrella.blue    530 140   0  1    .5
        water/pier             280 320 -15  1   -.3
        water/pier             335 440 -15  1   -.3
        water/whale            510 360  40  1
        water/ship             860 590 -14  .8  -.2
        water/submarine        120 560  23  1   -.15
        water/coral            100 440   0  1   -.15
        water/coral.gold       660 370   0  1   -.15
        water/rock             730 340
        production/oven        390 560   0  .85  .8
        production/slicer      490 620   0  .85  .8
        production/tank        545 540   0  .84  .8
        production/tank        640 600   0  .78  .8
        people/worker          240 230 -40  1.12 .5
        people/worker.teal     650 225 -60  1.12 .5
        people/worker.orange   465 520 -50  1.12 .8
        """;

    public static void Register()
    {
        // The ground is made afresh inside the function, because Furnish adds the things to the
        // very clay it is given.
        foreach (var (theme, ground, things) in Cities) Catalogue.AddOnly(theme, "stage/city." + theme, p => Furnish(ground(p), p, things));
    }

    public static void RegisterPictures()
    {
        foreach (var (theme, _, _) in Cities)
        {
            // The name must match the one Register uses. Span is the picture's width in steps, 992
            // / 36.7 = 27.03, turned into units; it has to come from the same Step as Under, or
            // things would miss their pixels.
            var picture = new ModelPicture("stage/city." + theme)
            {
                Width = Width, Height = Height, Span = (float)(Width / Step) * Units.Step, Radius = 46,
            };
            Sprites.Add(new Sprite("event/view." + theme, new(Width, Height), picture));
        }
    }

    /// <summary>
    /// Adds to town and returns it. A line needs at least a model name: a blank one would fail at
    /// cells[0].
    /// </summary>
    private static Clay Furnish(Clay town, Palette p, string things)
    {
        foreach (string line in things.Split('\n'))
        {
            string[] cells = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // Columns missing at the end of a line take the default, so "space/crater 262 300" has
            // heading 0, scale 1 and height 0. To give a height, heading and scale must be written
            // too. The invariant culture reads the point as a decimal sign whatever the user's
            // language.
            double Cell(int i, double otherwise = 0) => i < cells.Length ? double.Parse(cells[i], CultureInfo.InvariantCulture) : otherwise;
            // The height goes into the place as well as into y, so a raised thing still appears at
            // the pixel in its line.
            var (x, z) = Under(Cell(1), Cell(2), Cell(5));
            town.Add(p.Make(cells[0]), x, Cell(5), z, Cell(3), Cell(4, 1));
        }
        return town;
    }

    private static Clay Stars(Palette p)
    {
        const double Depth = -14;
        var stars = new Clay();
        for (int i = 0; i < 70; i++)
        {
            // Multiplying by large numbers and taking the remainder scatters the stars, yet gives
            // the same sky each time. For i = 1 the pixel is (975, 409) and the scale .75. The
            // largest product, 69 * 69 * 7919, is about 37.7 million and fits an int.
            var (x, z) = Under(i * i * 7919 % Width, i * 104729 % Height, Depth);
            stars.Add(p.Make("space/star"), x, Depth, z, 0, .5 + i % 3 * .25);
        }
        return stars;
    }

    private static Clay River(Palette p)
    {
        (int Left, int Top)[] bends = [(-110, 480), (75, 465), (230, 425), (385, 375), (515, 305), (640, 345), (735, 480), (830, 575), (1100, 620)];
        // Bends are given in pixels, and the first and last are outside the picture, at -110 and
        // 1100, so the ends of the river are not seen.
        var course = new Curve([.. bends.Select(static bend => Under(bend.Left, bend.Top))]);
        // Bank, water and current follow one course, each narrower and .02 higher than the last,
        // so the wider one shows as a border.
        return Ground(p.Grass).Ribbon(course, 5.2, .05, new Paint("F0DDB0").Even).Ribbon(course, 4.5, .07, new Paint("5CCBE8").Even)
            .Ribbon(course, 2.2, .09, new Paint("7FDDF2").Even).Plate(Round(470, 660, 7), .1, .2, p.Floor, .04);
    }

    /// <summary>
    /// The first three discs share a centre far above the picture, so only their lower edges curve
    /// into it as two bands of shallow water and a beach, which reaches down to roughly pixel 250.
    /// The second patch of sand is .01 higher because it overlaps the first.
    /// </summary>
    private static Clay Lagoon(Palette p) => Ground("25B7D0")
        .Plate(Round(496, -260, 23.5), .02, .1, new Paint("45D2DC").Even, .01).Plate(Round(496, -260, 22), .04, .1, new Paint("7FEAE2").Even, .01)
        .Plate(Round(496, -260, 21), .5, .6, new Paint("FFE3AE").Even, .2).Plate(Round(860, 200, 4.5), .51, .6, new Paint("FFE3AE").Even, .2)
        .Plate(Round(490, 660, 8.6), .02, .1, new Paint("45D2DC").Even, .01).Plate(Round(490, 660, 7.2), .8, .5, p.Wood, .06);

    /// <summary>
    /// The corners of the picture, moved out by 20 pixels and put on the ground, so the plate fills
    /// the view without showing an edge.
    /// </summary>
    private static Clay Ground(Paint paint) =>
        new Clay().Plate([Under(-20, -20), Under(Width + 20, -20), Under(Width + 20, Height + 20), Under(-20, Height + 20)], 0, .2, paint.Even, .01);

    /// <summary>
    /// The centre is in pixels at height 0, but the radius is in steps on the ground, so the circle
    /// looks flattened in the picture.
    /// </summary>
    private static (double X, double Z)[] Round(double left, double top, double radius) =>
        Curve.Round(Under(left, top).X, Under(left, top).Z, radius, 64);

    /// <summary>The place at a height that a pixel of the picture shows.</summary>
    private static (double X, double Z) Under(double left, double top, double height = 0)
    {
        // The view looks down at 42 degrees, which shortens depth on the ground by the sine and
        // upright heights by the cosine. The picture must be taken at this angle for the pixels to
        // hold.
        var (sin, cos) = Math.SinCos(double.DegreesToRadians(42));
        // Height lifts a thing up the picture, so its place is moved towards the viewer to make up
        // for it. Pixel (496, 745) at height -2 gives (425 / 36.7 - 2 * .743) / .669 = 15.1 down
        // and 0 right, so x and z are both about 10.7.
        double right = (left - Width / 2.0) / Step, down = ((top - Height / 2.0) / Step + height * cos) / sin;
        // The ground is seen turned by 45 degrees: going down the picture raises x and z alike,
        // and going right raises x and lowers z.
        return ((down + right) / Math.Sqrt(2), (down - right) / Math.Sqrt(2));
    }
}
