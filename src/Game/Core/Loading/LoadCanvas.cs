using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The loading screen, one for the whole process. It lies over every change of scenes, shows how far things are, and asks what has to be
/// asked before the game can go on.
/// </summary>
public sealed partial class LoadCanvas : Component, INoInternetPopup
{
    /// <summary>Seconds for each hint.</summary>
    private const double HintTime = 5;

    private static LoadCanvas? _instance;

    private double _nextHint;

    static LoadCanvas() => Host.AddReset(nameof(LoadCanvas), static () =>
        (_instance, _fadeCoro, UsingLoadingScreen, SceneLoadedTimeStamp) = (null, null, false, null));

    /// <summary>The one that is there.</summary>
    public static LoadCanvas? Instance => _instance.Exists() ? _instance : null;

    public ProgressBar ProgressBar => _progressBar;

    /// <summary>Something to read while the player waits.</summary>
    public LoaderScreenHintsController? Hints { private get; set; }

    /// <summary>Shows the loading screen at once, as opaque as it last was.</summary>
    public static LoadCanvas ActiveLoadCanvas()
    {
        _instance = Instance ?? Scenes.All<LoadCanvas>(inactiveToo: true).FirstOrDefault() ?? Make();
        _instance.Object.SetActive(true);
        return _instance;
    }

    /// <summary>Tells how far a download is.</summary>
    /// <param name="currentCount">Finished files.</param>
    /// <param name="progress">The share of everything, from 0 to 1.</param>
    public static void SetLoadProgress(int currentCount, int maxCount, float progress)
    {
        _instance = Instance ?? Make();
        _instance._progressBar.SetValueText($"{Math.Min(currentCount + 1, maxCount)}/{maxCount} ({Math.Round(progress * 100)}%)");
        _instance._progressBar.SetBar(progress, 1);
    }

    // ---------- what the player is asked ----------

    public void SetOnLanguageSelectedCallBack(Action<CurrentLanguage> selected, Action closed)
    {
        _languageWindow.SetOnLanguageChangeCallback(language =>
        {
            selected(language);
            _languageWindow.UpdateCurrentLanguage(language);
            UpdateLanguageOnCanvas();
        });
        _languageWindow.SetOnCloseCallBack(closed);
    }

    public void EnableLanguageWindow()
    {
        _languageWindow.UpdateCurrentLanguage(LocalizationController.CurrentLanguage);
        _languageWindow.Object.SetActive(true);
    }

    public void SetOnPrivacyAcceptedCallBack(Action callback) => _privacyWindowView.OnPolicyAccepted.Add(callback);

    public void EnablePolicyWindow() => _privacyWindowView.Object.SetActive(true);

    public void SetOnLoadBundlesCallBack(Action callback) => _loadBundlesWindowView.OnLoadAccepted.Add(callback);

    /// <param name="loadSize">Megabytes.</param>
    public void EnableLoadBundlesWindow(float loadSize) => _loadBundlesWindowView.Show(loadSize);

    public void ShowNotInternetErrow(bool value) => _internenPopUpError.Object.SetActive(value);

    public void SetReconnectCallBack(Action callback) => _internenPopUpError.SetReconnectCallback(callback);

    public void ResetReconnectBtn() => _internenPopUpError.ResetRecconectBtn();

    /// <summary>Its labels outlive the scenes, so it translates them itself.</summary>
    public void UpdateLanguageOnCanvas()
    {
        foreach (var text in Object.GetAllBelow<TextLocalizationComponentAtLoader>(inactiveToo: true)) text.UpdateText();
        _nextHint = 0;
    }

    protected override void OnCreate()
    {
        _instance = this;
        Scenes.KeepAcrossScenes(Object);
        UpdateLanguageOnCanvas();
    }

    protected override void OnEnable() => MakeRoom(1);

    protected override void OnFrame()
    {
        MakeRoom(1 - MathF.Exp(-Speed * Clock.RealDelta));
        if (Clock.RealTime >= _nextHint) ShowHint();
    }

    private void ShowHint()
    {
        _hint.Text = Hints?.ChooseNextHint() ?? "";
        _nextHint = Clock.RealTime + (_hint.Text.Length > 0 ? HintTime : 0);
    }

    /// <summary>The island makes room for whatever is asked, and hints wait.</summary>
    private void MakeRoom(float share)
    {
        bool asks = _languageWindow.Activated || _notices.Any(static notice => notice.Object.ActiveSelf);
        _hint.Object.SetActive(!asks);
        _picture.AnchoredPosition = Vector2.Lerp(_picture.AnchoredPosition, new Vector2(0, asks ? 0 : -Low), share);
    }

    private static LoadCanvas Make()
    {
        var made = Build();
        Scenes.Enter(Scenes.Active, made);
        return made.Get<LoadCanvas>()!;
    }
}
