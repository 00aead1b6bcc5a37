using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads the factory from tier to tier, and knows what multiplies its income and its speed.</summary>
public sealed partial class PrestigeController :
    IInit, IDatabaseUser, IGameDataConsumer, ISavable, IPrestige, IIncomeMod, ISpeedMod, IMarketingExpert, IResetProgress
{
    /// <summary>The id of the manager who raises all income.</summary>
    public const string MarketingExpert = "marketing.expert";

    [Inject] private IAnalyticsController _stats = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IMedalCurrency _medalCurrency = null!;
    [Inject] private ITaskBehaviour _taskBehaviour = null!;
    [Inject] private ITasksResetOnPrestige _tasksReset = null!;
    [Inject] private IGameSaver _gameSaver = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IPlayerOfficeModifiers _officeModifiers = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private LocationView? _location = null;

    private IDataBase _db = null!;
    private PrestigeDataContainer _data = null!;
    private LocationsData _currentTierData = new();
    private DbValue<int> _savedTier = null!, _targetTier = null!;
    private DbValue<LootboxInstance?> _giftLootbox = null!;
    private DbValue<bool> _isMarketingExpertPurchased = null!, _performed = null!;

    public Type ContainerType => typeof(PrestigeDataContainer);

    public int CurrentTier => _cityEvents.InEventCity ? 1 : _savedTier.Value;

    public double BaseIncomeModifier => _currentTierData.LocationIncomeModifier;

    public int MaxPrestige => _data.Locations.Length;

    public double StartingSoftBalance => _currentTierData.StartingSoftCurrency;

    public double NextTierSoftCurrencyCost => TierData(CurrentTier + 1)?.PriceSoft ?? 0;

    public int NextTierMedalCurrencyCost => TierData(CurrentTier + 1)?.PriceMedals ?? 0;

    /// <summary>The last tier can be seen, but not reached.</summary>
    private int MAX_PRESTIGE => MaxPrestige - 1;

    public void AcquireDatabase(IDataBase db)
    {
        _db = db;
        _savedTier = new DbValue<int>(db, "prestige.current_tier", 1, SaveType.CityIndependent);
        _targetTier = new DbValue<int>(db, "prestige.target_tier", 0, SaveType.CityIndependent);
        _giftLootbox = new DbValue<LootboxInstance?>(db, "prestige.gift_lootbox", null, SaveType.CityIndependent);
        _isMarketingExpertPurchased = new DbValue<bool>(db, "prestige.is_marketing_expert_purchased", false, SaveType.CityIndependent);
        _performed = new DbValue<bool>(db, "prestige.performed_flag", false, SaveType.CityIndependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (PrestigeDataContainer)container;

    public void Init()
    {
        _welcomeReward.SetOnTakenOrSkipped(GiftSlot, OpenGift);
        _location?.SetLocationTier(_savedTier.Value);
        _currentTierData = _data.Locations[CurrentTier];
        PrepareWindow();
        _stats.OnPrestige(_savedTier.Value, sendEvent: false);
        _location?.SetManagerViewActive(MarketingExpert, IsMarketingExpertEnabled);
        if (_targetTier.Value > 0) _updates.OnceAfter(LaunchTime, () => ChangeToLevel(_targetTier.Value));
        AddCheats();
    }

    public void Save() => _savedTier.Save();

    public void Reset() { }

    private LocationsData? TierData(int tier) => _data.Locations.ContainsIndex(tier) ? _data.Locations[tier] : null;
}
