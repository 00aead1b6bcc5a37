/*
 * Holds the settings in one JSON object that the first access reads from disk. Changes touch only
 * this object and raise a flag; a flush turns it into bytes and queues their writing to the main
 * file and a backup. Reading tries the main file, then the backup, then starts empty.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Velmora.Engine;

/// <summary>Small settings by name, whole numbers or texts. They reach their file when flushed, and when the program ends.</summary>
public static class Preferences
{
    private const string FileName = "preferences.json", Backup = ".backup";
    private static readonly JsonSerializerOptions Readable = new() { WriteIndented = true };
    private static readonly JsonDocumentOptions Strict = new() { AllowDuplicateProperties = false };
    private static JsonObject? _read;
    private static volatile bool _hasChanged;

    private static JsonObject Values => _read ??= Read();

    private static string? Path => Host.DataFolder is { } folder ? System.IO.Path.Combine(folder, FileName) : null;

    public static int GetInt(string key, int fallback = 0) => Get(key, fallback);

    public static string GetText(string key, string fallback = "") => Get(key, fallback);

    public static void Set(string key, int value) => Change(key, value);

    public static void Set(string key, string value) => Change(key, value);

    public static bool Has(string key) => Values.ContainsKey(key);

    public static void Delete(string key) => _hasChanged |= Values.Remove(key);

    /// <summary>Costs nothing when nothing has changed. What the disk refuses now, the next flush takes along.</summary>
    public static void Flush()
    {
        if (!_hasChanged || Path is not { } path) return;
        // Lowered before the work is queued, since a failed write raises it again; lowering it
        // afterwards could lose that retry.
        _hasChanged = false;
        byte[] content = JsonSerializer.SerializeToUtf8Bytes(Values, Readable);
        DiskWork.Add(() =>
        {
            if (!WholeFile.Try(() => Write(path, content))) _hasChanged = true;
        });
    }

    internal static void Reset() => (_read, _hasChanged) = (null, false);

    private static void Change(string key, JsonNode? value)
    {
        Values[key] = value;
        _hasChanged = true;
    }

    /// <summary>
    /// A value of the other kind counts as missing: GetInt on a stored "abc" gives the fallback.
    /// </summary>
    private static T Get<T>(string key, T fallback) => Values[key] is JsonValue value && value.TryGetValue(out T? found) ? found : fallback;

    private static void Write(string path, byte[] content)
    {
        // One after the other: if the first write throws, the backup keeps its earlier content.
        WholeFile.Write(path, content);
        WholeFile.Write(path + Backup, content);
    }

    private static JsonObject Read()
    {
        if (Path is not { } path) return [];
        if (TryRead(path) is { } values) return values;
        if (TryRead(path + Backup) is not { } saved) return [];
        Journal.Error($"The backup of {path} takes its place.");
        // Makes the next flush write the main file anew, even if no setting changes.
        _hasChanged = true;
        return saved;
    }

    private static JsonObject? TryRead(string path)
    {
        if (!System.IO.Path.Exists(path)) return null;
        try
        {
            // Valid JSON that is no object, such as [1], is set aside like broken text; so is an
            // object with a name that occurs twice.
            return JsonNode.Parse(File.ReadAllText(path), null, Strict) as JsonObject ?? throw new JsonException("no list of settings");
        }
        catch (Exception error) when (error is JsonException || WholeFile.IsRefusal(error))
        {
            WholeFile.SetAside(path, error);
            return null;
        }
    }
}
