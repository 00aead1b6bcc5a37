using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Takes the game from its start to the main scene: signs in, finds the time, greets new players, starts the services and fetches what is
/// missing. Whatever does not answer is left behind.
/// </summary>
public sealed partial class MainSceneLoadController : Component
{
    /// <summary>Seconds that the time servers get for an attempt.</summary>
    private const float TimeLimit = 10;

    /// <summary>Seconds after which the main scene no longer waits for its remote configuration.</summary>
    private const long ConfigurationLimit = 10;

    private const string FirstTimeBooted = "FirstTimeBooted";

    [SceneData] private LoadCanvas _loadCanvas = null!;
    private Task _remoteControlTask = Task.CompletedTask;
    private int _isFirstTimeBooted;

    public LoadCanvas LoadCanvas { init => _loadCanvas = value; }

    protected override void OnCreate()
    {
        CheatsController.IsCheatsButtonActive = Platform.IsSandbox;
        SaveSystem.MigrateFromLiteDbCheck();
        SocialController.Init();
        LoadData();
        Platform.Device.StaysAwake = true;
    }

    protected override void OnStart() => Run(WaitForTimeSynced());

    private void LoadData()
    {
        var data = GameDataBase.Load<LoadGameData>(GameDataBase.LoadGameDataID);
        _remoteControlTask = RemoteConfigInstance.RefreshConfig();
        LocalizationController.DetermineCurrentLanguage();
        _loadCanvas.UpdateLanguageOnCanvas();
        _loadCanvas.Hints = new LoaderScreenHintsController(data.PrepareContainer<HintsDataContainer>());
    }

    private IEnumerator WaitForTimeSynced()
    {
        while (true)
        {
            bool waits = true;
            GameTime.TrySyncTime(TimeLimit, () => waits = false);
            yield return Wait.Until(() => !waits || GameTime.TimeSynced);
            _loadCanvas.ShowNotInternetErrow(!GameTime.TimeSynced);
            if (GameTime.TimeSynced) break;
        }
        TryLoadGame();
    }

    /// <summary>Only a new player is asked for a language and told about privacy.</summary>
    private void TryLoadGame()
    {
        _isFirstTimeBooted = Preferences.GetInt(FirstTimeBooted);
        if (_isFirstTimeBooted != 0)
        {
            ProcessPrivacyPolicyAccepted();
            return;
        }
        _loadCanvas.ProgressBar.Object.SetActive(false);
        _loadCanvas.SetOnPrivacyAcceptedCallBack(ProcessPrivacyPolicyAccepted);
        _loadCanvas.SetOnLanguageSelectedCallBack(LocalizationController.SetCurrentLanguage, _loadCanvas.EnablePolicyWindow);
        _loadCanvas.EnableLanguageWindow();
    }

    private void ProcessPrivacyPolicyAccepted()
    {
        Preferences.Flush();
        _loadCanvas.ProgressBar.Object.SetActive(true);
        Run(TrackingAuthorization());
    }

    private IEnumerator LoadBundles()
    {
        // The packages that are needed follow from the save, which may still be replaced by a newer one.
        yield return Wait.Until(static () => !SocialController.RestoreCloudSaveInProgress);
        yield return _loadCanvas.FetchBundles();
        yield return InternetConnectionChecker.StartCoroutineWithInternetCheck(LoadRemoteGameDataBytes(), _loadCanvas);
        LocalizationController.Dispose();
        LoadCanvas.ChangeToScene(LoadCanvas.MainSceneName, additionalRequirement: CheckDownloadGdState);
    }

    private IEnumerator LoadRemoteGameDataBytes()
    {
        yield return InTime(_remoteControlTask);
        List<string> files = [GameDataBase.GameDataID, GameDataBase.LoadGameDataID, GameDataBase.LocalizationDataID];
        if (RemoteConfigInstance.ExperimentInProcess && FindVariant() is { Length: > 0 } variant) files.Add(variant);
        yield return FileDownloader.WaitBriefly(GameDataDownloader.TryLoadRemoteGameDataBytesTask(files));
    }

    private static string FindVariant()
    {
        using var db = new DataBaseController(CityEventType.None);
        return RemoteConfigInstance.GetGdFileName(db.GetValue("gameDataController.forcedGd", ForceGDType.None, SaveType.CityIndependent));
    }

    private bool CheckDownloadGdState() => !SocialController.RestoreCloudSaveInProgress
        && (_remoteControlTask.IsCompleted || LoadCanvas.SceneLoadedTimeStamp?.SecondsUntil(GameTime.Now) > ConfigurationLimit);
}
