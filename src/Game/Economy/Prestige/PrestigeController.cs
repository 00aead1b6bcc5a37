/*
 * Keeps the factory's saved tier, moves it to another one, and answers what income, speed and
 * machines depend on. AcquireDatabase has to run before AcquireGameData, which corrects the saved
 * tiers, and both before Init. A paid move goes from UpgradePrestige to ChangeToLevel, which
 * saves, resets and reloads the scene; there WelcomeToTier presents the tier and its gift. A
 * target tier above 0 marks a move that is not finished: Init takes it up again, and the welcome
 * is left out until it is done.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads the factory from tier to tier, and knows what multiplies its income and its speed.</summary>
public sealed class PrestigeController :
    IInit, IDatabaseUser, IGameDataConsumer, ISavable, IPrestige, IIncomeMod, ISpeedMod, IMarketingExpert, IResetProgress
{
    /// <summary>The id of the manager who raises all income.</summary>
    public const string MarketingExpert = "marketing.expert";

    private const int SpeedUp = 2;

    /// <summary>Seconds after which the launch of a scene is over.</summary>
    private const float LaunchTime = 1;

    private static readonly Colour Blue = new(0, 0, 255), Red = new(255, 0, 0), Green = new(0, 128, 0);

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
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private LocationView? _location = null;
    [Inject] private NewTierWindow? _newTierWindow = null;

    private IDataBase _db = null!;
    private PrestigeDataContainer _data = null!;
    /// <summary>
    /// Empty until Init fills it, so the starting balance and the current income modifier mean
    /// nothing before that.
    /// </summary>
    private LocationsData _currentTierData = new();
    /// <summary>
    /// The target is 0 while no move is under way.
    /// </summary>
    private DbValue<int> _savedTier = null!, _targetTier = null!;
    /// <summary>
    /// Carries the gift over the reload of the scene; null when none waits.
    /// </summary>
    private DbValue<LootboxInstance?> _giftLootbox = null!;
    private DbValue<bool> _isMarketingExpertPurchased = null!, _performed = null!;
    private readonly bool[] _adIncomeBoostActive = new bool[Enum.GetValues<GameLocation>().Length];
    /// <summary>
    /// Found by the location's enum value, so only 0 and 1 have a list, while the flags above are
    /// sized by the enum.
    /// </summary>
    private readonly Listeners[] _onIncomeModChanged = [new(), new()];
    private readonly Listeners _onSpeedModChanged = new();

    public Type ContainerType => typeof(PrestigeDataContainer);

    /// <summary>
    /// An event city counts as tier 1 whatever is saved. Code that moves the factory must use
    /// _savedTier instead.
    /// </summary>
    public int CurrentTier => _cityEvents.InEventCity ? 1 : _savedTier.Value;

    /// <summary>
    /// Tiers count from 1, so the length is also the number of the last one.
    /// </summary>
    public int MaxPrestige => _data.Locations.Length;

    /// <summary>
    /// With ten tiers in the table this is true up to tier 8 and false from 9 on.
    /// </summary>
    public bool HasNextTier => !_cityEvents.InEventCity && CurrentTier < MAX_PRESTIGE;

    public double StartingSoftBalance => _currentTierData.StartingSoftCurrency;

    /// <summary>
    /// A price of 0 can also mean that there is no next tier.
    /// </summary>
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

    /// <summary>A damaged save may name a tier that there is not.</summary>
    public void AcquireGameData(IPartialGameDataContainer container)
    {
        _data = (PrestigeDataContainer)container;
        // With ten tiers, a saved 0 becomes 1 and a saved 14 becomes 10. This needs the values
        // that AcquireDatabase creates.
        _savedTier.Value = Math.Clamp(_savedTier.Value, 1, MaxPrestige);
        // Left in place, such a target would make Init start a move to a tier without data.
        if (TierData(_targetTier.Value) is null) _targetTier.Value = 0;
    }

    public void Init()
    {
        _welcomeReward.SetOnTakenOrSkipped(SessionSlot.TierGift, WelcomeToTier);
        _location?.SetLocationTier(_savedTier.Value);
        // Taken from CurrentTier, so an event city works with the data of tier 1, while the
        // location view above is given the saved tier.
        _currentTierData = _data.Locations[CurrentTier];
        _stats.OnPrestige(_savedTier.Value, sendEvent: false);
        _location?.SetManagerViewActive(MarketingExpert, IsMarketingExpertEnabled);
        // Goes through the whole move again but not through Pay, so the price is not taken twice.
        if (_targetTier.Value > 0) _updates.OnceAfter(LaunchTime, () => ChangeToLevel(_targetTier.Value));
        AddCheats();
    }

    /// <summary>
    /// The other values are saved where they change.
    /// </summary>
    public void Save() => _savedTier.Save();

    /// <summary>
    /// Left empty, so that a reset of what the factory holds spares the tier, the gift and the
    /// expert.
    /// </summary>
    public void Reset() { }

    /// <summary>
    /// For numbers that may lie outside the table, such as the current tier plus one; the income
    /// methods index it directly and expect a valid tier.
    /// </summary>
    private LocationsData? TierData(int tier) => _data.Locations.ContainsIndex(tier) ? _data.Locations[tier] : null;

    // ---------- income ----------

    public bool IsMarketingExpertEnabled => _isMarketingExpertPurchased.Value;

    /// <summary>What the advert booster multiplies the income by; calculated in single precision on purpose.</summary>
    private float AdFactor
    {
        get
        {
            // Without the booster the factor is 1 and the office is not asked; with it the effect
            // counts twice, so 1.5 gives 3.
            if (!_adIncomeBoostActive[(int)GameLocation.Factory]) return 1;
            float effect = _officeModifiers.GetOfficeEffectByType(PlayerOfficeItemEffectType.IncomeADS);
            return effect + effect;
        }
    }

    /// <summary>
    /// A negative tier stands for the current one. Only the factory takes the expert and the event
    /// offer into account; the park doubles with its own booster, and elsewhere the result is 0.
    /// </summary>
    public double IncomeModifier(GameLocation location, int prestigeTier) => location switch
    {
        GameLocation.Factory => Raise((prestigeTier < 0 ? _currentTierData : _data.Locations[prestigeTier]).LocationIncomeModifier),
        GameLocation.Park => _adIncomeBoostActive[(int)GameLocation.Park] ? 2 : 1,
        _ => 0,
    };

    public double IncomeModifierAccumulated(int prestigeAppending)
    {
        double product = 1;
        // From tier 3 with 1 appended, tiers 1 to 4 are multiplied. Raise follows after the loop,
        // so that the boosts count once and not once a tier.
        for (int tier = 1; tier <= CurrentTier + prestigeAppending; tier++) product *= _data.Locations[tier].LocationIncomeModifier;
        return Raise(product);
    }

    public void SetActiveAdIncomeBooster(GameLocation location, bool value)
    {
        // Set before the listeners are raised, since they may ask for the modifier at once.
        _adIncomeBoostActive[(int)location] = value;
        _onIncomeModChanged[(int)location].Raise();
    }

    public void SetOnIncomeModChange(GameLocation location, Action callback) => _onIncomeModChanged[(int)location].Add(callback);

    public void EnableMarketingExpert()
    {
        _isMarketingExpertPurchased.Save(true);
        _location?.SetManagerViewActive(MarketingExpert, true);
        _onIncomeModChanged[(int)GameLocation.Factory].Raise();
    }

    /// <summary>Machines hear of it in the next scene.</summary>
    public void CancelMarketingExpert() => _isMarketingExpertPurchased.Save(false);

    // ---------- speed ----------

    public bool SpeedModeState { get; private set; }

    /// <summary>
    /// A clock scale of 1.5 gives 3 with the booster on. Both setters below raise the listeners;
    /// whoever sets Clock.Scale directly has to call InvokeOnSpeedModChange.
    /// </summary>
    public float SpeedModifier => (float)Clock.Scale * (SpeedModeState ? SpeedUp : 1);

    public void SetTimeScale(float scale)
    {
        Clock.Scale = scale;
        InvokeOnSpeedModChange();
    }

    public void SetActiveSpeedUpBooster(bool value)
    {
        SpeedModeState = value;
        InvokeOnSpeedModChange();
    }

    public void SetOnSpeedModChange(Action callback) => _onSpeedModChanged.Add(callback);

    public void InvokeOnSpeedModChange() => _onSpeedModChanged.Raise();

    /// <summary>What adverts, the expert and the offer of an event add to a tier.</summary>
    private double Raise(double tierModifier) => tierModifier * AdFactor * ExpertFactor * _shop.GetEventStartOfferProductionMod;

    private float ExpertFactor => IsMarketingExpertEnabled ? _data.BasicGameData[0].MarketingExpertData.Modifier : 1;

    // ---------- what a machine waits for ----------

    public int RequiredPrestigeIndexFor(ManufacturingType type, int index) => UnlockOf(type, index).RequiredPrestige;

    /// <summary>
    /// Null when the machine waits for no other building.
    /// </summary>
    public (ManufacturingType Type, int Index, int Level)? RequiredBuildingIndexFor(ManufacturingType type, int index)
    {
        var unlock = UnlockOf(type, index);
        string id = unlock.RequiredBuildingId;
        if (id.Length < 2) return null;
        // The last character alone is the number, counted from 1, while indexes count from 0: an
        // id that ends in 3 gives index 2. Two digits would not be read.
        int number = int.Parse(id.AsSpan(id.Length - 1), CultureInfo.InvariantCulture);
        return (MachinePlan.KindOf(id), number - 1, unlock.RequiredBuildingLevel);
    }

    /// <summary>
    /// The kind is checked first, so that an undefined value fails with its name and index in the
    /// message.
    /// </summary>
    private TierListData UnlockOf(ManufacturingType type, int index) => Enum.IsDefined(type)
        ? _data.TierData[MachinePlan.IdOf(type, index)]
        : throw new NotImplementedException($"Unknown manufacturing type: {type}, id {index}");

    // ---------- the way to the next tier ----------

    public bool PrestigeWasPerformed => _performed.Value || IsMoving;

    /// <summary>The last move was cut short.</summary>
    private bool IsMoving => _targetTier.Value > 0;

    public void UpgradePrestige()
    {
        // Checked here again, whatever state the button is in. It starts from the saved tier, as
        // CurrentTier is 1 in an event city.
        if (TierData(_savedTier.Value + 1) is not { } next || !CanPay(next)) return;
        Pay(next);
        // Has to be saved before ChangeToLevel, which ends in a new scene; WelcomeToTier finds the
        // gift there.
        GenerateGift(next);
        _taskBehaviour.ProcessActiveTaskChange(TaskType.MoveOn, Progression.Prestige, "Location", 1);
        _tasksReset.ResetOnPrestige();
        ChangeToLevel(next.LocationTier);
    }

    /// <summary>The target is saved first and the tier last: a move that is cut short goes on at the next start.</summary>
    public void ChangeToLevel(int level)
    {
        _targetTier.Save(level);
        // Stays true over the reload until WelcomeToTier clears it, and so tells the new scene
        // that a move has just taken place.
        _performed.Save(true);
        _gameSaver.SaveAll();
        _gameSaver.ResetAll();
        // The cleared target travels with the write of the new tier. Written on its own, a stop
        // between the two would lose the move.
        _targetTier.SaveWithNext(0);
        _savedTier.Save(level);
        _db.Flush();
        Isolated.Run(_cloudSave.SaveOnCloud);
        GameController.ReloadScene();
    }

    /// <summary>
    /// The local wipe is handed over as a callback and so runs when the deletion in the cloud calls
    /// it, not here.
    /// </summary>
    public void ResetPlayerProgress() => _cloudSave.DeleteCloudSaves(FullReset);

    /// <summary>
    /// Both balances must suffice; one that equals its price is enough.
    /// </summary>
    private bool CanPay(LocationsData tier) => _softCurrency.SoftCurrBalance >= tier.PriceSoft && _medalCurrency.MedalBalance >= tier.PriceMedals;

    /// <summary>One write takes the medals and remembers what for; the coins go with the factory anyway.</summary>
    private void Pay(LocationsData tier)
    {
        _targetTier.SaveWithNext(tier.LocationTier);
        _medalCurrency.MedalCurrencyPurchase("prestige", "levelup", tier.LocationTier.ToString(CultureInfo.InvariantCulture), tier.PriceMedals);
        // Makes sure that the target is saved even if the purchase wrote nothing that could carry
        // it.
        _targetTier.Save();
        _softCurrency.SoftCurrencyPurchase(tier.PriceSoft);
    }

    /// <summary>The player has what lies in it at once, and sees it when the new tier begins.</summary>
    private void GenerateGift(LocationsData tier)
    {
        // Rewards other than boxes are passed over. There is room for one gift, so of several
        // boxes the last one stays.
        foreach (string reward in tier.Rewards.Objects)
            if (Reward.Parse(reward) is BoxReward) _giftLootbox.Save(_lootboxes.Generate(reward.Trim(), LootboxActionBy.prestige));
    }

    private void WelcomeToTier(bool firstTimeShow, Action continueCallback)
    {
        // The callback is left uncalled on purpose: Init has the move waiting, and its reload ends
        // this session's row of windows.
        if (IsMoving) return;
        if (_performed.Value) _performed.Save(false);
        if (_giftLootbox.Value is not { } gift)
        {
            // Without a gift the turn must still be passed on, or what comes next would wait for
            // ever.
            continueCallback();
            return;
        }
        // Nothing of it should be missed behind the loading screen.
        _updates.On(static () => !Host.IsWorldCovered, () => Celebrate(() => OpenGift(gift, continueCallback)), once: true);
    }

    private void Celebrate(Action openGift)
    {
        _newTierWindow?.Activate(_savedTier.Value, _data, _workshop);
        // The window may be missing or may not have opened; then nothing would ever close, so the
        // gift is opened directly.
        if (_newTierWindow is { Activated: true } window) window.AddSingleOnClose(openGift);
        else openGift();
    }

    private void OpenGift(LootboxInstance gift, Action continueCallback)
    {
        // Emptied before the box opens, so that a session which ends meanwhile does not present it
        // again; the parameter still holds the box.
        _giftLootbox.Reset();
        _stats.OnLootboxAction("perstige", "perstige", "perstige", gift.ID, 1, "free");
        _lootboxes.Open(gift, continueCallback, noAnim: false, closingMuted: false);

        // The coins in it were lost with the old factory.
        double soft = gift.Loot.Find(static reward => reward.Key == "soft").Value;
        if (soft > 0) _softCurrency.AddSoftCurrency("", "", soft);
    }

    private void FullReset()
    {
        _db.Wipe();
        _db.Flush();
        // A static flag outlives both the wipe and the reload, so it is set by hand.
        WelcomeRewardController.FirstTimeShow = true;
        GameController.ReloadScene();
    }

    // ---------- for testers ----------

    private void AddCheats()
    {
        // Captured by both items below: the selector changes it, and the button reads it when
        // pressed.
        int selected = CurrentTier;
        // The last tier is not offered: with ten in the table, the list runs from 1 to 9.
        string[] tiers = [.. _data.Locations.Where(tier => tier.LocationTier <= MAX_PRESTIGE).Select(static tier => Text(tier.LocationTier))];
        _cheats.RegisterTab(new CheatTab("City level",
            new ButtonCheatItem("Reset to selected", () => ChangeToLevel(selected), Blue),
            new SelectorCheatItem("City index", tiers, option => selected = int.Parse(option, CultureInfo.InvariantCulture), Text(selected)),
            new ButtonCheatItem("Full Reset", FullReset, Red)));
        _cheats.RegisterTab(new CheatTab("Shop",
            new ButtonCheatItem("Buy Expert", EnableMarketingExpert, Green),
            new ButtonCheatItem("Fire Expert", CancelMarketingExpert, Green)));
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
