using System.Text.Json;

namespace Velmora.Game;

/// <summary>The maker's rules for which events are never reported of players from some networks, campaigns and groups of adverts.</summary>
/// <param name="Coefficients">Not used, but the rules count only when there are some.</param>
internal sealed record AdjustBlockGroups(
    AdjustBlockGroups.Entry?[]? Networks, JsonElement[]? Coefficients, AdjustBlockGroups.TokenGroup?[]? BlockedTokensGroups)
{
    public string[] TokensFor(Attribution origin)
    {
        if (Coefficients is not { Length: > 0 }) return [];
        var applying = Named(Networks, static entry => entry.Network, origin.Network)
            .SelectMany(network => Narrowed(network, network.Campaigns, static entry => entry.Campaign, origin.Campaign))
            .SelectMany(campaign => Narrowed(campaign, campaign.Adgroups, static entry => entry.Adgroup, origin.Adgroup))
            .FirstOrDefault(static entry => entry is { CoefficientGroup.Length: > 0 } or { BlockedGroup.Length: > 0 });
        if (applying is not { BlockedGroup: { Length: > 0 } name }) return [];
        return BlockedTokensGroups?.FirstOrDefault(group => group is { BlockedTokens.Length: > 0 } && group.BlockedGroupName == name)
            ?.BlockedTokens ?? [];
    }

    private static IEnumerable<Entry> Named(Entry?[]? entries, Func<Entry, string?> nameOf, string name) =>
        name.Length == 0 ? [] : (entries ?? []).OfType<Entry>().Where(entry => nameOf(entry) == name);

    /// <summary>An entry with narrower ones never applies itself.</summary>
    private static IEnumerable<Entry> Narrowed(Entry entry, Entry?[]? narrower, Func<Entry, string?> nameOf, string name) =>
        narrower is { Length: > 0 } ? Named(narrower, nameOf, name) : [entry];

    /// <summary>A network with its campaigns, a campaign with its groups of adverts, or such a group.</summary>
    public sealed record Entry(
        string? Network, string? Campaign, string? Adgroup, string? CoefficientGroup, string? BlockedGroup, Entry?[]? Campaigns, Entry?[]? Adgroups);

    public sealed record TokenGroup(string? BlockedGroupName, string[]? BlockedTokens);
}
