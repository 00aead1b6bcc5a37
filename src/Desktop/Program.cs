using Velmora.Art;
using Velmora.Desktop;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

// The art is laid out while the window opens.
var art = Task.Run(Art.Register);
return DesktopHost.Run(() => DesktopOptions.From(new Arguments(args, DesktopOptions.Names)) with { Icon = "currency/soft" }, () =>
{
    _ = new JournalFile(Host.DataFolder!);
    art.Wait();
    Services.Start(Host.DataFolder!);
    GameScenes.Register();
    Scenes.Load(0);
    GameSounds.Render();
});
