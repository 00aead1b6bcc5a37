namespace Velmora.Desktop.Tests;

/// <summary>The pictures of the last tour, in their order, beside the results of the tests.</summary>
internal sealed class Album
{
    private readonly string folder;
    private int count;

    public Album(string name = "tour")
    {
        folder = Path.Combine(AppContext.BaseDirectory, "../../../TestResults", name);
        if (Directory.Exists(folder)) Directory.Delete(folder, true);
        Directory.CreateDirectory(folder);
    }

    public void Add(string step, Shot shot) => shot.Save(Path.Combine(folder, $"{++count:00} {step}.png"));
}
