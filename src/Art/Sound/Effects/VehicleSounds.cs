using static Velmora.Art.Instruments;
using static Velmora.Art.SoundLevel;
using static Velmora.Art.SoundType;

namespace Velmora.Art;

/// <summary>Trucks, forklifts and the toy car of the dice game: little motors that purr and never roar.</summary>
public static class VehicleSounds
{
    public static readonly SoundEffect[] All =
    [
        new("TruckMoving", LocalAmbient, Felt, 2, 1, (s, _) => Purr(s, 52, 118).Bed(420, .7, .12)),
        new("TruckEngineIdle", LocalAmbient, Felt, 2, 1, (s, _) => Purr(s, 28, 93)),
        new("ForklifterMoving", LocalAmbient, Felt, 2, 1, (s, _) => Purr(s, 58, 165).Bed(700, 1.2, .1)),
        new("TruckBreaks", LocalSound, Small, .7, 3, (s, _) => s
            .Air(1500, 800, .34, 0, .7, .12, .8).Beat(Conga, .05, .2, -5).Glide(240, 160, .16, 0, .2)),
        new("TruckSpeedUp", LocalSound, Small, 1.2, 3, (s, take) => Rev(s, .9, 105 + take * 3, 165 + take * 3)),
        // The hill is too steep.
        new("FilmMotor", GlobalSound, Small, 1.6, 1, (s, _) => Rev(s, 1.2, 175, 80).Beat(Conga, 1.25, .4, -5).Air(900, 300, .2, 1.25, .4)),
        new("AnyTransportWakeUp", LocalSound, Event, .7, 3, (s, take) => s
            .Note(Clarinet, 0, 0, .5, .8, length: .07).Note(Clarinet, 2, 0, .4, .8, length: .07)
            .Note(Clarinet, 0, .15, .5, .8, length: .14).Note(Clarinet, 2 + take % 2, .15, .4, .8, length: .14).Beat(Heart, 0, .3, 12)),

        new("DiceGameCarIdle", LocalAmbient, Felt, 2, 1, (s, _) => Purr(s, 33, 125)),
        new("DiceGameCarSpeedUp", LocalSound, Event, 1.4, 1, (s, _) => Rev(s, 1.1, 125, 250).Note(Kalimba, 3, .75, .3).Note(Kalimba, 5, .84, .35)),
    ];

    /// <summary>A ring of soft puffs.</summary>
    private static Sketch Purr(Sketch sketch, int puffs, double hertz) =>
        sketch.Scatter(puffs, .15, at => Puff(sketch, hertz, at, sketch.Between(.75, 1)));

    /// <summary>Puffs that come faster and higher.</summary>
    private static Sketch Rev(Sketch sketch, double seconds, double low, double high)
    {
        for (double at = 0; at < seconds;)
        {
            double part = at / seconds, hertz = low + (high - low) * part;
            Puff(sketch, hertz, at, Math.Sin(Math.PI * Math.Min(1, part + .12)));
            at += 1 / (15 + 15 * part);
        }
        return sketch;
    }

    /// <summary>One stroke of a toy motor: a low belly, and a pop above it that small speakers can play.</summary>
    private static Sketch Puff(Sketch sketch, double hertz, double at, double gain) =>
        sketch.Glide(hertz * 1.25, hertz * .9, .055, at, gain * .6, .6).Glide(hertz * 4.4, hertz * 3, .035, at, gain * .5, .3);
}
