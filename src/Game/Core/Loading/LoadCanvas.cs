using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The loading screen, one for the whole process. All changes of scenes go through it.</summary>
public static class LoadCanvas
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

    static LoadCanvas() => Host.AddReset(nameof(LoadCanvas), static () => UsingLoadingScreen = false);

    /// <summary>A change of scenes runs behind it.</summary>
    public static bool UsingLoadingScreen { get; set; }

    /// <summary>Leaves all other scenes for this one.</summary>
    public static void ChangeToScene(string targetScene)
    {
        UsingLoadingScreen = true;
        Scenes.Load(targetScene);
    }

    /// <summary>Adds the park to the scene that is there.</summary>
    public static void LoadParkScene(Action callback) => Scenes.Load(ParkCitySceneName, SceneMode.Additive).Completed += _ => callback();

    public static void UnloadParkScene(Action callback) => Scenes.Unload(ParkCityScene).Completed += _ => callback();

    /// <summary>The controllers of the new scene have started.</summary>
    public static void OnSceneInited() => UsingLoadingScreen = false;
}
