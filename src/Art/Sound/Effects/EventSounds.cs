/*
 * Holds the three event sounds as recipes: each gives its length in seconds, its number of takes,
 * and a function that writes notes and beats into a sketch, which EffectClip records.
 */
using static Velmora.Art.Instruments;
using static Velmora.Art.SoundLevel;
using static Velmora.Art.SoundType;

namespace Velmora.Art;

/// <summary>A city calls, a goal is reached, and an event is celebrated.</summary>
public static class EventSounds
{
    /// <summary>
    /// Starting times build the fanfare: marimba notes .12 apart climb to .36, the kalimba answers
    /// at .6, and bells follow from .72.
    /// </summary>
    public static readonly SoundEffect[] All =
    [
        new("EventCall", GlobalSound, Event, 1.6, 1, (s, _) => s
            .Air(500, 2400, .3, 0, .4, .5).Note(Kalimba, 3, .1, .7).Note(Kalimba, 5, .22, .8).Note(MusicBox, 8, .36, .7)),
        new("EventGoal", GlobalSound, Joy, 1.8, 1, (s, _) => s
            .Note(Marimba, 0, 0, .8).Note(Marimba, 2, .08, .8).Note(Marimba, 3, .16, .8).Note(Kalimba, 5, .26).Note(Glockenspiel, 10, .26, .3)),
        new("EventFanfare", GlobalSound, Joy, 3, 1, (s, _) => s
            .Beat(Conga, 0, .5).Beat(Conga, .12, .5, 2).Note(Upright, -10, 0, .7).Note(Marimba, 0, 0, .8).Note(Marimba, 1, .12, .8)
            .Note(Marimba, 2, .24, .8).Note(Marimba, 3, .36, .9).Note(Upright, -7, .6, .7).Note(Kalimba, 5, .6).Note(Kalimba, 7, .6, .7)
            .Note(Glockenspiel, 10, .72, .3).Note(Glockenspiel, 12, .84, .25).Note(Glockenspiel, 15, .96, .2)),
    ];
}
