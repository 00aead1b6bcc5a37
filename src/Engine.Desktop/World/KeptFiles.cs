using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Velmora.Engine.Desktop;

/// <summary>
/// A folder of results that took long to make, for any thread. A file holds arrays one after the other, packed, and before them the hash
/// of all that follows.
/// </summary>
internal sealed class KeptFiles
{
    private readonly string? _folder;

    /// <param name="folder">Without one nothing is kept.</param>
    /// <param name="most">So many files outlive a start, the most recently used ones.</param>
    public KeptFiles(string? folder, int most)
    {
        _folder = folder;
        if (folder is null) return;
        WholeFile.Try(() =>
        {
            var files = Directory.CreateDirectory(folder).GetFiles();
            if (files.Length <= most) return;
            foreach (var file in files.OrderByDescending(static file => file.LastWriteTimeUtc).Skip(most)) file.Delete();
        });
    }

    public static void WriteArray<T>(Stream to, ReadOnlySpan<T> values) where T : unmanaged
    {
        to.Write(BitConverter.GetBytes(values.Length));
        to.Write(MemoryMarshal.AsBytes(values));
    }

    public static T[] ReadArray<T>(Stream from) where T : unmanaged
    {
        var values = new T[ReadLength(from)];
        from.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return values;
    }

    /// <summary>Reads an array into one that is there.</summary>
    public static void ReadArray<T>(Stream from, Span<T> values) where T : unmanaged
    {
        if (ReadLength(from) != values.Length) throw new InvalidDataException("An array has another length.");
        from.ReadExactly(MemoryMarshal.AsBytes(values));
    }

    /// <summary>What <see cref="Unpack"/> reads.</summary>
    public static ArraySegment<byte> Pack(Action<Stream> write)
    {
        var content = new MemoryStream();
        using (var packed = new DeflateStream(content, CompressionLevel.Fastest, leaveOpen: true)) write(packed);
        return new ArraySegment<byte>(content.GetBuffer(), 0, (int)content.Length);
    }

    public static Stream Unpack(ArraySegment<byte> packed) =>
        new DeflateStream(new MemoryStream(packed.Array!, packed.Offset, packed.Count), CompressionMode.Decompress);

    /// <summary>Null for a file that is missing or damaged.</summary>
    public T? Read<T>(string name, Func<Stream, T> read) where T : class
    {
        T? kept = null;
        if (_folder is not null) WholeFile.Try(() => kept = ReadFile(Path.Combine(_folder, name), read));
        return kept;
    }

    /// <summary>The content of a file, still packed; null for one that is missing.</summary>
    public ArraySegment<byte>? ReadPacked(string name)
    {
        ArraySegment<byte>? kept = null;
        if (_folder is not null) WholeFile.Try(() => kept = ReadFile(Path.Combine(_folder, name)));
        return kept;
    }

    public void Write(string name, Action<Stream> write)
    {
        if (_folder is not null) WritePacked(name, Pack(write));
    }

    public void WritePacked(string name, ArraySegment<byte> packed)
    {
        if (_folder is not null) WholeFile.Try(() => WriteFile(Path.Combine(_folder, name), packed));
    }

    private static int ReadLength(Stream from)
    {
        Span<byte> length = stackalloc byte[sizeof(int)];
        from.ReadExactly(length);
        return BitConverter.ToInt32(length);
    }

    private static T? ReadFile<T>(string path, Func<Stream, T> read) where T : class
    {
        if (ReadFile(path) is not { } content) return null;
        using var unpacked = Unpack(content);
        return read(unpacked);
    }

    private static ArraySegment<byte>? ReadFile(string path)
    {
        const int Start = SHA256.HashSizeInBytes;
        if (!File.Exists(path)) return null;
        var file = File.ReadAllBytes(path);
        if (file.Length < Start || !SHA256.HashData(file.AsSpan(Start)).AsSpan().SequenceEqual(file.AsSpan(0, Start))) return null;
        File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
        return new ArraySegment<byte>(file, Start, file.Length - Start);
    }

    /// <summary>A file that others may be reading is never half written.</summary>
    private static void WriteFile(string path, ArraySegment<byte> packed)
    {
        string beside = $"{path}.{Environment.CurrentManagedThreadId}";
        using (var file = File.Create(beside))
        {
            file.Write(SHA256.HashData(packed));
            file.Write(packed);
        }
        File.Move(beside, path, overwrite: true);
    }
}
