/*
 * Registers the template builders and then a builder for each scene: the loader, the park and the
 * cities. The cities share RegisterCity, which differs only by name, event type and theme. Scene
 * objects are made inside the delegates, not while Register runs.
 */
using System.Text.Json;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The scenes that the game consists of.</summary>
public static class GameScenes
{
    private const string Loader = "LoaderScene";

    /// <summary>Their order is that of their build positions; the game begins with the first.</summary>
    public static void Register()
    {
        Packages.AddBuilder<JsonElement>(FactoryTown.TemplateName, static _ => FactoryTown.Build());
        Packages.AddBuilder<string>(BushViewModel.Builder, BushViewModel.Build);
        ProduceTemplates.Register();
        VehicleTemplates.Register();
        FactoryRoads.Register();
        CityTown.Register();
        FieldWorkerDataSO.Register();
        LocalBundles.InstallShipped();
        // Each call of Register subscribes again, so a second one would run EndFrame twice a
        // frame.
        Host.FrameEnded += SaveStep.EndFrame;
        Scenes.Register(Loader, static () =>
        {
            // Shared static state: set here so that the value of an earlier city does not carry
            // over.
            Variant.Current = "";
            var (canvas, loader) = (LoadCanvas.Build(), new SceneObject("loader"));
            loader.Add(new MainSceneLoadController { LoadCanvas = canvas.Get<LoadCanvas>()! });
            loader.Add<CrashlyticsInitialization>();
            return [canvas, loader];
        });
        RegisterCity(LoadCanvas.MainSceneName, CityEventType.None, Theme.Factory);
        Scenes.Register(LoadCanvas.ParkCitySceneName, static () => [ParkLocationView.Build()]);
        RegisterCity(LoadCanvas.EventSpaceSceneName, CityEventType.Space, Theme.Space);
        RegisterCity(LoadCanvas.EventSkySceneName, CityEventType.Sky, Theme.Sky);
        RegisterCity(LoadCanvas.EventAsiaSceneName, CityEventType.Asia, Theme.Asia);
        RegisterCity(LoadCanvas.EventWaterSceneName, CityEventType.Water, Theme.Water);
    }

    private static void RegisterCity(string name, CityEventType city, Theme theme) => Scenes.Register(name, () =>
    {
        Variant.Current = city == CityEventType.None ? "" : theme.Name;
        var (root, sounds) = (new SceneObject("root"), new SceneObject("sounds"));
        sounds.Add(new AudioPlayerView { Radius = 0 });
        // The city must be set in the initializer, since EntryPoint hands it to its controller
        // registry in OnCreate.
        root.Add(new EntryPoint { CityEventType = city });
        // The root stays last, because EntryPoint expects the views to be there before it starts.
        return
        [
            MainCameraView.Build(city), sounds, InputView.Build(), WorldHint.Build(), LootboxView.Build(), MainCanvas.Build(theme),
            .. TutorialCanvases.Build(), root,
        ];
    });
}
