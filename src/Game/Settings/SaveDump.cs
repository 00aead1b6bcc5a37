using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The whole save in one file, which a player can send to the support.</summary>
internal static class SaveDump
{
    private const string SaveDumpFileName = "velmora_save_dump", Ending = ".data";

    public static string Folder => Path.Combine(Platform.Device.DownloadFolder, "Marlowind");

    /// <summary>Answers the path; null when the disk refuses.</summary>
    public static string? Create(ICloudSave save)
    {
        string name = string.Create(CultureInfo.InvariantCulture, $"{SaveDumpFileName}_{Clock.DeviceTime:yyyy-MM-dd_HH-mm-ss}{Ending}");
        string path = Path.Combine(Folder, name);
        try
        {
            Directory.CreateDirectory(Folder);
            File.WriteAllBytes(path, save.GetSaveZippedBytes());
        }
        catch (Exception error) when (WholeFile.IsRefusal(error))
        {
            Journal.Error($"No save dump could be written: {error.Message}");
            return null;
        }
        Journal.Milestone($"Save dump created at {path}");
        return path;
    }

    /// <summary>The one that came into the folder last, if there is any.</summary>
    public static string? FindNewest() => Directory.Exists(Folder) ? Directory.GetFiles(Folder, $"*{Ending}").MaxBy(File.GetLastWriteTimeUtc) : null;
}
