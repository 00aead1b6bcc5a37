using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The files of the save as a kill would leave them now.</summary>
internal sealed class DiskMoment
{
    public DiskMoment()
    {
        DiskWork.Await();
        Files = Directory.GetFiles(SaveSystem.Folder).ToDictionary(static path => path, File.ReadAllBytes);
    }

    public Dictionary<string, byte[]> Files { get; }

    public void PutBack()
    {
        foreach (string path in Directory.GetFiles(SaveSystem.Folder)) File.Delete(path);
        foreach (var (path, content) in Files) File.WriteAllBytes(path, content);
    }
}
