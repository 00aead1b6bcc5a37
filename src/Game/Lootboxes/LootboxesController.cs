using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Fills and opens boxes of rewards. The player has the loot when a box is filled; opening only shows it.</summary>
public sealed class LootboxesController(Component routines) : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, ILootboxes
{
    private const string WeightsKey = "lootboxes.dynamicWeights";

    /// <summary>After so many boxes of one sort, the weights of what they hold begin anew.</summary>
    private const int MaxOpenCount = 250;

    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IAddCheatTab _cheats = null!;

    private readonly LootGrants _grants = EntryPoint.DirectInject<LootGrants>();
    private LootboxesDataContainer _data = null!;
    private IDataBase _db = null!;
    private DbValue<DynamicWeightsSnapshot?> _savedWeights = null!;
    private DbValue<Dictionary<string, int>> _openedCount = null!;
    private DbValue<bool> _infinityCheckIsDue = null!, _weightsWereFlushed = null!;
    private AdaptiveWeights _weights = null!;
    private LootRoller? _roller;

    public event Action<LootboxesType>? OnLootboxGenerated;

    /// <summary>A lootbox is being opened.</summary>
    public static bool IsLootboxWindowActive => false;

    public Type ContainerType => typeof(LootboxesDataContainer);

    /// <summary>Made when it is first needed: controllers that start earlier may give a box already.</summary>
    private LootRoller Roller => _roller ??= EntryPoint.DirectInject(new LootRoller(_data, _weights));

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (LootboxesDataContainer)container;

    public void AcquireDatabase(IDataBase db)
    {
        _db = db;
        _savedWeights = new(db, WeightsKey, null, SaveType.CityDependent);
        _openedCount = new(db, "lootboxes.opened.count", [], SaveType.CityIndependent);
        _infinityCheckIsDue = new(db, "lootboxes.infinityCheckOnUpdate", true, SaveType.CityIndependent);
        _weightsWereFlushed = new(db, "weightFlush.0.7.3.update", false, SaveType.CityIndependent);
        _weights = new AdaptiveWeights(_savedWeights.Value);
    }

    public void Init()
    {
        _cheats.RegisterTab(LootboxCheats.Tab(this, FlushWeights));
        MendOldWeights();
    }

    public void Save()
    {
        _savedWeights.Save(_weights.GetSnapshot());
        _openedCount.Save();
    }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) => new DbValue<DynamicWeightsSnapshot?>(_db, WeightsKey, null, startedEvent.Type).Reset();

    public LootboxInstance Generate(string id, LootboxActionBy actionBy)
    {
        var box = Roller.Roll(OfThisCity(id), actionBy);
        CountOpening(box.ID);
        _grants.Grant(box, actionBy);
        AutoSaver.SaveSoon();
        OnLootboxGenerated?.Invoke(box.LootboxID);
        _tasks.ProcessActiveTaskChange(TaskType.Open, Progression.Lootbox, box.ID, 1);
        _tasks.ProcessActiveTaskChange(TaskType.Open, Progression.Lootbox, "Lootboxes", 1);
        box.ID = box.ID.Replace("Reward", "");
        return box;
    }

    public void Open(string id, LootboxActionBy actionBy, Action? onCompleted, bool noAnim) => Open(Generate(id, actionBy), onCompleted, noAnim, closingMuted: false);

    public void Open(LootboxInstance loot, Action? onCompleted, bool noAnim, bool closingMuted)
    {
        onCompleted?.Invoke();
        if (noAnim) Journal.Error("Lootbox opened fast");
    }

    public void MultipleOpening(string[] ids, Action? afterEach, Action? onCompleted) =>
        MultipleOpening(Array.ConvertAll(ids, id => Generate(id, LootboxActionBy.free)), afterEach, onCompleted);

    public void MultipleOpening(LootboxInstance[] loot, Action? afterEach, Action? onCompleted) => routines.Run(OpenInTurn(loot, afterEach, onCompleted));

    private void MendOldWeights()
    {
        if (!_weightsWereFlushed.Value)
        {
            _weightsWereFlushed.Save(true);
            FlushWeights();
            Journal.Error("LOOTBOXES WEIGHTS FLUSHED");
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

    private void CountOpening(string id)
    {
        int count = _openedCount.Value.GetValueOrDefault(id) + 1;
        _openedCount.Value[id] = count < MaxOpenCount ? count : 0;
        if (count < MaxOpenCount) return;
        Journal.Log($"{id} reached {count} of openings.\nContents weights will be reset");
        _weights.Forget(Roller.EntitiesOf(id));
    }

    private IEnumerator OpenInTurn(LootboxInstance[] boxes, Action? afterEach, Action? onCompleted)
    {
        foreach (var box in boxes)
        {
            Open(box, null, noAnim: false, closingMuted: false);
            while (IsLootboxWindowActive) yield return null;
            afterEach?.Invoke();
        }
        onCompleted?.Invoke();
    }
}
