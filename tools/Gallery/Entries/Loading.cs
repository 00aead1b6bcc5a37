/*
 * Builds the loading canvas under the stage's root, gives it hints, callbacks and a fixed
 * progress, and then opens whatever window the state names. The second entry shows the advert
 * screen of one film instead, and shares nothing with the first but the stage.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The loading screen, and what it asks.</summary>
internal static class Loading
{
    [Entry("loading", "progress", "language", "privacy", "download", "offline", "city")]
    private static void Show(Stage stage)
    {
        Platform.PrivacyPolicy = new Uri("https://velmora.example/privacy");
        var root = LoadCanvas.Build();
        root.SetParent(stage.Root);
        var canvas = root.Get<LoadCanvas>()!;
        canvas.Hints = new LoaderScreenHintsController(GameDataBase.Load<LoadGameData>(GameDataBase.LoadGameDataID)
            .PrepareContainer<HintsDataContainer>());
        canvas.SetOnLanguageSelectedCallBack(LocalizationController.SetCurrentLanguage, canvas.EnablePolicyWindow);
        canvas.SetReconnectCallBack(() => { });
        LoadCanvas.SetLoadProgress(1, 4, .625f);
        // The bar is hidden behind the language and privacy windows; the other states keep it.
        canvas.ProgressBar.Object.SetActive(stage.View.State is not ("language" or "privacy"));
        // "progress" has no case, so it leaves the canvas with just its bar and hints.
        switch (stage.View.State)
        {
            case "language": canvas.EnableLanguageWindow(); break;
            case "privacy": canvas.EnablePolicyWindow(); break;
            case "download": canvas.EnableLoadBundlesWindow(12.34f); break;
            case "offline": canvas.ShowNotInternetErrow(true); break;
            case "city": canvas.ShowWay(CityEventType.Sky); break;
        }
    }

    /// <summary>
    /// The states must equal names in Film.All, because First throws when none matches. The
    /// callback runs this method again, so the same film is prepared and opened anew.
    /// </summary>
    [Entry("advert", "pies", "trucks", "jam", "bushes")]
    private static void ShowAdvert(Stage stage) =>
        AdvertScreen.Prepare(Film.All.First(film => film.Name == stage.View.State)).Open(isRewarded: true, _ => ShowAdvert(stage));
}
