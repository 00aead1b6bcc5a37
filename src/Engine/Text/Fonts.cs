namespace Velmora.Engine;

/// <summary>The fonts that all texts are measured with. The program reads the table that the build wrote before it shows anything.</summary>
public static class Fonts
{
    /// <summary>The last table read, and the folder it came from.</summary>
    private static (string Folder, FontTable Table)? _read;

    public static FontTable Table { get; set; } = new();

    public static string FileIn(string contentFolder) => Path.Combine(contentFolder, "fonts", "metrics.bin");

    /// <summary>False when the table is missing or damaged; then the one before stays.</summary>
    public static bool Read(string contentFolder)
    {
        try
        {
            if (_read?.Folder != contentFolder)
            {
                using var file = File.OpenRead(FileIn(contentFolder));
                _read = (contentFolder, FontTable.Read(file));
            }
            Table = _read.Value.Table;
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }
}
