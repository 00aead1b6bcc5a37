using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How a goal stands.</summary>
public enum RewardStatus
{
    /// <summary>Only its reward is shown.</summary>
    None,
    NotCompleted,
    Completed,
    Current,
}

/// <summary>Where a player stands among the goals of a city.</summary>
/// <param name="Stage">How many the player has reached.</param>
/// <param name="Earned">All coins of the event.</param>
internal readonly record struct GoalLadder(EventRewards[] Goals, int Stage, double Earned)
{
    public bool IsClimbed => CurrentPlace < 0;

    /// <summary>The first goal that is not reached; in the end the last one.</summary>
    public EventRewards Next => IsClimbed ? Goals[^1] : Goals[CurrentPlace];

    /// <summary>The share of the way from the goal before to the next one.</summary>
    public float ShareOfStep
    {
        get
        {
            if (IsClimbed) return 1;
            double before = CurrentPlace > 0 ? Goals[CurrentPlace - 1].SoftGoal : 0;
            return (float)Math.Clamp((Earned - before) / (Next.SoftGoal - before), 0, 1);
        }
    }

    private int CurrentPlace
    {
        get
        {
            int number = Stage + 1;
            return Array.FindIndex(Goals, goal => goal.RewardIndex == number);
        }
    }

    /// <summary>The bar of a goal is as full as its numbers say.</summary>
    public static void ShowOn(Bar bar, double earned, double goal) =>
        bar.Show((float)Math.Clamp(earned / goal, 0, 1), Utils.ShortProgress(earned, goal));

    public RewardStatus StatusOf(EventRewards goal) =>
        goal.RewardIndex <= Stage ? RewardStatus.Completed : goal.RewardIndex == Stage + 1 ? RewardStatus.Current : RewardStatus.NotCompleted;
}
