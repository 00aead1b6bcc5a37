/*
 * Keeps the movements of people as shared clips, which the animator plans of figures play. They
 * reach the limbs by the paths that Figure.Build lays out, so a part renamed there must be renamed
 * in Figure's constants too. The arms hang on the torso and go along when it bends or turns; the
 * legs hang on the whole figure and stay where they are. Apart from Lift, FromAir and ToAir, each
 * clip ends in the pose it began with, so it can loop without a jump.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What people do with their arms and legs. Negative turns lift an arm or a leg to the front.</summary>
public static class FigureClips
{
    /// <summary>
    /// FromAir and ToAir take their names from these, so code that uses the constants stays in step
    /// with the clips.
    /// </summary>
    public const string AppearFromAir = "appear_from_air", RemoveToAir = "remove_to_air";

    /// <summary>Units a second at which the feet of a walking figure keep to the ground.</summary>
    public const float WalkingSpeed = 3.85f;

    /// <summary>
    /// How high above its place a figure appears and vanishes. At this height both clips have it at
    /// size 0, so it is never seen popping in or out.
    /// </summary>
    private const double High = 14;

    /// <summary>
    /// In pairs the first number is the second and the other the value; these times do not follow
    /// when a clip's length is changed. Sideways turns are mirrored: lifting the left arm is
    /// negative about Z, the right one positive. WalkingSpeed belongs to Walk: legs 1.1 long that
    /// swing 34 degrees to both sides cover 4 * 1.1 * sin 34, about 2.46, in the .64 seconds of two
    /// steps, which makes 3.84 a second. Change the swing or the seconds and the feet slide. Carry,
    /// with 26 degrees in .76 seconds, comes to only about 2.5.
    /// </summary>
    public static readonly Clip
        Stand = new Clip("stand", 2.4).With(Ease.InOut)
            .On(Figure.Torso).ScaleY(1, 1.025, 1)
            .On(Figure.LeftArm).TurnZ(-4, -8, -4)
            .On(Figure.RightArm).TurnZ(4, 8, 4),

        Look = new Clip("look", 3.2).With(Ease.InOut)
            .On(Figure.Torso).TurnY((0, 0), (.5, 38), (1.3, 38), (2, -38), (2.7, -38), (3.2, 0))
            .On(Figure.RightArm).TurnX((0, 0), (.5, -135), (2.7, -135), (3.2, 0)),

        Stretch = new Clip("stretch", 2).With(Ease.InOut)
            .On(Figure.Torso).ScaleY((0, 1), (.6, 1.07), (1.4, 1.07), (2, 1)).TurnX((0, 0), (.6, -8), (1.4, -8), (2, 0))
            .On(Figure.LeftArm).TurnZ((0, 0), (.6, -155), (1.4, -150), (2, 0))
            .On(Figure.RightArm).TurnZ((0, 0), (.6, 155), (1.4, 150), (2, 0)),

        Walk = Stride("walk", .64, 34)
            .On(Figure.LeftArm).TurnX(32, -32, 32)
            .On(Figure.RightArm).TurnX(-32, 32, -32),

        Carry = Stride("carry", .76, 26)
            .On(Figure.Torso).TurnX(-6, -6)
            .On(Figure.LeftArm).TurnX(-82, -76, -82)
            .On(Figure.RightArm).TurnX(-82, -76, -82),

        Hold = new Clip("hold", 2.4).With(Ease.InOut)
            .On(Figure.Torso).ScaleY(1, 1.02, 1)
            .On(Figure.LeftArm).TurnX(-62, -66, -62)
            .On(Figure.RightArm).TurnX(-62, -66, -62),

        Water = new Clip("water", 1.8).With(Ease.InOut)
            .On(Figure.Torso).TurnX(9, 12, 9).TurnY(-16, 16, -16)
            .On(Figure.LeftArm).TurnX(-72, -80, -72)
            .On(Figure.RightArm).TurnX(-72, -80, -72),

        Pick = new Clip("pick", .9).With(Ease.InOut)
            .On(Figure.Torso).TurnX(10, 14, 10).TurnY(-10, 10, -10)
            .On(Figure.LeftArm).TurnX(-55, -115, -55)
            .On(Figure.RightArm).TurnX(-115, -55, -115),

        Lift = new Clip("lift", 1).With(Ease.InOut)
            .On(Figure.Torso).TurnX((0, 26), (.6, -6), (1, 0))
            .On(Figure.LeftArm).TurnX((0, -40), (.6, -150), (1, -120))
            .On(Figure.RightArm).TurnX((0, -40), (.6, -150), (1, -120)),

        Steer = new Clip("steer", 1.6).With(Ease.InOut)
            .On(Figure.Torso).TurnZ(-3, 3, -3)
            .On(Figure.LeftArm).TurnX(-58, -70, -58)
            .On(Figure.RightArm).TurnX(-70, -58, -70),

        Hammer = new Clip("hammer", .8).With(Ease.InOut)
            .On(Figure.Torso).TurnX((0, 10), (.45, -7), (.6, 14), (.8, 10))
            .On(Figure.LeftArm).TurnX(-40, -46, -40)
            .On(Figure.RightArm).TurnX((0, -50), (.45, -165), (.6, -42), (.8, -50)),

        Cheer = new Clip("cheer", 1.2).With(Ease.InOut)
            .On(Figure.Whole).Y(0, 1.3, 0, 1.3, 0)
            .On(Figure.LeftArm).TurnZ(-125, -165, -125, -165, -125)
            .On(Figure.RightArm).TurnZ(125, 165, 125, 165, 125),

        Wave = new Clip("wave", 1.8).With(Ease.InOut)
            .On(Figure.Torso).TurnZ((0, 0), (.3, 4), (1.5, 4), (1.8, 0))
            .On(Figure.RightArm).TurnZ((0, 0), (.3, 150), (.6, 115), (.9, 155), (1.2, 115), (1.5, 150), (1.8, 0)),

        FromAir = new Clip(AppearFromAir, 1).With(Ease.InQuad)
            .On(Figure.Whole).Y((0, High), (.55, 0), (.75, .7), (1, 0))
            .Scale((0, 0), (.15, 1)).ScaleY((0, 0), (.15, 1.12), (.5, 1.12), (.62, .8), (.8, 1.04), (1, 1))
            .On(Figure.LeftArm).TurnZ((0, -150), (.55, -120), (1, 0))
            .On(Figure.RightArm).TurnZ((0, 150), (.55, 120), (1, 0)),

        ToAir = new Clip(RemoveToAir, .8).With(Ease.InQuad)
            .On(Figure.Whole).Y((0, 0), (.25, 0), (.8, High))
            .Scale((.65, 1), (.8, 0)).ScaleY((0, 1), (.2, .78), (.4, 1.12), (.65, 1.1), (.8, 0))
            .On(Figure.LeftArm).TurnZ((0, 0), (.3, -30), (.8, -15))
            .On(Figure.RightArm).TurnZ((0, 0), (.3, 30), (.8, 15));

    /// <summary>Two steps.</summary>
    private static Clip Stride(string name, double seconds, double swing) => new Clip(name, seconds).With(Ease.InOut)
        .On(Figure.Whole).Y(0, .28, 0, .28, 0)
        .On(Figure.LeftLeg).TurnX(-swing, swing, -swing)
        .On(Figure.RightLeg).TurnX(swing, -swing, swing);
}
