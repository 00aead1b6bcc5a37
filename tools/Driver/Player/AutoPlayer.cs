using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// Plays a driven game by itself, in sittings, with a <see cref="PlayerHabit"/> for each feature. It fails on every error of the game, on a
/// balance or an income that is not finite, and when the factory stands still.
/// </summary>
public sealed class AutoPlayer
{
    private const double LongestAdvert = 60, LongestRest = 10 * 60;

    private readonly PlayerHabit[] _habits;
    private readonly Shopper _shopper;
    private readonly Timetable _timetable;
    private readonly StandstillWatch _standstill;
    private readonly DateTime _start;
    private readonly Dictionary<(CityEventType, int), double> _playedIn = [];
    private ControllerRegistry? _scene;
    private (double Time, string Reason) _lastMiss = (double.NegativeInfinity, "");
    private double _sittingStart;

    /// <param name="since">When the player began, if an earlier game goes on.</param>
    public AutoPlayer(GameDriver game, Manner? manner = null, DateTime? since = null)
    {
        Game = game;
        Manner = manner ?? new Manner();
        Diary = new Diary(this);
        Hands = new Hands(this);
        Jams = new JamWatch(this);
        Advice = new AdviceWatch(this);
        _timetable = new Timetable(Manner);
        _start = since ?? game.Host.DeviceTime;
        _habits = [.. typeof(PlayerHabit).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(PlayerHabit)) && !type.IsAbstract)
            .Select(static type => (PlayerHabit)Activator.CreateInstance(type)!)
            .OrderBy(static habit => habit.When).ThenBy(static habit => habit.GetType().Name, StringComparer.Ordinal)];
        foreach (var habit in _habits) habit.Player = this;
        _shopper = new Shopper(this, _habits);
        _standstill = new StandstillWatch(this);
        FollowScene();
    }

    public GameDriver Game { get; }

    public Manner Manner { get; set; }

    public Diary Diary { get; }

    public Hands Hands { get; }

    public JamWatch Jams { get; }

    public AdviceWatch Advice { get; }

    /// <summary>Seconds at the game.</summary>
    public double Played { get; private set; }

    /// <summary>Seconds at the game in this tier of the factory, or in this city.</summary>
    public double PlayedInTier => _playedIn.GetValueOrDefault((City, Tier));

    /// <summary>Since the player began, absences included.</summary>
    public double Days => (Game.Host.DeviceTime - _start).TotalDays;

    /// <summary>The present one is counted.</summary>
    public int Sittings { get; private set; } = 1;

    /// <summary>How often the player has spent money, in all places.</summary>
    public int Purchases => _shopper.Purchases;

    /// <summary>Seconds for which a part of the factory stood at most, since the player last entered it.</summary>
    public double LongestStandstill => _standstill.LongestSeen;

    public int Tier { get; private set; }

    public CityEventType City { get; private set; }

    /// <summary>The factory as the player sees it now.</summary>
    public FactoryModel Survey() => _shopper.Survey();

    public T HabitOf<T>() where T : PlayerHabit => _habits.OfType<T>().Single();

    public void Play(double minutes)
    {
        double end = Played + minutes * 60;
        PlayUntil(() => Played >= end, minutes + 1);
    }

    /// <summary>Fails when it does not come true within so many minutes of play.</summary>
    public void PlayUntil(Func<bool> test, double withinMinutes)
    {
        double end = Played + withinMinutes * 60;
        while (!test())
        {
            if (Played > end) throw new TimeoutException($"It did not come true within {withinMinutes} minutes of play.");
            PlaySecond();
        }
    }

    /// <summary>Sits through the advert that was just asked for.</summary>
    internal void AwaitAdvert() => Game.SkipUntil(static () => !ViewHolder.AdActive, LongestAdvert);

    /// <summary>For the advert buttons of windows that the player does not open. Members of the club get the reward at once.</summary>
    internal void WatchAdvert(string name, Action reward)
    {
        AdWatchResult? result = null;
        if (AdController.AdsEnabled)
        {
            Game.Get<IAdSkipTickets>().ShowRewardedAd(new AdInfo(AdInfo.AdType.Rewarded, name, name, name), outcome => result = outcome);
            Game.SkipUntil(() => result is not null, LongestAdvert);
        }
        if (result != AdWatchResult.NotWatched) reward();
        Diary.NoteFirst($"advert: {name}");
    }

    private bool IsHeld => Array.Exists(_habits, static habit => habit.TakesAllAttention);

    private bool IsTimeToGo => Played - _sittingStart >= _timetable.SittingLength && !IsHeld && !HabitOf<EventsHabit>().IsVisitDue;

    private void PlaySecond()
    {
        FollowScene();
        var before = Game.Host.DeviceTime;
        foreach (var habit in _habits)
        {
            if (habit.When != HabitTurn.First && IsHeld) break;
            Try(habit);
            FollowScene();
        }
        if (!IsHeld) _shopper.Shop();
        Game.Host.Step((int)Math.Round(1 / Manner.Frame), Manner.Frame);
        Count((Game.Host.DeviceTime - before).TotalSeconds);
        FollowScene();
        Check();
        if (Manner.SittingsADay > 0 && IsTimeToGo) TakeBreak();
    }

    /// <summary>
    /// A window may open by itself just before a click. Then the habit tries again; twice in a minute is no accident, unless many rewards
    /// show themselves one after the other.
    /// </summary>
    private void Try(PlayerHabit habit)
    {
        try
        {
            if (habit.When != HabitTurn.First && Game.Window is not null) Game.CloseWindows();
            habit.Act();
        }
        catch (OutOfReachException miss)
        {
            string reason = $"interrupted by {Game.Window?.GetType().Name ?? "no window"}: {miss.Message}";
            if (reason == _lastMiss.Reason && Played - _lastMiss.Time < 60 && !QuietMoment.IsRewardShowing)
                throw new InvalidOperationException($"Twice {reason} {Situation()}", miss);
            _lastMiss = (Played, reason);
            Diary.NoteFirst(reason);
        }
    }

    /// <summary>Waits for a scene that is on its way, and gives the habits the controllers of a new one.</summary>
    private void FollowScene()
    {
        if (!EntryPoint.IsPlaying) Game.AwaitScene();
        if (_scene == EntryPoint.Controllers) return;
        _scene = EntryPoint.Controllers;
        foreach (var habit in _habits) EntryPoint.DirectInject(habit);
        Tier = Game.Get<IPrestige>().CurrentTier;
        City = Game.Get<IDataBase>().CurrentCityEvent;
        _standstill.Follow();
        _shopper.Forget();
    }

    private void Count(double seconds)
    {
        Played += seconds;
        _playedIn[(City, Tier)] = PlayedInTier + seconds;
        Jams.Count(seconds);
        Advice.Count(seconds);

        // A visit to the city of an event comes on top of the sitting.
        if (City != CityEventType.None) _sittingStart += seconds;
    }

    private void Check()
    {
        double credits = Game.Get<IParkSoftCurrency>().ParkSoftBalance, income = Game.Get<IGetProductionIncome>().ProductionIncome;
        foreach (double number in (ReadOnlySpan<double>)[Game.Purse.Money, credits, income])
            if (!double.IsFinite(number) || number < 0) throw new InvalidOperationException($"A balance or the income is {number}.");
        if (Hands.Rest > LongestRest) throw new InvalidOperationException($"He did nothing for {LongestRest / 60} minutes. {Situation()}");
        if (_standstill.Find() is { } pause)
            throw new InvalidOperationException($"{pause}, in minute {PlayedInTier / 60:0} of tier {Tier}. {Situation()}");
    }

    /// <summary>What helps to find out why the factory stands.</summary>
    private string Situation()
    {
        var holders = _habits.Where(static habit => habit.TakesAllAttention).Select(static habit => habit.GetType().Name);
        var goods = new GoodsAudit(Game).Stock().Select(static place => $"{place.Key} {place.Value}");
        var warehouse = (WarehouseController)Game.Get<IWarehouse>();
        string order = warehouse.CurrentOrder is { } it ? $"{it.Type} {it.State}, {it.Missing()} of {it.ProductType} missing" : "none";
        return $"City: {City}. Window: {Game.Window?.GetType().Name}. Held by: {string.Join(", ", holders)}. "
            + $"Order: {order}, {warehouse.Sales.Offers.Count} on offer. Goods: {string.Join(", ", goods)}.";
    }

    private void TakeBreak()
    {
        var now = Game.Host.DeviceTime;
        var back = _timetable.Next(now);
        if (Manner.LeavesItOpen) Game.LeaveOpen((back - now).TotalSeconds);
        else if (back.Date == now.Date) Game.Leave((back - now).TotalSeconds);
        else Game.Restart((back - now).TotalSeconds);
        _sittingStart = Played;
        Game.Host.ForgetLines();
        Sittings++;
        FollowScene();
    }
}
