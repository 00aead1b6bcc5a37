using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads from scene to scene.</summary>
public sealed partial class LoadCanvas
{
    public const string
        MainSceneName = "MainScene",
        ParkCitySceneName = "CityScene",
        EventSpaceSceneName = "EventSpaceScene",
        EventSkySceneName = "EventSkyScene",
        EventAsiaSceneName = "EventAsiaScene",
        EventWaterSceneName = "EventWaterScene";

    /// <summary>The park's place in the list of scenes.</summary>
    private const int ParkCityScene = 2;

    /// <summary>From this progress on a scene only waits to be let in.</summary>
    private const float Ready = .9f;

    /// <summary>Seconds before the screen begins to fade, and then until it is gone.</summary>
    private const float FadeDelay = .5f, FadeTime = .5f;

    private static Routine? _fadeCoro;

    private bool _sceneInitialized;

    /// <summary>A change of scenes runs behind the loading screen.</summary>
    public static bool UsingLoadingScreen { get; set; }

    /// <summary>When the scene that is being loaded was ready to be let in; none before.</summary>
    public static GameTimestamp? SceneLoadedTimeStamp { get; private set; }

    /// <summary>Leaves all other scenes for this one. While another change is under way, it waits for its turn.</summary>
    /// <param name="checkBundles">Fetches what the scene needs and the device lacks.</param>
    /// <param name="additionalRequirement">The scene waits until this holds.</param>
    public static void ChangeToScene(string targetScene, bool checkBundles = false, Func<bool>? additionalRequirement = null)
    {
        var canvas = ActiveLoadCanvas();
        canvas.Run(canvas.ChangeScene(targetScene, checkBundles, additionalRequirement));
    }

    /// <summary>Adds the park to the scene that is there.</summary>
    public static void LoadParkScene(Action callback)
    {
        var canvas = ActiveLoadCanvas();
        canvas.StopFade();
        canvas.Run(canvas.LoadScene(ParkCitySceneName, null, SceneMode.Additive, callback));
    }

    public static void UnloadParkScene(Action callback)
    {
        var canvas = ActiveLoadCanvas();
        canvas.Run(canvas.UnloadAdditiveScene(ParkCityScene, callback));
    }

    /// <summary>The controllers of the new scene have started, so it can be seen.</summary>
    public static void OnSceneInited()
    {
        if (Instance is not { } canvas) return;
        canvas._sceneInitialized = true;
        canvas.FadeOut();
    }

    private IEnumerator ChangeScene(string targetScene, bool checkBundles, Func<bool>? additionalRequirement)
    {
        if (UsingLoadingScreen) yield return Wait.Until(static () => !UsingLoadingScreen);
        StopFade();
        UpdateLanguageOnCanvas();
        if (checkBundles)
        {
            Cover();
            yield return FetchBundles();
        }
        yield return LoadScene(targetScene, additionalRequirement, SceneMode.Single, null);
    }

    /// <summary>Offers what is missing for download, and waits until it is there.</summary>
    internal IEnumerator FetchBundles()
    {
        yield return InternetConnectionChecker.StartCoroutineWithInternetCheck(AssetBundleLoader.LoadBundleHashDataCoroutine(), this);
        if (AssetBundleLoader.PrestigeBundlesReady(out var missing)) yield break;
        bool accepted = false;
        SetOnLoadBundlesCallBack(() => accepted = true);
        EnableLoadBundlesWindow(AssetBundleLoader.GetBundlesSize(missing));
        yield return Wait.Until(() => accepted);
        yield return InternetConnectionChecker.StartCoroutineWithInternetCheck(AssetBundleLoader.LoadBundlesCoroutine(missing, notifyProgress: true), this);
    }

    private IEnumerator LoadScene(string targetScene, Func<bool>? additionalRequirement, SceneMode mode, Action? callback)
    {
        Cover();
        if (mode == SceneMode.Single && Scenes.Active.BuildPosition != 0) yield return LeaveScene(Scenes.Active);
        Log.EmptyTraceLog($"Load scene {targetScene}");
        AssetBundleLoader.UnloadBundles();
        AssetBundleLoader.PreloadBundles(targetScene);

        var load = Scenes.Load(targetScene, mode);
        load.AllowActivation = _sceneInitialized = false;
        SceneLoadedTimeStamp = null;
        do
        {
            ShowProgress(load.Progress, mode == SceneMode.Single ? InitController.InitReference?.InitProgress ?? 0 : 0);
            yield return null;
            if (load.Progress < Ready) continue;
            SceneLoadedTimeStamp ??= GameTime.Now;
            load.AllowActivation |= additionalRequirement?.Invoke() != false;
        }
        while (!load.IsDone || (mode == SceneMode.Single && !_sceneInitialized));

        callback?.Invoke();
        if (mode == SceneMode.Additive) FadeOut();
        UsingLoadingScreen = false;
    }

    /// <summary>Frees the old scene before the new one needs its room. An empty one takes its place meanwhile.</summary>
    private static IEnumerator LeaveScene(Scene old)
    {
        Scenes.Active = Scenes.NewScene("empty");
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        Scenes.Enter(Scenes.Active, camera);
        yield return Scenes.Unload(old);
    }

    private IEnumerator UnloadAdditiveScene(int targetSceneIndex, Action onCompleted)
    {
        SceneLoad? unload = null;
        Isolated.Run(() => unload = Scenes.Unload(targetSceneIndex));
        if (unload is not null) yield return unload;
        Object.SetActive(false);
        onCompleted();
    }

    /// <summary>The scene and the start of its controllers are one half each.</summary>
    private void ShowProgress(float sceneProgress, float initProgress)
    {
        float total = (sceneProgress + initProgress) / 2;
        _progressBar.SetBar(total, 1);
        _progressBar.SetValueText($"{Math.Round(total * 100)}%");
    }

    private void Cover() => (UsingLoadingScreen, _canvasGroup.Alpha) = (true, 1);

    private void FadeOut() => _fadeCoro = Run(Fade());

    private void StopFade()
    {
        Stop(_fadeCoro);
        _fadeCoro = null;
    }

    private IEnumerator Fade()
    {
        yield return Wait.RealSeconds(FadeDelay);
        for (float left = 1; left > 0; left -= Clock.Delta / FadeTime)
        {
            _canvasGroup.Alpha = left;
            yield return null;
        }
        _canvasGroup.Alpha = 0;
        _fadeCoro = null;
        Object.SetActive(false);
        ShowProgress(0, 0);
    }
}
