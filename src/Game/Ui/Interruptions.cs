using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Spares the player what he has neither asked for nor earned: offers, the rating question, announcements.</summary>
public interface IInterruptions
{
    /// <summary>
    /// None of his rewards waits to be taken, some minutes have passed since the last interruption, and the game is no longer new to him.
    /// Whether he is busy just now is for <see cref="QuietMoment"/> to say.
    /// </summary>
    bool MayCome { get; }

    /// <summary>He could take it with a click, and has been taught how.</summary>
    bool IsRewardWaiting { get; }

    /// <summary>A lesson is hardly over: he has a while for himself before the next.</summary>
    bool IsAfterLesson { get; }

    /// <summary>He has only just moved to a new tier. First he gets to know his factory; lessons on other things come later.</summary>
    bool IsSettlingIn { get; }
}

/// <inheritdoc cref="IInterruptions"/>
public sealed class Interruptions : ITick, IInterruptions
{
    public const float Pause = 15 * 60, PeaceForNewcomers = 45 * 60, TimeToSettleIn = 5 * 60, BreakAfterLesson = 75;

    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private IAnalyticsController _history = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    /// <summary>It outlasts the scene: a new tier is no reason for the next offer.</summary>
    private static double _lastSeen = double.NegativeInfinity;

    private static double _movedIn = double.NegativeInfinity, _lastLesson = double.NegativeInfinity;

    static Interruptions() => Host.AddReset(nameof(Interruptions), Forget);

    public bool MayCome => Clock.RealTime - _lastSeen >= Pause && _history.SecondsFromStart >= PeaceForNewcomers && !IsRewardWaiting;

    public bool IsAfterLesson => Clock.RealTime - _lastLesson < BreakAfterLesson;

    public bool IsSettlingIn => Clock.RealTime - _movedIn < TimeToSettleIn;

    public bool IsRewardWaiting =>
        (_warehouse.HasUnclaimedSale && _tutorial.IsTutorialStepCompleted(TutorialStep.OrdersClaimReward))
        || _tasks.GetAllTasks().Any(static task => task is { TaskStatus: TaskStatus.Completed });

    /// <summary>Watches what the player has before him.</summary>
    public void Tick()
    {
        QuietMoment.Follow(_tutorial);
        if (_tutorial.CurrentStep != TutorialStep.None) _lastLesson = Clock.RealTime;
        if (ViewHolder.CurrentPanel is { IsInterruption: true }) _lastSeen = Clock.RealTime;
    }

    /// <summary>The next may come at once.</summary>
    public static void Forget() => _lastSeen = _movedIn = _lastLesson = double.NegativeInfinity;

    /// <summary>A new tier is news enough for a while.</summary>
    public static void NoteMove() => _lastSeen = _movedIn = Clock.RealTime;
}
