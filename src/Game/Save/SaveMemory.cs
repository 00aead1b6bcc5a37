using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Remembers what each file of the player's save should hold. While the disk refuses, the game goes on from here, across scenes too; once
/// it works again, everything is written.
/// </summary>
public static class SaveMemory
{
    private static readonly Dictionary<string, ReadOnlyMemory<byte>> Files = [];

    private static bool _hasRetried;

    static SaveMemory() => Host.AddReset(nameof(SaveMemory), Forget);

    /// <summary>The disk lacks something that was saved.</summary>
    public static bool IsFailing { get; private set; }

    /// <summary>Trying again has failed too, and the player does not know yet.</summary>
    public static bool IsFailureUntold { get; set; }

    public static void Keep(string path, ReadOnlyMemory<byte> content)
    {
        if (IsPlayers(path)) Files[path] = content;
    }

    /// <summary>The content of a file, while the disk cannot be trusted to hold it.</summary>
    public static byte[]? FindUnwritten(string path) =>
        Files.TryGetValue(path, out var content) && (IsFailing || !Directory.Exists(SaveSystem.Folder)) ? content.ToArray() : null;

    /// <summary>Only the first failure of a series is reported.</summary>
    public static void NoteFailure(string path, Exception error)
    {
        if (IsFailing) return;
        IsFailing = IsPlayers(path);
        Journal.Error($"ERROR ON SAVE: {error}");
        Platform.CrashReporting.Report($"Error on Save {Path.GetFileName(path)}", error);
    }

    /// <summary>Writes everything anew after a failure, or when files have vanished.</summary>
    public static void Mend()
    {
        if (!IsFailing && Files.Keys.All(File.Exists)) return;
        try
        {
            Directory.CreateDirectory(SaveSystem.Folder);
            foreach (var (path, content) in Files) new SaveFile(path).Replace(content.Span);
        }
        catch (Exception error) when (WholeFile.IsRefusal(error))
        {
            NoteFailure(SaveSystem.Folder + Path.DirectorySeparatorChar, error);
            IsFailureUntold |= !_hasRetried;
            _hasRetried = true;
            return;
        }
        Preferences.Flush();
        Journal.Error("THE SAVE IS ON THE DISK AGAIN");
        EndFailure();
    }

    /// <summary>Other files have taken the place of those that are remembered.</summary>
    public static void Forget()
    {
        Files.Clear();
        EndFailure();
    }

    internal static bool IsPlayers(string path) => Host.DataFolder is not null && Path.GetDirectoryName(path) == SaveSystem.Folder;

    private static void EndFailure() => IsFailing = IsFailureUntold = _hasRetried = false;
}
