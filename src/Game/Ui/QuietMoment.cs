namespace Velmora.Game;

/// <summary>Tells when something that the player has not asked for may come without being in his way.</summary>
public static class QuietMoment
{
    /// <summary>A window, an advert or one of the small games has the player's attention.</summary>
    public static bool IsPlayerBusy =>
        ViewHolder.CurrentPanel is not null || ViewHolder.AdActive || DiceGameController.IsGameActive || MiniGameController.IsGameActive;

    /// <summary>A reward or the opening of a box is being shown.</summary>
    public static bool IsRewardShowing => ViewHolder.GetView<RewardEffectContainer>() is { Showing: true } || LootboxesController.IsLootboxWindowActive;

    /// <summary>Everything that a session begins with has been seen, and no greeting is about to open.</summary>
    public static bool IsGreetingOver(IWelcomeReward welcome) => welcome is { IsWelcomeDialogTakenOrSkipped: true, IsRewardTaken: true } && !WelcomeRewardController.FirstTimeShow;

    public static bool HasCome(ITutorialBehaviour tutorial, IWelcomeReward welcome) =>
        !IsPlayerBusy && !IsRewardShowing && !tutorial.IsShowingTutorial && IsGreetingOver(welcome);
}
