/*
 * Builds what an advert puts on the screen: the backdrop, the set of the film, the close button,
 * the countdown and the note after an early end. Build runs while the screen is prepared, the
 * countdown is added only at Open, and the note gets an overlay of its own because the advert's is
 * already destroyed by then.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class AdvertScreen
{
    /// <summary>Over all windows, below the loading screen.</summary>
    private const int Order = 400;

    [SceneData] private CanvasGroup _picture = null!;
    [SceneData] private FilmSet _set = null!;
    [SceneData] private Button _closeButton = null!;
    private TimerTag _countdown = null!;

    private static AdvertScreen Build(Film film)
    {
        var area = Overlay.Build("advert", Order);
        // Covers the whole overlay and takes the clicks, so that they do not reach the windows
        // below.
        area.Object.Add(new Image { TakesHits = true });
        var picture = area.Box("picture").Inset();
        picture.Plate("loading/sky").Inset();
        picture.Rays(0, 0, .3f);
        return area.Object.Add(new AdvertScreen
        {
            _picture = picture.Object.Add(new CanvasGroup { IsAwaited = true }),
            _set = FilmSet.Build(picture.Box("set"), film),
            _closeButton = picture.IconButton("line/close").At(Gap.Wide, Gap.Wide, from: Corner.TopRight).Named("close"),
        });
    }

    /// <summary>
    /// Needs _isRewarded, which Open sets just before; only a rewarded advert gets the words about
    /// its reward.
    /// </summary>
    private void AddCountdown() => _countdown = _picture.Object.Get<Area>()!
        .TimerTag(_isRewarded ? "reward.advert.UI" : null, textSize: TextSize.Large).At(Gap.Wide, 56);

    /// <summary>A few words over the game, which go by themselves.</summary>
    private static void SayBriefly(Phrase words)
    {
        const double Seconds = 2.5;
        var area = Overlay.Build("advert note", Order);
        var toast = area.Toast().At(0, 200, 860, from: Corner.Top);
        Scenes.Enter(Scenes.Active, area.Object);
        toast.Say(words, icon: "ticket/advert");
        // The note removes itself after 2.5 seconds, so the caller keeps no hold of it.
        area.Run(Vanish());

        System.Collections.IEnumerator Vanish()
        {
            yield return Wait.Seconds(Seconds);
            area.Object.Destroy();
        }
    }
}
