using Velmora.Engine;
using Velmora.Records;

namespace Velmora.Game;

/// <summary>A file of the save. Whatever happens while it is written, there is a version that can be read.</summary>
internal sealed class SaveFile(string path)
{
    private const string Damaged = ".damaged";

    public bool Exists => File.Exists(path) || File.Exists(SaveFlusher.BackupOf(path));

    /// <summary>What the file holds, or else its backup; null when there is nothing to read. Damaged files are set aside.</summary>
    public T? Read<T>(Func<byte[], T> read) where T : class
    {
        if (TryRead(path, read) is { } found) return found;
        string backup = SaveFlusher.BackupOf(path);
        if (TryRead(backup, read) is not { } saved) return null;
        Journal.Error($"The backup of {path} takes its place.");
        Write(File.ReadAllBytes(backup));
        return saved;
    }

    /// <summary>When this returns, whoever reads the file gets the new content.</summary>
    public void Write(ReadOnlySpan<byte> content)
    {
        try
        {
            WholeFile.Write(path, content);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Some systems do not replace a file while the flusher holds it.
            SaveFlusher.Flush();
            WholeFile.Write(path, content);
        }
        SaveFlusher.Add(path);
    }

    private static T? TryRead<T>(string file, Func<byte[], T> read) where T : class
    {
        var info = new FileInfo(file);
        if (!info.Exists || info.Length == 0) return null;
        try
        {
            if (info.Length > RecordFormat.MaxSize) throw new InvalidDataException($"{info.Length} bytes are too many");
            return read(File.ReadAllBytes(file));
        }
        catch (InvalidDataException error)
        {
            File.Move(file, file + Damaged, overwrite: true);
            Journal.Error($"SAVE CONTAINER CREATION EXCEPTION: {error.Message}");
            Journal.Error($"{file} cannot be read and lies in {file + Damaged} now.");
            Platform.CrashReporting.Report($"Damaged save file {Path.GetFileName(file)}", error);
            return null;
        }
    }
}
