using Velmora.Art;
using Velmora.Engine.Desktop;
using Velmora.Gallery;

// gallery [NAME] [--state S] [--theme T] [--language L] [--size 540x960] [--shot FILE] [--after SECONDS]
// gallery [NAME[:STATE]]... --all FOLDER [--theme T] [--language en,de] [--size 540x960] [--at 0,1.5,3]
var data = Directory.CreateTempSubdirectory("velmora-gallery-");
Entry? entry = null;
var view = new View();
int code = args.Contains("--all") ? Terminal.Run(WriteAlbum) : DesktopHost.Run(ReadOptions, () =>
{
    Art.Register();
    var hall = new Hall(view);
    if (entry is null) hall.ShowList();
    else hall.Show(entry, view);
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

int WriteAlbum()
{
    var arguments = ReadArguments();
    Album.Write(arguments["--all"]!, arguments, WindowFor(arguments));
    return 0;
}

Arguments ReadArguments() => new(args, [.. DesktopOptions.Names, .. View.Options, "--all", "--at"]);

DesktopOptions ReadOptions()
{
    var arguments = ReadArguments();
    if (arguments.Others is [var name, ..]) entry = Entry.Find(name);
    view = View.From(arguments, entry);
    return WindowFor(arguments);
}

DesktopOptions WindowFor(Arguments arguments)
{
    var options = DesktopOptions.From(arguments) with { Title = "Velmora gallery" };
    return options with { Engine = options.Engine with { DataFolder = options.Engine.DataFolder ?? data.FullName } };
}
