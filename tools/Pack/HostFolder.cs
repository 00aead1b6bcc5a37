using System.IO.Compression;
using System.Text.Json;
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Ships a content host: the folder that a web server would have, with the packages of all cities and the game data.</summary>
internal static class HostFolder
{
    /// <summary>Packages that say the same are the same, whenever they were made.</summary>
    private static readonly DateTimeOffset MadeAt = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

    public static void Pack(ContentFolder content)
    {
        var list = new List<ServerBundleData>();
        Add(AssetBundleLoader.Common);
        foreach (var city in CityLocation.All) Add(city.Bundle, city.Template);
        Write(AssetBundleLoader.ServerBundleDataName, JsonSerializer.SerializeToUtf8Bytes(list));
        foreach (string name in (string[])[GameDataBase.GameDataID, GameDataBase.LoadGameDataID, GameDataBase.LocalizationDataID])
            Write($"data/{name}.bytes", content.Read($"Data/{name}.bytes"));

        void Add(string bundle, params string[] templates)
        {
            byte[] package = MakePackage(templates);
            Write(bundle, package);
            list.Add(new ServerBundleData(bundle, Hash128.Of(package), package.Length / 1e6f));
        }

        void Write(string name, byte[] data) => content.Write($"{ShippedContent.Folder}/{AssetBundleLoader.ServerPath}/{name}", data);
    }

    /// <summary>The game has a builder for each template, which goes by the same name.</summary>
    private static byte[] MakePackage(string[] templates)
    {
        var file = new MemoryStream();
        using (var package = new ZipArchive(file, ZipArchiveMode.Create))
            foreach (string template in templates)
            {
                var entry = package.CreateEntry($"{template}.template");
                entry.LastWriteTime = MadeAt;
                using var to = entry.Open();
                JsonSerializer.Serialize(to, new { builder = template, settings = new { } });
            }
        return file.ToArray();
    }
}
