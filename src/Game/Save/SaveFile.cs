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
        if (SaveMemory.FindUnwritten(path) is { } unwritten) return read(unwritten);
        if (!Exists) return null;
        if (TryRead(path, read) is var (found, content))
        {
            SaveMemory.Keep(path, content);
            return found;
        }
        if (TryRead(SaveFlusher.BackupOf(path), read) is var (saved, backup))
        {
            Journal.Error($"The backup of {path} takes its place.");
            Write(backup);
            return saved;
        }
        SaveDamage.NoteLoss();
        return null;
    }

    /// <summary>When this returns, whoever reads the file gets the new content, even if the disk has refused it.</summary>
    public void Write(ReadOnlyMemory<byte> content)
    {
        SaveMemory.Keep(path, content);
        if (SaveMemory.IsFailing) return;
        try
        {
            Replace(content.Span);
        }
        catch (Exception error) when (WholeFile.IsRefusal(error))
        {
            SaveMemory.NoteFailure(path, error);
        }
    }

    /// <summary>Fails when the disk refuses.</summary>
    public void Replace(ReadOnlySpan<byte> content)
    {
        SaveStep.Include(path);
        try
        {
            WholeFile.Write(path, content);
        }
        catch (Exception error) when (WholeFile.IsRefusal(error))
        {
            // Some systems do not replace a file while the flusher holds it.
            SaveFlusher.Flush();
            WholeFile.Write(path, content);
        }
        SaveFlusher.Add(path);
    }

    /// <summary>With its backup.</summary>
    public void Delete() => WholeFile.Try(() =>
    {
        File.Delete(SaveFlusher.BackupOf(path));
        File.Delete(path);
    });

    private static (T Value, byte[] Content)? TryRead<T>(string file, Func<byte[], T> read) where T : class
    {
        var info = new FileInfo(file);
        if (!info.Exists) return null;
        try
        {
            if (info.Length is 0 or > RecordFormat.MaxSize) throw new InvalidDataException($"No save file has {info.Length} bytes");
            byte[] content = WholeFile.Read(file);
            return (read(content), content);
        }
        catch (InvalidDataException error)
        {
            Journal.Error($"SAVE CONTAINER CREATION EXCEPTION: {error.Message}");
            Platform.CrashReporting.Report($"Damaged save file {Path.GetFileName(file)}", error);
            if (WholeFile.Try(() => File.Move(file, file + Damaged, overwrite: true)))
                Journal.Error($"{file} cannot be read and lies in {file + Damaged} now.");
            return null;
        }
    }
}
