/*
 * Holds the sounds of the films as recipes that EffectClip records, once for each take. Takes
 * count from 0, and recipes with several of them use the number to shift pitch, so that repeats
 * differ; those with one take ignore it.
 */
using static Velmora.Art.Instruments;
using static Velmora.Art.SoundLevel;
using static Velmora.Art.SoundType;

namespace Velmora.Art;

/// <summary>What is heard in the little films of the adverts: a puppet theatre.</summary>
public static class FilmSounds
{
    /// <summary>
    /// FilmPop glides from 230 to 520 in its first take and from 290 to 640 in its third. In
    /// FilmLift the pluck comes at .42, just when the glide of .42 ends; move both together.
    /// </summary>
    public static readonly SoundEffect[] All =
    [
        // An actor pops up.
        new("FilmPop", GlobalSound, Small, .4, 3, (s, take) => s.Glide(230 + take * 30, 520 + take * 60, .12, 0, .6).Beat(Wood, .09, .35, take * 2)),
        new("FilmBite", GlobalSound, Small, .5, 3, (s, take) => s
            .Air(2600, 900, .09, 0, .7, .1).Beat(Wood, 0, .5, -6 + take).Air(2200, 700, .12, .12, .5, .1).Beat(Conga, .13, .25, 3)),
        // A clarinet's long face.
        new("FilmOh", GlobalSound, Event, 1, 1, (s, _) => s
            .Note(Clarinet, 3, 0, .6, length: .12).Note(Clarinet, 1, .17, .6, length: .12).Note(Clarinet, -1, .34, .7, length: .4)),
        new("FilmStretch", GlobalSound, Small, .6, 2, (s, take) => s.Glide(150, 330 + take * 40, .45, 0, .5, .45, .06)),
        new("FilmLift", GlobalSound, Small, .7, 1, (s, _) => s.Glide(196, 784, .42, 0, .5).Note(Pizzicato, 5, .42, .7)),
        new("FilmStep", GlobalSound, Felt, .3, 2, (s, take) => s.Beat(Conga, 0, .5, -4 + take * 3).Beat(Wood, .01, .15, -12)),
        new("FilmSplat", GlobalSound, Event, .9, 1, (s, _) => s
            .Beat(Heart, 0, .8, 5).Air(1500, 350, .3, 0, .9, .06).Drop(420, .16, .3).Drop(560, .3, .25).Drop(380, .5, .2)),
        // The slogan begins as the theme does.
        new("FilmEnd", GlobalSound, Event, 1.4, 1, (s, _) => s
            .Note(Ukulele, 0, 0, .7).Note(Ukulele, 1, .1, .7).Note(Ukulele, 2, .2, .7).Note(Ukulele, 3, .3).Note(Kalimba, 5, .3, .7)),
    ];
}
