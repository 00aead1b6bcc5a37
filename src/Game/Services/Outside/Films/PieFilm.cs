/*
 * Shoots an advert film in which three actors empty a pie while a fourth is below the counter.
 * Shoot places the actors, the slices and the steam, writes the tracks for the steam and Rosa, and
 * then lets Eat add the same set of tracks for each eater, shifted in time. All of them go into
 * one clip, which Shoot returns.
 */
using Velmora.Engine;
using static Velmora.Game.AudioController;

namespace Velmora.Game;

/// <summary>Rosa bends down for a fork. When she is back, only the dish is still there.</summary>
internal sealed class PieFilm() : Film("pies", "pies.advert.UI", width: 1060)
{
    /// <summary>Below the counter.</summary>
    private const float Hidden = -700;

    internal override Clip Shoot(Area set)
    {
        AddStreet(set);
        PutActor(set, "finn", 0, "waves", "chews");
        PutActor(set, "otis", -365, "waves", "chews");
        PutActor(set, "grandma", 365, "waves", "chews");
        Put(PutActor(set, "rosa", 0, "waves", "gasps"), "film/fork", -195, 70, "fork");
        AddCounter(set);
        var pie = set.Box("pie").At(0, -235, from: Corner.Bottom);
        pie.Plate("film/dish").At(0, 0, from: Corner.Middle);
        // Each slice is named after its picture, and Eat finds it as pie/slice. plus the last part
        // of that name.
        foreach (string slice in new[] { "slice.back", "slice.left", "slice.right" })
            pie.Plate("film/" + slice).At(0, -55, from: Corner.Middle).Named(slice);
        var steam = set.Box("steam").At(0, -120, from: Corner.Bottom);
        foreach (int side in new[] { -1, 1 }) steam.Icon("film/steam", 150).At(side * 205, 0, from: Corner.Bottom);
        steam.Object.Add<CanvasGroup>();

        // Rosa reaches Hidden at Down + .3 = .95, just when the first eater comes up. The eaters
        // follow .37 apart, and the last bite falls at 1.69 + .47 = 2.16, so the dish is empty
        // before Back. Moving one of these times means checking the others.
        const double Down = .65, Back = 2.5, Sees = 3;
        var film = new Clip(Name, Length).With(Ease.InOut)
            .On("steam").Y(0, 70, 0, 70, 0, 70).Alpha(.9, .1, .9, .1, .9, .1)
            .On("rosa").Y(0, (Down, 0), (Down + .1, 30), (Down + .3, Hidden), (Back, Hidden), (2.72, 20), (2.8, 0), (Sees, 0), (3.1, 70), (3.25, 0))
            .ScaleY(1, (.3, 1.05), (Down, 1), (Sees, 1), (3.1, 1.08), (3.25, .96), (3.4, 1))
            .On("rosa/waves").Shown(0, Sees).On("rosa/gasps").Shown(Sees).On("rosa/fork").Shown(Back)
            .Hear(FilmPopTrigger, Back).Hear(FilmOhTrigger, Sees);
        // The result is dropped here because Eat adds to the clip it is given. The extra keys
        // bring this actor up again by 4, only as far as -120.
        Eat(film, "otis", "left", .95, -275, (3.6, Hidden), (4, -120));
        Eat(film, "grandma", "right", 1.32, 275, (3.6, Hidden), (4, -120));
        return Eat(film, "finn", "back", 1.69, 0);
    }

    /// <summary>An actor comes up, has a slice in one bite, chews and is gone.</summary>
    /// <param name="later">Where the actor is then.</param>
    private static Clip Eat(Clip film, string who, string slice, double at, float aside, params ClipKey[] later)
    {
        // With at = .95 the slice is taken at 1.22 and bitten at 1.42. Between the two it moves
        // aside and up and shrinks to .3, then vanishes as the waving picture gives way to the
        // chewing one.
        double takes = at + .27, bites = takes + .2;
        return film.Hear(FilmPopTrigger, at).Hear(FilmBiteTrigger, bites)
            .On(who).Y([Hidden, (at, Hidden), (at + .2, 25), (at + .3, 0), (at + .75, 0), (at + .95, Hidden), .. later])
            .ScaleY(1, (bites, 1), (bites + .08, .93), (bites + .16, 1.03), (bites + .24, .94), (bites + .33, 1))
            .On(who + "/waves").Shown(0, bites).On(who + "/chews").Shown(bites)
            .On("pie/slice." + slice).Shown(0, bites)
            .X(0, (takes, 0), (bites, aside)).Y(0, (takes, 0), (bites, 255)).Scale(1, (takes, 1), (bites, .3));
    }
}
