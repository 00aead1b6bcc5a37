using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The whole save as one piece: the game's version, then name, length and content of each file.</summary>
internal static class CloudPack
{
    private const int LongestName = byte.MaxValue;

    /// <summary>Real saves take about a megabyte.</summary>
    private const int LargestPack = 1 << 26;

    public static byte[] Pack(string folder)
    {
        var pack = new MemoryStream();
        using (var zip = new GZipStream(pack, CompressionLevel.Fastest, true))
        using (var writer = new BinaryWriter(zip))
        {
            WriteName(writer, Host.Version);
            foreach (string path in Directory.EnumerateFiles(folder).Where(SaveSystem.IsSaveFile))
            {
                byte[] content = File.ReadAllBytes(path);
                WriteName(writer, Path.GetFileName(path));
                writer.Write(content.Length);
                writer.Write(content);
            }
        }
        return pack.ToArray();
    }

    public static void Unpack(byte[] inputData, string filesDirectory, bool withZip)
    {
        var files = ReadPack(withZip ? Zipped.Open(inputData, LargestPack) : inputData);
        SaveStaging.Replace(filesDirectory, staging =>
        {
            foreach (var (name, content) in files) File.WriteAllBytes(Path.Combine(staging, name), content.Span);
        });
    }

    private static void WriteName(BinaryWriter writer, string name)
    {
        if (name.Length > LongestName)
        {
            Log.EmptyTraceLog($"COLLECTION NAME IS TOO LONG! {name}", JournalLevel.Error);
            name = name[..LongestName];
        }
        writer.Write((byte)name.Length);
        writer.Write(Encoding.UTF8.GetBytes(name));
    }

    private static List<(string Name, ReadOnlyMemory<byte> Content)> ReadPack(ReadOnlyMemory<byte> pack)
    {
        var files = new List<(string, ReadOnlyMemory<byte>)>();
        try
        {
            pack = pack[(1 + pack.Span[0])..];
            while (!pack.IsEmpty && pack.Span[0] is > 0 and var nameLength)
            {
                string name = Encoding.UTF8.GetString(pack.Span.Slice(1, nameLength));
                pack = pack[(1 + nameLength)..];
                int size = BinaryPrimitives.ReadInt32LittleEndian(pack.Span);
                var content = pack.Slice(sizeof(int), size);
                pack = pack[(sizeof(int) + size)..];
                if (SaveSystem.IsSaveFile(name) && name.AsSpan().IndexOfAny('/', '\\', ':') < 0) files.Add((name, content));
            }
        }
        catch (Exception error) when (error is ArgumentOutOfRangeException or IndexOutOfRangeException)
        {
            throw new InvalidDataException("The pack ends before its last file does.", error);
        }
        return files;
    }
}
