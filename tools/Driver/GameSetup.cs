using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>How a driven game differs from a new one as it is shipped. Every operation answers the same setup, so that they can be chained.</summary>
public sealed class GameSetup
{
    private const int FirstTierWithEvents = 3;

    private readonly List<string> _expectedErrors = [];

    /// <summary>Seed, version and clocks.</summary>
    public HostOptions Host { get; init; } = new();

    /// <summary>The data folder holds a save, which is played as it is, so many seconds after a new game would begin. Nothing is prepared.</summary>
    public double? ContinuesAfter { get; init; }

    /// <summary>The player has had none but those that lead to this tier. Otherwise all are over, and no rating is asked for.</summary>
    public bool Lessons { get; init; }

    /// <summary>Otherwise no timed offer comes and opens its window.</summary>
    public bool Offers { get; init; }

    /// <summary>Otherwise no event comes but the one of <see cref="Event"/>.</summary>
    public bool Schedule { get; init; }

    /// <summary>The player is in this city, whose event has just begun.</summary>
    public CityEventType City { get; init; }

    /// <summary>This event has just begun; or it begins in an hour, or ended an hour ago, as <see cref="EventState"/> says.</summary>
    public CityEventType Event { get => field == CityEventType.None ? City : field; init; }

    public CityEventState EventState { get; init; } = CityEventState.Running;

    /// <summary>How many the player has reached in an event that is completed.</summary>
    public int Goals { get; init; }

    /// <summary>Left out, it is the first; with events, the first that has them.</summary>
    public int Tier { get => field > 0 ? field : Schedule || Event != CityEventType.None ? FirstTierWithEvents : 1; init; }

    /// <summary>The balances when the game has first started; each is that of a new game when left out.</summary>
    public double? Money { get; init; }
    public int? Crystals { get; init; }
    public int? Medals { get; init; }
    public int? ManagerCoins { get; init; }

    public IReadOnlyList<string> ExpectedErrors => _expectedErrors;

    /// <summary>Without offers some switches are off.</summary>
    public bool ChangesSheets => SheetChanges.Count > 0 || !Offers;

    internal List<Action> AtEveryStart { get; } = [];
    internal List<Action<IDataBase>> SavedValues { get; } = [];
    internal List<Action<GameData>> SheetChanges { get; } = [];
    internal List<IStandIn> StandIns { get; } = [];

    /// <summary>Changes every row of a sheet: <c>Sheet&lt;LoadersData&gt;(row => row.Speed *= 2)</c>.</summary>
    public GameSetup Sheet<TRow>(Action<TRow> change) => Data(data => Array.ForEach(data.GetAll<TRow>(), change));

    /// <summary>Changes one row of a sheet.</summary>
    public GameSetup Sheet<TRow>(string id, Action<TRow> change) where TRow : IGDDDataTypeString => Data(data => change(data.Get<TRow>(id)));

    /// <summary>Sets switches of one version: <c>Switch("0.8.6", row => row.A2 = true)</c>.</summary>
    public GameSetup Switch(string version, Action<ABTestData> change) => Sheet(version, change);

    /// <summary>Changes the tables at will, each time that they are read.</summary>
    public GameSetup Data(Action<GameData> change) => With(SheetChanges, change);

    /// <summary>A value that the save holds before the first start.</summary>
    public GameSetup Saved<T>(string key, T value, SaveType type = SaveType.CityIndependent) =>
        With(SavedValues, db => new DbValue<T>(db, key, value, type).Save(value));

    /// <summary>The game gets the stand-in wherever it asks for its interface.</summary>
    public GameSetup Replace<T>(StandIn<T> standIn) where T : class => With(StandIns, standIn);

    /// <summary>The game gets this object wherever it asks for the interface. It is neither started nor injected into.</summary>
    public GameSetup Replace<T>(T other) where T : class => With(StandIns, new Substitute(typeof(T), other));

    /// <summary>Runs at every start of the process, before the first scene: the place to set the services of <see cref="Platform"/>.</summary>
    public GameSetup AtStart(Action prepare) => With(AtEveryStart, prepare);

    /// <summary>Every answer from outside, such as the time or an advert, takes up to so many seconds, each time another.</summary>
    public GameSetup AnswerWithin(double seconds)
    {
        LateAnswers? answers = null;
        return AtStart(() => (answers ??= new LateAnswers(Host.Seed ?? 0, seconds)).Begin());
    }

    /// <summary>Errors that contain these words are no fault, from the first start on.</summary>
    public GameSetup ExpectError(string words) => With(_expectedErrors, words);

    private GameSetup With<T>(List<T> list, T item)
    {
        list.Add(item);
        return this;
    }

    private sealed record Substitute(Type Face, object Other) : IStandIn
    {
        public object InFrontOf(Func<object> real) => Other;
    }
}
