using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Farmer Finn, who explains everything: one large person with a face, for talking.</summary>
internal static class Tutor
{
    private static readonly Paint Skin = new Paint("FFCFA3").Shaded(.86, 1.08), Shirt = new Paint("FFFFFF").Shaded(.88);
    private static readonly Paint Blue = new Paint("45A8F2").Shaded(.88);
    private static readonly Paint Lips = "A83A4A";
    private static readonly int[] Sides = [-1, 1];

    private enum Mood { Explains, Waves, Cheers, Worries }

    public static void Register()
    {
        foreach (var mood in Enum.GetValues<Mood>())
            Catalogue.AddOnly("factory", ModelOf(mood), p => Body(mood).Add(Head(p, mood)));
    }

    /// <summary>One for each mood, all to the same measure.</summary>
    public static void RegisterPictures()
    {
        foreach (var mood in Enum.GetValues<Mood>())
            Sprites.Add(new Sprite($"tutor/{mood}".ToLowerInvariant(), new(600, 760),
                new ModelPicture(ModelOf(mood)) { Heading = 32, Pitch = 6, Light = "stage/bright", Width = 600, Height = 760 }));
    }

    private static string ModelOf(Mood mood) => mood == Mood.Explains ? "people/tutor" : $"people/tutor.{mood}".ToLowerInvariant();

    private static Clay Body(Mood mood)
    {
        var body = new Clay()
            .Capsule(.95, 1, Shirt, (0, 2.6, 0), sides: 18)
            .Capsule(.99, .55, Blue, (0, 2.2, 0), sides: 18)
            .Box(.3, .95, 1.05, Blue, (.86, 2.55, 0), .14).Box(.12, .42, .5, "7FCBFF", (1.03, 2.75, 0), .06)
            .Add(mood == Mood.Cheers ? RaisedArm(1, mood) : ArmOnHip(1))
            .Add(mood == Mood.Worries ? ArmOnHip(-1) : RaisedArm(-1, mood));
        foreach (int side in Sides)
            body.Ball(.11, "FFC23A", (.98, 3.43, side * .42), 2).Pipe((.9, 3.4, side * .42), (.1, 3.75, side * .6), .12, Blue)
                .Capsule(.34, .5, Blue, (0, .9, side * .42), sides: 14).Capsule(.36, .3, "B5673A", (.16, .36, side * .44), (0, 0, 90), 14);
        return body;
    }

    private static Clay ArmOnHip(int side) => new Clay()
        .Capsule(.27, .7, Shirt, (.1, 3, side * 1.2), (side * -32, 0, 0), 12)
        .Capsule(.22, .4, Skin, (.35, 2.37, side * 1.12), (side * 43, 0, 0), 12)
        .Ball(.28, Skin, (.5, 2.2, side * .9), 3);

    /// <summary>He explains with one finger, waves with all, and cheers with his fists.</summary>
    private static Clay RaisedArm(int side, Mood mood)
    {
        var arm = new Clay()
            .Capsule(.27, .85, Shirt, (.25, 3.6, side * 1.25), (side * 43, 0, 0), 12)
            .Capsule(.2, .25, Skin, (.3, 4.15, side * 1.78), (side * 34, 0, 0), 12)
            .Ball(.31, Skin, (.32, 4.37, side * 1.95), 3);
        double[] fingers = mood switch { Mood.Explains => [17], Mood.Waves => [-35, 0, 28, 56], _ => [] };
        foreach (double lean in fingers)
        {
            var (sin, cos) = Math.SinCos(double.DegreesToRadians(lean));
            arm.Capsule(.1, .42, Skin, (.34, 4.37 + .38 * cos, side * (1.98 + .38 * sin)), (side * lean, 0, 0), 8);
        }
        return arm;
    }

    private static Clay Head(Palette p, Mood mood)
    {
        Paint hair = new Paint("7A4630").Shaded(.84), brow = "7A4630";
        var head = new Clay()
            .Dome(1.12, Skin, default, 0, 180, 34, (.96, .96, 1))
            .Dome(1.2, hair, (-.16, .06, 0), 0, 100, 30, (.98, .95, 1))
            .Ball(.13, "F7B183", (1.1, -.14, 0), 3)
            .Add(Mouth(mood));
        foreach (int side in Sides)
            head.Ball(.2, Skin, (0, -.1, side * 1.1), 3)
                .Add(Eye(side, mood))
                .Ball(.17, new Paint("FF9C8A").Even, (.84, -.26, side * .68), 3, (.4, .7, 1))
                .Ring(.17, .045, brow, (.98, .26, side * .4), (mood == Mood.Worries ? side * 28 : 0, 0, 90), 18, mood == Mood.Worries ? 110 : 180);
        return new Clay().Add(head.Add(Hat(p), (-.1, .68, 0), (0, 0, 11)), (.05, 4.8, 0), (3, 0, 0));
    }

    private static Clay Eye(int side, Mood mood) => mood == Mood.Cheers
        ? new Clay().Ring(.13, .045, "3A2236", (1, -.02, side * .4), (0, 0, 90), 14, 180)
        : new Clay()
            .Ball(.15, new Paint("3A2236").Even, (.98, .06, side * .4), 3, (.5, 1.3, 1))
            .Ball(.05, new Paint("FFFFFF").Lit("FFFFFF", .6), (1.07, .15, side * .4 - .05), 2);

    private static Clay Mouth(Mood mood) => mood switch
    {
        Mood.Explains => new Clay().Ring(.26, .06, Lips, (1, -.3, 0), (0, 0, -104), 24, 150),
        Mood.Worries => new Clay().Ball(.12, Lips.Even, (.95, -.5, 0), 2, (.5, 1.1, 1)),
        _ => new Clay().Dome(.3, Lips.Even, (1.01, -.33, 0), 90, 180, 16, (.3, 1, 1)),
    };

    private static Clay Hat(Palette p) => new Clay()
        .Cylinder(.98, 1.22, .85, p.RoofC, default, 30)
        .Cylinder(1.95, 2, .17, p.RoofC, (0, -.08, 0), 36)
        .Cylinder(1.25, 1.27, .28, p.RoofA, (0, .05, 0), 30)
        .Cylinder(.7, .98, .16, p.RoofC, (0, .84, 0), 30)
        .Ball(.17, p.Berry, (.86, .3, -.95), 2).Ball(.17, p.Berry, (.66, .24, -1.16), 2).Ball(.16, p.Berry, (1, .06, -.98), 2)
        .Cone(.14, .3, "4DB23F", (.76, .42, -1), 6);
}
