/*
 * Copies a zip archive entry by entry, uncompressed, into a file beside the target and then moves
 * it into place, all in a pool task that the constructor starts and callers poll.
 */
using System.IO.Compression;

namespace Velmora.Engine;

/// <summary>A package being rewritten on another thread.</summary>
public sealed class PackageConversion : IOperation
{
    private readonly Task _work;
    private volatile float _progress;

    internal PackageConversion(string from, string to) => _work = Task.Run(() => Rewrite(from, to));

    /// <summary>From 0 to 1.</summary>
    public float Progress => _progress;

    public bool IsDone => _work.IsCompleted;

    /// <summary>Why there is no new file; the old one is as it was.</summary>
    public Exception? Error => _work.Exception?.InnerException;

    private void Rewrite(string from, string to)
    {
        string fresh = to + WholeFile.Unfinished;
        using (var source = ZipFile.OpenRead(from))
        {
            Package.CheckSize(source);
            using var target = new ZipArchive(File.Create(fresh), ZipArchiveMode.Create);
            // Counts once an entry is copied: the first of four gives 0.25. An empty archive never
            // gets to the division.
            for (int i = 0; i < source.Entries.Count; _progress = ++i / (float)source.Entries.Count)
            {
                using var reader = source.Entries[i].Open();
                using var writer = target.CreateEntry(source.Entries[i].FullName, CompressionLevel.NoCompression).Open();
                reader.CopyTo(writer);
            }
        }
        // Both archives must be closed by now: disposing the target writes the zip's directory,
        // and both paths may be the same.
        File.Move(fresh, to, overwrite: true);
        _progress = 1;
    }
}
