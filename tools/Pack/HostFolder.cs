using System.IO.Compression;
using System.Text.Json;
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Ships a content host: the folder that a web server would have, with the packages of all cities and the game data.</summary>
internal static class HostFolder
{
    /// <summary>Packages that say the same are the same, whenever they were made.</summary>
    private static readonly DateTimeOffset MadeAt = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>An asset, what in the game builds it, and from what.</summary>
    private sealed record Template(string Name, string Builder, object Settings);

    public static void Pack(ContentFolder content, GameData data)
    {
        var list = new List<ServerBundleData>();
        Add(AssetBundleLoader.Common,
            [.. data.GetAll<TreeParametersData>().Select(static tree => new Template(tree.TreeID, BushViewModel.Builder, tree.TreeID))]);
        foreach (var city in CityLocation.All) Add(city.Bundle, new Template(city.Template, city.Template, new { }));
        Write(AssetBundleLoader.ServerBundleDataName, JsonSerializer.SerializeToUtf8Bytes(list));
        foreach (string name in (string[])[GameDataBase.GameDataID, GameDataBase.LoadGameDataID, GameDataBase.LocalizationDataID])
            Write($"data/{name}.bytes", content.Read($"Data/{name}.bytes"));

        void Add(string bundle, params Template[] templates)
        {
            byte[] package = MakePackage(templates);
            Write(bundle, package);
            list.Add(new ServerBundleData(bundle, Hash128.Of(package), package.Length / 1e6f));
        }

        void Write(string name, byte[] data) => content.Write($"{ShippedContent.Folder}/{AssetBundleLoader.ServerPath}/{name}", data);
    }

    private static byte[] MakePackage(Template[] templates)
    {
        var file = new MemoryStream();
        using (var package = new ZipArchive(file, ZipArchiveMode.Create))
            foreach (var (name, builder, settings) in templates)
            {
                var entry = package.CreateEntry($"{name}.template");
                entry.LastWriteTime = MadeAt;
                using var to = entry.Open();
                JsonSerializer.Serialize(to, new { builder, settings });
            }
        return file.ToArray();
    }
}
