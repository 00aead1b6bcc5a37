/*
 * Sets a street with a rain cloud, an actor and a field of bushes, and returns the clip that moves
 * them. What is added later covers what came before, so the order of the calls in Shoot is the
 * depth of the scene. The clip finds each thing by its path of names, such as bareheaded/hat, so a
 * name and its track have to change together.
 */
using Velmora.Engine;
using static Velmora.Game.AudioController;

namespace Velmora.Game;

/// <summary>It rains on Finn, and something grows under his hat.</summary>
internal sealed class BushFilm() : Film("bushes", "bushes.advert.UI", width: 760)
{
    internal override Clip Shoot(Area set)
    {
        AddStreet(set);
        var cloud = set.Box("cloud").At(0, 215, from: Corner.Bottom);
        cloud.Icon("film/rain", 430).At(0, -290, from: Corner.Bottom).Named("rain");
        cloud.Icon("loading/cloud", 520).At(0, 0, from: Corner.Bottom);
        var finn = PutActor(set, "bareheaded", 0, "waves", "gasps", "chews");
        // Created after the faces but placed first, so the bush grows from behind the head.
        Put(finn, "film/bush", 0, 395, "bush").Object.PlaceFirst();
        Put(finn, "film/hat", 0, 365, "hat");
        Put(finn, "film/berry", 90, 560, "berry");
        AddField(set);

        // Turning points in seconds, shared by movements, faces and sounds to keep them together.
        // Positions in the tracks count from where a thing was put: the berry starts at 560 and
        // falls by 400 to 160 between 2.4 and 2.75. The rain drops 60 in .3 seconds and jumps back
        // in .01, four times over, which looks like a steady fall.
        const double Rains = .7, Sprouts = 1, Stops = 2.1, Falls = 2.4, Eats = 2.75;
        return new Clip(Name, Length).With(Ease.InOut)
            .On("cloud").X(-420, (Rains, 0), (Stops, 0), (3.2, 1700), 1700)
            .On("cloud/rain").Shown(Rains, Stops)
            .Y(0, (Rains, 0), (1, -60), (1.01, 0), (1.31, -60), (1.32, 0), (1.62, -60), (1.63, 0), (1.93, -60), (1.94, 0))
            .On("bareheaded").Y(0, (1.4, 0), (1.75, -110), (1.9, -90))
            .ScaleY(1, (.3, 1.03), (.6, 1), (Eats, 1), (2.85, .94), (3, 1.02), (3.15, .95), (3.3, 1))
            .On("bareheaded/waves").Shown(0, Sprouts).On("bareheaded/gasps").Shown(Sprouts, Eats).On("bareheaded/chews").Shown(Eats)
            .On("bareheaded/bush").Scale(0, (Sprouts, 0), (1.12, .35), (1.3, .3), (1.45, .7), (1.6, .62), (1.8, 1.08), (1.95, 1))
            .On("bareheaded/hat").Y(0, (Sprouts, 0), (1.12, 90), (1.3, 70), (1.45, 190), (1.6, 165), (1.8, 285), (1.95, 255))
            .TurnZ(0, (Sprouts, 0), (1.8, 9), (1.95, 6))
            .On("bareheaded/berry").Shown(Falls, Eats).Y(0, (Falls, 0), (Eats, -400)).X(0, (Falls, 0), (Eats, -80))
            .Hear(FilmPopTrigger, Sprouts, 1.35, 1.7).Hear(FilmBiteTrigger, Eats);
    }

    /// <summary>Finn stands behind the front row.</summary>
    private static void AddField(Area set)
    {
        // Gives 29 bushes, from -2520 to 2520. Each is 210 wide but only 180 from the next, so
        // they overlap without gaps. The remainder keeps the sign of i: odd bushes stand 14 higher
        // on the right and 14 lower on the left.
        const int Row = 14;
        set.Plate("film/soil").At(0, 255, from: Corner.Top);
        for (int i = -Row; i <= Row; i++) Put(set, "film/bush", i * 180, -345 + i % 2 * 14).Sized(210, 185);
    }
}
