namespace Velmora.Pack;

/// <summary>The folder that ships with the game. A file that stays the same is left alone, so that builds copy only what is new.</summary>
internal sealed class ContentFolder(string folder)
{
    private readonly HashSet<string> _written = [];

    public byte[] Read(string name) => File.ReadAllBytes(Path.Combine(folder, name));

    public void Write(string name, byte[] data)
    {
        string path = Path.GetFullPath(Path.Combine(folder, name));
        _written.Add(path);
        if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(data)) return;

        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path + ".new", data);
        File.Move(path + ".new", path, overwrite: true);
    }

    /// <summary>Removes what earlier runs wrote and this one did not.</summary>
    public void RemoveOthers()
    {
        foreach (string path in Directory.GetFiles(Path.GetFullPath(folder), "*", SearchOption.AllDirectories))
            if (!_written.Contains(path))
                File.Delete(path);
    }
}
