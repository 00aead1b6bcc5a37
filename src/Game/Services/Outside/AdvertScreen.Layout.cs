using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class AdvertScreen
{
    /// <summary>Over all windows, below the loading screen.</summary>
    private const int Order = 400;

    [SceneData] private Button _closeButton = null!;
    [SceneData] private TimerTag _countdown = null!;

    private static AdvertScreen Build(string icon, Phrase slogan, bool isRewarded)
    {
        var area = Overlay.Build("advert", Order);
        area.Plate("loading/sky").Inset().Get<Image>()!.TakesHits = true;
        area.Rays(0, -120, .34f);
        const float Poster = 780, Edge = 10;
        area.Plate("photo/large").At(0, -120, Poster, Poster, Corner.Middle).Box("picture").Inset(Edge, Edge, Edge, Edge)
            .Framed(icon, Poster - 2 * Edge, Tint.Yellow);
        area.Text("title", slogan, 68).At(0, 510, 920, 360, Corner.Middle).Wrap = true;
        return area.Object.Add(new AdvertScreen
        {
            _countdown = area.TimerTag(isRewarded ? "reward.advert.UI" : null, textSize: TextSize.Large).At(Gap.Wide, 56),
            _closeButton = area.IconButton("line/close").At(Gap.Wide, Gap.Wide, from: Corner.TopRight).Named("close"),
        });
    }

    /// <summary>A few words over the game, which go by themselves.</summary>
    private static void SayBriefly(Phrase words)
    {
        const double Seconds = 2.5;
        var area = Overlay.Build("advert note", Order);
        var toast = area.Toast().At(0, 200, 860, from: Corner.Top);
        Scenes.Enter(Scenes.Active, area.Object);
        toast.Say(words, icon: "ticket/advert");
        area.Run(Vanish());

        System.Collections.IEnumerator Vanish()
        {
            yield return Wait.Seconds(Seconds);
            area.Object.Destroy();
        }
    }
}
