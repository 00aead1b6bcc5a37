using Velmora.Art;
using Velmora.Desktop;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

return DesktopHost.Run(() => DesktopOptions.From(new Arguments(args, DesktopOptions.Names)), () =>
{
    Art.Register();
    GameSounds.Render();
    Platform.TimeServers = ServiceSettings.Read(Host.DataFolder!).TimeServers;
    GameScenes.Register();
    Scenes.SceneLoaded += SampleContent.Fill;
    Scenes.Load(0);
});
