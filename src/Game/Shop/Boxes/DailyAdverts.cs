using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Where the player stands with the gifts for adverts.</summary>
/// <param name="IsFree">The first one still waits.</param>
/// <param name="NextAt">Null when there is no wait.</param>
public readonly record struct AdvertTurn(bool IsFree, GameTimestamp? NextAt, int Taken, int Limit)
{
    public Phrase Count => Phrase.Plain("{0} {1}/{2}", Phrase.Of("freelootbox.limit"), Taken, Limit);
}

/// <summary>Counts the gifts that adverts bring in a day, and spaces them out: boxes in the factory, dice in the city of an event.</summary>
public sealed class DailyAdverts : OfferFamily, IResetEventData
{
    private const int UsualLimit = 5;

    [Inject] private IVipClub _club = null!;
    [Inject] private IVipClubLimits _clubLimits = null!;

    private readonly Listeners<AdvertTurn> _changed = new();
    private DbValue<bool> _isFirstClaimed = null!;
    private DbValue<int> _count = null!;
    private DailyTimer _cooldown = null!, _day = null!;

    public override Cities SoldIn => Cities.All;

    public bool IsFirstClaimed => _isFirstClaimed.Value;

    public bool IsReady => !_cooldown.IsRunning;

    /// <summary>-1 when there is no wait.</summary>
    public long SecondsUntilNext => _cooldown.End is { } end ? GameTime.Now.SecondsUntil(end) : -1;

    private int Limit => _club.AdRestrictionsState && !InEventCity ? _clubLimits.DailyLootboxesCount : UsualLimit;

    public override void AcquireDatabase(IDataBase db)
    {
        _isFirstClaimed = new DbValue<bool>(db, "FreeLootboxClaimed", false, SaveType.CityDependent);
        _count = new DbValue<int>(db, "DailyLootboxesClaimed", 0, SaveType.CityDependent);
        _cooldown = new DailyTimer(db, "AdLootboxCooldownEnd", SaveType.CityDependent);
        _day = new DailyTimer(db, "AdLootboxFlushTime", SaveType.CityDependent);
    }

    public override void Start()
    {
        _cooldown.Clamp();
        Window.SetOnOpenCallBack(Tell);
        AddCheats(new ButtonCheatItem("Reset ad lootbox timer", () => WaitUntil(DailyTimer.InAMoment)));
    }

    public override void EverySecond()
    {
        bool isNewDay = _day.ClearIfOver();
        _day.End ??= DayChecker.GetNextDayTimestamp();
        bool hasWaitedOutLimit = _cooldown.ClearIfOver() && _count.Value >= Limit;
        if (!isNewDay && !hasWaitedOutLimit) return;
        _count.Save(0);
        Tell();
    }

    public void ResetEventData(ICityEvent startedEvent)
    {
        _isFirstClaimed.SaveIn(startedEvent.Type, false);
        _cooldown.ResetIn(startedEvent.Type);
        _count.SaveIn(startedEvent.Type, 0);
    }

    /// <summary>The card is told now and after every change.</summary>
    public void ShowWith(Action<AdvertTurn> show)
    {
        _changed.Add(show);
        Tell();
    }

    public void ClaimFirst()
    {
        _isFirstClaimed.Save(true);
        Tell();
    }

    /// <summary>A gift was taken. After the last of a day the wait lasts until midnight.</summary>
    public void Count(float cooldownMinutes)
    {
        _isFirstClaimed.Save(true);
        _count.Save(_count.Value + 1);
        WaitUntil(_count.Value < Limit ? GameTime.Now.AddMinutes(cooldownMinutes) : DayChecker.GetNextDayTimestamp());
    }

    private void WaitUntil(GameTimestamp end)
    {
        _cooldown.End = end;
        Tell();
    }

    private void Tell() => _changed.Raise(new AdvertTurn(!IsFirstClaimed, _cooldown.End, _count.Value, Limit));
}
