namespace Velmora.Game;

/// <summary>The trade posts of the park and what they add.</summary>
public interface IParkCityTradePosts
{
    /// <summary>What all built posts do to something: incomes and speeds are factors, times and reductions of prices are added.</summary>
    float GetTradePostEffectValue(ParkTradePostEffectType type, string entity);

    /// <summary>Those that can do this, built or not.</summary>
    IReadOnlyList<ParkTradePost> GetTradePosts(ParkTradePostEffectType type, string entity);

    bool IsTradePostBuilt(string id);

    /// <summary>The workshop has built this blueprint.</summary>
    void UnlockTradePost(string id);
}
