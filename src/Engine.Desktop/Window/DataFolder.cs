namespace Velmora.Engine.Desktop;

/// <summary>The folder that a program writes to, kept from all others while it runs.</summary>
internal sealed class DataFolder : IDisposable
{
    private readonly FileStream key;

    public DataFolder(string path)
    {
        try
        {
            Path = Directory.CreateDirectory(path).FullName;
            key = new FileStream(System.IO.Path.Combine(Path, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception reason) when (reason is IOException or UnauthorizedAccessException)
        {
            throw new StartException(Directory.Exists(path) && reason is IOException
                ? $"The game is running already with the data in {path}."
                : $"The game cannot keep its data in {path} ({reason.Message}).");
        }
    }

    /// <summary>The user's own, unless another is asked for.</summary>
    public static string Usual(string program) => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), program);

    public string Path { get; }

    public void Dispose() => key.Dispose();
}
