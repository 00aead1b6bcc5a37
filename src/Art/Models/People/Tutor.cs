/*
 * Builds the large talking figure once for each mood, and a picture of each. Register puts body
 * and head together and adds them to the catalogue for "factory"; RegisterPictures makes sprites
 * that refer to those models by name. ModelOf supplies the name to both, so a picture and its
 * model cannot drift apart. The mood decides which arms Body raises, which fingers RaisedArm
 * stretches and which face BareHead asks for.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Farmer Finn, who explains everything: one large person with a face, for talking.</summary>
internal static class Tutor
{
    private static readonly Paint Skin = new Paint("FFCFA3").Shaded(.86, 1.08), Shirt = new Paint("FFFFFF").Shaded(.88);
    private static readonly Paint Blue = new Paint("45A8F2").Shaded(.88);
    /// <summary>
    /// Used as a factor on z to place a pair of parts as mirror images.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];
    /// <summary>
    /// Both registering methods walk this list, so a mood left out here gets neither model nor
    /// picture.
    /// </summary>
    private static readonly Mood[] Moods = [Mood.Explains, Mood.Waves, Mood.Cheers, Mood.Worries];

    public static void Register()
    {
        foreach (var mood in Moods)
            Catalogue.AddOnly("factory", ModelOf(mood), p => Body(mood).Add(Head(p, mood), (.05, 4.8, 0), (3, 0, 0)));
    }

    /// <summary>One for each mood, all to the same measure.</summary>
    public static void RegisterPictures()
    {
        // The size 600 by 760 is written for the sprite and again for the picture; keep the two
        // equal. Mood.Waves gives the sprite tutor/waves.
        foreach (var mood in Moods)
            Sprites.Add(new Sprite($"tutor/{mood}".ToLowerInvariant(), new(600, 760),
                new ModelPicture(ModelOf(mood)) { Heading = 32, Pitch = 6, Light = "stage/bright", Width = 600, Height = 760 }));
    }

    /// <summary>
    /// Explains is the plain model without an ending; Waves gives people/tutor.waves. Lowering
    /// applies to the second form alone, as the first is already in small letters.
    /// </summary>
    private static string ModelOf(Mood mood) => mood == Mood.Explains ? "people/tutor" : $"people/tutor.{mood}".ToLowerInvariant();

    /// <summary>
    /// The arm on side 1 goes up just for Cheers, and the one on side -1 for everything but
    /// Worries. So Explains and Waves raise one arm, Cheers both, and Worries keeps both hands on
    /// the hips.
    /// </summary>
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

    /// <summary>
    /// The two parts lean in opposite directions, -32 and then 43 degrees, which makes the elbow.
    /// From shoulder to hand z goes 1.2, 1.12, .9 and x goes .1, .35, .5, so the hand comes back in
    /// and forward.
    /// </summary>
    private static Clay ArmOnHip(int side) => new Clay()
        .Capsule(.27, .7, Shirt, (.1, 3, side * 1.2), (side * -32, 0, 0), 12)
        .Capsule(.22, .4, Skin, (.35, 2.37, side * 1.12), (side * 43, 0, 0), 12)
        .Ball(.28, Skin, (.5, 2.2, side * .9), 3);

    /// <summary>The tutor explains with one finger, waves with all, and cheers with both fists.</summary>
    private static Clay RaisedArm(int side, Mood mood)
    {
        var arm = new Clay()
            .Capsule(.27, .85, Shirt, (.25, 3.6, side * 1.25), (side * 43, 0, 0), 12)
            .Capsule(.2, .25, Skin, (.3, 4.15, side * 1.78), (side * 34, 0, 0), 12)
            .Ball(.31, Skin, (.32, 4.37, side * 1.95), 3);
        // One entry is one stretched finger, given as its lean in degrees. An empty list leaves
        // the bare ball, a fist.
        double[] fingers = mood switch { Mood.Explains => [17], Mood.Waves => [-35, 0, 28, 56], _ => [] };
        foreach (double lean in fingers)
        {
            // Each finger is set .38 from the fist along its lean. Upright it sits at height 4.75
            // and z 1.98; at 56 degrees it sits at about 4.58 and 2.30. Side multiplies both the
            // place and the angle, as mirroring just one would point the fingers the wrong way.
            var (sin, cos) = Math.SinCos(double.DegreesToRadians(lean));
            arm.Capsule(.1, .42, Skin, (.34, 4.37 + .38 * cos, side * (1.98 + .38 * sin)), (side * lean, 0, 0), 8);
        }
        return arm;
    }

    /// <summary>Around its middle.</summary>
    public static Clay Head(Palette p, Mood mood) => BareHead(mood).Add(Hat(p), (-.1, .68, 0), (0, 0, 11));

    public static Clay BareHead(Mood mood) => Face.Of(Skin, "7A4630", mood);

    /// <summary>
    /// Built around its own origin, so Head can lift it by .68 and tilt it by 11 degrees as one
    /// piece. The crown and its cap meet at radius .98.
    /// </summary>
    public static Clay Hat(Palette p) => new Clay()
        .Cylinder(.98, 1.22, .85, p.RoofC, default, 30)
        .Cylinder(1.95, 2, .17, p.RoofC, (0, -.08, 0), 36)
        .Cylinder(1.25, 1.27, .28, p.RoofA, (0, .05, 0), 30)
        .Cylinder(.7, .98, .16, p.RoofC, (0, .84, 0), 30)
        .Ball(.17, p.Berry, (.86, .3, -.95), 2).Ball(.17, p.Berry, (.66, .24, -1.16), 2).Ball(.16, p.Berry, (1, .06, -.98), 2)
        .Cone(.14, .3, "4DB23F", (.76, .42, -1), 6);
}
