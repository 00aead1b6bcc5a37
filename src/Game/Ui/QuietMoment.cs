using System.Numerics;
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

/// <summary>Tells when something may come that the player has not asked for: once nobody has pressed anything for a second.</summary>
public static class QuietMoment
{
    /// <summary>Seconds without a touch.</summary>
    private const double Rest = 1;

    /// <summary>A hand that rests on the mouse may move it so far.</summary>
    private const float Tremble = 12;

    /// <summary>Seconds in which something may follow the touch that has asked for it.</summary>
    private const double LongestAnswer = 1;

    /// <summary>Seconds within which one reward follows another.</summary>
    private const double BetweenRewards = .25;

    /// <summary>Seconds for which something counts as due after it has asked: the slowest ask once a second.</summary>
    private const double BetweenQuestions = 1.1;

    /// <summary>When each kind last asked.</summary>
    private static readonly double[] LastAsked = new double[Enum.GetValues<Arrival>().Length];

    private static double _lastTouch, _lastReward;

    /// <summary>The last touch that something may still answer.</summary>
    private static double _lastWish;

    private static Vector2 _mouse;

    static QuietMoment()
    {
        Host.AddReset(nameof(QuietMoment), Forget);
        Forget();
    }

    /// <summary>A window, an advert or one of the small games has the player's attention.</summary>
    public static bool IsPlayerBusy =>
        ViewHolder.CurrentPanel is not null || ViewHolder.AdActive || DiceGameController.IsGameActive || MiniGameController.IsGameActive;

    /// <summary>A reward or the opening of a box is being shown.</summary>
    public static bool IsRewardShowing =>
        ViewHolder.GetView<RewardEffectContainer>() is { Showing: true } || LootboxesController.IsLootboxWindowActive;

    /// <summary>No reward is shown, and none follows.</summary>
    public static bool AreRewardsOver => Clock.RealTime - _lastReward >= BetweenRewards;

    /// <summary>Nobody has pressed or held anything for a second.</summary>
    public static bool IsHandAtRest => Clock.RealTime - _lastTouch >= Rest;

    /// <summary>What opens now is no answer to anything that the player has done.</summary>
    public static bool IsUnasked => Clock.RealTime - _lastWish > LongestAnswer;

    /// <summary>He has turned to nothing else since a click. What follows it at once belongs to it.</summary>
    public static bool IsUntouchedSince(double click) => _lastTouch <= click + LongestAnswer;

    /// <summary>Everything that a session begins with has been seen, and no greeting is about to open.</summary>
    public static bool IsGreetingOver(IWelcomeReward welcome) =>
        welcome is { IsWelcomeDialogTakenOrSkipped: true, IsRewardTaken: true } && !WelcomeRewardController.FirstTimeShow;

    /// <summary>Nothing has the player's attention.</summary>
    public static bool IsScreenFree(ITutorialBehaviour tutorial, IWelcomeReward welcome) =>
        !IsAnythingShown(tutorial) && IsGreetingOver(welcome);

    /// <summary>
    /// Something of this kind is due, and its own conditions hold: whether it may come now. Whoever asks counts as due, and keeps back what
    /// comes after it.
    /// </summary>
    public static bool HasCome(Arrival kind)
    {
        LastAsked[(int)kind] = Clock.RealTime;
        return IsHandAtRest && !LastAsked.AsSpan(0, (int)kind).ContainsAnyInRange(Clock.RealTime - BetweenQuestions, Clock.RealTime);
    }

    /// <summary>A reward may be given.</summary>
    public static bool HasCome(ITutorialBehaviour tutorial, IWelcomeReward welcome) =>
        IsScreenFree(tutorial, welcome) && HasCome(Arrival.Reward);

    /// <summary>Called in every frame.</summary>
    /// <returns>Whether something has the player's attention.</returns>
    public static bool Follow(ITutorialBehaviour tutorial)
    {
        bool isBusy = IsAnythingShown(tutorial);
        if (IsRewardShowing) _lastReward = Clock.RealTime;
        if (Vector2.Distance(Touches.Pointer, _mouse) > Tremble) NoteMove();
        return isBusy;
    }

    /// <summary>Clicks on a loading screen ask for nothing.</summary>
    public static void NoteTouch()
    {
        if (!EntryPoint.IsPlaying || LoadCanvas.UsingLoadingScreen) return;
        _lastTouch = _lastWish = Clock.RealTime;
    }

    /// <summary>What comes next is no answer to the last touch, however soon it follows.</summary>
    public static void ForgetWish() => _lastWish = double.NegativeInfinity;

    /// <summary>A new scene begins with a moment of its own.</summary>
    public static void Forget()
    {
        _lastTouch = _lastWish = _lastReward = double.NegativeInfinity;
        _mouse = default;
        Array.Fill(LastAsked, double.NegativeInfinity);
    }

    /// <summary>
    /// Whoever comes back moves the mouse first: what greets him is there before he clicks. One that passes by on its way to other work keeps
    /// nobody here.
    /// </summary>
    private static void NoteMove()
    {
        _mouse = Touches.Pointer;
        if (Presence.IsAway) Presence.Touch();
    }

    private static bool IsAnythingShown(ITutorialBehaviour tutorial) => IsPlayerBusy || IsRewardShowing || tutorial.IsShowingTutorial;
}
