using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>A game that the automatic player plays from its first lesson, or from where an earlier one has left its save.</summary>
internal sealed class Career : IDisposable
{
    /// <summary>The minutes of play that each tier is meant to take a person, from the first.</summary>
    public static readonly double[] DesignedMinutes = [30, 55, 75, 95, 118, 145, 175, 212, 255, 308, 370, 445, 535, 640];

    /// <summary>
    /// "--saves FOLDER" keeps the save of every tier's beginning there; "--from TIER" goes on from one of them.
    /// "--visits" limits those to event cities.
    /// </summary>
    public static readonly string[] Options =
        ["--seed", "--style", "--hands", "--buys", "--sittings", "--away", "--minutes", "--rate", "--visits", "--saves", "--from"];

    private readonly Arguments _given;
    private readonly Ledger? _ledger;

    /// <param name="ledger">Hears all that the game reports.</param>
    public Career(Arguments given, Ledger? ledger = null)
    {
        (_given, _ledger) = (given, ledger);
        int seed = Number("--seed", 1);
        var setup = new GameSetup { Tier = 1, Lessons = true, Offers = true, Schedule = true, Host = new HostOptions { Seed = seed } };
        Game = new GameDriver(ledger is null ? setup : setup.Replace(ledger.Reports));
        var beginning = Game.Host.DeviceTime;
        if (given["--from"] is { } tier) KeptSave.Resume(Game, Path.Combine(given["--saves"] ?? ".", tier));
        Player = new AutoPlayer(Game, MannerOf(given) with { SittingMinutes = Number("--minutes", 15), Frame = 1d / Number("--rate", 3) }, beginning);
        Player.HabitOf<EventsHabit>().MostVisits = Number("--visits", int.MaxValue);
    }

    public GameDriver Game { get; }

    public AutoPlayer Player { get; }

    /// <summary>
    /// A person, unless "--style" names another; "--hands person" gives that one a person's hands. "--buys tasks" buys only what tasks name,
    /// and "--away open" never closes the window.
    /// </summary>
    public static Manner MannerOf(Arguments given) => new()
    {
        Style = given.Choice("--style", Style.Person),
        HasPersonsHands = given["--hands"] == "person",
        SittingsADay = given.Number("--sittings", 4),
        BuysOnlyForTasks = given["--buys"] == "tasks",
        LeavesItOpen = given["--away"] == "open",
        Seed = given.Number("--seed", 1),
    };

    public int Number(string option, int usual) => _given.Number(option, usual);

    /// <summary>Fails when the tier takes ten times as long as it should, or when a task stays open from its first moment to its last. A player
    /// who buys the way through in a few minutes has no time for tasks.</summary>
    /// <param name="everySecond">Is called while the player is in the factory.</param>
    public void PlayTier(Action? everySecond = null)
    {
        int tier = Player.Tier, sittings = Player.Sittings;
        double began = Player.Played;
        string[] asked = [.. OpenTasks()];
        Player.PlayUntil(() =>
        {
            if (sittings != Player.Sittings) _ledger?.Update();
            sittings = Player.Sittings;
            if (Player.City != CityEventType.None) return false;
            if (Player.Tier == tier) everySecond?.Invoke();
            return Player.Tier > tier;
        }, withinMinutes: 10 * DesignedMinutes[tier - 1]);
        if (_given["--saves"] is { } folder) KeptSave.Keep(Game, Path.Combine(folder, $"{Player.Tier}"));
        if (Player.Played - began < 60 * DesignedMinutes[tier - 1] / 2) return;
        if (asked.Intersect(OpenTasks()).FirstOrDefault() is { } stuck)
            throw new InvalidOperationException($"In all of tier {tier} this task was not done: {stuck}.");
    }

    public void Dispose() => Game.Dispose();

    private IEnumerable<string> OpenTasks() =>
        Game.Get<ITaskBehaviour>().GetAllTasks().OfType<TaskEntity>().Where(static task => task.IsOpen)
            .Select(static task => $"{task.TaskNumber} {task.TaskType} {task.Obj}");
}
