using static Velmora.Art.Instruments;
using static Velmora.Art.TuneRole;

namespace Velmora.Art;

/// <summary>Sunday morning: guitar, electric piano and much silence.</summary>
public static class ParkTune
{
    private static readonly TunePart
        Picking = new(Voices, Guitar, .19, "a.bcd.c.|a.cbd.b.", -.3, .25),
        Ground = new(Bass, Upright, .4, "r.......|r.....f.", 0, .05),
        Veil = new(Chords, Strings, .053, "5.......", .1, .35);

    public static readonly Tune Tune = new("Park", 78, 4, .56, new Echo(1.5),
        new("A", ThemeTune.HomeRest, ThemeTune.Calm, Picking, Ground, new(Lead, Piano, .35, Room: .35)),
        new("B", ThemeTune.Away, ThemeTune.Sing, Picking, Ground, Veil, new(Lead, Whistle, .145, Room: .45, Shift: -12)),
        new("A'", ThemeTune.HomeRest, ThemeTune.Calm, Picking, Ground, Veil,
            new(Lead, Kalimba, .55, Room: .4), new(Lead, Glockenspiel, .25, ThemeTune.Sparkle, .4, .5)),
        new("Bridge", ThemeTune.Dream, ThemeTune.Float, Picking, Ground, Veil, new(Lead, Piano, .36, Room: .45)));
}
