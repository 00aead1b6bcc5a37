/*
 * Holds the three sounds of a box as recipes that EffectClip records, once for each take.
 */
using static Velmora.Art.Instruments;
using static Velmora.Art.SoundLevel;
using static Velmora.Art.SoundType;

namespace Velmora.Art;

/// <summary>A box lands and rattles, bursts open, and hands out its cards.</summary>
public static class LootboxSounds
{
    /// <summary>
    /// The rattle speeds up: the gaps between its wooden beats shrink from .12 to .08 while they
    /// grow louder, .3 to .5. For LootboxCard the take number, 0 to 2, moves the three notes up
    /// together.
    /// </summary>
    public static readonly SoundEffect[] All =
    [
        new("LootboxLand", GlobalSound, Event, 1.6, 1, (s, _) => s
            .Beat(Heart, 0, .9).Beat(Conga, .01, .5, -3)
            .Beat(Wood, .3, .3, -7).Beat(Wood, .42, .35, -5).Beat(Wood, .52, .4, -3).Beat(Wood, .61, .45, -1).Beat(Wood, .69, .5)),
        new("LootboxOpen", GlobalSound, Joy, 2.6, 1, (s, _) => s
            .Beat(Conga, 0, .6, 2).Air(600, 3200, .4, 0, .25, .8).Note(Upright, -10, 0, .7).Note(Marimba, 0, 0, .8).Note(Marimba, 3, .06, .8)
            .Note(Kalimba, 5, .12).Note(Kalimba, 8, .2).Note(Glockenspiel, 10, .3, .3).Note(Glockenspiel, 13, .4, .2)),
        new("LootboxCard", GlobalSound, Event, 1.3, 3, (s, take) => s
            .Air(800, 2600, .2, 0, .3, .5).Note(Marimba, take, .12, .7).Note(MusicBox, 5 + take, .14, .8).Note(MusicBox, 8 + take, .22, .7)),
    ];
}
