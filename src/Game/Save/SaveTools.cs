using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What developers and testers do to the files of a save. Nothing that a player does comes here.</summary>
public static class SaveTools
{
    /// <summary>Deletes the save, that of earlier versions, and with the next start the copies in the cloud.</summary>
    public static void ClearSaveFile()
    {
        try
        {
            if (Delete(SaveSystem.Folder)) Journal.Log("File deleted successfully");
            if (Delete(SaveSystem.InData("Save"))) Journal.Log("Old file deleted successfully");
            SocialController.DeleteCloudSaves(null);
        }
        catch (Exception error) when (WholeFile.IsRefusal(error))
        {
            Journal.Error($"The save cannot be deleted: {error}");
        }
    }

    /// <summary>The files of a pack become the whole save; the scene must then be loaded anew.</summary>
    /// <exception cref="InvalidDataException">The pack is damaged; the save stays as it was.</exception>
    public static void ReplaceSave(byte[] pack)
    {
        string trial = SaveSystem.InData("Trial");
        try
        {
            SaveSystem.SaveUnzipAndUnbox(pack, trial, withZip: true);
        }
        finally
        {
            Delete(trial);
        }
        Delete(SaveSystem.Folder);
        SaveSystem.SaveUnzipAndUnbox(pack, SaveSystem.Folder, withZip: true);
    }

    /// <summary>The next start takes over the database of earlier versions again.</summary>
    public static void DropMigrateLdbFlag()
    {
        Preferences.Set(LegacySave.migrateStartSaveConst, 0);
        Preferences.Set(LegacySave.migrateEndSaveConst, 0);
        Preferences.Flush();
    }

    private static bool Delete(string folder)
    {
        if (SaveSystem.IsPlayers(folder)) SaveWriter.Forget();
        if (!Directory.Exists(folder)) return false;
        Directory.Delete(folder, recursive: true);
        return true;
    }
}
