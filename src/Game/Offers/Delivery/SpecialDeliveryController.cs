/*
 * Keeps the state of the special delivery: cases opened towards the level, the level itself and a
 * cooldown for each case. The database and the game data have to be acquired before Init, which
 * builds the button and the case views and draws them. Opening a case and claiming a level both
 * change the snapshot first, then save and refresh, and only then pay through DeliveryRewards.
 * RefreshWindow also sets _stageMaximum, on which OnLevelUp and the sticker rely.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Brings three cases a day to the factory. Every so many opened ones give a prize and a level, at which cases hold better things.</summary>
public sealed class SpecialDeliveryController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, ISpecialDelivery
{
    public const int FirstTier = 2;

    private const int FastCooldownSeconds = 10;

    [Inject] private IPrestige _prestige = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ICloudSave _cloud = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private ActivateButtonsHolder _hud = null!;
    [Inject] private SpecialDeliveryWindow _window = null!;
    [Inject] private SpecialDeliveryChancesPopup _chances = null!;

    private readonly DeliveryRewards _rewards = EntryPoint.DirectInject<DeliveryRewards>();
    private readonly Dictionary<string, SpecialDeliveryOffer> _views = [];
    private SpecialDeliveryDataContainer _data = null!;
    private ShopOfferData[] _cases = [];
    private DbValue<SpecialDeliverySnapshot> _saved = null!;
    private DbValue<bool> _fastCooldowns = null!;
    private ActivateSpecialDeliveryButton _button = null!;

    /// <summary>The cases that this level takes.</summary>
    private int _stageMaximum;

    public event Action? OnCaseOpen;

    public Type ContainerType => typeof(SpecialDeliveryDataContainer);

    private SpecialDeliverySnapshot State => _saved.Value;

    /// <summary>
    /// Creates the dictionary on first use, for a snapshot that has none yet.
    /// </summary>
    private Dictionary<string, GameTimestamp?> Cooldowns => State.Timestamps ??= [];

    /// <summary>After the last level the prizes begin again.</summary>
    private SpecialDeliveryData LevelRow => RowOf((State.CurrentLevel - 1) % _data.LastLevel + 1);

    public void AcquireDatabase(IDataBase db)
    {
        _saved = new(db, "special.delivery.snapshot", new(), SaveType.CityIndependent);
        _fastCooldowns = new(db, "special.delivery.fastCdCheat", false, SaveType.CityIndependent);

        // A damaged save may name a level below the first.
        State.CurrentLevel = Math.Max(1, State.CurrentLevel);
    }

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        _data = (SpecialDeliveryDataContainer)container;
        _cases = [.. _data.Offers.Where(static offer => offer.ItemID.StartsWith("SpecialDelivery", StringComparison.Ordinal))];
    }

    public void Init()
    {
        // In an event city no button or case view is made, so OnCaseClick and OnLevelUp, which
        // refresh them, need an Init that ran to its end.
        if (_cityEvents.InEventCity) return;
        AddCheats();
        _button = _hud.AddButton<ActivateSpecialDeliveryButton>(HudPlace.Right, "offer/delivery")
            .Hint("cases.specialdelivery", name: "head.specialdelivery");
        _button.SetButtonCallback(_window.Activate);
        _button.SetVisible(_prestige.CurrentTier >= FirstTier);
        foreach (var offer in _cases) _views[offer.ItemID] = _window.CreateOffer(offer, Cooldowns.GetValueOrDefault(offer.ItemID), OnCaseClick);
        _window.SetOnRewardButtonCallback(OnLevelUp);
        _window.SetOnChancesButtonCallback(() => _chances.Activate(State.CurrentLevel, _data.GetRewardsAtLevel));
        // A cooldown runs out by the clock alone, without any call, so the sticker has to be
        // checked again every second.
        _updates.Every(1, ShowSticker);
        RefreshWindow();
    }

    public void Save() => _saved.Save();

    /// <summary>Its levels outlast the tiers.</summary>
    public void Reset() { }

    /// <summary>
    /// A case without an entry, or with a null one, can be opened. So can one whose cooldown ends
    /// at this very moment.
    /// </summary>
    public bool IsAvailable(string caseId) => Cooldowns.GetValueOrDefault(caseId) is not { } end || !GameTime.Now.IsBefore(end);

    public void OnCaseClick(string caseId)
    {
        var offer = _data.Offers[caseId];
        if (!IsAvailable(caseId)) return;
        // Asked only after the cooldown check, so a case that is still waiting costs nothing. When
        // the payment is refused, the method leaves before any state has changed.
        if (offer.PriceType == PriceTypes.Hard && !_hardCurrency.HardCurrencyPurchase(DeliveryRewards.Group, "open case", caseId, (int)offer.Price))
            return;
        State.CurrentStage++;
        SetCooldown(caseId, _fastCooldowns.Value ? GameTime.Now.AddSeconds(FastCooldownSeconds) : DayChecker.GetNextDayTimestamp());
        // The opened case and its cooldown are saved before the reward is paid, so a break in
        // between cannot make the same case available again.
        SaveAndRefresh();
        _rewards.PayCase(_data.GetRewardsAtLevel(State.CurrentLevel), offer.PriceType);
        OnCaseOpen?.Invoke();
        if (offer.PriceType == PriceTypes.FreeTime) _cloud.SaveOnCloud();
    }

    /// <summary>Cases beyond the level's count for the next.</summary>
    public void OnLevelUp()
    {
        if (State.CurrentStage < _stageMaximum) return;
        // Taken before the level goes up, because LevelRow reads CurrentLevel and would then name
        // the next prize.
        var finished = LevelRow;
        // Has to come before SaveAndRefresh, which replaces _stageMaximum with that of the new
        // level. With 12 cases opened and 10 needed, 2 are carried over.
        State.CurrentStage -= _stageMaximum;
        State.CurrentLevel++;
        SaveAndRefresh();
        _rewards.PayLevel(finished);
        _analytics.OnSpecialDeliveryLevelUp(LevelRow.LevelSpecialDelivery);
        _cloud.SaveOnCloud();
    }

    /// <summary>
    /// First throws when no row has this level, so callers have to wrap or cap a level beyond the
    /// last. LevelRow wraps: with 10 levels, level 10 gives row 10, level 11 row 1 and level 23 row
    /// 3.
    /// </summary>
    private SpecialDeliveryData RowOf(int level) => _data.Data.First(row => row.LevelSpecialDelivery == level);

    /// <summary>
    /// Changes the snapshot and the view together but does not save; both callers do so afterwards
    /// with SaveAndRefresh.
    /// </summary>
    private void SetCooldown(string caseId, GameTimestamp? end)
    {
        Cooldowns[caseId] = end;
        _views[caseId].SetEndTime(end);
    }

    private void SaveAndRefresh()
    {
        Save();
        AutoSaver.SaveSoon();
        RefreshWindow();
    }

    private void RefreshWindow()
    {
        // Capped, not wrapped as in LevelRow: beyond the last level the prizes begin again, but
        // the number of cases needed stays that of the last row.
        _stageMaximum = RowOf(Math.Min(State.CurrentLevel, _data.LastLevel)).MaxOpen;
        _button.SetStageValues(State.CurrentStage, _stageMaximum);
        _window.Refresh(State.CurrentLevel, State.CurrentStage, _stageMaximum, LevelRow);
        _window.ShowContents(_data.GetRewardsAtLevel(State.CurrentLevel));
        ShowSticker();
    }

    private void ShowSticker()
    {
        // The sticker shows when a prize can be claimed or when at least one case can be opened.
        bool isWaiting = State.CurrentStage >= _stageMaximum;
        foreach (var offer in _cases) isWaiting |= IsAvailable(offer.ItemID);
        _button.ShowSticker(isWaiting);
    }

    // ---------- the debug menu ----------

    private void AddCheats()
    {
        Colour cyan = "00FFFF", grey = "808080", green = "00FF00";
        _cheats.RegisterTab(new CheatTab("Special Delivery",
            new ButtonCheatItem("Reset cooldowns", ResetCooldowns, cyan, Shortcut: Key.R),
            new ButtonCheatItem("Reset level", () => MoveTo(1, 0), grey),
            new ButtonCheatItem("Next level", () => MoveTo(State.CurrentLevel + 1, 0), cyan),
            new ButtonCheatItem("Next Stage", () => MoveTo(State.CurrentLevel, State.CurrentStage + 1), cyan),
            new ToggleCheatItem("Fast cooldowns", _fastCooldowns.Save, green, _fastCooldowns.Value)));
    }

    private void ResetCooldowns()
    {
        foreach (var offer in _cases) SetCooldown(offer.ItemID, null);
        SaveAndRefresh();
    }

    /// <summary>
    /// Sets the level and the stage directly, so no prize is paid and the cooldowns stay as they
    /// are.
    /// </summary>
    private void MoveTo(int level, int stage)
    {
        (State.CurrentLevel, State.CurrentStage) = (level, stage);
        SaveAndRefresh();
    }
}
