using System.Collections.Immutable;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The whole save as the disk itself has last held it, in one file: the backup of all others.</summary>
internal static class SaveBackup
{
    /// <summary>Earlier versions kept a backup of each file.</summary>
    public const string EarlierEnding = ".backup";

    private static Dictionary<string, ReadOnlyMemory<byte>>? _files;

    static SaveBackup() => Host.AddReset(nameof(SaveBackup), Forget);

    public static string BackupPath => Path.Combine(SaveSystem.Folder, "save.backup");

    /// <summary>Stands there from the moment when the disk holds a new backup until that takes the old one's place.</summary>
    private static string FreshPath => BackupPath + WholeFile.Unfinished;

    /// <summary>Returns when the disk itself holds it.</summary>
    /// <param name="files">What they hold, by path.</param>
    public static void Write(ImmutableDictionary<string, ReadOnlyMemory<byte>> files)
    {
        try
        {
            WholeFile.Write(FreshPath, CloudPack.Pack(SaveSystem.Folder, files));
            WholeFile.Flush(FreshPath);
            File.Move(FreshPath, BackupPath, overwrite: true);
        }
        finally
        {
            // One that the disk has refused must not take the place of newer files at the next start.
            File.Delete(FreshPath);
        }
        foreach (string earlier in Directory.GetFiles(SaveSystem.Folder, $"*{SaveFileNames.Ending}{EarlierEnding}")) File.Delete(earlier);
    }

    /// <summary>What the backup holds of a file.</summary>
    public static byte[]? Find(string path) =>
        SaveMemory.IsPlayers(path) && (_files ??= Read(BackupPath)).TryGetValue(Path.GetFileName(path), out var content) ? content.ToArray() : null;

    /// <summary>
    /// After a power cut the files may be older than the backup that was being made: not all systems bring changes to the disk in their order.
    /// </summary>
    public static void FinishFresh()
    {
        var files = Read(FreshPath);
        if (files.Count == 0) return;
        foreach (var (name, content) in files) WholeFile.Write(Path.Combine(SaveSystem.Folder, name), content.Span);
        UndoFile.Delete();
        File.Move(FreshPath, BackupPath, overwrite: true);
    }

    public static void Delete()
    {
        File.Delete(FreshPath);
        File.Delete(BackupPath);
    }

    public static void Forget() => _files = null;

    /// <summary>Empty when there is none that can be read.</summary>
    private static Dictionary<string, ReadOnlyMemory<byte>> Read(string path)
    {
        if (!Path.Exists(path)) return [];
        try
        {
            return CloudPack.Read(WholeFile.Read(path), withZip: true).ToDictionary();
        }
        catch (Exception error) when (error is InvalidDataException || WholeFile.IsRefusal(error))
        {
            WholeFile.SetAside(path, error);
            return [];
        }
    }
}
