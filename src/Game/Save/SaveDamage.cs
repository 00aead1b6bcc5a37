using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Knows whether a save file was lost together with its backup. Until the store has been asked for its copy, the crippled save must not
/// take that copy's place.
/// </summary>
public static class SaveDamage
{
    private const string LostKey = "SaveFileLost";

    static SaveDamage() => Host.AddReset(nameof(SaveDamage), static () => IsUntold = false);

    /// <summary>Outlives the process.</summary>
    public static bool AwaitsCloudCopy => Preferences.Has(LostKey);

    /// <summary>Progress is missing, and the player does not know yet.</summary>
    public static bool IsUntold { get; set; }

    public static void NoteLoss()
    {
        IsUntold = true;
        Preferences.Set(LostKey, 1);
        Preferences.Flush();
        // The crippled save must not be on the disk before this is.
        DiskWork.Await();
    }

    /// <summary>How many files the save has. A folder that cannot be opened is set aside.</summary>
    public static int CountFiles()
    {
        if (!Path.Exists(SaveSystem.Folder)) return 0;
        try
        {
            return Directory.GetFiles(SaveSystem.Folder).Where(SaveSystem.IsSaveFile).Union(SaveMemory.Files.Keys).Count();
        }
        catch (Exception error) when (WholeFile.IsRefusal(error))
        {
            WholeFile.SetAside(SaveSystem.Folder, error);
            return 0;
        }
    }

    /// <summary>Reads every file of the save, so that a loss is known before the game begins with it.</summary>
    public static void Check() => new SaveSystem().ReadAll();

    /// <summary>The store has given what it has; whatever is missing now stays so.</summary>
    public static void Settle()
    {
        if (!AwaitsCloudCopy) return;
        Preferences.Delete(LostKey);
        Preferences.Flush();
    }
}
