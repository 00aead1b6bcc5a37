using System.Buffers;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What save files held before they were replaced, as <see cref="PackedFiles"/>. No content stands for a file that was not there.</summary>
internal sealed class UndoFile(string folder)
{
    /// <summary>Bytes of all entries that are whole; a write that failed may have left more.</summary>
    private long _length;

    public string Path { get; } = System.IO.Path.Combine(folder, "step.undo");

    public static UndoFile? Find(string folder) => new UndoFile(folder) is var undo && File.Exists(undo.Path) ? undo : null;

    /// <summary>Keeps what a file holds now. Fails when the disk refuses.</summary>
    public void Add(string path)
    {
        string source = File.Exists(path) ? path : SaveFlusher.BackupOf(path);
        using var old = File.Exists(source) ? File.OpenHandle(source, share: WholeFile.WithAll) : null;
        int size = old is null ? 0 : (int)RandomAccess.GetLength(old);
        byte[] entry = ArrayPool<byte>.Shared.Rent(PackedFiles.LongestHead + size);
        int head = PackedFiles.WriteHead(entry, System.IO.Path.GetFileName(path), size);
        if (old is not null && RandomAccess.Read(old, entry.AsSpan(head, size), 0) < size) throw new IOException($"{source} ends too early.");
        Append(entry.AsSpan(0, head + size));
        ArrayPool<byte>.Shared.Return(entry);
    }

    /// <summary>An entry that is cut short is left out: its file had not been replaced yet.</summary>
    public IEnumerable<(string Path, ReadOnlyMemory<byte> Content)> Read()
    {
        byte[] entries = [];
        WholeFile.Try(() => entries = File.ReadAllBytes(Path));
        var (files, length, _) = PackedFiles.Read(entries);
        _length = length;
        return files.Select(file => (System.IO.Path.Combine(folder, file.Name), file.Content));
    }

    /// <summary>Fails when the disk refuses.</summary>
    public void Delete()
    {
        if (File.Exists(Path)) File.Delete(Path);
    }

    private void Append(ReadOnlySpan<byte> entry)
    {
        using var file = File.OpenHandle(Path, FileMode.OpenOrCreate, FileAccess.Write);
        if (RandomAccess.GetLength(file) > _length) RandomAccess.SetLength(file, _length);
        RandomAccess.Write(file, entry, _length);
        _length += entry.Length;
    }
}
