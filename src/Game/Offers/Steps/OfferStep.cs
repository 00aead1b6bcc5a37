namespace Velmora.Game;

/// <summary>How a step of a cascade or of the week's offer is paid, as the sheets write it.</summary>
public static class StepCosts
{
    public const string Free = "Free", Advert = "Reward", Real = "Real";
}

/// <summary>What a window shows of one step.</summary>
/// <param name="OfferId">Its row in the catalogue, if it costs real money.</param>
public sealed record OfferStep(int Number, string Cost, string OfferId, IReadOnlyList<Prize> Prizes)
{
    /// <summary>The tier that the player has yet to reach for it; 0 if none.</summary>
    public int MissingTier { get; init; }

    /// <param name="ladder">What the ids of its rows in the catalogue begin with.</param>
    public static OfferStep Of(CascadeOfferRewardsDataBase row, string ladder, OfferPrizes prizes) =>
        new(row.Number, row.TypeCost, $"{ladder}{row.Number}", [.. row.RewardTypes.Objects.Zip(row.RewardValues.Objects, prizes.Of)]);
}
