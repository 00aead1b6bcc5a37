using static Velmora.Art.Instruments;
using static Velmora.Art.TuneRole;

namespace Velmora.Art;

/// <summary>A beach afternoon: steel pan, ukulele and hand drums in threes.</summary>
public static class WaterTune
{
    private const string
        Shore = "F6 | Bb6 | C7 | F6 | F6 | Bb6 | C7 | F6",
        Sail = "f5 g5 a5.2 c6.3 a5 | f5.3 d5.3 f5 g5 | e5 f5 g5.2 bb5.3 g5 | a5.3 f5.3 -.2 | " +
            "f5 g5 a5.2 c6.2 d6 c6 | d6.3 bb5.3 -.2 | c6 bb5 g5.2 e5.2 g5.2 | f5.5 -.3",
        Tide = "Gm7 | C7 | Am7 | Dm7 | Gm7 | C7 | F6 | F6",
        Swim = "d6.3 c6.3 bb5.2 | g5.6 -.2 | c6.3 a5.3 g5.2 | f5.6 -.2 | bb5.3 f5.3 g5.2 | e5.3 g5.3 bb5.2 | a5.6 -.2 | -.8";

    private static readonly TunePart
        Island = new(Chords, Ukulele, .13, "..5..35.|..5...53", -.35, .15, 0, .011),
        Sway = new(Bass, Upright, .4, "r..f..r.|r..f..n.", 0, .03),
        Hands = new(Beat, Conga, .38, "4..5..64|4..5.46.", .3, .15),
        Sand = new(Beat, Shaker, .16, "4354435443544354", -.45, .1);

    public static readonly Tune Tune = new("Water", 104, 4, .54, new Echo(1.2),
        new("A", Shore, Sail, Island, Sway, Hands, Sand, new(Lead, SteelPan, .66, Room: .3)),
        new("A'", Shore, Sail, Island, Sway, Hands, Sand,
            new(Lead, SteelPan, .62, Room: .3), new(Under, SteelPan, .34, Pan: .3, Room: .3), new(Voices, Marimba, .16, "b.dc.d.c", .35)),
        new("B", Tide, Swim, Island, Sway, Sand, new(Lead, Whistle, .2, Room: .35, Shift: -12), new(Voices, Marimba, .185, "b.dc.d.c", .35)),
        new("A''", Shore, Sail, Island, Sway, Hands, Sand, new(Lead, Kalimba, .46, Room: .3), new(Under, Marimba, .24, Pan: .3)),
        new("Break", Shore, "", Island, Sway, Hands, Sand, new(Voices, SteelPan, .45, "c..d..c.|b..c..d.", .1, .35)));
}
