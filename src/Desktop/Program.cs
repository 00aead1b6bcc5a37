using Velmora.Art;
using Velmora.Desktop;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

if (args.Contains("--help"))
{
    Terminal.Share();
    Console.WriteLine($"Velmora [OPTION VALUE]...\n{DesktopOptions.Help}\n{DeveloperTools.Help}");
    return 0;
}

// The art is laid out while the window opens.
var art = Task.Run(Art.Register);
Action? tool = null;
return DesktopHost.Run(() =>
{
    var arguments = new Arguments(args, [.. DesktopOptions.Names, DeveloperTools.Option]);
    tool = DeveloperTools.Find(arguments[DeveloperTools.Option]);
    return DesktopOptions.From(arguments) with { Icon = "currency/soft" };
}, () =>
{
    _ = new JournalFile(Host.DataFolder!);
    tool?.Invoke();
    art.Wait();
    Services.Start(Host.DataFolder!);
    GameScenes.Register();
    Scenes.Load(0);
    GameSounds.Render();
});
