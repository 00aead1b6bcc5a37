using Velmora.Art;
using Velmora.Engine.Desktop;
using Velmora.Gallery;

// gallery [NAME] [--state S] [--theme T] [--language L] [--size 540x960] [--shot FILE] [--after SECONDS]
var data = Directory.CreateTempSubdirectory("velmora-gallery-");
Entry? entry = null;
var view = new View();
int code = DesktopHost.Run(ReadOptions, () =>
{
    Art.Register();
    var hall = new Hall(view);
    if (entry is null) hall.ShowList();
    else hall.Show(entry);
});
try
{
    data.Delete(true);
}
catch (IOException)
{
    // A worker was still writing into it.
}
return code;

DesktopOptions ReadOptions()
{
    var arguments = new Arguments(args, [.. DesktopOptions.Names, .. View.Options]);
    if (arguments.Others is [var name, ..]) entry = Entry.Find(name);
    view = View.From(arguments, entry);
    var options = DesktopOptions.From(arguments) with { Title = "Velmora gallery" };
    return options with { Engine = options.Engine with { DataFolder = options.Engine.DataFolder ?? data.FullName } };
}
