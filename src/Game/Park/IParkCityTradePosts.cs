namespace Velmora.Game;

/// <summary>The trade posts of the park and what they add.</summary>
public interface IParkCityTradePosts
{
    /// <summary>What all built posts do to something: incomes are factors, times are added.</summary>
    float GetTradePostEffectValue(ParkTradePostEffectType type, string entity);
}
