using System.Collections;
using System.Reflection;
using System.Text.Json;
using Velmora.Engine;
using Velmora.Records;

namespace Velmora.Game;

/// <summary>
/// A data object: tables made from the designers' sheets. Controllers never read it themselves but get containers, each with the tables
/// of one part of the game.
/// </summary>
public abstract class GameDataBase
{
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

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

    /// <summary>Which member holds the rows of a class, by the names of both. Stored with the object, so that old files say what they have.</summary>
    private readonly Dictionary<string, string> _supportedTypes;

    static GameDataBase() => Host.AddReset(nameof(GameDataBase), ResetLoadedType);

    protected GameDataBase() => _supportedTypes = GetType().GetFields(Members | BindingFlags.DeclaredOnly)
        .ToDictionary(static member => ContentOf(member).Name, static member => member.Name);

    /// <summary>The classes of all rows, in the order of the tables, and that of the version record.</summary>
    public IEnumerable<Type> SupportedTypes => _supportedTypes.Values.Select(name => ContentOf(GetFieldByName(name)));

    /// <exception cref="NotImplementedException">There is no such table.</exception>
    public T[] GetAll<T>() => (T[])MemberOf(typeof(T)).GetValue(this)!;

    /// <exception cref="IndexOutOfRangeException">There is no such row.</exception>
    public T Get<T>(string id) where T : IGDDDataTypeString => Array.Find(GetAll<T>(), row => row.ID == id)
        ?? throw new IndexOutOfRangeException($"Cannot find object of type {typeof(T)} with id={id}");

    /// <summary>Replaces a table.</summary>
    /// <exception cref="NotImplementedException">There is no such table.</exception>
    public void SetData(Type type, ICollection rows)
    {
        var table = Array.CreateInstance(type, rows.Count);
        rows.CopyTo(table, 0);
        MemberOf(type).SetValue(this, table);
    }

    /// <summary>Makes a container and fills every table that it shares with this object. Rows are the same ones, tables are copies.</summary>
    public T PrepareContainer<T>() where T : IPartialGameDataContainer => (T)PrepareContainer(typeof(T));

    /// <exception cref="NotImplementedException">The type is no container.</exception>
    public IPartialGameDataContainer PrepareContainer(Type containerType)
    {
        if (!containerType.IsAssignableTo(typeof(IPartialGameDataContainer)))
            throw new NotImplementedException($"{containerType} must be derived from IPartialGameDataContainer");

        var container = (IPartialGameDataContainer)Activator.CreateInstance(containerType)!;
        foreach (var member in containerType.GetFields(Members))
        {
            try
            {
                if (TableFor(member.FieldType) is { } table) member.SetValue(container, table);
            }
            catch (Exception error)
            {
                Journal.Error($"Cannot fill {member.FieldType} for {containerType}\n{error}");
            }
        }
        return container;
    }

    /// <summary>A copy of the table in the form that a container wants; null for what this object does not hold.</summary>
    private object? TableFor(Type wanted)
    {
        bool isKeyed = wanted.IsGenericType && wanted.GetGenericTypeDefinition() == typeof(StringKeyArray<>);
        var row = isKeyed ? wanted.GenericTypeArguments[0] : wanted.GetElementType();
        if (row is null || !_supportedTypes.ContainsKey(row.Name)) return null;

        var table = (Array)MemberOf(row).GetValue(this)!;
        return isKeyed ? Activator.CreateInstance(wanted, table) : table.Clone();
    }

    private FieldInfo MemberOf(Type type) => _supportedTypes.TryGetValue(type.Name, out string? name)
        ? GetFieldByName(name)
        : throw new NotImplementedException($"Type {type} is not supported");

    private FieldInfo GetFieldByName(string name) =>
        GetType().GetField(name, Members) ?? throw new NotImplementedException($"Cannot found field {name} on GameData");

    private static Type ContentOf(FieldInfo member) => member.FieldType.GetElementType() ?? member.FieldType;

    // ---------- reading shipped and fetched files ----------

    /// <summary>Where fetched files lie; null for a game without a data folder.</summary>
    public static string? CacheFolder => Host.DataFolder is { } folder ? Path.Combine(folder, Folder) : null;

    /// <summary>Reads a data object anew.</summary>
    public static T Load<T>(string name, bool forceResources = false) where T : class, new()
    {
        if (loadedType == NotDecided) CheckLoadingType();
        if (loadedType != Shipped && !forceResources && LoadFromCache<T>(name) is { } cached)
        {
            Journal.Milestone($"LOAD GD {name} FROM CACHE");
            return cached;
        }
        Journal.Milestone($"LOAD GD {name} FROM RESOURCES");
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
        Journal.Milestone($"LOADED TYPE: {loadedType}");
    }

    /// <summary>The next load decides again where data come from.</summary>
    public static void ResetLoadedType() => loadedType = NotDecided;

    private static T? LoadFromCache<T>(string name) where T : class
    {
        string? path = CacheFolder is { } folder ? folder + name + Ending : null;
        byte[] bytes = [];
        if (File.Exists(path)) WholeFile.Try(() => bytes = File.ReadAllBytes(path));
        return bytes.Length > 0 ? LoadFromBytes<T>(bytes) : null;
    }

    private static T Read<T>(byte[] bytes) where T : class => StoredTypes.Format.Read<T>(bytes);
}
