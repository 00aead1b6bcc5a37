using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Velmora.Engine.Desktop;

/// <summary>A lit block as a file: the arrays one after the other, and before them the hash of all that follows.</summary>
internal static class BlockFile
{
    /// <summary>A file that others may be reading is never half written.</summary>
    public static void Write(string path, BakedBlock block)
    {
        var content = new MemoryStream();
        Write<LitCorner>(content, block.Corners);
        Write<int>(content, block.Triangles);
        Write<Chunk>(content, block.Chunks);
        Write<byte>(content, block.Ground);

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
        ReadOnlySpan<byte> file = File.ReadAllBytes(path);
        if (file.Length < SHA256.HashSizeInBytes) return null;
        var rest = file[SHA256.HashSizeInBytes..];
        if (!SHA256.HashData(rest).AsSpan().SequenceEqual(file[..SHA256.HashSizeInBytes])) return null;
        return new BakedBlock(Read<LitCorner>(ref rest), Read<int>(ref rest), Read<Chunk>(ref rest), Read<byte>(ref rest));
    }

    private static void Write<T>(Stream to, ReadOnlySpan<T> values) where T : unmanaged
    {
        to.Write(BitConverter.GetBytes(values.Length));
        to.Write(MemoryMarshal.AsBytes(values));
    }

    private static T[] Read<T>(ref ReadOnlySpan<byte> rest) where T : unmanaged
    {
        int count = BitConverter.ToInt32(rest), size = count * Unsafe.SizeOf<T>();
        var values = MemoryMarshal.Cast<byte, T>(rest.Slice(sizeof(int), size)).ToArray();
        rest = rest[(sizeof(int) + size)..];
        return values;
    }
}
