using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The maker's list of the networks and campaigns whose players may see adverts between windows.</summary>
internal sealed record InterstitialsAttribution(InterstitialsAttribution.Entry?[]? Networks)
{
    /// <summary>Without a list, the flag stays as it is.</summary>
    public static void Decide(ref bool enabled)
    {
        Journal.Milestone("Determination of attribution started");
        var rules = RemoteRules.Read<InterstitialsAttribution>(RemoteConfigInstance.GetAdjustInterstitialsAttributionJson);
        if (rules is not { Networks: { Length: > 0 } networks }) return;
        string network = AnalyticsController.Network, campaign = AnalyticsController.Campaign;
        Journal.Milestone($"Network: {network}, campaign: {campaign}");
        enabled = networks.Any(entry => entry is { Campaigns: { } campaigns } && entry.NetworkID == network && campaigns.Contains(campaign));
        Journal.Milestone($"Interstitials enabled for attribution: {enabled}");
    }

    public sealed record Entry(string? NetworkID, string[]? Campaigns);
}
