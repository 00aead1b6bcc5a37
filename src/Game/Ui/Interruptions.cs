using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Spares the player what he has neither asked for nor earned: offers, the rating question, announcements.</summary>
public interface IInterruptions
{
    /// <summary>A <see cref="NaturalBreak"/> has begun. Whoever looks once a second whether something may come looks now, too.</summary>
    event Action? BreakBegan;

    /// <summary>
    /// The player has just ended something, and nothing calls him elsewhere. Some minutes have passed since the last interruption, and neither the
    /// game nor his tier is new to him. Whether the screen is free is for <see cref="QuietMoment"/> to say.
    /// </summary>
    bool MayCome { get; }

    /// <summary>He could take it with a click, and has been taught how.</summary>
    bool IsRewardWaiting { get; }

    /// <summary>A lesson is hardly over: he has a while for himself before the next.</summary>
    bool IsAfterLesson { get; }

    /// <summary>He has only just moved to a new tier. First he gets to know his factory; lessons on other things come later.</summary>
    bool IsSettlingIn { get; }

    /// <summary>A new tier is news enough for a while.</summary>
    void NoteMove();
}

/// <inheritdoc cref="IInterruptions"/>
public sealed class Interruptions : ITick, IDatabaseUser, IInterruptions
{
    public const int Pause = 15 * 60, PeaceForNewcomers = 45 * 60, TimeToSettleIn = 5 * 60, BreakAfterLesson = 75;

    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private IAnalyticsController _history = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IAdController _adverts = null!;

    /// <summary>It outlasts the scene.</summary>
    private static double _lastSeen = double.NegativeInfinity, _lastLesson = double.NegativeInfinity;

    private readonly Listeners _onBreak = new();
    private DbValue<GameTimestamp?> _movedIn = null!;

    static Interruptions() => Host.AddReset(nameof(Interruptions), static () => _lastSeen = _lastLesson = double.NegativeInfinity);

    public event Action? BreakBegan { add => _onBreak.Add(value!); remove => _onBreak.Remove(value!); }

    public bool IsAfterLesson => Clock.Time - _lastLesson < BreakAfterLesson;

    public bool IsRewardWaiting =>
        (_warehouse.HasUnclaimedSale && _tutorial.IsTutorialStepCompleted(TutorialStep.OrdersClaimReward))
        || _tasks.GetAllTasks().Any(static task => task is { TaskStatus: TaskStatus.Completed });

    public bool MayCome => NaturalBreak.IsNow && Clock.RealTime - _lastSeen >= Pause && _history.SecondsFromStart >= PeaceForNewcomers
        && SinceMove >= Pause && !IsCalledElsewhere;

    public bool IsSettlingIn => SinceMove < TimeToSettleIn;

    /// <summary>In seconds. A clock that was ahead when he moved keeps nothing from him.</summary>
    private long SinceMove => _movedIn.Value?.SecondsUntil(GameTime.Now) is >= 0 and var seconds ? seconds : long.MaxValue;

    /// <summary>He has a reward to take, a lesson is next, or his machines stand still because the warehouse is full.</summary>
    private bool IsCalledElsewhere => IsRewardWaiting || _warehouse.GetStorageToAdd() is null || _tutorial.IsShowingTutorial;

    public void AcquireDatabase(IDataBase db) => _movedIn = new(db, "prestige.movedIn", null, SaveType.CityIndependent);

    /// <summary>Watches what the player has before him.</summary>
    public void Tick()
    {
        bool isBusy = QuietMoment.Follow(_tutorial) || _adverts.WatchingAd;
        if (_tutorial.CurrentStep != TutorialStep.None) _lastLesson = Clock.Time;
        if (ViewHolder.CurrentPanel is { IsInterruption: true }) _lastSeen = Clock.RealTime;
        if (NaturalBreak.Follow(isBusy)) _onBreak.Raise();
    }

    /// <summary>The next may come at once.</summary>
    public static void Forget()
    {
        _lastSeen = _lastLesson = double.NegativeInfinity;
        NaturalBreak.Begin();
    }

    public void NoteMove() => _movedIn.Save(GameTime.Now);
}
