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

    /// <summary>Clears up after an interruption: takes back an unfinished step, and takes over what is complete.</summary>
    public static void Finish(string folder)
    {
        SaveStep.UndoUnfinished(folder);
        string complete = folder + Complete;
        if (!Directory.Exists(complete)) return;
        Directory.CreateDirectory(folder);
        SaveStep.End();
        SaveMemory.Forget();
        foreach (string file in Directory.GetFiles(complete).Where(SaveSystem.IsSaveFile))
        {
            string target = Path.Combine(folder, Path.GetFileName(file));
            File.Move(file, target, overwrite: true);
            SaveFlusher.Add(target);
        }
        Directory.Delete(complete, true);
    }
}
