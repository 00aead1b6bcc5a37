using System.IO.Compression;
using System.Text;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The whole save as one piece: the game's version, then its <see cref="PackedFiles"/>.</summary>
internal static class CloudPack
{
    /// <summary>Real saves take about a megabyte.</summary>
    private const int LargestPack = 1 << 26;

    public static byte[] Pack(string folder)
    {
        var pack = new MemoryStream();
        using (var zip = new GZipStream(pack, CompressionLevel.Fastest, true))
        {
            string version = Shortened(Host.Version);
            zip.Write([(byte)version.Length, .. Encoding.UTF8.GetBytes(version)]);
            byte[] head = new byte[PackedFiles.LongestHead];
            foreach (string path in Directory.EnumerateFiles(folder).Where(SaveSystem.IsSaveFile))
            {
                byte[] content = WholeFile.Read(path);
                zip.Write(head, 0, PackedFiles.WriteHead(head, Shortened(Path.GetFileName(path)), content.Length));
                zip.Write(content);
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

    private static string Shortened(string name)
    {
        if (name.Length <= PackedFiles.LongestName) return name;
        Log.EmptyTraceLog($"COLLECTION NAME IS TOO LONG! {name}", JournalLevel.Error);
        return name[..PackedFiles.LongestName];
    }

    private static List<(string Name, ReadOnlyMemory<byte> Content)> ReadPack(ReadOnlyMemory<byte> pack) =>
        !pack.IsEmpty && pack.Span[0] < pack.Length && PackedFiles.Read(pack[(1 + pack.Span[0])..]) is (var files, _, IsCutShort: false)
            ? files
            : throw new InvalidDataException("The pack ends before its last file does.");
}
