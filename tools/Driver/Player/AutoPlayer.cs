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

    private readonly PlayerHabit[] habits;
    private readonly Shopper shopper;
    private readonly Timetable timetable;
    private readonly StandstillWatch standstill;
    private readonly DateTime start;
    private readonly Dictionary<(CityEventType, int), double> playedIn = [];
    private ControllerRegistry? scene;
    private (double Time, string Reason) lastMiss = (double.NegativeInfinity, "");
    private double sittingStart;

    /// <param name="since">When he began, if he goes on with an earlier game.</param>
    public AutoPlayer(GameDriver game, Manner? manner = null, DateTime? since = null)
    {
        Game = game;
        Manner = manner ?? new Manner();
        Diary = new Diary(this);
        Hands = new Hands(this);
        Jams = new JamWatch(this);
        timetable = new Timetable(Manner);
        start = since ?? game.Host.DeviceTime;
        habits = [.. typeof(PlayerHabit).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(PlayerHabit)) && !type.IsAbstract)
            .Select(static type => (PlayerHabit)Activator.CreateInstance(type)!)
            .OrderBy(static habit => habit.When).ThenBy(static habit => habit.GetType().Name, StringComparer.Ordinal)];
        foreach (var habit in habits) habit.Player = this;
        shopper = new Shopper(this, habits);
        standstill = new StandstillWatch(this);
        FollowScene();
    }

    public GameDriver Game { get; }

    public Manner Manner { get; set; }

    public Diary Diary { get; }

    public Hands Hands { get; }

    public JamWatch Jams { get; }

    /// <summary>Seconds at the game.</summary>
    public double Played { get; private set; }

    /// <summary>Seconds at the game in this tier of the factory, or in this city.</summary>
    public double PlayedInTier => playedIn.GetValueOrDefault((City, Tier));

    /// <summary>Since he began, absences included.</summary>
    public double Days => (Game.Host.DeviceTime - start).TotalDays;

    /// <summary>The present one is counted.</summary>
    public int Sittings { get; private set; } = 1;

    /// <summary>How often he has spent money, in all places.</summary>
    public int Purchases => shopper.Purchases;

    /// <summary>Seconds for which a part of the factory stood at most, since he last entered it.</summary>
    public double LongestStandstill => standstill.LongestSeen;

    public int Tier { get; private set; }

    public CityEventType City { get; private set; }

    /// <summary>The factory as he sees it now.</summary>
    public FactoryModel Survey() => shopper.Survey();

    public T HabitOf<T>() where T : PlayerHabit => habits.OfType<T>().Single();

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

    /// <summary>Sits through the advert that he has just asked for.</summary>
    internal void AwaitAdvert() => Game.SkipUntil(static () => !ViewHolder.AdActive, LongestAdvert);

    /// <summary>For the advert buttons of windows that he does not open. Members of the club get the reward at once.</summary>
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

    private bool IsHeld => Array.Exists(habits, static habit => habit.TakesAllAttention);

    private bool IsTimeToGo => Played - sittingStart >= timetable.SittingLength && !IsHeld && !HabitOf<EventsHabit>().IsVisitDue;

    private void PlaySecond()
    {
        FollowScene();
        var before = Game.Host.DeviceTime;
        foreach (var habit in habits)
        {
            if (habit.When != HabitTurn.First && IsHeld) break;
            Try(habit);
            FollowScene();
        }
        if (!IsHeld) shopper.Shop();
        Game.Host.Step((int)Math.Round(1 / Manner.Frame), Manner.Frame);
        Count((Game.Host.DeviceTime - before).TotalSeconds);
        FollowScene();
        Check();
        if (Manner.SittingsADay > 0 && IsTimeToGo) TakeBreak();
    }

    /// <summary>A window may open by itself just when he reaches for something. Then he tries again; the same twice in a minute is no accident.</summary>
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
            if (reason == lastMiss.Reason && Played - lastMiss.Time < 60) throw new InvalidOperationException($"Twice {reason} {Situation()}", miss);
            lastMiss = (Played, reason);
            Diary.NoteFirst(reason);
        }
    }

    /// <summary>Waits for a scene that is on its way, and gives the habits the controllers of a new one.</summary>
    private void FollowScene()
    {
        if (!EntryPoint.IsPlaying) Game.AwaitScene();
        if (scene == EntryPoint.Controllers) return;
        scene = EntryPoint.Controllers;
        foreach (var habit in habits) EntryPoint.DirectInject(habit);
        Tier = Game.Get<IPrestige>().CurrentTier;
        City = Game.Get<IDataBase>().CurrentCityEvent;
        standstill.Follow();
        shopper.Forget();
    }

    private void Count(double seconds)
    {
        Played += seconds;
        playedIn[(City, Tier)] = PlayedInTier + seconds;
        Jams.Count(seconds);

        // A visit to the city of an event comes on top of the sitting.
        if (City != CityEventType.None) sittingStart += seconds;
    }

    private void Check()
    {
        foreach (double number in (ReadOnlySpan<double>)[Game.Purse.Money, Game.Get<IParkSoftCurrency>().ParkSoftBalance, Game.Get<IGetProductionIncome>().ProductionIncome])
            if (!double.IsFinite(number) || number < 0) throw new InvalidOperationException($"A balance or the income is {number}.");
        if (Hands.Rest > LongestRest) throw new InvalidOperationException($"He did nothing for {LongestRest / 60} minutes. {Situation()}");
        if (standstill.Find() is { } pause) throw new InvalidOperationException($"{pause}, in minute {PlayedInTier / 60:0} of tier {Tier}. {Situation()}");
    }

    /// <summary>What helps to find out why the factory stands.</summary>
    private string Situation()
    {
        var holders = habits.Where(static habit => habit.TakesAllAttention).Select(static habit => habit.GetType().Name);
        var goods = new GoodsAudit(Game).Stock().Select(static place => $"{place.Key} {place.Value}");
        string order = Game.Get<IWarehouse>().CurrentOrder is { } it ? $"{it.Type} {it.State}, {it.Missing()} of {it.ProductType} missing" : "none";
        return $"City: {City}. Window: {Game.Window?.GetType().Name}. Held by: {string.Join(", ", holders)}. Order: {order}, {((WarehouseController)Game.Get<IWarehouse>()).Sales.Offers.Count} on offer. Goods: {string.Join(", ", goods)}.";
    }

    private void TakeBreak()
    {
        var now = Game.Host.DeviceTime;
        var back = timetable.Next(now);
        if (Manner.LeavesItOpen) Game.LeaveOpen((back - now).TotalSeconds);
        else if (back.Date == now.Date) Game.Leave((back - now).TotalSeconds);
        else Game.Restart((back - now).TotalSeconds);
        sittingStart = Played;
        Game.Host.ForgetLines();
        Sittings++;
        FollowScene();
    }
}
