using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Brings changed save files to the disk, once a second and on a thread of its own. Only a version that has arrived there becomes the
/// backup.
/// </summary>
internal static class SaveFlusher
{
    private const int Pause = 1000;
    private const string Backup = ".backup";

    private static readonly HashSet<string> Changed = [];
    private static readonly Lock Flushing = new();
    private static readonly Timer Next = new(static _ => Flush());

    static SaveFlusher() => Host.AddReset(nameof(SaveFlusher), Flush);

    public static string BackupOf(string path) => path + Backup;

    public static void Add(string path)
    {
        lock (Changed)
            if (Changed.Add(path) && Changed.Count == 1)
                Next.Change(Pause, Timeout.Infinite);
    }

    /// <summary>Returns when all that was written so far has arrived.</summary>
    public static void Flush()
    {
        lock (Flushing)
            foreach (string path in TakeChanged())
                try
                {
                    Flush(path);
                }
                catch (Exception error)
                {
                    Journal.Error($"{path} has no new backup: {error.Message}");
                }
    }

    private static string[] TakeChanged()
    {
        lock (Changed)
        {
            string[] changed = [.. Changed];
            Changed.Clear();
            return changed;
        }
    }

    private static void Flush(string path)
    {
        WholeFile.Flush(path);
        string copy = BackupOf(path) + WholeFile.Unfinished;
        File.Copy(path, copy, overwrite: true);
        WholeFile.Flush(copy);
        File.Move(copy, BackupOf(path), overwrite: true);
    }
}
