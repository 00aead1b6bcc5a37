/*
 * Holds the chords, melodies and accompaniment of one looping tune as data, which Arranger turns
 * into notes and Band plays. Chords and melody share bars marked by "|". Four sections alternate
 * two such pairs and vary the instruments.
 */
using static Velmora.Art.Instruments;
using static Velmora.Art.TuneRole;

namespace Velmora.Art;

/// <summary>A garden: the theme over D, five tones only, koto, bamboo flute and a soft drum.</summary>
public static class AsiaTune
{
    /// <summary>
    /// Melody lengths count half beats and must fill 8 a bar: "d5.6 -.2" is a note of 6 and a rest
    /// of 2.
    /// </summary>
    private const string
        Garden = "Dm7 | Dm7 | Fsus2 | Csus2 | Dm7 | Gsus | Csus2 | Dm7",
        Blossom = "f5 g5 a5.2 c6.3 a5 | f5.3 d5.5 | c5 d5 f5.2 g5.3 f5 | d5.3 c5.5 | " +
            "d5 f5 g5.2 a5.3 c6 | d6.3 c6 g5.4 | g5.3 f5 d5.2 c5.2 | d5.6 -.2",
        Bridge = "Fsus2 | Fsus2 | Gsus | Gsus | F6 | Csus2 | Gsus | Dm7",
        Crane = "c6.6 a5.2 | f5.4 g5.4 | d6.6 c6.2 | g5.4 c6.4 | a5.6 f5.2 | g5.4 d5.4 | c6.2 d6.2 c6.2 g5.2 | a5.6 -.2";

    /// <summary>
    /// Static fields initialise from top to bottom, so these parts must stay above Tune.
    /// </summary>
    private static readonly TunePart
        Stream = new(Voices, Guitar, .2, "a...c.d.|a...d.c.", -.35, .3),
        Stone = new(Bass, Upright, .4, "r.......|r...f...", 0, .1),
        Drums = new(Beat, Taiko, .4, "6.....3.|5...3...", 0, .3),
        Drops = new(Beat, Wood, .4, "....4..3|......4.", .45, .5, -5);

    public static readonly Tune Tune = new("Asia", 84, 4, .5, new Echo(1.6),
        new("A", Garden, Blossom, Stream, Stone, Drums, new(Lead, Koto, .85, Room: .3)),
        new("B", Bridge, Crane, Stream, Stone, Drums, new(Lead, Bamboo, .16, Room: .45, Shift: -12)),
        new("A'", Garden, Blossom, Stream, Stone, Drums, Drops, new(Lead, Bamboo, .15, Room: .45), new(Lead, Koto, .4, "", .25, .3, -12)),
        new("B'", Bridge, Crane, Stone, Drops, new(Voices, Harp, .15, "a.b.c.d.|a.c.b.d.", -.3, .4), new(Lead, Koto, 1, Room: .4)));
}
