using Velmora.Art;
using Velmora.Desktop;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

return DesktopHost.Run(() => DesktopOptions.From(new Arguments(args, DesktopOptions.Names)), () =>
{
    _ = new JournalFile(Host.DataFolder!);
    Art.Register();
    Services.Start(Host.DataFolder!);
    GameScenes.Register();
    Scenes.Load(0);
    GameSounds.Render();
});
