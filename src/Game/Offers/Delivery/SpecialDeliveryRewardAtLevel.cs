using System.Globalization;

namespace Velmora.Game;

/// <summary>Something that a case may hold.</summary>
/// <param name="Value">An amount, or two joined by "/".</param>
/// <param name="Chance">Per cent.</param>
public sealed record SpecialDeliveryRewardAtLevel(string ID, string Value, float Chance)
{
    public (string Icon, Rarity Rarity) Look => ID switch
    {
        "Soft" => ("currency/soft", Rarity.Common),
        "MedalPrestige" => ("currency/medal", Rarity.Rare),
        "CardManagersProduction" => ("rarity/rare.card", Rarity.Rare),
        "CardManagersWorkshop/CardManagersSales" => ("rarity/epic.card", Rarity.Epic),
        "BM1/BM2" => ("material/bricks", Rarity.Common),
        "PremiumLootbox" or "RecipeLootbox" => (IconOf(ID), Rarity.Epic),
        "LegendaryLootbox" => (IconOf(ID), Rarity.Legendary),
        _ => (IconOf(ID), Rarity.Rare),
    };

    public string ChanceText => $"{Chance:0.##}%";

    public Phrase Name => Phrase.Of(ID + ".specialdelivery", Amount(), Amount(1));

    /// <summary>The picture of a reward of a case or of a level.</summary>
    public static string IconOf(string reward) =>
        reward.Contains("SkipTime", StringComparison.Ordinal) ? "reward/timeskip"
        : reward.Contains("CoinsManager", StringComparison.Ordinal) ? "currency/manager"
        : RewardPictures.IconOf(reward) ?? "reward/unknown";

    /// <summary>0 for one that is missing or no number.</summary>
    public int Amount(int place = 0) => int.TryParse(Value.Split('/').ElementAtOrDefault(place), CultureInfo.InvariantCulture, out int amount) ? amount : 0;
}
