namespace Velmora.Game;

/// <summary>
/// What a player ought to know before he pays a price, or saves for it: that the next of its kind costs a multiple or is for the next tier, or
/// that he could have that for less.
/// </summary>
public sealed class PriceForecast
{
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ICityEvents _cityEvents = null!;

    /// <summary>Empty when there is nothing to warn of.</summary>
    /// <param name="price">Null when nothing is left to buy.</param>
    /// <param name="later">Of the one after; null when it is the last.</param>
    public Phrase Of(double? price, double? later)
    {
        if (price is not { } now) return default;
        if (CostsMoreThanTier(now)) return Phrase.Of("cheaper.tier.UI", _prestige.CurrentTier + 1);
        if (later is not { } next || next < HoldLimit.Jump * now) return default;
        return CostsMoreThanTier(next) ? Phrase.Of("later.tier.UI", _prestige.CurrentTier + 1) : Phrase.Of("later.price.UI", Price.Soft(next));
    }

    /// <summary>The cities of events have no tiers.</summary>
    private bool CostsMoreThanTier(double price) =>
        !_cityEvents.InEventCity && _prestige.NextTierSoftCurrencyCost is > 0 and var tier && price > tier;
}
