using static Velmora.Art.Instruments;
using static Velmora.Art.SoundLevel;
using static Velmora.Art.SoundType;

namespace Velmora.Art;

/// <summary>The moments that matter in workshop, office, offers, pass and daily tasks. Most are heard over a click, a window or a reward.</summary>
public static class MomentSounds
{
    public static readonly SoundEffect[] All =
    [
        // A rubber stamp, and the slip flies to the bench.
        new("WorkshopOrderTaken", GlobalSound, Event, 1, 1, (s, _) => s
            .Beat(Heart, 0, .7, 7).Beat(Wood, .004, .5, -12).Air(700, 2600, .22, .1, .35, .6)
            .Note(Pizzicato, 0, .16, .7).Note(Pizzicato, 3, .27, .8)),
        // Three blows of a hammer, the last on the anvil.
        new("WorkshopStageStart", GlobalSound, Event, 1.1, 1, (s, _) => s
            .Beat(Wood, 0, .6, -7).Beat(Conga, 0, .3).Beat(Wood, .15, .6, -5).Beat(Conga, .15, .3)
            .Beat(Wood, .3, .7, -2).Note(SteelPan, 5, .3, .6).Note(Glockenspiel, 10, .3, .15)),
        // A horn toots twice, and the goods roll away.
        new("WorkshopOrderSent", GlobalSound, Event, 1.2, 1, (s, _) => s
            .Note(Clarinet, -2, 0, .5, length: .08).Note(Clarinet, 0, 0, .4, length: .08)
            .Note(Clarinet, 0, .16, .5, length: .22).Note(Clarinet, 3, .16, .4, length: .22).Air(1800, 400, .6, .3, .35, .25)),

        // A piece slides into its place.
        new("OfficeModuleFit", GlobalSound, Event, .9, 2, (s, take) => s
            .Air(500, 1100, .14, 0, .4, .7).Beat(Heart, .13, .6, 9).Beat(Wood, .135, .4, -9).Note(Piano, 2 + take, .15, .5)),
        new("OfficeModuleUpgrade", GlobalSound, Joy, 1.7, 1, (s, _) => s
            .Air(900, 3400, .35, 0, .2, .8).Note(Piano, 0, 0, .6).Note(Piano, 2, .07, .6).Note(Piano, 3, .14, .7).Note(Piano, 5, .21, .8)
            .Note(Star, 10, .34, .35, pan: .3).Note(Star, 12, .44, .25, pan: -.3)),

        // The bell over a shop's door.
        new("OfferOpen", GlobalSound, Touch, 1.3, 2, (s, take) => s
            .Note(MusicBox, 10, .16, .6, pan: -.2).Note(MusicBox, 8 - take, .26, .6, pan: .2).Note(Harp, 5, .26, .4)),
        // A harp opens the door, and strings bid welcome.
        new("ClubJoin", GlobalSound, Joy, 2.4, 1, (s, _) => s
            .Note(Harp, -5, 0, .6).Note(Harp, -2, .05, .6).Note(Harp, 0, .1, .7).Note(Harp, 2, .15, .7).Note(Harp, 3, .2, .8).Note(Harp, 5, .25)
            .Note(Strings, 0, .25, .4, length: .8).Note(Strings, 3, .25, .35, length: .8).Note(Strings, 7, .25, .3, length: .8)
            .Note(Star, 13, .7, .2)),
        // A crack, shards, and crystals that roll out.
        new("PigBankBreak", GlobalSound, Joy, 1.6, 1, (s, _) => s
            .Beat(Conga, 0, .7, 4).Beat(Wood, 0, .8, 5).Air(3600, 1800, .14, 0, 1, .05).Beat(Wood, .07, .4, 9).Beat(Wood, .12, .3, 12)
            .Scatter(9, .8, at => s.Note(Glockenspiel, (int)s.Between(9, 15), .14 + at * .4, .35 - at * .12, pan: s.Between(-.5, .5)))),

        new("PassLevel", GlobalSound, Event, 1.4, 1, (s, _) => s
            .Beat(Brush, 0, .4).Note(SteelPan, 0, 0, .7).Note(SteelPan, 3, .11, .7).Note(SteelPan, 5, .22, .8).Note(SteelPan, 8, .38)),
        // The two strokes of a tick.
        new("DailyTaskDone", GlobalSound, Event, 1.1, 1, (s, _) => s
            .Air(2600, 1800, .05, 0, .5).Air(1800, 3600, .11, .08, .5).Note(Ukulele, 3, .08, .7).Note(Ukulele, 5, .2).Note(MusicBox, 10, .2, .3)),
    ];
}
