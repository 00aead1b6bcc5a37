/*
 * Runs a box from its ID to the loot in the player's hands. Generate picks the city's variant,
 * lets LootRoller draw, counts the opening, pays out through LootGrants and then tells listeners
 * and tasks; the Open and MultipleOpening methods add the show or skip it. The AdaptiveWeights are
 * shared with the roller and stored by Save. AcquireGameData and AcquireDatabase must both have
 * run before the first box, because the roller is built once from what they set.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Fills and opens boxes of rewards. The player has the loot when a box is filled; opening only shows it.</summary>
public sealed class LootboxesController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, ILootboxes
{
    /// <summary>After so many boxes of one sort, the weights of what they hold begin anew.</summary>
    private const int MaxOpenCount = 250;

    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IAddCheatTab _cheats = null!;

    private readonly LootGrants _grants = EntryPoint.DirectInject<LootGrants>();
    private LootboxesDataContainer _data = null!;
    private DbValue<DynamicWeightsSnapshot?> _savedWeights = null!;
    private DbValue<Dictionary<string, int>> _openedCount = null!;
    private DbValue<bool> _infinityCheckIsDue = null!, _weightsWereFlushed = null!;
    /// <summary>
    /// The roller keeps this very object, so weights are emptied with Clear; putting a new object
    /// here would leave the roller drawing from the old one.
    /// </summary>
    private AdaptiveWeights _weights = null!;
    private LootRoller? _roller;
    private LootboxShow? _show;

    public event Action<LootboxesType>? OnLootboxGenerated;

    /// <summary>A lootbox is being opened.</summary>
    public static bool IsLootboxWindowActive => ViewHolder.GetView<LootboxView>() is { IsActive: true };

    public Type ContainerType => typeof(LootboxesDataContainer);

    // These two are made when they are first needed: controllers that start earlier may give a box already.
    private LootRoller Roller => _roller ??= EntryPoint.DirectInject(new LootRoller(_data, _weights));

    private LootboxShow Show => _show ??= EntryPoint.DirectInject(new LootboxShow(EntryPoint.DirectInject(new LootLooks())));

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (LootboxesDataContainer)container;

    /// <summary>
    /// The strings are the keys of saved values, so renaming one loses what was stored under it.
    /// Weights are kept for each city, counts and flags once for all cities.
    /// </summary>
    public void AcquireDatabase(IDataBase db)
    {
        _savedWeights = new(db, "lootboxes.dynamicWeights", null, SaveType.CityDependent);
        _openedCount = new(db, "lootboxes.opened.count", [], SaveType.CityIndependent);
        _infinityCheckIsDue = new(db, "lootboxes.infinityCheckOnUpdate", true, SaveType.CityIndependent);
        _weightsWereFlushed = new(db, "weightFlush.0.7.3.update", false, SaveType.CityIndependent);
        _weights = new AdaptiveWeights(_savedWeights.Value);
    }

    public void Init()
    {
        _cheats.RegisterTab(LootboxCheats.Tab(this, FlushWeights));
        if (ViewHolder.GetView<LootboxView>() is not null) Show.Init();
        MendOldWeights();
    }

    /// <summary>
    /// The counts are changed inside their dictionary, so they are saved without a new value, while
    /// the weights need a fresh snapshot.
    /// </summary>
    public void Save()
    {
        _savedWeights.Save(_weights.GetSnapshot());
        _openedCount.Save();
    }

    public void Reset() { }

    /// <summary>
    /// Stores null for the event's city, from which AdaptiveWeights starts with no items; the
    /// weights in memory stay as they are.
    /// </summary>
    public void ResetEventData(ICityEvent startedEvent) => _savedWeights.SaveIn(startedEvent.Type, null);

    public LootboxInstance Generate(string id, LootboxActionBy actionBy)
    {
        var box = Roller.Roll(OfThisCity(id), actionBy);
        // Counting needs the ID as the data spell it, because at the limit it looks up the
        // contents of the box.
        CountOpening(box.ID);
        _grants.Grant(box, actionBy);
        AutoSaver.SaveSoon();
        OnLootboxGenerated?.Invoke(box.LootboxID);
        _tasks.ProcessActiveTaskChange(TaskType.Open, Progression.Lootbox, box.ID, 1);
        _tasks.ProcessActiveTaskChange(TaskType.Open, Progression.Lootbox, "Lootboxes", 1);
        // Comes last, since counting, grants and tasks use the full ID. A box "FreeLootboxReward"
        // reaches the caller as "FreeLootbox".
        box.ID = box.ID.Replace("Reward", "");
        return box;
    }

    public void Open(string id, LootboxActionBy actionBy, Action? onCompleted, bool noAnim) =>
        Open(Generate(id, actionBy), onCompleted, noAnim, closingMuted: false);

    /// <summary>
    /// Without animation the callback runs before this method returns, and closingMuted has no
    /// effect.
    /// </summary>
    public void Open(LootboxInstance loot, Action? onCompleted, bool noAnim, bool closingMuted)
    {
        if (!noAnim)
        {
            Show.Add(loot, onCompleted, closingMuted);
            return;
        }
        onCompleted?.Invoke();
        Journal.Milestone("Lootbox opened fast");
    }

    /// <summary>
    /// All boxes are filled and paid out before the first one is shown.
    /// </summary>
    public void MultipleOpening(string[] ids, Action? afterEach, Action? onCompleted) =>
        MultipleOpening(Array.ConvertAll(ids, id => Generate(id, LootboxActionBy.free)), afterEach, onCompleted);

    public void MultipleOpening(LootboxInstance[] loot, Action? afterEach, Action? onCompleted)
    {
        // With no boxes the loop never runs, so the end must be reported here. Otherwise the last
        // box carries both callbacks, afterEach first; either may be null.
        if (loot.Length == 0) onCompleted?.Invoke();
        foreach (var (place, box) in loot.Index()) Show.Add(box, place < loot.Length - 1 ? afterEach : afterEach + onCompleted, closingMuted: false);
    }

    /// <summary>
    /// Two repairs that each run once, remembered by flags. A new game passes through both as well,
    /// with no weights to mend.
    /// </summary>
    private void MendOldWeights()
    {
        if (!_weightsWereFlushed.Value)
        {
            _weightsWereFlushed.Save(true);
            FlushWeights();
            Journal.Milestone("LOOTBOXES WEIGHTS FLUSHED");
        }
        if (!_infinityCheckIsDue.Value) return;
        _weights.CapInfinities();
        _infinityCheckIsDue.Save(false);
        Save();
    }

    private void FlushWeights()
    {
        _weights.Clear();
        Save();
    }

    /// <summary>The city of an event has its own sort of most boxes.</summary>
    private string OfThisCity(string id) =>
        _cityEvents.InEventCity && _data.Lootboxes.ContainsKey(id + _cityEvents.CurrentCityEvent) ? id + _cityEvents.CurrentCityEvent : id;

    /// <summary>
    /// The 250th opening finds 249 stored, writes 0 and forgets the contents, which then start from
    /// their base weights. As boxes share weights, this also resets the same things for other
    /// boxes.
    /// </summary>
    private void CountOpening(string id)
    {
        int count = _openedCount.Value.GetValueOrDefault(id) + 1;
        _openedCount.Value[id] = count < MaxOpenCount ? count : 0;
        if (count < MaxOpenCount) return;
        Journal.Log($"{id} reached {count} of openings.\nContents weights will be reset");
        _weights.Forget(Roller.EntitiesOf(id));
    }
}
