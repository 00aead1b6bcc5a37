namespace Velmora.Game;

/// <summary>Asks the service in the settings what one currency is worth in another.</summary>
internal static class CurrencyRates
{
    /// <summary>Three capital letters; null for what is no code of a currency.</summary>
    public static string? Canonical(string? code) => code is { Length: 3 } && code.All(char.IsAsciiLetter) ? code.ToUpperInvariant() : null;

    /// <summary>Null without a service, and when it has no usable answer.</summary>
    public static async Task<float?> Ask(string source, string target)
    {
        if (Platform.Keys.CurrencyRates is not { Address: { } address, Key: var key }) return null;
        string query = WebService.Query(("access_key", key), ("source", source), ("currencies", target));
        var answer = WebService.Read<Answer>(await WebService.Send(HttpMethod.Get, WebService.Below(address, $"live{query}")));
        return answer is { Success: true, Quotes: { } quotes }
            && quotes.TryGetValue(source + target, out decimal rate) && rate > 0 ? (float)rate : null;
    }

    private sealed record Answer(bool Success, Dictionary<string, decimal>? Quotes);
}
