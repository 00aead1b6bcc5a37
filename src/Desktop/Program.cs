using Velmora.Engine.Desktop;

return DesktopHost.Run(() => DesktopOptions.From(new Arguments(args, DesktopOptions.Names)), () => { });
