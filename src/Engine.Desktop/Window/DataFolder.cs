namespace Velmora.Engine.Desktop;

/// <summary>The folder that a program writes to, kept from all others while it runs.</summary>
internal sealed class DataFolder : IDisposable
{
    private readonly FileStream key;

    public DataFolder(string path)
    {
        Path = Directory.CreateDirectory(path).FullName;
        try
        {
            key = new FileStream(System.IO.Path.Combine(Path, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            throw new StartException($"The game is running already with the data in {Path}.");
        }
    }

    /// <summary>The user's own, unless another is asked for.</summary>
    public static string Usual(string program) => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), program);

    public string Path { get; }

    public void Dispose() => key.Dispose();
}
