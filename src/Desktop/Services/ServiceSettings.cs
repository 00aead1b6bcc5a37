using System.Text.Json;
using System.Text.Json.Nodes;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>What may be set for the services outside the game, in one file beside the saves. What it leaves out keeps its usual value.</summary>
public sealed record ServiceSettings
{
    public const string FileName = "services.json";

    private static readonly JsonSerializerOptions Form = new(JsonSerializerDefaults.Web)
    {
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        RespectNullableAnnotations = true,
    };

    /// <summary>Asked for the time, in this order.</summary>
    public IReadOnlyList<TimeServer> TimeServers { get; init; } =
        [new("time.cloudflare.com"), new("time.google.com"), new("time.nist.gov"), new("pool.ntp.org")];

    /// <summary>Where newer places and data are. Without one, the game keeps what it came with.</summary>
    public string? ContentHost { get; init; }

    /// <summary>For testers: the debug menu is open to them, and nothing they do is counted.</summary>
    public bool Sandbox { get; init; }

    /// <summary>The page about the player's data. Without one, the settings say it in a few words.</summary>
    public Uri? PrivacyPolicy { get; init; }

    /// <summary>Where the player counts as coming from.</summary>
    public Attribution Attribution { get; init; } = new("Organic", "");

    /// <summary>What the makers would decide while the game is out, by key.</summary>
    public IReadOnlyDictionary<string, string> RemoteConfiguration { get; init; } = new Dictionary<string, string>();

    public ServiceKeys Keys { get; init; } = new();

    /// <summary>The file beside the program holds what the game ships with; the player's own is laid over it.</summary>
    public static ServiceSettings Read(string folder)
    {
        var settings = new ServiceSettings();
        JsonObject all = [];
        foreach (string path in new[] { AppContext.BaseDirectory, folder }.Select(static place => Path.Combine(place, FileName)).Where(File.Exists))
        {
            try
            {
                var own = JsonSerializer.Deserialize<JsonObject>(File.ReadAllText(path), Form) ?? throw new JsonException("It is empty.");
                all = Overlay(all, own);
                settings = all.Deserialize<ServiceSettings>(Form)!;
            }
            catch (Exception error) when (error is JsonException or ArgumentException || WholeFile.IsRefusal(error))
            {
                Journal.Error($"Services keep their usual settings, because {path} cannot be read: {error.Message}");
            }
        }
        return settings;
    }

    private static JsonObject Overlay(JsonObject lower, JsonObject upper)
    {
        var both = lower.DeepClone().AsObject();
        foreach (var (name, value) in upper)
        {
            string known = both.Select(static member => member.Key).FirstOrDefault(key => key.Equals(name, StringComparison.OrdinalIgnoreCase), name);
            both[known] = (both[known], value) is (JsonObject below, JsonObject above) ? Overlay(below, above) : value?.DeepClone();
        }
        return both;
    }
}
