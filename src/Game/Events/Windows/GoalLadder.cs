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
/// <param name="Stage">How many he has reached.</param>
/// <param name="Earned">All coins of the event.</param>
internal readonly record struct GoalLadder(EventRewards[] Goals, int Stage, double Earned)
{
    public bool IsClimbed => CurrentPlace < 0;

    /// <summary>The goal that he works on; in the end the last one.</summary>
    public EventRewards Next => IsClimbed ? Goals[^1] : Goals[CurrentPlace];

    /// <summary>What he has earned since the goal before, as a share of the whole next goal.</summary>
    public float Share => IsClimbed ? 1
        : (float)Math.Clamp((Earned - (CurrentPlace > 0 ? Goals[CurrentPlace - 1].SoftGoal : 0)) / Next.SoftGoal, 0, 1);

    private int CurrentPlace
    {
        get
        {
            int number = Stage + 1;
            return Array.FindIndex(Goals, goal => goal.RewardIndex == number);
        }
    }

    public static string TextOf(double earned, double goal) => $"{Utils.ShortString(earned)}/{Utils.ShortString(goal)}";

    public RewardStatus StatusOf(EventRewards goal) =>
        goal.RewardIndex <= Stage ? RewardStatus.Completed : goal.RewardIndex == Stage + 1 ? RewardStatus.Current : RewardStatus.NotCompleted;
}
