using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows what the player has got, one card after the other.</summary>
public abstract class RewardEffectBase : Component
{
    /// <summary>The screen is darkened for a card.</summary>
    public abstract bool Showing { get; }

    public abstract void EnableRewardEffect(double amount, TaskRewardType type);

    /// <param name="type">Such as "hard", or with the id of the thing, "managerCard#hard.manager".</param>
    public abstract void EnableRewardEffect(double amount, string type);

    public abstract void EnableMultipleEffects(Action? onEach, Action? onCompleted, params (double Amount, string Type)[] rewards);
}
