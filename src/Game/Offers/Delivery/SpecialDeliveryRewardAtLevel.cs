using System.Globalization;

namespace Velmora.Game;

/// <summary>Something that a case may hold.</summary>
/// <param name="Value">An amount, or two joined by "/".</param>
/// <param name="Chance">Per cent.</param>
public sealed record SpecialDeliveryRewardAtLevel(string ID, string Value, float Chance)
{
    /// <summary>The reward itself; for two at once, such as "BM1/BM2", the second.</summary>
    public Reward Look => Reward.Parse(ID.Split('/')[^1]);

    public string ChanceText => $"{Chance:0.##}%";

    public Phrase Name => Phrase.Of(ID + ".specialdelivery", Amount(), Amount(1));

    /// <summary>0 for one that is missing or no number.</summary>
    public int Amount(int place = 0) =>
        int.TryParse(Value.Split('/').ElementAtOrDefault(place), CultureInfo.InvariantCulture, out int amount) ? amount : 0;
}
