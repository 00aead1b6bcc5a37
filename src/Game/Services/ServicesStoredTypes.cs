/*
 * Lists the types of these services that are stored, each with its name in files and, for the two
 * snapshots, the names of their members, parted by spaces.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How analytics, adverts and promotions lie in files.</summary>
internal static class ServicesStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<AnalyticsSnapshot>("AnalyticsSnapshot", "SentEvents"),
        StoredType.Of<AdCampaignSnapshot>("AdCampaignSnapshot",
            "ActiveTimeStart ActiveTimeEnd RewardCooldownEndTime LootboxCooldownEndTime PressedCount IsCampaignActive"),
        StoredType.Of<CrossPromoController.RewardStatus>("Controllers.CrossPromoController+RewardStatus"),
    ];
}
