namespace Velmora.Game;

/// <summary>The trade posts of the park and what they add. Each has the id of its blueprint; an unknown id changes nothing.</summary>
public interface IParkCityTradePosts
{
    /// <summary>One of them has gained a level.</summary>
    event Action? OnTradePostUpgrade;

    /// <summary>What all built posts do to something: incomes and speeds are factors, times and reductions of prices are added.</summary>
    float GetTradePostEffectValue(ParkTradePostEffectType type, string entity);

    /// <summary>Those that can do this, built or not.</summary>
    IReadOnlyList<ParkTradePost> GetTradePosts(ParkTradePostEffectType type, string entity);

    /// <summary>All that the player is told of a post; null for an unknown one.</summary>
    TradePostCard? GetTradePostCard(string id);

    bool IsParkTradePostBuilt(string id);

    /// <summary>It may be built from now on; the first one opens the park.</summary>
    void UnlockTradePost(string id);

    /// <summary>For free, and only while the park's scene is there.</summary>
    void BuildTradePost(string id);

    /// <summary>For experience of its blueprint.</summary>
    void UpgradeTradePost(string id);

    /// <summary>Its cycle ends in so many seconds.</summary>
    void ClearTimer(string id, float seconds);

    /// <summary>Builds it, collects from it or shows it, whichever is due.</summary>
    void ParkTradePostViewTapHandler(string id);
}
