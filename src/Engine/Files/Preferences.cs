using System.Text.Json;
using System.Text.Json.Nodes;

namespace Velmora.Engine;

/// <summary>Small settings by name, whole numbers or texts. They reach the disk when flushed, and when the program ends.</summary>
public static class Preferences
{
    private const string FileName = "preferences.json";
    private static readonly JsonSerializerOptions Readable = new() { WriteIndented = true };
    private static readonly JsonDocumentOptions Strict = new() { AllowDuplicateProperties = false };
    private static JsonObject? read;
    private static bool hasChanged;

    private static JsonObject Values => read ??= Read();

    private static string? Path => Host.DataFolder is { } folder ? System.IO.Path.Combine(folder, FileName) : null;

    public static int GetInt(string key, int fallback = 0) => Get(key, fallback);

    public static string GetText(string key, string fallback = "") => Get(key, fallback);

    public static void Set(string key, int value) => Change(key, value);

    public static void Set(string key, string value) => Change(key, value);

    public static bool Has(string key) => Values.ContainsKey(key);

    public static void Delete(string key) => hasChanged |= Values.Remove(key);

    /// <summary>What the disk refuses now, the next flush takes along. Costs nothing when nothing has changed.</summary>
    public static void Flush()
    {
        if (!hasChanged || Path is not { } path) return;
        hasChanged = !WholeFile.Try(() => WholeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(Values, Readable)));
    }

    internal static void Reset() => (read, hasChanged) = (null, false);

    private static void Change(string key, JsonNode? value)
    {
        Values[key] = value;
        hasChanged = true;
    }

    private static T Get<T>(string key, T fallback) => Values[key] is JsonValue value && value.TryGetValue(out T? found) ? found : fallback;

    private static JsonObject Read()
    {
        if (Path is not { } path || !File.Exists(path)) return [];
        try
        {
            return JsonNode.Parse(File.ReadAllText(path), null, Strict) as JsonObject ?? throw new JsonException("no list of settings");
        }
        catch (JsonException error)
        {
            string aside = path + ".damaged";
            WholeFile.Try(() => File.Move(path, aside, overwrite: true));
            Journal.Error($"The settings begin anew, because {path} cannot be read ({error.Message}). It lies in {aside} now.");
            return [];
        }
    }
}
