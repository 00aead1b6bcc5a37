namespace Velmora.Desktop.Tests;

/// <summary>The pictures of the last tour, in their order, beside the results of the tests.</summary>
internal sealed class Album
{
    private readonly string folder = Path.Combine(AppContext.BaseDirectory, "../../../TestResults/tour");
    private int count;

    public Album()
    {
        if (Directory.Exists(folder)) Directory.Delete(folder, true);
        Directory.CreateDirectory(folder);
    }

    public void Add(string step, Shot shot) => shot.Save(Path.Combine(folder, $"{++count:00} {step}.png"));
}
