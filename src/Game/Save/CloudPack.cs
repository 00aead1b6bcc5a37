/*
 * Turns the save folder into one gzipped array and such an array back into files. Inside the zip
 * stand a byte with the version's length, the version itself, and the files as PackedFiles writes
 * them. Reading skips the version without comparing it.
 */
using System.Collections.Immutable;
using System.IO.Compression;
using System.Text;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The whole save as one piece: the game's version, then its <see cref="PackedFiles"/>.</summary>
internal static class CloudPack
{
    /// <summary>Real saves take about a megabyte.</summary>
    private const int LargestPack = 1 << 26;

    /// <param name="known">What some of the files hold, by path; the others are read.</param>
    public static byte[] Pack(string folder, ImmutableDictionary<string, ReadOnlyMemory<byte>> known)
    {
        // Keys must be spelt as Directory.GetFiles spells its paths, or a file would be packed
        // twice.
        var files = known.ToBuilder();
        foreach (string path in Directory.Exists(folder) ? Directory.GetFiles(folder) : [])
            if (SaveSystem.IsSaveFile(path) && !known.ContainsKey(path)) WholeFile.Try(() => files[path] = WholeFile.Read(path));
        var pack = new MemoryStream();
        using (var zip = new GZipStream(pack, CompressionLevel.Fastest, true))
        {
            string version = Shortened(Host.Version);
            zip.Write([(byte)version.Length, .. Encoding.UTF8.GetBytes(version)]);
            PackedFiles.Write(zip, files.Select(static file => (Shortened(Path.GetFileName(file.Key)), file.Value)));
        }
        // The zip is closed by now, which matters because gzip writes its last bytes only then.
        return pack.ToArray();
    }

    /// <exception cref="InvalidDataException">The pack is damaged.</exception>
    public static List<(string Name, ReadOnlyMemory<byte> Content)> Read(byte[] pack, bool withZip)
    {
        ReadOnlyMemory<byte> all = withZip ? Zipped.Open(pack, LargestPack) : pack;
        // For version "1.2.3" the first byte is 5 and the files start at index 6. The length test
        // keeps that slice within the array.
        return !all.IsEmpty && all.Span[0] < all.Length && PackedFiles.Read(all[(1 + all.Span[0])..]) is (var files, IsCutShort: false)
            ? files
            : throw new InvalidDataException("The pack ends before its last file does.");
    }

    public static void Unpack(byte[] inputData, string filesDirectory, bool withZip)
    {
        // Read in full before Replace begins, so a damaged pack throws while the folder is still
        // untouched.
        var files = Read(inputData, withZip);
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
}
