using System.Text.Json;

namespace Velmora.Game;

/// <summary>Reads the rules that the maker sends as JSON. Names count with their case.</summary>
internal static class RemoteRules
{
    /// <summary>Null for an empty text, and for one of another form.</summary>
    public static T? Read<T>(string json) where T : class
    {
        if (json.Length == 0) return null;
        try
        {
            return JsonSerializer.Deserialize<T>(json);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
