/*
 * Lays out one table row per sound: how it is played, its level, its length in seconds, its number
 * of takes, and a function that draws one take on a Sketch. GameSounds gathers the rows into its
 * Effects list. SoundEffect.Record starts a fresh Sketch for each take, runs the row's function on
 * it, finishes the tape and sets the level, so takes share no tape or random state. A LocalSound
 * row gets a one-channel tape, and a LocalAmbient row also asks the tape to loop.
 */
using static Velmora.Art.Instruments;
using static Velmora.Art.SoundLevel;
using static Velmora.Art.SoundType;

namespace Velmora.Art;

/// <summary>Fields, boxes, tanks, ovens, cranes and money: the small sounds of the place itself.</summary>
public static class PlaceSounds
{
    /// <summary>
    /// Arrays indexed by take need one entry per take: CashGain has 8 takes and three arrays of 8,
    /// and a ninth take would index past their ends. A row's seconds also spread its Scatter
    /// pieces, so HelicopterArrive's 44 pieces in 4 s start about .09 s apart, swelling from about
    /// .05 to .9 near 1.9 s and sinking again. BarrelProcess squeezes and shifts its times, at *
    /// .93 + .1, which keeps the loosest piece between about .06 and 3.88 s. In WarehouseCrane both
    /// takes end their glides by 1.15 s, when the thud lands.
    /// </summary>
    public static readonly SoundEffect[] All =
    [
        new("CashGain", LocalSound, Small, .8, 8, (s, take) => s
            .Note(Kalimba, new[] { 5, 6, 7, 5, 8, 7, 6, 5 }[take], 0, .7, .4).Note(Kalimba, new[] { 8, 8, 10, 7, 10, 9, 9, 9 }[take], .06, .6, .4)
            .Note(MusicBox, new[] { 10, 11, 12, 12, 13, 12, 11, 12 }[take], .065, .1, .3)),

        new("HarvestStart", LocalSound, Small, .5, 3, (s, take) => s
            .Air(1700, 2600, .16, 0, .5).Air(2400, 1500, .12, .1, .35).Glide(300, 470 + take * 30, .06, .05, .35)),
        new("HarvestProcess", LocalAmbient, Felt, 4, 1, (s, _) => s
            .Scatter(14, .9, at => s.Air(s.Between(1200, 2400), s.Between(1300, 2200), s.Between(.15, .3), at, s.Between(.25, .6)))
            .Scatter(6, .8, at => s.Glide(s.Between(260, 340), s.Between(420, 560), .05, at, .18))),
        new("HarvestEnd", LocalSound, Small, .5, 3, (s, take) => s
            .Air(2200, 1400, .12, 0, .3).Note(Marimba, new[] { 3, 2, 4 }[take], .05, .5, .3)),
        new("WateringProcess", LocalAmbient, Felt, 4, 1, (s, _) => s
            .Bed(800, .7, .14).Scatter(110, 1, at => s.Drop(s.Between(420, 1900), at, s.Between(.05, .3)))),
        new("BushGrow", LocalSound, Small, .6, 4, (s, take) => s
            .Air(900, 2300, .22, 0, .35, .6).Glide(262, 524 + take * 35, .13, .03, .5).Note(Kalimba, 5 + take % 3, .15, .3, .3)),

        new("BerryBoxPlace", LocalSound, Small, .4, 4, (s, take) => s
            .Beat(Conga, 0, .45, -2).Beat(Wood, .006, .55, -12 + take).Air(1400, 700, .07, .01, .4, .1)),
        new("BerryCapsulePlace", LocalSound, Small, .4, 3, (s, take) => s
            .Glide(420 + take * 15, 240, .09, 0, .8).Beat(Conga, .012, .3, 2)),
        new("BerryBarPlace", LocalSound, Small, .4, 3, (s, take) => s
            .Beat(Wood, 0, .5, -10 + take).Beat(Wood, .045, .3, -7 + take).Beat(Heart, 0, .3, 9)),

        // These two last as long as the work does: no pitch that stretching could bend out of tune.
        new("BarrelProcess", LocalSound, Work, 4, 1, (s, _) => s
            .Air(260, 420, 4, 0, 1.2, .5, .8)
            .Scatter(44, 1, at => s.Glide(
                s.Between(150, 260), s.Between(300, 520), s.Between(.05, .1), at * .93 + .1, .12 + .3 * Math.Sin(at * Math.PI / 4)))),
        new("OvenProcess", LocalSound, Work, 4, 1, (s, _) => s
            .Air(170, 240, 4, 0, 2, .55, .9).Air(420, 600, 4, 0, .25, .6, 1.5)
            .Scatter(22, 1, at => s.Air(s.Between(1100, 2000), 900, .03, at * .95 + .08, s.Between(.4, 1.4), .15))),

        new("WarehouseCrane", LocalSound, Work, 1.7, 2, (s, take) => (take == 0
            ? s.Glide(131, 175, 1.15, 0, .25, .7, .006).Glide(524, 700, 1.15, 0, .1, .3, .006)
            : s.Glide(175, 147, .6, 0, .25, .7, .006).Glide(147, 196, .55, .55, .25, .7, .006).Glide(588, 784, .55, .55, .1, .3, .006))
            .Air(700, 900, 1.1, .03, .12).Beat(Conga, 1.15, .35, -4 - take * 2).Beat(Wood, 1.16, .12, -12 - take * 2)),
        new("HelicopterArrive", LocalSound, Small, 4, 1, (s, _) => s
            .Scatter(44, 0, at => s.Air(420, 230, .085, at, .9 * Math.Pow(Math.Sin(Math.Min(at + .2, 4) / 4.2 * Math.PI), 1.5), .25, 1.3))
            .Glide(98, 87, 4, 0, .03, .4)),
    ];
}
