/*
 * Shoots an advert film in two halves: things are placed in the set under names, then a clip gets
 * tracks that find them by those names. A thing put inside another is reached by a path, so the
 * spoon is grandma/spoon, and a name changed in one half must be changed in the other. Shown
 * tracks that share a time swap one picture for the next.
 */
using Velmora.Engine;
using static Velmora.Game.AudioController;

namespace Velmora.Game;

/// <summary>Grandmother pulls the spoon out of the jam. The jar comes along, then the table, and at last it all sticks to the camera.</summary>
internal sealed class JamFilm() : Film("jam", "jam.advert.UI", width: 840)
{
    internal override Clip Shoot(Area set)
    {
        AddStreet(set);
        var grandma = PutActor(set, "grandma", -230, "waves", "gasps", "cheers");
        Put(grandma, "film/spoon", 280, 110, "spoon").Object.PlaceFirst();
        AddCounter(set);
        Put(set, "film/jar", 190, -265, "jar");
        set.Icon("film/splat", 800).At(190, -20, from: Corner.Middle).Named("splat");
        Put(set, "film/jar", 190, -70, "stuck").Turned(14);

        // Hits is 2.35 + .22 = 2.57, when the growing jar vanishes and splat and stuck appear.
        // From 1.6 to Snaps the jar's heights stay 75 above the counter's, such as 145 over 70 at
        // 1.8, so that it rides along; change both tracks together.
        const double First = .6, Second = 1.3, Snaps = 2.35, Hits = Snaps + .22, Laughs = 3;
        return new Clip(Name, Length).With(Ease.InOut)
            .On("grandma").ScaleY(1, (First, 1), (.9, 1.28), (1.1, .95), (Second, 1), (1.65, 1.32), (Snaps, 1.4), (2.45, .84), (2.6, 1.04), (2.75, 1))
            .On("grandma/waves").Shown(0, .9).On("grandma/gasps").Shown(.9, Laughs).On("grandma/cheers").Shown(Laughs)
            .On("grandma/spoon").TurnZ(0, (.15, -5), (.35, 5), (.5, 0))
            .On("counter").Y(0, (1.6, 0), (1.8, 70), (1.95, 50), (2.1, 85), (2.25, 65), (Snaps, 95), (2.5, 0), (2.58, 22), (2.66, 0))
            .On("jar").Shown(0, Hits).Scale(1, (Snaps, 1), (Hits, 3))
            .Y(0, (.7, 0), (.9, 75), (1.06, 0), (1.4, 0), (1.6, 75), (1.8, 145), (1.95, 125), (2.1, 160), (2.25, 140), (Snaps, 170), (Hits, -160))
            .On("splat").Shown(Hits).ScaleX(.3, (Hits, .3), (Hits + .08, 1.08), (Hits + .18, 1)).ScaleY(.3, (Hits, .3), (Hits + .08, 1.08), 1.15)
            .On("stuck").Shown(Hits).Scale(1.5, (Hits, 1.5), (Hits + .15, 1.15)).Y(0, (Laughs, 0), -130).TurnZ(0, (Laughs, 0), 9)
            .Hear(FilmStretchTrigger, First, Second).Hear(FilmStepTrigger, 1.06, 2.5).Hear(FilmPopTrigger, Snaps).Hear(FilmSplatTrigger, Hits);
    }
}
