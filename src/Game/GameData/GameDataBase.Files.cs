using System.Text.Json;
using Velmora.Engine;
using Velmora.Records;

namespace Velmora.Game;

/// <summary>Reading data objects: from what came with the game, or from newer files that the game has fetched.</summary>
public abstract partial class GameDataBase
{
    public const string
        GameDataID = "gameData",
        LoadGameDataID = "loadGameData",
        LocalizationDataID = "localizationData",
        EventsName = "eventData",
        WeekOffersName = "weekOfferData";

    private const string Folder = "Data/", Ending = ".bytes";
    private const int NotDecided = -1, Shipped = 0, Fetched = 1;

    /// <summary>Where all data objects come from until the process ends or new ones have been fetched.</summary>
    private static int loadedType = NotDecided;

    static GameDataBase() => Host.AddReset(nameof(GameDataBase), ResetLoadedType);

    /// <summary>Where fetched files lie; null for a game without a data folder.</summary>
    public static string? CacheFolder => Host.DataFolder is { } folder ? Path.Combine(folder, Folder) : null;

    /// <summary>Reads a data object anew.</summary>
    public static T Load<T>(string name, bool forceResources = false) where T : class, new()
    {
        if (loadedType == NotDecided) CheckLoadingType();
        if (loadedType != Shipped && !forceResources && LoadFromCache<T>(name) is { } cached)
        {
            Journal.Error($"LOAD GD {name} FROM CACHE");
            return cached;
        }
        Journal.Error($"LOAD GD {name} FROM RESOURCES");
        return LoadFromResources<T>(name);
    }

    /// <summary>Reads what came with the game. A game without it starts with empty tables.</summary>
    public static T LoadFromResources<T>(string name) where T : class, new()
    {
        try
        {
            return Read<T>(Resources.Find<byte[]>(Folder + name) ?? throw new FileNotFoundException("there is no such file"));
        }
        catch (Exception error) when (error is InvalidDataException or IOException)
        {
            Journal.Error($"Cannot read GD file at {Folder}{name}{Ending}: {error.Message}");
            return new T();
        }
    }

    /// <summary>Null for anything else than a <typeparamref name="T"/>.</summary>
    public static T? LoadFromBytes<T>(byte[] bytes) where T : class
    {
        try
        {
            return Read<T>(bytes);
        }
        catch (InvalidDataException error)
        {
            Journal.Error($"Cannot deserialize bytes to gamedata: {error.Message}");
            return null;
        }
    }

    /// <summary>Reads the form that data take on their way through remote configuration: JSON around a compressed object.</summary>
    public static T LoadFromCompressedJSON<T>(string name, string json) where T : class, new()
    {
        using var packed = JsonDocument.Parse(json);
        byte[] bytes = Zipped.Open(packed.RootElement.GetProperty("Data").GetBytesFromBase64(), RecordFormat.MaxSize);
        try
        {
            return Read<T>(bytes);
        }
        catch (InvalidDataException error)
        {
            Journal.Error($"Cannot read decompressed GD {name}|{error.Message}");
            return new T();
        }
    }

    /// <summary>Fetched files count while they are no older than the shipped ones and made for this version of the game.</summary>
    public static void CheckLoadingType()
    {
        var cached = LoadFromCache<LoadGameData>(LoadGameDataID)?.SupportedAppVersionData;
        var shipped = LoadFromResources<LoadGameData>(LoadGameDataID).SupportedAppVersionData;
        bool isNewer = cached?.GameDataVersion >= shipped?.GameDataVersion
            && cached.AndroidVersion.CorrectForGameData(AppVersion.Parse(Host.Version));
        loadedType = isNewer ? Fetched : Shipped;
        Journal.Error($"LOADED TYPE: {loadedType}");
    }

    /// <summary>The next load decides again where data come from.</summary>
    public static void ResetLoadedType() => loadedType = NotDecided;

    private static T? LoadFromCache<T>(string name) where T : class
    {
        string? path = CacheFolder is { } folder ? folder + name + Ending : null;
        return File.Exists(path) && File.ReadAllBytes(path) is { Length: > 0 } bytes ? LoadFromBytes<T>(bytes) : null;
    }

    private static T Read<T>(byte[] bytes) where T : class => StoredTypes.Format.Read<T>(bytes);
}
