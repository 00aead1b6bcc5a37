/*
 * Holds the sounds of the dice board and the chest game as recipes that EffectClip records, once
 * for each take. A recipe writes into the sketch it is given and returns it, so calls can be
 * chained. Run and Fall do the same for patterns that are easier to compute than to write out, and
 * more notes can follow them in the chain.
 */
using static Velmora.Art.Instruments;
using static Velmora.Art.SoundLevel;
using static Velmora.Art.SoundType;

namespace Velmora.Art;

/// <summary>The dice board and the chest game: brighter toys from the same box.</summary>
public static class MiniGameSounds
{
    /// <summary>
    /// The ratchet is ambient with one take, the only one that EffectClip plays for that type; its
    /// variety comes from the random strength of its beats. In DiceGameSuperGameIntro the run of
    /// nine notes ends at .88, and the big chord waits until 1, so a longer step would run into it.
    /// </summary>
    public static readonly SoundEffect[] All =
    [
        new("DiceGameSlotsClick", LocalSound, Small, .25, 4, (s, take) => s
            .Beat(Wood, 0, .6, -5 + take * .5).Note(Marimba, 5, 0, .25, .3)),
        new("DiceGameSlotsRatchet", LocalAmbient, Work, 1, 1, (s, _) => s
            .Scatter(10, .04, at => s.Beat(Wood, at, s.Between(.5, .65), -7).Beat(Conga, at, .15, 5))),
        new("DiceGameSlotsStop", LocalSound, Event, .9, 1, (s, _) => s
            .Beat(Conga, 0, .6, -3).Beat(Wood, .01, .3, -10).Note(Marimba, 0, .02, .6).Note(Kalimba, 5, .09, .5)),
        new("DiceGameSpecialEventChime", LocalSound, Joy, 2.4, 1, (s, _) => s
            .Note(MusicBox, 5).Note(MusicBox, 7, .1, .9).Note(MusicBox, 8, .2, .9).Note(MusicBox, 10, .3)
            .Note(Glockenspiel, 12, .42, .3).Note(Marimba, 0, .3, .8).Note(Marimba, 3, .3, .6).Air(2000, 4500, .8, .1, .08)),
        new("DiceGameSuperGameIntro", LocalSound, Joy, 3.4, 1, (s, _) => Run(s, .11, 0, 1, 2, 3, 4, 5, 6, 7, 8)
            .Beat(Conga, 0, .4).Beat(Conga, .22, .4, 2).Beat(Conga, .44, .4, 4).Beat(Conga, .66, .5, 5).Air(500, 3500, 1, 0, .25, .9)
            .Beat(Heart, 1, 1).Note(Upright, -10, 1, .8).Note(Marimba, 0, 1, .8).Note(Marimba, 2, 1, .8).Note(Marimba, 3, 1, .8)
            .Note(Glockenspiel, 10, 1, .4)),
        new("DiceGameSuperGameOutro", LocalSound, Joy, 3, 1, (s, _) => s
            .Note(Kalimba, 8).Note(Kalimba, 7, .17, .9).Note(Kalimba, 5, .34).Note(Kalimba, 4, .51, .8).Note(Kalimba, 5, .72, 1.1)
            .Note(Marimba, 0, .72, .8).Note(Marimba, 2, .72, .7).Note(Upright, -10, .72, .8).Note(Glockenspiel, 10, .86, .25)),
        new("DiceGameDiceFall", LocalSound, Event, 1, 3, (s, take) => Fall(s, take + 1)),

        new("MGStart", LocalSound, Joy, 2, 1, (s, _) => Run(s, .1, 0, 2, 3, 5)
            .Note(Kalimba, 8, .45, 1).Note(Marimba, 0, .45, .7).Note(Marimba, 3, .45, .7).Beat(Heart, .45, .7)),
        new("MGEnd", LocalSound, Joy, 3, 1, (s, _) => s
            .Note(Kalimba, 5).Note(Kalimba, 6, .13).Note(Kalimba, 7, .26)
            .Note(Kalimba, 8, .45, 1.1).Note(Marimba, 3, .45, .8).Note(Marimba, 0, .45, .8).Note(Upright, -10, .45, .8)
            .Note(Kalimba, 10, .8, .9).Note(Marimba, 5, .8, .7).Note(Marimba, 2, .8, .7).Note(Glockenspiel, 13, .92, .22)),
        new("MGLootboxUpgrade", LocalSound, Joy, 2, 3, (s, take) => s
            .Air(600, 2800, .4, 0, .3, .8).Glide(175, 349, .35, 0, .4)
            .Note(Marimba, take, .34, .8).Note(Kalimba, 3 + take, .34).Note(Kalimba, 5 + take, .42).Note(Glockenspiel, 10 + take, .5, .25)),

        new("MGCardKey", LocalSound, Event, 1, 2, (s, take) => s
            .Beat(Wood, 0, .25).Note(MusicBox, 5, .01, .8).Note(MusicBox, 8 + take, .08, .7)),
        new("MGCardKeyFly", LocalSound, Touch, .9, 2, (s, take) => s
            .Air(800, 2600, .3, 0, .4, .5).Note(MusicBox, 8 + take, .2, .4, .4)),
        new("MGCardBattery", LocalSound, Event, 1, 2, (s, take) => s
            .Glide(175, 349, .16, 0, .5, .3).Note(Star, 3 + take, .12, .5)),
        new("MGCardBatteryFly", LocalSound, Touch, .9, 2, (s, take) => s
            .Air(700, 2200, .3, 0, .4, .5).Note(Star, 5 + take, .2, .35, .4)),
        new("MGCardMultiplier", LocalSound, Event, 1.2, 2, (s, take) => s
            .Note(Marimba, take, 0, .8).Note(Marimba, 3 + take, .07, .8).Note(Kalimba, 5 + take, .14, .9)),
        new("MGCardMultiplierFly", LocalSound, Touch, .9, 2, (s, take) => s
            .Air(900, 3000, .3, 0, .4, .5).Note(Kalimba, 7 + take, .2, .4, .4)),
    ];

    /// <summary>
    /// Plays the notes in turn on marimba and kalimba, one step apart and growing louder.
    /// </summary>
    private static Sketch Run(Sketch sketch, double step, params int[] notes)
    {
        // Four notes get strengths of .6, .7, .8 and .9, so 1 is never reached. The product .4 * i
        // comes first and keeps the division out of whole numbers; i / notes.Length alone would be
        // 0 each time.
        for (int i = 0; i < notes.Length; i++)
            sketch.Note(i % 2 == 0 ? Marimba : Kalimba, notes[i], i * step, .6 + .4 * i / notes.Length);
        // The same sketch, so that the caller can add the closing chord.
        return sketch;
    }

    /// <summary>A wooden die that hops some times, lower and faster, and lies still.</summary>
    private static Sketch Fall(Sketch sketch, int number)
    {
        // The number is the take plus 1, so 1 to 3, and the first hop lasts .16, .15 or .14.
        double at = 0, hop = .17 - number * .01, gain = 1;
        // Odd numbers hit five times, even ones four. The time moves on before the hop shrinks:
        // for number 1 the hits fall at 0, .16, about .26, .32 and .36. With each hit the wood
        // goes up a step and the conga down one.
        for (int i = 0; i < 4 + number % 2; i++, at += hop, hop *= .62, gain *= .62)
            sketch.Beat(Wood, at, .7 * gain, -9 + i + number * .7).Beat(Conga, at, .4 * gain, 1 - i);
        return sketch;
    }
}
