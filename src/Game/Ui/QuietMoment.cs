using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What comes by itself. When several are due, the first of these comes first.</summary>
public enum Arrival
{
    Reward,
    Lesson,
    News,
    Question,
    Offer,
}

/// <summary>Tells when something may come that the player has not asked for: after a second without a press.</summary>
public static class QuietMoment
{
    /// <summary>In seconds.</summary>
    private const double Rest = 1;

    /// <summary>Seconds for which something counts as due after it has asked: the slowest ask once a second.</summary>
    private const double BetweenQuestions = 1.1;

    private static readonly double[] LastAsked = new double[Enum.GetValues<Arrival>().Length];
    private static double _lastTouch = double.NegativeInfinity;

    static QuietMoment() => Host.AddReset(nameof(QuietMoment), Forget);

    /// <summary>A window, an advert or one of the small games has the player's attention.</summary>
    public static bool IsPlayerBusy =>
        ViewHolder.CurrentPanel is not null || ViewHolder.AdActive || DiceGameController.IsGameActive || MiniGameController.IsGameActive;

    /// <summary>A reward or the opening of a box is being shown.</summary>
    public static bool IsRewardShowing =>
        ViewHolder.GetView<RewardEffectContainer>() is { Showing: true } || LootboxesController.IsLootboxWindowActive;

    /// <summary>The player has pressed and held nothing for a second.</summary>
    public static bool IsHandAtRest => Clock.RealTime - _lastTouch >= Rest;

    /// <summary>Everything that a session begins with has been seen, and no greeting is about to open.</summary>
    public static bool IsGreetingOver(IWelcomeReward welcome) =>
        welcome is { IsWelcomeDialogTakenOrSkipped: true, IsRewardTaken: true } && !WelcomeRewardController.FirstTimeShow;

    public static bool IsScreenFree(ITutorialBehaviour tutorial, IWelcomeReward welcome) =>
        !IsPlayerBusy && !IsRewardShowing && !tutorial.IsShowingTutorial && IsGreetingOver(welcome);

    /// <summary>
    /// Whether something that is due may come now, all its own conditions being met. Asking keeps back what comes after it.
    /// </summary>
    public static bool HasCome(Arrival kind)
    {
        LastAsked[(int)kind] = Clock.RealTime;
        return IsHandAtRest && !LastAsked.AsSpan(0, (int)kind).ContainsAnyInRange(Clock.RealTime - BetweenQuestions, Clock.RealTime);
    }

    /// <summary>A reward may be given.</summary>
    public static bool HasCome(ITutorialBehaviour tutorial, IWelcomeReward welcome) =>
        IsScreenFree(tutorial, welcome) && HasCome(Arrival.Reward);

    /// <summary>Clicks on a loading screen are none.</summary>
    public static void NoteTouch()
    {
        if (EntryPoint.IsPlaying && !LoadCanvas.UsingLoadingScreen) _lastTouch = Clock.RealTime;
    }

    /// <summary>A new scene begins with a moment of its own.</summary>
    public static void Forget()
    {
        _lastTouch = double.NegativeInfinity;
        Array.Fill(LastAsked, double.NegativeInfinity);
    }
}
