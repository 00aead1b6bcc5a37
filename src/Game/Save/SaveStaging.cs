using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Replaces many save files as if they were one. They are written into a folder beside the save; once that is complete it gets a name
/// that says so, and whatever interrupts the rest is made up for later.
/// </summary>
internal static class SaveStaging
{
    private const string Complete = ".complete";

    public static void Replace(string folder, Action<string> write)
    {
        Finish(folder);
        string staging = folder + WholeFile.Unfinished;
        if (Directory.Exists(staging)) Directory.Delete(staging, true);
        Directory.CreateDirectory(staging);
        write(staging);
        foreach (string file in Directory.GetFiles(staging)) WholeFile.Flush(file);
        Directory.Move(staging, folder + Complete);
        Finish(folder);
    }

    /// <summary>Clears up after an interruption: takes over what is complete, or else takes back an unfinished step.</summary>
    public static void Finish(string folder)
    {
        bool isPlayers = SaveSystem.IsPlayers(folder);
        if (Directory.Exists(folder + Complete)) TakeOver(folder, isPlayers);
        else if (isPlayers && SaveMemory.Files.IsEmpty) WholeFile.Try(TakeBack);
    }

    private static void TakeOver(string folder, bool isPlayers)
    {
        Directory.CreateDirectory(folder);
        if (isPlayers)
        {
            SaveWriter.Forget();
            SaveBackup.Delete();
            UndoFile.Delete();
        }
        string complete = folder + Complete;
        foreach (string file in Directory.GetFiles(complete).Where(SaveSystem.IsSaveFile))
            File.Move(file, Path.Combine(folder, Path.GetFileName(file)), overwrite: true);
        Directory.Delete(complete, true);
    }

    private static void TakeBack()
    {
        SaveBackup.FinishFresh();
        UndoFile.TakeBack();
    }
}
