namespace Velmora.Game;

/// <summary>The one way from scene to scene.</summary>
public sealed partial class GameController
{
    /// <summary>From the wish to change scenes until the new one is launched. Nothing of the old scene is saved meanwhile.</summary>
    public static bool ReloadingGame { get; private set; }

    /// <summary>Begins the main scene anew, from wherever the player is.</summary>
    public static void ReloadScene()
    {
        if (ReloadingGame) return;
        Log.EmptyTraceLog("Scene reload called");
        EntryPoint.GameLoaded = false;
        LeaveFor(LoadCanvas.MainSceneName);
    }

    /// <summary>Goes to the city of an event, or back to the factory.</summary>
    public static void LoadEventScene(CityEventType eventType)
    {
        if (ReloadingGame) return;
        Log.EmptyTraceLog($"Load {eventType} city called");
        LeaveFor(eventType switch
        {
            CityEventType.None => LoadCanvas.MainSceneName,
            CityEventType.Space => LoadCanvas.EventSpaceSceneName,
            CityEventType.Sky => LoadCanvas.EventSkySceneName,
            CityEventType.Asia => LoadCanvas.EventAsiaSceneName,
            CityEventType.Water => LoadCanvas.EventWaterSceneName,
            _ => throw new ArgumentOutOfRangeException(nameof(eventType), "Scene index determination went wrong"),
        });
    }

    public static void LoadParkCityScene(Action callback)
    {
        Log.EmptyTraceLog("Load park city called");
        LoadCanvas.LoadParkScene(callback);
    }

    public static void UnloadParkCityScene(Action callback)
    {
        Log.EmptyTraceLog("Unload park city called");
        LoadCanvas.UnloadParkScene(callback);
    }

    private static void LeaveFor(string scene)
    {
        ReloadingGame = true;
        ViewHolder.Reset();
        BaseButton.Reset();
        LocalizationController.Reset();
        LoadCanvas.ChangeToScene(scene);
    }
}
