using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Velmora.Engine.Desktop;

/// <summary>A lit block as a file: the arrays one after the other, packed, and before them the hash of all that follows.</summary>
internal static class BlockFile
{
    /// <summary>A file that others may be reading is never half written.</summary>
    public static void Write(string path, BakedBlock block)
    {
        var content = new MemoryStream();
        using (var packed = new DeflateStream(content, CompressionLevel.Fastest, leaveOpen: true))
        {
            Write<LitCorner>(packed, block.Corners);
            Write<int>(packed, block.Triangles);
            Write<Chunk>(packed, block.Chunks);
            Write<byte>(packed, block.Ground);
        }

        string beside = $"{path}.{Environment.CurrentManagedThreadId}";
        using (var file = File.Create(beside))
        {
            file.Write(SHA256.HashData(content.GetBuffer().AsSpan(0, (int)content.Length)));
            content.WriteTo(file);
        }
        File.Move(beside, path, overwrite: true);
    }

    /// <summary>Null for a file that is missing or damaged.</summary>
    public static BakedBlock? Read(string path)
    {
        if (!File.Exists(path)) return null;
        var file = File.ReadAllBytes(path);
        const int Start = SHA256.HashSizeInBytes;
        if (file.Length < Start || !SHA256.HashData(file.AsSpan(Start)).AsSpan().SequenceEqual(file.AsSpan(0, Start))) return null;
        using var packed = new DeflateStream(new MemoryStream(file, Start, file.Length - Start), CompressionMode.Decompress);
        return new BakedBlock(Read<LitCorner>(packed), Read<int>(packed), Read<Chunk>(packed), Read<byte>(packed));
    }

    private static void Write<T>(Stream to, ReadOnlySpan<T> values) where T : unmanaged
    {
        to.Write(BitConverter.GetBytes(values.Length));
        to.Write(MemoryMarshal.AsBytes(values));
    }

    private static T[] Read<T>(Stream from) where T : unmanaged
    {
        Span<byte> count = stackalloc byte[sizeof(int)];
        from.ReadExactly(count);
        var values = new T[BitConverter.ToInt32(count)];
        from.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return values;
    }
}
