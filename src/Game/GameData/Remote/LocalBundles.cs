using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The packages on the device, and what is known of them.</summary>
internal static class LocalBundles
{
    /// <summary>Records beside the packages. The first goes by the name of the content host's list.</summary>
    private const string
        HashesName = AssetBundleLoader.ServerBundleDataName,
        RecompressedName = "recompressedBundles.json",
        ShippedName = "shippedBundles.json";

    /// <summary>Shipped packages for whose copy the disk had no room; they are read where they lie.</summary>
    private static readonly HashSet<string> Uncopied = [];

    /// <summary>The hash that the content host gave for each package.</summary>
    private static Dictionary<string, Hash128>? localBundleHashData;

    /// <summary>Those that were made ready for use.</summary>
    private static List<string>? recompressedBundles;

    static LocalBundles() => Host.AddReset(nameof(LocalBundles), static () =>
    {
        localBundleHashData = null;
        recompressedBundles = null;
        Uncopied.Clear();
    });

    private static Dictionary<string, Hash128> Hashes => localBundleHashData ??= Read<Dictionary<string, Hash128>>(HashesName);

    private static List<string> Recompressed => recompressedBundles ??= Read<List<string>>(RecompressedName);

    public static string PathOf(string fileName) => Path.Combine(Host.DataFolder!, "AssetBundles", fileName);

    /// <summary>Where a package is read from.</summary>
    public static string SourceOf(string bundleId) => Uncopied.Contains(bundleId) ? ShippedContent.PathOf(bundleId) : PathOf(bundleId);

    public static Hash128? HashOf(string bundleId) => Hashes.TryGetValue(bundleId, out var hash) ? hash : null;

    public static bool IsRecompressed(string bundleId) => Recompressed.Contains(bundleId);

    /// <summary>The game can be played with it, old or not.</summary>
    public static bool IsUsable(string bundleId) => IsRecompressed(bundleId) && File.Exists(SourceOf(bundleId));

    /// <summary>A package is ready for use. Without a hash it has come from a host that does not list it.</summary>
    public static void Add(string bundleId, Hash128? hash)
    {
        if (hash is { } known)
        {
            Hashes[bundleId] = known;
            Note(HashesName, Hashes);
        }
        if (IsRecompressed(bundleId)) return;
        Recompressed.Add(bundleId);
        Note(RecompressedName, Recompressed);
    }

    /// <summary>A package has turned out to be damaged, and is missing from now on.</summary>
    public static void Remove(string bundleId)
    {
        if (Recompressed.Remove(bundleId)) Note(RecompressedName, Recompressed);
    }

    public static void Write(string fileName, byte[] content)
    {
        string path = PathOf(fileName);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        WholeFile.Write(path, content);
    }

    /// <summary>Takes over what came with the game where it is missing or new in this version. Newer packages from the content host stay.</summary>
    public static void InstallShipped()
    {
        string list = ShippedContent.PathOf(AssetBundleLoader.ServerBundleDataName);
        if (!File.Exists(list) || BundleJson.Read<ServerBundleData[]>(File.ReadAllBytes(list)) is not { } shipped) return;

        var installed = Read<Dictionary<string, Hash128>>(ShippedName);
        foreach (var (id, hash, _) in shipped)
        {
            if (IsUsable(id) && installed.TryGetValue(id, out var known) && known == hash) continue;
            if (WholeFile.Try(() => Write(id, File.ReadAllBytes(ShippedContent.PathOf(id))))) installed[id] = hash;
            else Uncopied.Add(id);
            Add(id, hash);
            Note(ShippedName, installed);
        }
    }

    /// <summary>A list that is not written costs the next start a copy, no more.</summary>
    private static void Note<T>(string fileName, T list) => WholeFile.Try(() => Write(fileName, BundleJson.Write(list)));

    /// <summary>An empty list when there is none that can be read.</summary>
    private static T Read<T>(string fileName) where T : class, new()
    {
        T? list = null;
        if (File.Exists(PathOf(fileName))) WholeFile.Try(() => list = BundleJson.Read<T>(File.ReadAllBytes(PathOf(fileName))));
        return list ?? new T();
    }
}
