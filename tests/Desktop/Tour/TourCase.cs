using System.Numerics;
using System.Text.RegularExpressions;
using Velmora.Engine;
using Velmora.Game;
using TaskStatus = Velmora.Game.TaskStatus;

namespace Velmora.Desktop.Tests;

/// <summary>
/// The way through one feature in the real program, from a prepared save. It names the windows that it leads to, and fails when it has
/// not looked at each, or when the game has complained. Its pictures lie in TestResults/tour.
/// </summary>
public abstract partial class TourCase(params Type[] windows)
{
    private readonly HashSet<Type> _seen = [];
    private Album _album = null!;
    private RealGame? _game;

    protected enum Exit
    {
        Cross,
        Backdrop,
        Escape,
    }

    public IReadOnlyList<Type> Windows => windows;

    /// <summary>Starts at the first use, also after <see cref="Quit"/>.</summary>
    protected RealGame Game => _game ?? Start();

    protected PlayersData Data { get; private set; } = null!;

    protected SpareDesktop Desktop { get; private set; } = null!;

    /// <summary>Of the prepared save; without one the player has never started the game.</summary>
    protected virtual GameSetup? Setup => new();

    /// <summary>The size of the window; many features are played in a wide one, as most people do.</summary>
    protected virtual Vector2 Shape => RealGame.Phone;

    protected virtual string Locale => RealGame.PlainLocale;

    /// <summary>Nearly every player has one, for which the game draws in another way.</summary>
    protected virtual bool HasGraphicsCard => false;

    /// <summary>Finds what is left of another language in a text.</summary>
    protected Regex Foreign { get; set; } = JapaneseLetter();

    [TourFact]
    public void Walk()
    {
        _album = new Album(Path.Combine(AppContext.BaseDirectory, "../../../TestResults/tour", GetType().Name));
        using var data = Data = new PlayersData();
        using var desktop = Desktop = new SpareDesktop(HasGraphicsCard);
        if (Setup is { } setup) data.Prepare(setup, Prepare);
        try
        {
            Play();
            if (_game is not null) Quit();
        }
        finally
        {
            _game?.Dispose();
        }
        Assert.Empty(windows.Except(_seen));
    }

    /// <summary>Plays without a window up to where the case begins: waiting and buying are cheap here.</summary>
    protected virtual void Prepare(GameDriver game) { }

    protected abstract void Play();

    /// <summary>Closes the game, which must not have complained.</summary>
    protected void Quit()
    {
        string complaints = QuitAndListen();
        Assert.True(complaints.Length == 0, complaints);
    }

    protected string QuitAndListen()
    {
        using var running = Game;
        _game = null;
        return running.Quit();
    }

    /// <summary>Goes to the end of a box that opens.</summary>
    protected void SkipCards()
    {
        const string Show = nameof(LootboxOpenAnimationView);
        if (Game.Find($"{Show}/show all") is not null) Game.Click($"{Show}/show all");
        Game.See($"{Show}/{nameof(LootOverview)}");
    }

    /// <summary>Clicks on something that may ask first, and clicks again when it has.</summary>
    protected void Insist(string widget)
    {
        Game.Click(widget);
        LetRead();
        if (Game.Find(widget) is not null) Game.Click(widget);
    }

    /// <summary>A question takes no answer before it can have been read.</summary>
    protected void LetRead()
    {
        double asked = Game.Ask(static () => Clock.RealTime);
        Game.Wait("the question to be read", () => Game.Ask(static time => Clock.RealTime > time + SecondThoughts.ReadingTime, asked));
    }

    /// <summary>Opens a window by clicks on some widgets, looks at it, and tries all its exits.</summary>
    protected void Visit<TWindow>(params string[] widgets) where TWindow : PanelBase => Visit<TWindow>(() => Array.ForEach(widgets, Game.Click));

    protected void Visit<TWindow>(Action open) where TWindow : PanelBase
    {
        foreach (var exit in Enum.GetValues<Exit>())
        {
            open();
            if (exit == Exit.Cross) LookAt<TWindow>();
            if (exit == Exit.Escape) Scroll(typeof(TWindow).Name);
            Close<TWindow>(exit);
        }
    }

    /// <summary>
    /// Waits for an offer that comes by itself. One break may be over before the offer is ready for it, and none is one while a reward waits.
    /// </summary>
    protected void AwaitOffer(string thing)
    {
        Game.Wait($"{thing} to come by itself", () =>
        {
            Game.Cheat(TakeTaskRewards);
            Game.Cheat(ShopController.EndPause);
            return Game.Find(thing) is not null;
        });
    }

    /// <summary>Keeps its picture and reads it. It lies within the game's window, and a click on its frame does not reach the backdrop.</summary>
    protected void LookAt<TWindow>() where TWindow : PanelBase
    {
        string window = typeof(TWindow).Name;
        Game.See(window);
        bool isNew = _seen.Add(typeof(TWindow));
        if (Game.Find($"{window}/{nameof(WindowFrame)}") is not null)
        {
            var frame = Game.See($"{window}/{nameof(WindowFrame)}");
            Assert.True(Game.Whole.Contains(frame), $"{window} reaches out of the game's window.");
            if (isNew) StaysOpen<TWindow>(() => Game.Click(new Vector2(frame.Low.X + 3, frame.Middle.Y)));
        }
        if (typeof(TWindow) == typeof(ChooseLanguageWindow)) Game.Picture(window);
        else Read(window);
    }

    /// <summary>Keeps a picture; no text in it lacks a value or speaks another language.</summary>
    protected void Read(string place)
    {
        Game.Picture(place);
        string[] wrong = [.. Game.Texts().Where(text => Foreign.IsMatch(Tag().Replace(text, "")) || text.Contains('{'))];
        Assert.True(wrong.Length == 0, $"{place} shows: {string.Join(" | ", wrong)}");
    }

    protected void Close<TWindow>(Exit exit = Exit.Cross) where TWindow : PanelBase
    {
        TryToLeave<TWindow>(exit);
        Game.SeeNo(typeof(TWindow).Name);
    }

    protected void TryToLeave<TWindow>(Exit exit) where TWindow : PanelBase
    {
        Game.See(typeof(TWindow).Name);
        if (exit == Exit.Cross) Game.Click($"{typeof(TWindow).Name}/WindowCloser");
        else if (exit == Exit.Backdrop) Game.Click(new Vector2(3, Game.Whole.Middle.Y));
        else Game.Press("Escape");
    }

    protected void StaysOpen<TWindow>(Action deed) where TWindow : PanelBase
    {
        var before = Game.See(typeof(TWindow).Name);
        deed();
        Assert.True(Game.See(typeof(TWindow).Name) == before, $"{typeof(TWindow).Name} has moved.");
    }

    [GeneratedRegex(@"[\p{IsHiragana}\p{IsKatakana}\p{IsCJKUnifiedIdeographs}]")]
    protected static partial Regex JapaneseLetter();

    /// <summary>Looks further down a list that is longer than its window.</summary>
    private void Scroll(string window)
    {
        string list = $"{window}/ScrollView", rows = $"{list}/column";
        Game.See(window);
        if (Game.Find(rows) is null) return;
        var (view, before) = (Game.See(list), Game.See(rows));
        if (before.High.Y <= view.High.Y + 1) return;
        Game.Wheel(view.Middle, -3);
        Assert.True(Game.See(rows).Low.Y < before.Low.Y, $"The wheel does not move the list of {window}.");
        Game.Picture($"{window} below");
    }

    private static void TakeTaskRewards()
    {
        foreach (var task in EntryPoint.Controllers.Get<ITaskBehaviour>().GetAllTasks().OfType<TaskEntity>().ToArray())
            if (task.TaskStatus == TaskStatus.Completed) EntryPoint.Controllers.Get<ITask>().HandleTaskRewardClaim(task);
    }

    private RealGame Start()
    {
        _game = new RealGame(Desktop, Data, _album, Shape, Locale);
        if (Setup is not null) _game.AwaitScene();
        if (Setup is { City: not CityEventType.None and var city }) _game.Enter(city);
        return _game;
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();
}
