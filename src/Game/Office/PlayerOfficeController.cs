/*
 * Joins the player's office to its saves, its windows, analytics and the rest of the game.
 * Database and game data must be acquired before Init, because Init reads the saved values and the
 * Collection that is built from the data. Init then loads the saves, except in an event city, and
 * opens the windows only if the prestige tier is high enough. From there on the Collection holds
 * the state: its events lead to saving, reports and the task update, and the public methods mostly
 * pass questions and changes on to it.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Owns the player's office: saves it, hands out its things, and tells the rest of the game what they add.</summary>
public sealed class PlayerOfficeController :
    IDatabaseUser, IGameDataConsumer, IInit, ISavable, IPlayerOfficeModifiers, IPlayerOfficeInventory, IPlayerOfficeState, IPlayerOfficeStatistics
{
    /// <summary>The source that analytics is told for all that is drawn.</summary>
    private const string Drawn = "offer";

    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;
    [Inject] private ICamera _camera = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ITaskBehaviour _taskBehaviour = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private IWorldTaps _taps = null!;
    [Inject] private ActivatePlayerOfficeInventory _hudButton = null!;

    private DbValue<PlayerOfficeModuleItemSnapshots> _moduleInventorySnapshot = null!, _recipeInventorySnapshot = null!, _petSnapshots = null!;
    private DbValue<Dictionary<string, int>> _analyticsTrackedData = null!;
    private OfficeReports _reports = null!;
    private OfficeWindows? _windows;

    /// <summary>Never in the city of an event, where the office is empty and its saves stay as they are.</summary>
    private bool _isLoaded;

    public OfficeCollection Collection { get; private set; } = null!;

    public Type ContainerType => typeof(PlayerOfficeDataContainer);

    /// <summary>
    /// Turns true in Open, not at the end of Init: it stays false in an event city and while the
    /// prestige tier is too low.
    /// </summary>
    public bool IsInit => _windows is not null;

    /// <summary>
    /// Leftover upgrade points count too, so a module at level 1 with points above 0 is enough.
    /// </summary>
    public bool HasUpgraded => Collection.Modules.Any(static module => module is { Level: > 1 } or { UpgradePoints: > 0 });

    /// <summary>
    /// Tiers still missing; zero or less means open. With a requirement of 3, tier 1 gives 2 and
    /// tier 4 gives -1.
    /// </summary>
    public int PrestigeDeltaToOpen => PrestigeRequirement - _prestige.CurrentTier;

    private int PrestigeRequirement => Collection.Data.Basic.BaseOfficeData.PrestigeRequirement;

    public void AcquireDatabase(IDataBase db)
    {
        // Saved data is found again by these key strings, so a changed key would leave the
        // player's earlier save unread.
        _moduleInventorySnapshot = new(db, "playerOffice.moduleInventorySnapshot", new(), SaveType.CityIndependent);
        _recipeInventorySnapshot = new(db, "playerOffice.recipeInventorySnapshot", new(), SaveType.CityIndependent);
        _petSnapshots = new(db, "playerOffice.petsSnapshot", new(), SaveType.CityIndependent);
        _analyticsTrackedData = new(db, "playerOffice.analyticsTrackedData", [], SaveType.CityIndependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        // Every member that reads Collection depends on this call. Init hands this same object to
        // the cheats, the windows and the view, so it has to exist before then and stay the same
        // afterwards.
        Collection = new((PlayerOfficeDataContainer)container);
        RewardEffect.SetOfficeModules(Collection.Data.ModuleData);
    }

    public void Init()
    {
        // When nothing is saved yet, the new dictionary is also assigned to the saved value, so
        // the reports write into the object that was given to it.
        _reports = new(_analytics, _analyticsTrackedData.Value ??= []);
        _cheats.RegisterTab(new OfficeCheats(Collection, _reports, this).Tab);
        _hudButton.SetVisible(!_cityEvents.InEventCity);
        // The cheat tab and the button's visibility are settled above for both kinds of city;
        // loading and opening are for the normal city only.
        if (_cityEvents.InEventCity) return;

        // Loads even when the prestige tier is too low, so modules that are already owned are
        // there to be counted and saved while the windows stay shut.
        Load();
        _taps.Listen(TapLayer.PlayerOffice, _ => WorldHint.Press(_hudButton, "head.office"));
        _hudButton.SetInteractable(PrestigeDeltaToOpen <= 0);
        // Open is called from here alone, so reaching the tier later opens the office only when
        // Init runs again.
        if (PrestigeDeltaToOpen > 0) _hudButton.SetTooltipText("condition.prestige.office", $"prestige.name.{PrestigeRequirement}.prestige");
        else Open();
    }

    public void Save()
    {
        // Also covers a Save that comes before Init has loaded: the Collection is still empty then
        // and would overwrite what is stored.
        if (!_isLoaded) return;

        var (modules, recipes, pets) = Collection.GetSnapshots();
        _moduleInventorySnapshot.SaveWithNext(modules);
        _recipeInventorySnapshot.SaveWithNext(recipes);
        _petSnapshots.Save(pets);
        _analyticsTrackedData.Save();
    }

    /// <summary>The office moves with the player to the next tier.</summary>
    public void Reset() { }

    // ---------- what it adds ----------

    public float GetOfficeEffectByType(PlayerOfficeItemEffectType effectType) => Collection.StrengthOf(effectType);

    /// <summary>
    /// Gives an entry for each slot, so callers can index the result by any slot in
    /// OfficeSlots.All. A slot stays at (null, 0) when it is empty, and also when its module has
    /// none of the asked effects above 1.
    /// </summary>
    public IReadOnlyDictionary<PlayerOfficeItemSlotType, (PlayerOfficeModuleItem? Module, float Effect)> GetEquippedModulesByType(
        params ReadOnlySpan<PlayerOfficeItemEffectType> effectTypes)
    {
        var found = new Dictionary<PlayerOfficeItemSlotType, (PlayerOfficeModuleItem?, float)>();
        foreach (var slot in OfficeSlots.All)
        {
            found[slot] = (null, 0);
            if (Collection.EquippedIn(slot) is not { } module) continue;

            // A strength of 1 or less is passed over. Each match overwrites the one before, so the
            // order of the arguments decides: strengths of 1.5 and then 1.2 leave 1.2.
            foreach (var type in effectTypes)
                if (type.StrengthOf(module.GetEffectValue(type)) is > 1 and var effect) found[slot] = (module, effect);
        }
        return found;
    }

    /// <summary>
    /// Counts modules at this level or above, so a module of level 5 is counted for level 3 as
    /// well.
    /// </summary>
    public int ModulesOfLevel(int level) => Collection.Modules.Count(module => module.Level >= level);

    // ---------- its things ----------

    public void CollectPlayerOfficeModuleItem(string source, string itemId, int count)
    {
        // An id that the collection refuses is only written to the journal. A count of 0 for a
        // known id passes without a report.
        if (!Collection.Add(itemId, count)) Journal.Error($"The office knows no \"{itemId}\".");
        else if (count > 0) _reports.Collected(source, itemId);
    }

    public void ClaimPlayerOfficeReward(string rewardId, int count, List<(double Amount, string Type)>? rewards)
    {
        // Every unit draws anew, so two units of a set reward can bring two different sets. A
        // reward without a usable rarity throws on the first draw, before anything is collected; a
        // count of 0 draws nothing.
        for (int unit = 0; unit < count; unit++)
            foreach (string id in OfficeRewards.Draw(rewardId, Collection.Data))
            {
                CollectPlayerOfficeModuleItem(Drawn, id, 1);
                // Notes each id singly, so a second copy raises the amount of its line from 1 to 2
                // instead of adding another line.
                if (rewards is not null) OfficeRewards.Note(rewards, id);
            }
    }

    public string CollectRandomModuleItem(PlayerOfficeItemRarity rarity, int amount)
    {
        // Draws once and gives the whole amount as copies of that one module.
        string id = Collection.Data.ModuleData.Where(module => module.Rarity == rarity).ToList().RandomElement().ItemID;
        CollectPlayerOfficeModuleItem(Drawn, id, amount);
        return id;
    }

    /// <summary>
    /// Several copies can share an id; the last in the list is taken, so DeleteItem removes one
    /// copy and not all of them.
    /// </summary>
    public PlayerOfficeModuleItem? GetItemById(string itemId) => Collection.Modules.LastOrDefault(module => module.ID == itemId);

    public void DeleteItem(string itemId)
    {
        if (GetItemById(itemId) is { } module) Collection.Delete(module);
    }

    // ---------- its windows ----------

    public void ActivateInventoryWindow(bool force)
    {
        // Force skips only the tutorial check; while the office is not open there are no windows
        // and nothing happens.
        if (force || !_tutorialBehaviour.IsShowingTutorial) _windows?.OpenInventory();
    }

    public void OpenModuleItemWindow(PlayerOfficeModuleItem module) => _windows?.OpenModule(module);

    public void UpgradeModuleWindowItemTapHandler(int mappingIndex) => _windows?.PickMaterial(mappingIndex);

    private void Load()
    {
        // Runs before the subscriptions below, so whatever the collection raises while loading
        // starts no save and sends no report.
        Collection.Load(_moduleInventorySnapshot.Value, _recipeInventorySnapshot.Value, _petSnapshots.Value);
        _isLoaded = true;

        Collection.Changed += AutoSaver.SaveSoon;
        Collection.PetUnlocked += _reports.PetUnlocked;
        Collection.Crafted += _reports.Crafted;
        Collection.Upgraded += _reports.Upgraded;
        Collection.Upgraded += _ => _taskBehaviour.UpdateUpgradeModulesTask();
        // The view may be missing from the scene, in which case the office works without being
        // shown.
        ViewHolder.GetView<PlayerOfficeView>()?.Follow(Collection);
    }

    private void Open()
    {
        _windows = new OfficeWindows(Collection, _camera, _hudButton);
        var arrivals = EntryPoint.DirectInject(new PetArrivals(Collection, _windows));
        // Started only once the office is open, since the arrivals are given its windows to work
        // with.
        _updates.Every(1, arrivals.EverySecond);
        _hudButton.SetButtonCallback(() => ActivateInventoryWindow(force: false));
    }
}
