namespace Velmora.Game;

/// <summary>What the banner of a campaign shows: several rewards for one price, for some time.</summary>
public sealed record CampaignOffer(string Name, string Price, string TimeLeft, string Sticker)
{
    /// <summary>Icon and amount of each reward.</summary>
    public IReadOnlyList<(string Icon, string Amount)> Rewards { get; init; } = [];
}
