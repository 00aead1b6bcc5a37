/*
 * Shoots an advert film on a tilted hill. The truck has no sideways track; the drive is the row of
 * sights sliding past it, to -620 by Stops, back to -500 by 2 as the truck rolls, and on to -1200
 * once Otis walks. Sway supplies the keys for shaking and for walking.
 */
using Velmora.Engine;
using static Velmora.Game.AudioController;

namespace Velmora.Game;

/// <summary>The hill is too steep for the truck, but not for Otis.</summary>
internal sealed class TruckFilm() : Film("trucks", "trucks.advert.UI", width: 760)
{
    private const float Slope = 12;
    private const int Puffs = 6;

    internal override Clip Shoot(Area set)
    {
        string[] sights = ["film/tree", "film/cottage", "film/tree", "film/cottage.blue"];
        AddClouds(set);
        // Whatever is put on the hill tilts with it, so the sights and Otis are turned by Slope
        // the other way to stand upright.
        var hill = set.Box("hill").At(0, 140, from: Corner.Middle).Turned(-Slope);
        var way = hill.Box("way").At(0, 0, from: Corner.Middle);
        // Fourteen sights, 430 apart, reach from -2130 to 3460.
        for (int i = 0; i < 14; i++) Put(way, sights[i % 4], i * 430 - 2130, -50).Turned(Slope);
        hill.Plate("film/road").At(0, 0, from: Corner.Top);
        for (int i = 0; i < Puffs; i++) hill.Icon("film/puff", 150).At(-275, 70, from: Corner.Middle).Named($"puff{i}");
        Put(hill, "film/otis.carries", -20, -130, "otis").Turned(Slope);
        Put(hill, "film/truck", 0, -140, "truck");

        const double Stops = 1.3, Rolls = 1.6, Lift = 2.35, Walks = 2.8;
        var film = new Clip(Name, Length)
            .On("hill/way").X(0, (Stops, -620), (Rolls, -620), (2, -500), (Walks, -500), -1200).With(Ease.InOut)
            .On("hill").Scale(1.3, (2.2, 1.3), (Walks, 1))
            .On("hill/otis").Shown(Lift - .05).ScaleY(.3, (Lift, .3), (2.7, 1.04), (Walks, 1)).TurnZ([0, .. Sway(Walks, Length, .2, 5)])
            .On("hill/truck").Y([0, .. Sway(0, Stops, .09, 4), (2.2, 0), (Lift, -14), (2.7, 440), .. Sway(Walks, Length, .2, 8, 425)])
            .TurnZ([0, .. Sway(.9, Rolls, .07, 1.5f), (2, -2), (2.2, 0), (2.6, -Slope), .. Sway(Walks, Length, .2, 3, -Slope)])
            .Hear(FilmMotorTrigger, 0).Hear(FilmStretchTrigger, Rolls).Hear(FilmLiftTrigger, Lift);
        // The steps sound every .2 from Walks + .2, in time with the keys that Sway makes for the
        // walk.
        for (double at = Walks + .2; at < Length - .1; at += .2) film.Hear(FilmStepTrigger, at);
        for (int i = 0; i < Puffs; i++)
        {
            // A puff waits at scale 0 until its turn and lives for .7. The last starts at 5 * .27
            // = 1.35 and is gone at 2.05.
            double at = i * .27;
            film.On($"hill/puff{i}").X(0, (at, 0), (at + .7, -170)).Y(0, (at, 0), (at + .7, 110)).Scale(0, (at, 0), (at + .12, .8), (at + .7, 1.5))
                .Alpha(1, (at + .25, 1), (at + .7, 0));
        }
        return film;
    }

    /// <summary>To and fro around a value.</summary>
    private static IEnumerable<ClipKey> Sway(double from, double to, double step, float swing, float around = 0)
    {
        // The sign flips before each key, so a swing of 8 around 425 gives 425, 417, 433, 417. The
        // last key stays off the middle; the key that the caller puts next has to bring the value
        // back.
        yield return (from, around);
        for (double at = from + step; at < to; at += step) yield return (at, around + (swing = -swing));
    }
}
