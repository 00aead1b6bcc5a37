/*
 * Defines the interface sounds as table rows, each holding a function that writes notes, drum
 * hits, glides and air onto the Sketch it is given. SoundEffect.Record calls that function once
 * per take, with a new two-channel Sketch since the rows are GlobalSound, then levels the result.
 * GameSounds puts these rows first in its list, so its background rendering starts with them. The
 * functions run at rendering, not when the table is built, so that is when a bad index would
 * surface.
 */
using static Velmora.Art.Instruments;
using static Velmora.Art.SoundLevel;
using static Velmora.Art.SoundType;

namespace Velmora.Art;

/// <summary>Buttons, windows, purchases and rewards: the sounds under the player's finger.</summary>
public static class TouchSounds
{
    /// <summary>Steps of the repeated upgrade: three small climbs, each from a higher place, then a hover at the top.</summary>
    private static readonly int[] Climb = [0, 1, 2, 3, 2, 3, 4, 5, 4, 5, 6, 7, 8, 7, 6, 7];

    /// <summary>
    /// Mind the argument order: Note takes step, start, gain, force, while Beat takes start, gain,
    /// semitone shift, force. UpgradeButtonClick's 16 takes must match the 16 entries of Climb;
    /// take 4 plays step 2 and take 12 the top step, 8. WindowOpen uses take % 2 instead of an
    /// array, so takes 0, 1 and 2 end on steps 3, 4 and 3. Reward plays steps 0, 1, 2 and then 8,
    /// which is f g a and the c an octave above step 3.
    /// </summary>
    public static readonly SoundEffect[] All =
    [
        new("AnyButtonClick", GlobalSound, Touch, .25, 5, (s, take) => s
            .Beat(Wood, 0, .35, -9, .3).Air(3400, 2400, .012, 0, .8, .1).Glide(330 + take * 9, 520 + take * 12, .05, .002, .8)),

        new("BuyButtonClick", GlobalSound, Event, 1, 3, (s, take) => s
            .Beat(Heart, 0, .5, 12).Note(Marimba, 0, 0, .7)
            .Note(Kalimba, new[] { 3, 4, 3 }[take], .075, .8).Note(Glockenspiel, new[] { 8, 9, 10 }[take], .15, .22)),

        new("UpgradeButtonClick", GlobalSound, Touch, .7, 16, (s, take) => s
            .Note(Kalimba, Climb[take], 0, .8, .5).Note(Marimba, Climb[take], 0, .4, .4).Air(900, 2200, .09, 0, .12)) { Climbs = true },

        new("WindowOpen", GlobalSound, Touch, .7, 3, (s, take) => s
            .Air(500, 1700, .2, 0, .35, .6).Note(Marimba, 0, .06, .5, .4).Note(Kalimba, 3 + take % 2, .12, .5, .4)),

        new("WindowClose", GlobalSound, Touch, .6, 3, (s, take) => s
            .Air(1500, 450, .18, 0, .35, .3).Note(Marimba, 3 - take % 2, .03, .4, .3).Note(Marimba, 0, .09, .5, .3)),

        new("TutorPhraseSkip", GlobalSound, Touch, .4, 4, (s, take) => s
            .Glide(new[] { 262, 294, 349, 294 }[take], new[] { 349, 392, 440, 349 }[take], .085, 0, .8, .3).Beat(Wood, 0, .15, -12)),

        new("TutorGuyAppear", GlobalSound, Event, 1.2, 1, (s, _) => s
            .Glide(350, 698, .2, 0, .5).Beat(Conga, .2, .4, 3)
            .Note(Clarinet, 3, .22, .35, length: .1).Note(Clarinet, 5, .36, .4, length: .22).Note(Marimba, 5, .36, .5)),

        new("Reward", GlobalSound, Joy, 2.4, 3, (s, take) => s
            .Note(Kalimba, 0, 0).Note(Kalimba, 1, .085).Note(Kalimba, 2, .17)
            .Note(Kalimba, 8, .3, 1).Note(Marimba, 3, .3, .8).Note(Marimba, 0, .3, .6).Note(Upright, -10, .3, .5)
            .Note(Glockenspiel, new[] { 10, 11, 12 }[take], .42, .28, pan: .3).Note(Glockenspiel, new[] { 12, 13, 10 }[take], .54, .2, pan: -.3)
            .Air(1800, 4200, .7, .25, .08)),

        new("TutorStageCompleted", GlobalSound, Joy, 3, 1, (s, _) => s
            .Note(Ukulele, -5).Note(Ukulele, -2, .015, .8).Note(Ukulele, 0, .03, .8).Note(Ukulele, 2, .045, .8)
            .Note(Kalimba, 0, .05).Note(Kalimba, 1, .2).Note(Kalimba, 2, .35)
            .Note(Kalimba, 8, .6, 1.1).Note(Kalimba, 7, 1, .7).Note(Kalimba, 5, 1.15, 1)
            .Note(Upright, -10, .6, .7).Note(Ukulele, -3, .6, .7).Note(Ukulele, 0, .615, .7).Note(Ukulele, 2, .63, .7)
            .Note(Upright, -10, 1.15, .7).Note(Marimba, 2, 1.15, .6).Note(Marimba, 0, 1.15, .6)
            .Note(Glockenspiel, 10, 1.3, .25, pan: .3).Note(Glockenspiel, 13, 1.42, .18, pan: -.3)),
    ];
}
