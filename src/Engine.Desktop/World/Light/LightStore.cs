namespace Velmora.Engine.Desktop;

/// <summary>Lights blocks on other threads and keeps the results in a folder, so that the same content is never lit twice.</summary>
internal sealed class LightStore
{
    /// <summary>Files kept, the most recently used ones.</summary>
    private const int MostFiles = 400;

    private readonly Workers workers;
    private readonly string? folder;

    /// <summary>Without a folder nothing is kept.</summary>
    public LightStore(Workers workers, string? folder)
    {
        (this.workers, this.folder) = (workers, folder);
        if (folder is null) return;
        WholeFile.Try(() =>
        {
            var files = Directory.CreateDirectory(folder).EnumerateFiles().OrderByDescending(file => file.LastWriteTimeUtc);
            foreach (var file in files.Skip(MostFiles)) file.Delete();
        });
    }

    /// <summary>Light that was not kept may be made in a hurry if, when its turn comes, somebody is waiting for it.</summary>
    public Job<BakedBlock> Begin(BlockContent content, float distance, Func<bool>? isUrgent = null) =>
        workers.Begin(() => Find(content, isUrgent), distance);

    private BakedBlock Find(BlockContent content, Func<bool>? isUrgent)
    {
        if (folder is null) return Make();
        string path = Path.Combine(folder, content.Hash());
        BakedBlock? kept = null;
        WholeFile.Try(() =>
        {
            if ((kept = BlockFile.Read(path)) is not null) File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
        });
        if (kept is not null) return kept;
        var made = Make();
        if (!made.IsRough) WholeFile.Try(() => BlockFile.Write(path, made));
        return made;

        BakedBlock Make() => BlockBake.Run(content, rough: isUrgent?.Invoke() ?? false);
    }
}
