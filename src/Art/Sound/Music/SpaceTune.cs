using static Velmora.Art.Instruments;
using static Velmora.Art.TuneRole;

namespace Velmora.Art;

/// <summary>Weightless: slow pads, a music box with echoes, a far heartbeat.</summary>
public static class SpaceTune
{
    private const string
        Orbit = "F6 | Ebmaj9 | F6 | Ebmaj9 | Dm7 | Bbmaj7 | Gm7 | C9sus",
        Stars = "f5 g5 a5.2 c6.4 | bb5.3 a5 g5.4 | a5 bb5 c6.2 d6.4 | bb5.6 -.2 | f5 g5 a5.2 c6.4 | d6.3 c6 a5.4 | bb5.3 a5 f5.4 | g5.6 -.2";

    private static readonly TunePart
        Drift = new(Chords, Glow, .06, "5.......", 0, .4),
        Twinkle = new(Voices, Star, .08, "A.C.B.D.C.A.B.D.|B.D.C.A.D.B.C.A.", .3, .5),
        Deep = new(Bass, Glow, .175, "r.......", 0, .05),
        Pulse = new(Beat, Heart, .6, "6.3.....", 0, .2);

    public static readonly Tune Tune = new("Space", 82, 4, .5, new Echo(2.8, 3800),
        new("A", Orbit, Stars, Drift, Twinkle, Deep,
            new(Lead, MusicBox, .55, Room: .5), new(Lead, MusicBox, .25, "", .5, .6, 0, 0, 1.5), new(Lead, MusicBox, .13, "", -.5, .7, 0, 0, 3)),
        new("A'", Orbit, Stars, Drift, Twinkle, Deep, Pulse,
            new(Lead, Whistle, .15, "", 0, .6, -12), new(Lead, Star, .16, ThemeTune.Sparkle, .4, .6)),
        new("B", ThemeTune.Dream, ThemeTune.Float, Drift, Deep,
            new(Voices, Harp, .13, "a.b.c.d.", -.3, .5), new(Lead, Star, .4, Room: .6), new(Lead, Star, .16, "", .5, .6, 0, 0, 1.5)),
        new("A''", Orbit, Stars, Drift, Twinkle, Deep, Pulse,
            new(Lead, Kalimba, .5, Room: .5), new(Lead, MusicBox, .2, "", .5, .6, 12, 0, 1.5)));
}
