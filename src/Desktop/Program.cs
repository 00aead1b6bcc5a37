using Velmora.Art;
using Velmora.Engine.Desktop;

return DesktopHost.Run(() => DesktopOptions.From(new Arguments(args, DesktopOptions.Names)), () =>
{
    Art.Register();
    GameSounds.Render();
});
