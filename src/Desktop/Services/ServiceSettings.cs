using System.Text.Json;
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

    /// <summary>The page about the player's data. Without one, no window offers it.</summary>
    public Uri? PrivacyPolicy { get; init; }

    /// <summary>Where the player counts as coming from.</summary>
    public Attribution Attribution { get; init; } = new("Organic", "");

    /// <summary>What the makers would decide while the game is out, by key.</summary>
    public IReadOnlyDictionary<string, string> RemoteConfiguration { get; init; } = new Dictionary<string, string>();

    public static ServiceSettings Read(string folder)
    {
        string path = Path.Combine(folder, FileName);
        if (!File.Exists(path)) return new ServiceSettings();
        try
        {
            return JsonSerializer.Deserialize<ServiceSettings>(File.ReadAllBytes(path), Form) ?? throw new JsonException("It is empty.");
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Journal.Error($"Services keep their usual settings, because {path} cannot be read: {error.Message}");
            return new ServiceSettings();
        }
    }
}
