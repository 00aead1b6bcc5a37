using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows what the player has got, one card after the other.</summary>
public abstract class RewardEffectBase : Component
{
    /// <summary>The screen is darkened for a card.</summary>
    public abstract bool Showing { get; }

    /// <param name="reason">Said of what comes without a click.</param>
    public abstract void EnableRewardEffect(double amount, TaskRewardType type, Phrase reason = default);

    /// <param name="type">Such as "hard", or with the id of the thing, "managerCard#hard.manager".</param>
    public abstract void EnableRewardEffect(double amount, string type, Phrase reason = default);

    public abstract void EnableMultipleEffects(Action? onEach, Action? onCompleted, params (double Amount, string Type)[] rewards);
}
