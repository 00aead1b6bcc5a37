using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The maker's service that knows which players have tried which game.</summary>
internal sealed class PromotionService(Uri host, string signingKey)
{
    public enum RequestType
    {
        Lookup,
        Status,
        Claim,
    }

    public enum ResponseStatus
    {
        success,
        error,
    }

    /// <summary>Null when the service gives no answer that can be read. Without an id nothing is sent: all such players would be one to it.</summary>
    public async Task<JSONResponse?> Ask(RequestType type, string userId, CrossPromoData game)
    {
        if (userId.Length == 0) return null;
        string request = JsonSerializer.Serialize(new { user_id = userId, game = game.GameID, @event = game.EventToken, token = Sign(userId) });
        string? answer = await WebService.Send(HttpMethod.Post, WebService.Below(host, $"api/marlowind/{type}".ToLowerInvariant()), request);
        if (answer is not null) Journal.Milestone($"CROSS PROMO WEB RESPONSE: {answer}");
        return WebService.Read<JSONResponse>(answer);
    }

    private string Sign(string userId)
    {
        string digest = Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(signingKey), Encoding.UTF8.GetBytes(userId)));
        return Convert.ToBase64String(Encoding.UTF8.GetBytes($"{userId}.{digest}"));
    }

    public sealed record JSONResponse(JSONResponseData? Data, ResponseStatus Status)
    {
        /// <summary>Any word but "false" counts as a yes.</summary>
        public bool NeedReward =>
            Status != ResponseStatus.error
            && Data is { NeedReward: { Length: > 0 } word, Claimed: null or "" }
            && (!bool.TryParse(word, out bool needed) || needed);
    }

    public sealed record JSONResponseData(
        [property: JsonPropertyName("need_reward")] string? NeedReward, string? Claimed,
        [property: JsonPropertyName("country_code")] string? CountryCode);
}
