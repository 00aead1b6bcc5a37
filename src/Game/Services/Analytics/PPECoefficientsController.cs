using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Knows which events are kept back for this player, by where the player came from. It decides once in a scene.</summary>
public sealed class PPECoefficientsController : IBlockedAdjustTokens
{
    private IReadOnlyList<string>? _blockedTokens;

    public IReadOnlyList<string> GetBlockedTokens() => _blockedTokens ??= FindBlockedTokens();

    /// <summary>An origin that the service does not know by now is not waited for.</summary>
    private static string[] FindBlockedTokens()
    {
        if (Platform.Attribution.GetAttribution() is not { IsCompletedSuccessfully: true, Result: { } origin }) return [];
        Journal.Milestone($"ATTRIBUTION: AD GROUP {origin.Adgroup}, CAMPAIGN {origin.Campaign}, NETWORK {origin.Network}");
        return RemoteRules.Read<AdjustBlockGroups>(RemoteConfigInstance.GetAdjustBlockParametersJSON)?.TokensFor(origin) ?? [];
    }
}
