using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows over a building what it has earned.</summary>
public abstract class MoneyEffectBase : Component
{
    public abstract void EnableMoneyEffect(double amount);

    /// <summary>Shows the amount rounded to whole coins.</summary>
    public abstract void EnableMoneyEffectRound(double amount);
}
