/*
 * Shapes a large head whose expression depends on a Mood. Of sets skull, hair, nose and mouth,
 * then goes over both sides for ear, eye, cheek and brow, with positive x as the front. Eye, Cheek
 * and Mouth each choose their own shape for the mood, so a new mood has to be considered in all of
 * them and in the brows.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>What a large face tells.</summary>
internal enum Mood { Explains, Waves, Cheers, Worries, Gasps, Chews }

/// <summary>The face of a person who is seen from near, around the middle of the head and without what is worn on it.</summary>
internal static class Face
{
    private static readonly Paint Lips = "A83A4A", Dark = new Paint("3A2236").Even;
    private static readonly int[] Sides = [-1, 1];

    public static Clay Of(Paint skin, Paint hair, Mood mood)
    {
        var head = new Clay()
            .Dome(1.12, skin, default, 0, 180, 34, (.96, .96, 1))
            .Dome(1.2, hair.Shaded(.84), (-.16, .06, 0), 0, 100, 30, (.98, .95, 1))
            .Ball(.13, Colour.Mix(skin.Colour, "E46B38", .3f), (1.1, -.14, 0), 3)
            .Add(Mouth(mood));
        bool frowns = mood is Mood.Worries or Mood.Gasps;
        foreach (int side in Sides)
            head.Ball(.2, skin, (0, -.1, side * 1.1), 3)
                .Add(Eye(side, mood))
                .Add(Cheek(skin, side, mood))
                .Ring(.17, .045, hair, (.98, mood == Mood.Gasps ? .42 : .26, side * .4), (frowns ? side * 28 : 0, 0, 90), 18, frowns ? 110 : 180);
        return head;
    }

    private static Clay Eye(int side, Mood mood) => mood is Mood.Cheers or Mood.Chews
        ? new Clay().Ring(.13, .045, "3A2236", (1, -.02, side * .4), (0, 0, 90), 14, 180)
        : new Clay()
            .Ball(mood == Mood.Gasps ? .19 : .15, Dark, (.98, .06, side * .4), 3, (.5, 1.3, 1))
            .Ball(.05, new Paint("FFFFFF").Lit("FFFFFF", .6), (1.07, .15, side * .4 - .05), 2);

    /// <summary>Who chews has both full.</summary>
    private static Clay Cheek(Paint skin, int side, Mood mood) => mood == Mood.Chews
        ? new Clay().Ball(.5, skin, (.62, -.42, side * .66), 3).Ball(.2, new Paint("FF9C8A").Even, (1, -.36, side * .84), 3, (.4, .7, 1))
        : new Clay().Ball(.17, new Paint("FF9C8A").Even, (.84, -.26, side * .68), 3, (.4, .7, 1));

    private static Clay Mouth(Mood mood) => mood switch
    {
        Mood.Explains => new Clay().Ring(.26, .06, Lips, (1, -.3, 0), (0, 0, -104), 24, 150),
        Mood.Worries => new Clay().Ball(.12, Lips.Even, (.95, -.5, 0), 2, (.5, 1.1, 1)),
        Mood.Gasps => new Clay().Ball(.25, Lips.Even, (.92, -.52, 0), 3, (.5, 1.2, .9)),
        Mood.Chews => new Clay().Ring(.14, .05, Lips, (1.04, -.42, 0), (0, 0, -104), 24, 150),
        _ => new Clay().Dome(.3, Lips.Even, (1.01, -.33, 0), 90, 180, 16, (.3, 1, 1)),
    };
}
