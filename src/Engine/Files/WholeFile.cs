namespace Velmora.Engine;

/// <summary>Files that are written whole: beside the old one first and then in its place, so that none is ever half there.</summary>
public static class WholeFile
{
    /// <summary>What the name of a file ends in while it is being written.</summary>
    public const string Unfinished = ".new";

    /// <summary>Added to the name of a file that could not be read: it is kept to be looked into.</summary>
    public const string Damaged = ".damaged";

    /// <summary>How a file is opened that others may write or replace meanwhile.</summary>
    private const FileShare WithAll = FileShare.ReadWrite | FileShare.Delete;

    /// <summary>From now on the file reads as the new content, which may still lie in the system's memory, not on the disk.</summary>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        string beside = path + Unfinished;
        using (var file = File.OpenHandle(beside, FileMode.Create, FileAccess.Write)) RandomAccess.Write(file, content, 0);
        File.Move(beside, path, overwrite: true);
    }

    /// <summary>Also while another program holds the file; on Windows an ordinary read is refused then.</summary>
    public static byte[] Read(string path)
    {
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, WithAll, bufferSize: 0);
        byte[] content = new byte[file.Length];
        file.ReadExactly(content);
        return content;
    }

    /// <summary>The disk is full or fails, or a folder is gone or locked.</summary>
    public static bool IsRefusal(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>For work on files that the program can do without: a refusal is logged and answered with false.</summary>
    public static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (IsRefusal(error))
        {
            Journal.Error($"The disk refuses: {error.Message}");
            return false;
        }
    }

    /// <summary>Makes room for a new file, or folder, where one stands that cannot be read.</summary>
    public static void SetAside(string path, Exception reason)
    {
        string aside = path + Damaged;
        bool isFolder = Directory.Exists(path);
        bool isAside = Try(() =>
        {
            if (Directory.Exists(aside)) Directory.Delete(aside, recursive: true);
            else if (isFolder) File.Delete(aside);
            if (isFolder) Directory.Move(path, aside);
            else File.Move(path, aside, overwrite: true);
        });
        Journal.Error($"{path} cannot be read{(isAside ? $" and lies in {aside} now" : "")}: {reason.Message}");
    }

    /// <summary>Returns when the disk itself holds the file; this takes milliseconds and more.</summary>
    public static void Flush(string path)
    {
        using var file = File.OpenHandle(path, FileMode.Open, FileAccess.ReadWrite, WithAll);
        RandomAccess.FlushToDisk(file);
    }
}
