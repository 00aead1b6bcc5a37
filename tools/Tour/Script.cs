/*
 * Turns lines of text into deeds on the real game: the first word picks a handler from one table,
 * and the handler gets the rest of the line. Words about the start only fill fields. The first
 * word that asks for the game turns these into a prepared save, unless the player is a newcomer,
 * and launches the program on it; from then on such words are refused. A restart or kill ends the
 * run but keeps the data folder, so the next word that needs a game goes on from there. Complaints
 * are gathered as each run ends, so Finish comes before they are read.
 */
using System.Globalization;
using System.Numerics;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Tour;

/// <summary>Plays the real game by lines of text: a word, and what it is about. The game starts at the first line that needs it.</summary>
internal sealed class Script(Album album) : IDisposable
{
    /// <summary>
    /// The park word lifts a lower tier to this one.
    /// </summary>
    private const int FirstTierWithPark = 3;
    /// <summary>
    /// The base of a power: tiers 0 and 1 give a purse of 200, tier 2 gives 40,000 and tier 3 gives
    /// 8,000,000.
    /// </summary>
    private const double PurseGrowthPerTier = 200;

    /// <summary>
    /// Help prints the words in this order. A handler gets "" when nothing follows its word. Those
    /// that use Game start it if need be; those made by First must leave it alone, or the start
    /// would come before the script has finished describing it.
    /// </summary>
    private static readonly OrderedDictionary<string, (string Help, Action<Script, string> Do)> Words = new()
    {
        ["newcomer"] = First("first: an empty data folder instead of a prepared save", static (s, _) => s._isNewcomer = true),
        ["lessons"] = First("[NAMES]   first: the prepared player has had no lesson beyond those that led to his tier, or none whose name begins so",
            static (s, names) => s._lessons = names),
        ["offers"] = First("first: timed offers come to the prepared player", static (s, _) => s._hasOffers = true),
        ["schedule"] = First("first: events come to the prepared player", static (s, _) => s._hasSchedule = true),
        ["event"] = First("NAME [announced | ended GOALS]   first: this event, such as space, is on",
            static (s, what) => s.SetEvent(what.Split(' '))),
        ["city"] = First("NAME   first: the game begins in this city", static (s, name) => s._city = CityOf(name)),
        ["park"] = First("first: the park is open, and two of its trade posts", static (s, _) => s._hasPark = true),
        ["tier"] = First("N   first: the tier of the prepared save", static (s, n) => s._tier = (int)Number(n)),
        ["played"] = First("N   first: the automatic player has played so many minutes, with money to spare",
            static (s, n) => s._minutesPlayed = Number(n)),
        ["save"] = First("FOLDER   first: goes on from one of those that Bench keeps", static (s, folder) => s._keptSave = folder),
        ["sandbox"] = First("first: with the debug menu", static (s, _) => s._data.Services = s._data.Services with { Sandbox = true }),
        ["locale"] = First("NAME   first: such as fr_FR.UTF-8", static (s, name) => s._locale = name),
        ["money"] = ("N   sets the balance; so do crystals, medals, coins, coupons and tickets", Set(static n => Purse.Now.Money = n)),
        ["crystals"] = ("N", Set(static n => Purse.Now.Crystals = (int)n)),
        ["medals"] = ("N", Set(static n => Purse.Now.Medals = (int)n)),
        ["coins"] = ("N", Set(static n => Purse.Now.ManagerCoins = (int)n)),
        ["coupons"] = ("N", Set(static n => Purse.Now.Coupons = (int)n)),
        ["tickets"] = ("N   for the game of chests", Set(static n => Purse.Now.ChestTickets = (int)n)),
        ["language"] = ("NAME   such as Japanese", static (s, name) => s.Game.Cheat(Speak, Arguments.OneOf<CurrentLanguage>(name, "The language"))),
        ["click"] = ("PATH or X Y", static (s, what) => s.Click(what)),
        ["tap"] = ("PATH   a thing in the world", static (s, thing) => s.Game.Tap(thing)),
        ["rest"] = ("PATH   the mouse on it, until its bubble has opened", static (s, widget) => s.Game.Rest(widget)),
        ["hold"] = ("PATH   for three seconds", static (s, widget) => s.Game.Hold(widget, s.After(3))),
        ["drag"] = ("X Y   a way in pixels, through the middle", static (s, way) => s.Game.Drag(Needed(way))),
        ["wheel"] = ("N   notches", static (s, n) => s.Game.Wheel(s.Game.Whole.Middle, (int)Number(n))),
        ["key"] = ("NAME   such as Escape", static (s, key) => s.Game.Press(key)),
        ["type"] = ("TEXT", static (s, text) => s.Game.Type(text)),
        ["size"] = ("X Y   of the window, from its first moment when the game has yet to start", static (s, size) => s.Resize(Needed(size))),
        ["see"] = ("PATH   waits until it stands still", static (s, thing) => s.Game.See(thing)),
        ["gone"] = ("PATH   waits until it has gone", static (s, thing) => s.Game.SeeNo(thing)),
        ["scene"] = ("waits until the loading screen has gone", static (s, _) => s.Game.AwaitScene()),
        ["wait"] = ("N   seconds", static (s, n) => s.Game.Wait("time to pass", s.After(Number(n)), within: Number(n) + 1)),
        ["skip"] = ("N   seconds, up to ten times as fast", static (s, n) => s.Game.SitOut("time to pass", s.After(Number(n)))),
        ["alone"] = ("N   the same, but nobody is there to touch the game",
            static (s, n) => s.Game.SitOut("time to pass", s.After(Number(n)), isAlone: true)),
        ["learn"] = ("N   the same, but clicks wherever a lesson waits, and keeps a picture of each click",
            static (s, n) => s.Learn(s.After(Number(n)))),
        ["clock"] = ("N   sets the clock so many seconds forward while the game is open", static (s, n) => s.Game.SetClockForward(Number(n))),
        ["leave"] = ("N   minimised for so many seconds, at once", static (s, n) => s.Game.Leave(Number(n))),
        ["restart"] = ("N   quits, and starts N seconds later", static (s, n) => s.End(s.Game.Quit(), Number(n))),
        ["kill"] = ("N   the same without a word", static (s, n) => s.End(s.Game.Kill(), Number(n))),
        ["picture"] = ("NAME   prints its file", static (s, name) => Console.WriteLine(s.Game.Picture(name))),
        ["widgets"] = ("prints what can be clicked", static (s, _) => Array.ForEach(s.Game.Widgets(), Console.WriteLine)),
        ["texts"] = ("[PATH]", static (s, thing) => Console.WriteLine(string.Join(" | ", s.Game.Texts(thing is "" ? null : thing)))),
    };

    private readonly SpareDesktop _desktop = new();
    private readonly PlayersData _data = new();
    /// <summary>
    /// Null before the first start, and again between the end of a run and the next word that needs
    /// a game. Code that must not start one looks here and not at Game.
    /// </summary>
    private RealGame? _game;
    private Vector2 _size = RealGame.Phone;
    private string _locale = RealGame.PlainLocale;
    /// <summary>
    /// For lessons, null means that the word was not given, "" asks for the setup's own Lessons
    /// switch, and other text is a list of name beginnings with spaces between them.
    /// </summary>
    private string? _lessons, _keptSave;
    private int _tier, _goals;
    private CityEventType _city, _cityEvent;
    private CityEventState _eventState = CityEventState.Running;
    private double _minutesPlayed;
    /// <summary>
    /// The last of these turns true at the end of the first start and stays so through restarts: it
    /// keeps the save from being prepared twice and the city from being entered twice.
    /// </summary>
    private bool _isNewcomer, _hasOffers, _hasSchedule, _hasPark, _hasStarted;

    public static string Help => string.Join('\n', Words.Select(static word => $"  {word.Key} {word.Value.Help}"));

    /// <summary>Of all runs that have ended.</summary>
    public string Complaints { get; private set; } = "";

    private RealGame Game => _game ??= Start();

    /// <summary>
    /// Splits at the first space only, so "size 540 960" gives the word "size" and the text "540
    /// 960". Words are matched with their exact case.
    /// </summary>
    public void Do(string line)
    {
        string[] parts = line.Split(' ', 2, StringSplitOptions.TrimEntries);
        if (!Words.TryGetValue(parts[0], out var word)) throw new TourException($"There is no word \"{parts[0]}\". There are:\n{Help}");
        word.Do(this, parts.ElementAtOrDefault(1) ?? "");
    }

    /// <summary>
    /// When the last line was a restart or a kill, no game is open, and none is started just to be
    /// quit.
    /// </summary>
    public void Finish()
    {
        if (_game is not null) End(_game.Quit(), 0);
    }

    /// <summary>
    /// The game goes first, since it runs on the desktop and in the data folder, which is deleted
    /// at the end.
    /// </summary>
    public void Dispose()
    {
        _game?.Dispose();
        _desktop.Dispose();
        _data.Dispose();
    }

    /// <summary>
    /// A missing number counts as 0, so "restart" alone adds no absence. The invariant culture
    /// reads "1.5" alike whatever the locale of the machine that runs the tour.
    /// </summary>
    private static double Number(string text) =>
        text is "" ? 0
        : double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number) ? number
        : throw new TourException($"\"{text}\" is no number.");

    /// <summary>
    /// Null unless there are exactly two whole numbers with one space between them: "10 20" is a
    /// pair, "10.5 20" is not. Click relies on the null to tell a path from a point.
    /// </summary>
    private static Vector2? Pair(string text) =>
        text.Split(' ') is [var x, var y] && int.TryParse(x, out int right) && int.TryParse(y, out int down) ? new Vector2(right, down) : null;

    private static Vector2 Needed(string pair) => Pair(pair) ?? throw new TourException($"\"{pair}\" should be two whole numbers.");

    /// <summary>A word that decides how the game starts. Later on it would change nothing.</summary>
    private static (string Help, Action<Script, string> Do) First(string help, Action<Script, string> set) => (help, (script, what) =>
    {
        if (script._hasStarted) throw new TourException($"The game has started, so this changes nothing any more. {help}");
        set(script, what);
    });

    /// <summary>
    /// The balance function runs inside the game's process, found there by its number, so it must
    /// be static and gets the amount as its only argument.
    /// </summary>
    private static Action<Script, string> Set(Action<double> balance) => (script, amount) => script.Game.Cheat(balance, Number(amount));

    private static void Speak(CurrentLanguage language) => LocalizationController.SetCurrentLanguage(language);

    private static CityEventType CityOf(string name) => Arguments.OneOf(name, "The city", EventRecords.Cities);

    /// <summary>
    /// "space" alone keeps the state Running; "space ended 5" makes it Completed with 5 goals.
    /// </summary>
    private void SetEvent(string[] words)
    {
        _cityEvent = CityOf(words[0]);
        if (words is [_, "announced"]) _eventState = CityEventState.Available;
        if (words is [_, "ended", var reached]) (_eventState, _goals) = (CityEventState.Completed, (int)Number(reached));
    }

    /// <summary>
    /// Acts on the windowless game that prepares the save in this process, so it may set the purse
    /// directly. A kept save is resumed first, for the later steps to build on.
    /// </summary>
    private void PlayAhead(GameDriver driver)
    {
        if (_keptSave is not null) KeptSave.Resume(driver, _keptSave);
        if (_hasPark) driver.PermitTradePosts("BasePrint", "Print2");
        // Hiring the manager would take away the very lesson that the script wants to be still
        // ahead.
        if (_hasPark && !IsAhead(nameof(TutorialStep.ParkManagers))) driver.HireFirstParkManager();
        // Without minutes to play, the balance of the save stays as it is.
        if (_minutesPlayed <= 0) return;
        Purse.Now.Money = Math.Pow(PurseGrowthPerTier, Math.Max(_tier, 1));
        new AutoPlayer(driver).Play(_minutesPlayed);
    }

    /// <summary>
    /// Serves the first start and each restart. The setup is built every time but used only by
    /// Prepare, which a newcomer and a restart skip: they take the data folder as it stands.
    /// </summary>
    private RealGame Start()
    {
        // With the park, tier 0 becomes 3 while tier 5 stays 5. A city given by its own word takes
        // precedence over one from the event word.
        var setup = new GameSetup
        {
            Tier = _hasPark ? Math.Max(_tier, FirstTierWithPark) : _tier, Lessons = _lessons is "", Offers = _hasOffers, Schedule = _hasSchedule,
            City = _minutesPlayed > 0 ? _city : CityEventType.None, // else this is the first visit
            Event = _city != CityEventType.None ? _city : _cityEvent, EventState = _eventState, Goals = _goals,
        };
        setup.Saved("cheat.globaltime", true); // the clock that a script sets holds in every scene
        if (_hasPark) setup.Saved("workshop.stage", 3).Saved("workshop.anyOrderDone", true);
        // Marks the named lessons as not finished, so that they come up in the real game.
        foreach (string step in Enum.GetNames<TutorialStep>().Where(IsAhead)) setup.Saved($"tutorialFinished.{step}", false);
        if (!_isNewcomer && !_hasStarted) _data.Prepare(setup, PlayAhead);
        // Stored before the waiting below, so that Dispose can still end the process if the scene
        // never comes.
        _game = new RealGame(_desktop, _data, album, _size, _locale);
        // A newcomer's first start is not waited for here, so the script can watch it from the
        // beginning and must itself wait for what it needs.
        if (!_isNewcomer || _hasStarted) _game.AwaitScene();
        if (!_hasStarted && _city != CityEventType.None) _game.Enter(_city);
        _hasStarted = true;
        return _game;
    }

    /// <summary>
    /// Compares beginnings without regard to case: "park" matches ParkManagers. With no names
    /// given, no lesson is ahead.
    /// </summary>
    private bool IsAhead(string lesson) =>
        _lessons is { Length: > 0 } && _lessons.Split(' ').Any(name => lesson.StartsWith(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// Before the start only the size is noted, and the window opens with it. It is noted later
    /// too, so that a restart keeps it.
    /// </summary>
    private void Resize(Vector2 size)
    {
        _size = size;
        _game?.Resize(size);
    }

    private void Click(string what)
    {
        if (Pair(what) is { } point) Game.Click(point);
        else Game.Click(what);
    }

    /// <summary>
    /// Goes on past the end of the time while a lesson still waits, so none is left half done.
    /// </summary>
    private void Learn(Func<bool> isOver)
    {
        while (Game.Ask(Pupil.Awaited) is not null || !isOver())
        {
            Game.SitOut("a lesson", () => Game.Ask(Pupil.Awaited) is not null || isOver());
            // The time ran out with no lesson waiting; the loop's condition then ends it.
            if (Game.Ask(Pupil.Awaited) is not { } awaited) continue;
            // A target that still moves would spoil both the picture and the click.
            Game.See(awaited);
            Game.Picture(Game.Ask(static () => $"{EntryPoint.Controllers.Get<ITutorialBehaviour>().CurrentStep} at {Clock.Time:0}"));
            Game.Click(awaited);
        }
    }

    /// <summary>
    /// The end is fixed when this is called, not when the test is first run: at 100 seconds of the
    /// game's clock, After(3) holds from 103 on. It asks the game each time, so it is of use only
    /// while that run lasts.
    /// </summary>
    private Func<bool> After(double seconds)
    {
        double Now() => Game.Ask(static () => Clock.Time);
        double end = Now() + seconds;
        return () => Now() >= end;
    }

    /// <summary>
    /// The caller has already quit or killed the game, which noted its clock plus 10 seconds. The
    /// absence is added to that: "restart 60" sets the next start 70 seconds after the end.
    /// Clearing the field lets the next word start a new run.
    /// </summary>
    private void End(string complaints, double away)
    {
        Complaints += complaints;
        _game!.Dispose();
        _game = null;
        _data.StayAway(away);
    }
}
