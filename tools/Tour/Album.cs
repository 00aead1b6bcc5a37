namespace Velmora.Tour;

/// <summary>The pictures of one way through the game, in their order. They replace those of the last time.</summary>
public sealed class Album
{
    private readonly string _folder;
    private int _count;

    public Album(string folder)
    {
        _folder = Directory.CreateDirectory(folder).FullName;
        foreach (string old in Directory.GetFiles(folder, "?? *.png")) File.Delete(old);
    }

    /// <summary>Answers where the picture lies.</summary>
    public string Add(string step, Shot shot)
    {
        string file = Path.Combine(_folder, $"{++_count:00} {step.Replace('/', ' ')}.png");
        shot.Save(file);
        return file;
    }
}
