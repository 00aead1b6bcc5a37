using System.Buffers.Binary;
using System.IO.Compression;

namespace Velmora.Game;

/// <summary>Opens compressed bytes that came from outside.</summary>
internal static class Zipped
{
    /// <summary>The platform does not notice when the end is missing, but the length stands there.</summary>
    /// <exception cref="InvalidDataException">They are damaged, or longer than allowed.</exception>
    public static byte[] Open(byte[] data, int longest)
    {
        using var zip = new GZipStream(new MemoryStream(data), CompressionMode.Decompress);
        var whole = new MemoryStream();
        byte[] part = new byte[1 << 16];
        for (int read; (read = zip.Read(part)) > 0; whole.Write(part, 0, read))
            if (whole.Length > longest) throw new InvalidDataException($"More than {longest} bytes lie in it.");
        bool complete = data.Length > sizeof(int) && BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan()[^sizeof(int)..]) == whole.Length;
        return complete ? whole.ToArray() : throw new InvalidDataException("The end is missing.");
    }
}
