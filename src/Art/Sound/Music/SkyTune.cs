using static Velmora.Art.Instruments;
using static Velmora.Art.TuneRole;

namespace Velmora.Art;

/// <summary>A waltz on clouds: harp, plucked strings and a music box.</summary>
public static class SkyTune
{
    private const string
        Lift = "F6 | F6 | Bbmaj7 | Bbmaj7 | Am7 | Am7 | Dm7 | Dm7 | Gm7 | Gm7 | C9sus | C7 | F6 | F6 | Gm7 | C9sus",
        Glide = "f5.2 g5.2 a5.2 | c6.4 a5.2 | f5.6 | d5.4 -.2 | e5.2 f5.2 g5.2 | a5.4 g5.2 | f5.6 | c5.4 -.2 | " +
            "d5.2 f5.2 g5.2 | bb5.4 a5.2 | g5.4 f5.2 | e5.4 d5.2 | f5.6 | c5.4 -.2 | -.6 | -.6",
        Soar = "Bbmaj7 | Bbmaj7 | Am7 | Am7 | Gm7 | Gm7 | F6 | F6 | Bbmaj7 | Bbmaj7 | Am7 | Dm7 | Gm7 | Gm7 | C9sus | C7",
        Wings = "d6.4 c6.2 | a5.6 | c6.4 a5.2 | g5.6 | bb5.4 a5.2 | f5.4 g5.2 | a5.6 | -.6 | " +
            "d6.4 f6.2 | d6.6 | c6.4 d6.2 | a5.6 | bb5.2 a5.2 g5.2 | f5.4 d5.2 | g5.6 | e5.4 -.2",
        Hover = "Ebmaj9 | Ebmaj9 | F6 | F6 | Ebmaj9 | Ebmaj9 | C9sus | C9sus",
        Breath = "g5.6 | bb5.6 | a5.6 | c6.6 | bb5.6 | d6.6 | g5.6 | -.6";

    private static readonly TunePart
        Cloud = new(Voices, Harp, .105, "abcdcb|abdcbc", -.3, .35),
        Hop = new(Bass, Pizzicato, .63, "r.....|f.....", .05, .1),
        Steps = new(Chords, Pizzicato, .18, "..4.3.", .3, .25),
        Bows = new(Chords, Strings, .06, "5.....", 0, .4);

    public static readonly Tune Tune = new("Sky", 134, 3, .5, new Echo(1.9),
        new("A", Lift, Glide, Cloud, Hop, new(Lead, MusicBox, .5, Room: .4)),
        new("A'", Lift, Glide, Cloud, Hop, Steps, new(Lead, Whistle, .17, Room: .4, Shift: -12), new(Lead, Glockenspiel, .18, Room: .5)),
        new("B", Soar, Wings, Cloud, Hop, Bows, new(Lead, Kalimba, .48, Room: .4)),
        new("A''", Lift, Glide, Cloud, Hop, Steps, Bows, new(Lead, MusicBox, .48, Room: .4), new(Under, Clarinet, .1, Pan: .3, Room: .4)),
        new("Bridge", Hover, Breath, Cloud, Bows, new(Bass, Upright, .35, "r....."), new(Lead, Glockenspiel, .7, Room: .5)));
}
