/*
 * Describes one looping tune as data: shared accompaniment parts first, then ten sections that
 * combine them with chords and melodies from ThemeTune. Arranger lays the sections end to end in
 * the order listed, and Band renders the notes. A part named in several sections is one object, so
 * changing its gain or pattern changes each section that uses it. Parts written inside a section
 * belong to it alone.
 */
using static Velmora.Art.Instruments;
using static Velmora.Art.TuneRole;

namespace Velmora.Art;

/// <summary>The main tune: the form A A' B A'' and a bridge, played twice with different instruments in front, so that it tires late.</summary>
public static class FactoryTune
{
    /// <summary>
    /// These must stay above Tune, since static fields initialise in textual order and Tune would
    /// otherwise capture nulls. The two-bar patterns alternate from each section's first bar. In
    /// Walk the n falls on the fourth beat of the second bar and steps towards the next bar's
    /// chord.
    /// </summary>
    private static readonly TunePart
        Strums = new(Chords, Ukulele, .15, "..4...4.|..4..34.", -.35, .15, 0, .011),
        Walk = new(Bass, Upright, .37, "r...f...|r...f.n.", 0, .03),
        Stroll = new(Bass, Upright, .37, "r...f.r.|r..tf.n.", 0, .03),
        Shake = new(Beat, Shaker, .32, "3.5.3.53|3.5.3.5.", .4, .1),
        Brushes = new(Beat, Brush, .48, "..5...5.|..5...53", -.2, .15),
        Feet = new(Beat, Heart, .57, "6...4...", 0, .03),
        Rocking = new(Voices, Marimba, .2, "b.d.c.d.|a.c.b.d.", .3, .2),
        Warmth = new(Chords, Piano, .075, "5.......", -.15, .3),
        Low = new(Bass, Upright, .33, "r.......");

    /// <summary>
    /// Swing .6 puts the half beat .36 s into a beat of .6 s. A Lead without text sings its
    /// section's melody; "A rest" has none, so its kalimba brings ThemeTune.Answer itself.
    /// </summary>
    public static readonly Tune Tune = new("Factory", 100, 4, .6, new Echo(1.1),
        new("A", ThemeTune.Home, ThemeTune.Skip, Strums, Walk, Shake,
            new(Lead, Kalimba, .5), new(Lead, Glockenspiel, .25, ThemeTune.Answer, .4, .4, 12)),
        new("A'", ThemeTune.HomeRest, ThemeTune.Dance, Strums, Stroll, Shake, Brushes, Feet, Rocking,
            new(Lead, Kalimba, .5), new(Under, Marimba, .3, Pan: .2)),
        new("B", ThemeTune.Away, ThemeTune.Sing, Warmth, Walk, Shake, Feet,
            new(Voices, Ukulele, .24, "a.bcd.cb", -.35, .2), new(Lead, Whistle, .17, Room: .35, Shift: -12)),
        new("A''", ThemeTune.HomeRest, ThemeTune.Dance, Strums, Stroll, Shake, Brushes, Feet, Warmth,
            new(Voices, Clarinet, .07, "d.......|c.......", .35, .3), new(Lead, Marimba, .42, Shift: -12), new(Lead, Glockenspiel, .2, Room: .35)),
        new("Bridge", ThemeTune.Dream, ThemeTune.Float, Warmth, Low,
            new(Voices, Guitar, .15, "abcdcbcd", -.3, .3), new(Lead, MusicBox, .6, Room: .45)),

        new("A rest", ThemeTune.Home, "", Strums, Walk, Shake, Rocking,
            new(Voices, Clarinet, .11, "d.......|c...d...", .2, .35), new(Lead, Kalimba, .45, ThemeTune.Answer, -.1, .3)),
        new("A' low", ThemeTune.HomeRest, ThemeTune.Skip, Strums, Stroll, Shake, Brushes, Feet, Warmth,
            new(Lead, Marimba, .55, Shift: -12), new(Lead, Glockenspiel, .25, ThemeTune.Sparkle, .4, .4)),
        new("B high", ThemeTune.Away, ThemeTune.Sing, Warmth, Walk, Shake,
            new(Voices, Pizzicato, .3, "a.c.b.d.", .35, .25),
            new(Lead, Kalimba, .52, Room: .3), new(Under, Clarinet, .1, Pan: -.25, Room: .3, Shift: -12)),
        new("A'' whistle", ThemeTune.HomeRest, ThemeTune.Skip, Strums, Stroll, Shake, Brushes, Feet, Rocking,
            new(Lead, Whistle, .19, Room: .3, Shift: -12), new(Lead, Glockenspiel, .25, ThemeTune.Answer, .4, .4, 12)),
        new("Bridge low", ThemeTune.Dream, ThemeTune.Float, Low, new(Chords, Strings, .055, "5.......", 0, .35),
            new(Voices, Harp, .115, "abcdcbcd", -.3, .3), new(Lead, Piano, .34, Room: .4, Shift: -12)));
}
