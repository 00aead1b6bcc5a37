namespace Velmora.Art;

/// <summary>Farmer Finn, who explains everything: one large person with a face, for talking.</summary>
internal static class Tutor
{
    private static readonly Paint Skin = new Paint("FFCFA3").Shaded(.86, 1.08), Shirt = new Paint("FFFFFF").Shaded(.88);
    private static readonly Paint Blue = new Paint("45A8F2").Shaded(.88);
    private static readonly int[] Sides = [-1, 1];

    public static void Register() => Catalogue.Add("people/tutor", Body, new Part("head", (0, 4.1, 0), Head),
        new Part("arm", (.1, 3.3, -1), PointingArm));

    private static Clay Body(Palette p)
    {
        var body = new Clay()
            .Capsule(.95, 1, Shirt, (0, 2.6, 0), sides: 18)
            .Capsule(.99, .55, Blue, (0, 2.2, 0), sides: 18)
            .Box(.3, .95, 1.05, Blue, (.86, 2.55, 0), .14).Box(.12, .42, .5, "7FCBFF", (1.03, 2.75, 0), .06)
            .Capsule(.27, .7, Shirt, (.1, 3, 1.2), (-32, 0, 0), 12).Capsule(.22, .4, Skin, (.35, 2.37, 1.12), (43, 0, 0), 12)
            .Ball(.28, Skin, (.5, 2.2, .9), 3);
        foreach (int side in Sides)
            body.Ball(.11, "FFC23A", (.98, 3.43, side * .42), 2).Pipe((.9, 3.4, side * .42), (.1, 3.75, side * .6), .12, Blue)
                .Capsule(.34, .5, Blue, (0, .9, side * .42), sides: 14).Capsule(.36, .3, "B5673A", (.16, .36, side * .44), (0, 0, 90), 14);
        return body;
    }

    private static Clay PointingArm(Palette p) => new Clay()
        .Capsule(.27, .85, Shirt, (.25, 3.6, -1.25), (-43, 0, 0), 12)
        .Capsule(.2, .25, Skin, (.3, 4.15, -1.78), (-34, 0, 0), 12)
        .Ball(.31, Skin, (.32, 4.37, -1.95), 3)
        .Capsule(.1, .42, Skin, (.34, 4.73, -2.1), (-17, 0, 0), 10);

    private static Clay Head(Palette p)
    {
        Paint hair = new Paint("7A4630").Shaded(.84), brow = "7A4630";
        var head = new Clay()
            .Dome(1.12, Skin, default, 0, 180, 34, (.96, .96, 1))
            .Dome(1.2, hair, (-.16, .06, 0), 0, 100, 30, (.98, .95, 1))
            .Ball(.13, "F7B183", (1.1, -.14, 0), 3)
            .Ring(.26, .06, "A83A4A", (1, -.3, 0), (0, 0, -104), 24, 150);
        foreach (int side in Sides)
            head.Ball(.2, Skin, (0, -.1, side * 1.1), 3)
                .Ball(.15, new Paint("3A2236").Even, (.98, .06, side * .4), 3, (.5, 1.3, 1))
                .Ball(.05, new Paint("FFFFFF").Lit("FFFFFF", .6), (1.07, .15, side * .4 - .05), 2)
                .Ball(.17, new Paint("FF9C8A").Even, (.84, -.26, side * .68), 3, (.4, .7, 1))
                .Ring(.17, .045, brow, (.98, .26, side * .4), (0, 0, 90), 18, 180);
        return new Clay().Add(head.Add(Hat(p), (-.1, .68, 0), (0, 0, 11)), (.05, 4.8, 0), (3, 0, 0));
    }

    private static Clay Hat(Palette p) => new Clay()
        .Cylinder(.98, 1.22, .85, p.RoofC, default, 30)
        .Cylinder(1.95, 2, .17, p.RoofC, (0, -.08, 0), 36)
        .Cylinder(1.25, 1.27, .28, p.RoofA, (0, .05, 0), 30)
        .Cylinder(.7, .98, .16, p.RoofC, (0, .84, 0), 30)
        .Ball(.17, p.Berry, (.86, .3, -.95), 2).Ball(.17, p.Berry, (.66, .24, -1.16), 2).Ball(.16, p.Berry, (1, .06, -.98), 2)
        .Cone(.14, .3, "4DB23F", (.76, .42, -1), 6);
}
