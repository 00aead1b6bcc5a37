/*
 * Checks where game data come from: the shipped resource or the fetched file in the cache folder.
 * Ship and Fetch fill the two sources, usually with different prices, so the price that
 * LoadedPrice reads tells which file was used. The versions in the load data settle the choice,
 * which then holds until ResetLoadedType, so a test has to fetch before its first load if the
 * fetched files are to count. Further tests cover compressed data, containers and the text form of
 * versions.
 */
using System.IO.Compression;
using System.Text.Json;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class GameDataBaseTests : IDisposable
{
    private const string Name = GameDataBase.GameDataID;

    private readonly TestHost _host = new(new HostOptions { Version = "1.27.3" });

    public GameDataBaseTests()
    {
        Ship(GameDataBase.LoadGameDataID, new LoadGameData { SupportedAppVersionData = Version(41, "1.27") });
        Ship(Name, WithPrice(1));
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The game is 1.27 and ships data version 41, so fetched data need at least 41 and an app
    /// version up to 1.27. Major numbers count first: 0.99 passes and 2.0 does not.
    /// </summary>
    [Theory]
    [InlineData(42, "1.27", 2)]
    [InlineData(41, "1.27", 2)]
    [InlineData(40, "1.27", 1)]
    [InlineData(42, "1.26", 2)]
    [InlineData(42, "1.28", 1)]
    [InlineData(42, "0.99", 2)]
    [InlineData(42, "2.0", 1)]
    public void Fetched_data_count_while_they_are_no_older_and_made_for_this_game(int dataVersion, string appVersion, double price)
    {
        Fetch(GameDataBase.LoadGameDataID, Bytes(new LoadGameData { SupportedAppVersionData = Version(dataVersion, appVersion) }));
        Fetch(Name, Bytes(WithPrice(2)));
        Assert.Equal(price, LoadedPrice());
    }

    [Fact]
    public void Damaged_or_missing_files_give_way_to_the_shipped_ones_and_those_to_empty_tables()
    {
        // The load data favour the cache, but no game data were fetched, so the load falls back to
        // the shipped price.
        Fetch(GameDataBase.LoadGameDataID, Bytes(new LoadGameData { SupportedAppVersionData = Version(42, "1.0") }));
        Assert.Equal(1, LoadedPrice());
        Fetch(Name, [1, 2, 3]);
        Assert.Equal(1, LoadedPrice());
        // A readable file of the wrong type counts as no data and leaves empty tables instead of
        // an exception.
        Ship(Name, new LocalizationGameData());
        Assert.Empty(GameDataBase.Load<GameData>(Name)._berryFieldsData);
    }

    [Fact]
    public void What_has_been_fetched_counts_from_the_next_decision_on()
    {
        Assert.Equal(1, LoadedPrice());
        Fetch(GameDataBase.LoadGameDataID, Bytes(new LoadGameData { SupportedAppVersionData = Version(42, "1.0") }));
        Fetch(Name, Bytes(WithPrice(2)));
        // The first load has fixed the choice, so the newer files in the cache change nothing yet.
        Assert.Equal(1, LoadedPrice());
        GameDataBase.ResetLoadedType();
        Assert.Equal(2, LoadedPrice());
    }

    [Fact]
    public void Data_that_came_compressed_are_read_or_replaced_by_empty_ones()
    {
        Assert.Equal("EventSky", Unpack(Bytes(new EventStartDataCommon { EventStartDatas = [new("EventSky", "24.12.2026")] })).EventStartDatas[0].ID);
        Assert.Empty(Unpack(Bytes(new GameData())).EventStartDatas);
        Assert.ThrowsAny<Exception>(() => GameDataBase.LoadFromCompressedJSON<EventStartDataCommon>("", "{\"Data\":\"no base\"}"));

        static EventStartDataCommon Unpack(byte[] data)
        {
            var packed = new MemoryStream();
            // The GZipStream must be closed before ToArray, or the end of the compressed data
            // would be missing.
            using (var zip = new GZipStream(packed, CompressionMode.Compress)) zip.Write(data);
            return GameDataBase.LoadFromCompressedJSON<EventStartDataCommon>("events", JsonSerializer.Serialize(new { Data = packed.ToArray() }));
        }
    }

    [Fact]
    public void Containers_share_rows_and_lack_what_the_data_do_not_have()
    {
        var data = new GameData();
        data.SetData(typeof(StorageBasicData), new[] { new StorageBasicData { IdStorage = "BerryStorage" } });
        var container = data.PrepareContainer<StorageDataContainers>();
        // Containers hold the very rows of the data, so a change to this row through one container
        // shows in the other.
        Assert.Same(data._storageBasicsData[0], container.BoxDepotStorage);
        Assert.Same(data._storageBasicsData[0], data.PrepareContainer<RecyclingDataContainer>().Storages[0]);
        Assert.Empty(new LoadGameData().PrepareContainer<StorageDataContainers>().Storages);
        Assert.Throws<NotImplementedException>(() => data.PrepareContainer(typeof(GameData)));
    }

    [Fact]
    public void Versions_are_written_and_read_as_one_text()
    {
        var version = SupportedAppVersionData.Parse("GameDataVersion:41|AndroidVersion:1.27|iOSVersion:1.26");
        Assert.Equal("GameDataVersion:41|AndroidVersion:1.27|iOSVersion:1.26", version?.ToString());
        // Only major and minor are kept; the leading v, the 5 and the suffix are dropped.
        Assert.Equal("1.27", AppVersion.Parse("v1.27.5-beta").ToString());
        Assert.Null(SupportedAppVersionData.Parse("GameDataVersion:41"));
    }

    private static double LoadedPrice() => GameDataBase.Load<GameData>(Name)._berryFieldsData[0].Price;

    private static GameData WithPrice(double price) => new() { _berryFieldsData = [new() { Price = price }] };

    private static SupportedAppVersionData Version(int data, string app) => new() { GameDataVersion = data, AndroidVersion = AppVersion.Parse(app) };

    private static void Ship(string name, object data) => Resources.Add("Data/" + name, () => Bytes(data));

    private static void Fetch(string name, byte[] content)
    {
        // The file name is joined directly to CacheFolder, which must therefore end with a
        // separator.
        Directory.CreateDirectory(GameDataBase.CacheFolder!);
        File.WriteAllBytes($"{GameDataBase.CacheFolder}{name}.bytes", content);
    }

    private static byte[] Bytes(object data)
    {
        var file = new MemoryStream();
        StoredTypes.Format.Write(file, data);
        return file.ToArray();
    }
}
