using Velmora.Engine;
using Velmora.Records;

namespace Velmora.Game;

/// <summary>A file of the save. Whatever keeps it from being read, its backup takes its place.</summary>
internal sealed class SaveFile(string path)
{
    public bool Exists => SaveMemory.Files.ContainsKey(path) || Path.Exists(path) || Path.Exists(EarlierBackup) || SaveBackup.Find(path) is not null;

    private string EarlierBackup => path + SaveBackup.EarlierEnding;

    /// <summary>What the file holds, or else its backup; null when there is nothing to read. Files that cannot be read are set aside.</summary>
    public T? Read<T>(Func<byte[], T> read) where T : class
    {
        if (SaveMemory.Files.TryGetValue(path, out var known) && TryRead(known.ToArray(), read) is var (remembered, _)) return remembered;
        if (!Exists) return null;
        if (TryRead(path, read) is var (found, content))
        {
            if (!SaveMemory.IsPlayers(path)) return found;
            SaveMemory.Keep(path, content);
            SaveWriter.Know(path, content);
            return found;
        }
        if ((TryRead(SaveBackup.Find(path), read) ?? TryRead(EarlierBackup, read)) is var (saved, backup))
        {
            Journal.Error($"The backup of {path} takes its place.");
            Write(backup);
            return saved;
        }
        SaveDamage.NoteLoss();
        return null;
    }

    /// <summary>From now on the file reads as the new content, also when the disk does not have it yet, or refuses it.</summary>
    public void Write(ReadOnlyMemory<byte> content)
    {
        if (SaveMemory.IsPlayers(path)) SaveStep.Write(path, content);
        else WholeFile.Write(path, content.Span);
    }

    private static (T Value, byte[] Content)? TryRead<T>(string file, Func<byte[], T> read) where T : class
    {
        if (!Path.Exists(file)) return null;
        try
        {
            if (new FileInfo(file) is { Exists: true, Length: 0 or > RecordFormat.MaxSize } odd)
                throw new InvalidDataException($"No save file has {odd.Length} bytes");
            byte[] content = WholeFile.Read(file);
            return (read(content), content);
        }
        catch (Exception error) when (error is InvalidDataException || WholeFile.IsRefusal(error))
        {
            Journal.Error($"SAVE CONTAINER CREATION EXCEPTION: {error.Message}");
            Platform.CrashReporting.Report($"Damaged save file {Path.GetFileName(file)}", error);
            WholeFile.SetAside(file, error);
            return null;
        }
    }

    private static (T Value, byte[] Content)? TryRead<T>(byte[]? backup, Func<byte[], T> read) where T : class
    {
        try
        {
            return backup is null ? null : (read(backup), backup);
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}
