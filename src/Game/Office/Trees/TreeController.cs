/*
 * Holds a Tree for each usable row of the sheets, joined with its saved level and cards. Database
 * and game data must be acquired before Init, which loads the trees and connects the tabs and the
 * popup; in an event city it stops early and the tables stay empty. Cards come in through
 * CollectCards, and a tap in the popup leads through TryUpgrade to UpgradeLevel; both ways save at
 * once. Lookups by id throw for an unknown tree, save for CanDropTreeCards and GetCardRatio, which
 * answer false and 0.
 */
namespace Velmora.Game;

/// <summary>Keeps the player's trees, raises them for cards and medals, and shows them in the windows of the fields and of the managers.</summary>
public sealed class TreeController : IInit, IGameDataConsumer, IDatabaseUser, ISavable, ITrees, ILateInit
{
    [Inject] private IMedalCurrency _medalCurrency = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IBrigadesController _brigades = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private BerryGenerationPanelView _berryGenerationPanel = null!;
    [Inject] private ManagersWindow _managersWindow = null!;
    [Inject] private TreePopup _treePopup = null!;

    /// <summary>
    /// Keeps the order of insertion, on which All and so the order in the tabs rest; Load inserts
    /// by rarity.
    /// </summary>
    private readonly OrderedDictionary<string, Tree> _trees = [];
    /// <summary>
    /// Points to the same Tree objects as _trees, so a new level shows in the effects without any
    /// update here.
    /// </summary>
    private readonly Dictionary<(string Entity, TreeEffectType Effect), Tree> _treesByEffect = [];
    private DbValue<TreeSnapshots> _snapshots = null!;
    private TreesDataContainer _dataContainer = null!;

    /// <summary>Saved trees whose rows have left the sheets; they are saved again as they are.</summary>
    private TreeSnapshot[] _unknown = [];

    public event Action? OnUpgrade;

    /// <summary>The rare ones, then the epic ones.</summary>
    public IReadOnlyList<Tree> All => _trees.Values;

    public Type ContainerType => typeof(TreesDataContainer);

    public bool IsAnyTreeUpgradable
    {
        get
        {
            foreach (var (_, tree) in _trees)
                if (tree.IsUpgradable(_medalCurrency.MedalBalance)) return true;
            return false;
        }
    }

    public void AcquireDatabase(IDataBase db) => _snapshots = new(db, "trees.snapshots", new(), SaveType.CityIndependent);

    public void AcquireGameData(IPartialGameDataContainer container) => _dataContainer = (TreesDataContainer)container;

    public void Init()
    {
        _berryGenerationPanel.SetLowerTooltipActive(true);
        if (_cityEvents.InEventCity) return;

        Load();
        // TreeCheats picks the first tree as it is created, so it must not be made while there are
        // none.
        if (_trees.Count > 0) new TreeCheats(this, _brigades).Register(_cheats);

        _berryGenerationPanel.SetOnOpenTreesCallback(RefreshTreeTabs);
        _berryGenerationPanel.SetOnCheckTreesStickersCallback(button => button.ShowSticker(IsAnyTreeUpgradable));
        _berryGenerationPanel.TreesTab.Clicked.Add(OpenTreePopup);
        _managersWindow.SetOnOpenCallBack(RefreshTreeTabs);
        _managersWindow.Rehearse(() => Show(_managersWindow.TreesTab));
        _managersWindow.TreesTab.Clicked.Add(OpenTreePopup);
        _treePopup.AddOnUpgradeButtonCallback(TryUpgrade);
    }

    public void LateInit() => _berryGenerationPanel.SetTreeTabButtonsEnable(!_cityEvents.InEventCity);

    public void Save()
    {
        // With no trees, as in an event city or before Init, nothing is written and the stored
        // snapshots survive.
        if (_trees.Count > 0) _snapshots.Save(new TreeSnapshots { Snapshots = [.. All.Select(static tree => tree.Snapshot), .. _unknown] });
    }

    /// <summary>The trees move with the player to the next tier.</summary>
    public void Reset() { }

    // ---------- cards and levels ----------

    public void CollectCards(string? treeId, int amount)
    {
        if (string.IsNullOrEmpty(treeId)) return;

        // Null and empty ids are let through silently above, but any other id without a tree
        // throws here.
        var tree = _trees[treeId];
        // Must be asked before the cards are added: Hidden means level 0 and no cards, and the
        // first card ends that state. So the find is reported once, as level 0.
        if (tree.State == BushUIViewState.Hidden) _analytics.OnTreeAction(treeId, 0);
        tree.Snapshot.CardsCount += amount;
        Save();
    }

    public string RandomTreeCollectCards(TreeRarity rarity, int amount)
    {
        // One tree gets the whole amount. Trees at their top level take part in the draw too.
        string id = All.Where(tree => tree.Data.Rarity == rarity).ToList().RandomElement().ID;
        CollectCards(id, amount);
        return id;
    }

    public void UpgradeLevel(string treeId)
    {
        var tree = _trees[treeId];
        // At the top level nothing is raised, reported or saved.
        if (tree.IsMaximumLevel) return;

        tree.Snapshot.Level++;
        _analytics.OnTreeAction(treeId, tree.Level);
        Save();
    }

    /// <summary>Buys the next level, if the player has its cards and medals.</summary>
    public void TryUpgrade(string treeId)
    {
        var tree = _trees[treeId];
        if (!tree.IsUpgradable(_medalCurrency.MedalBalance)) return;

        // A price of 0 skips the purchase, so the currency sees no empty transaction.
        if (tree.MedalCost > 0) _medalCurrency.MedalCurrencyPurchase("tree", "levelup", treeId, tree.MedalCost);
        // Has to come before the level rises, because CardCost is read at the current level. With
        // 12 cards and a cost of 10, 2 remain; after the raise, the next level's cost would be
        // taken. UpgradeLevel then saves cards and level together.
        tree.Snapshot.CardsCount -= tree.CardCost;
        UpgradeLevel(treeId);
        OnUpgrade?.Invoke();
        AudioController.CallTrigger(AudioController.UpgradeButtonClickTrigger);

        // Activates the open popup again, so that it gets the tree's new level and the reduced
        // medal balance.
        if (_treePopup.Activated) OpenTreePopup(treeId);
        RefreshTreeTabs();
    }

    public bool CanDropTreeCards(string treeId) => _trees.TryGetValue(treeId, out var tree) && !tree.IsMaximumLevel;

    /// <summary>
    /// The part still missing: 3 cards of 12 give 1 - 0.25 = 0.75, and enough cards give 0.
    /// </summary>
    public float GetCardRatio(string treeId) => _trees.TryGetValue(treeId, out var tree) ? 1 - tree.CardShare : 0;

    // ---------- what they add ----------

    public float GetTreeEffectById(string id) => _trees[id].Effect;

    public float GetTreeEffect(string entity, TreeEffectType effect)
    {
        // No trees are loaded in an event city, so the lookup below would throw for each entity.
        if (_cityEvents.InEventCity) return TreeData.NeutralValue(effect);

        return _treesByEffect.TryGetValue((entity, effect), out var tree)
            ? tree.Effect : throw new KeyNotFoundException("Tree data is not found for " + entity);
    }

    /// <summary>
    /// Gives null where GetTreeEffect throws, so callers can ask whether such a tree exists.
    /// </summary>
    public string? GetTreeIdByEffect(string entity, TreeEffectType effect) => _treesByEffect.GetValueOrDefault((entity, effect))?.ID;

    // ---------- how they look ----------

    public BushUIViewState GetBushUIViewState(string treeId) => _trees[treeId].State;

    public (string Icon, Rarity Rarity, int Level) GetTreeLook(string id) => (_trees[id].Icon, _trees[id].Look, _trees[id].Level);

    public void OpenTreePopup(string treeId)
    {
        if (_trees[treeId] is { State: not BushUIViewState.Hidden } tree) _treePopup.Activate(tree, _medalCurrency.MedalBalance);
    }

    private void Load()
    {
        // Copes with a missing save and drops records that are null or have no name, since the
        // name is what joins a record to its row.
        TreeSnapshot[] saved = [.. (_snapshots.Value?.Snapshots ?? []).Where(static record => record?.Name is not null)];
        // Common rows get no tree. The sort is stable, so rows of the same rarity keep their order
        // from the sheets.
        foreach (var row in _dataContainer.TreesData.Where(static row => row.Rarity != TreeRarity.Common).OrderBy(static row => row.Rarity))
        {
            var snapshot = Array.Find(saved, record => record.Name == row.Name) ?? new TreeSnapshot { Name = row.Name };
            // Lifts a negative saved level to 0, the level of a tree that is not unlocked.
            snapshot.Level = Math.Max(snapshot.Level, 0);
            var tree = _trees[row.Name] = new(row, snapshot);
            // The first row for an entity and effect keeps the place; after the sort that is the
            // one of lower rarity.
            _treesByEffect.TryAdd((row.Entity, row.Effect), tree);
        }
        // Must follow the loop, as it needs the finished table. Records of Common rows land here
        // too, since those have no tree.
        _unknown = [.. saved.Where(record => !_trees.ContainsKey(record.Name!))];
    }

    private void RefreshTreeTabs()
    {
        // Each tab is redrawn only while its window is open; opening either window calls this
        // again, so a closed one misses nothing.
        if (_managersWindow.Activated) Show(_managersWindow.TreesTab);
        if (!_berryGenerationPanel.Activated) return;

        Show(_berryGenerationPanel.TreesTab);
        _berryGenerationPanel.CheckStickers();
    }

    private void Show(TreesTab tab) => tab.Show(All, _medalCurrency.MedalBalance);
}
