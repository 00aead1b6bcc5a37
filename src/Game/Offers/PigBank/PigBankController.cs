/*
 * Collects crystals in the bank as the player spends, and empties it by purchase or when its time
 * runs out. The data and the database must be acquired before Init, which reads both. Add fills
 * the bank and starts the wait once it is full; CheckReset, run every second, counts that down and
 * ends in Burn, while a purchase goes through Grant to OpenBank. Both end in ResetBank. Whatever
 * changes the bank calls Show, which hands one state to button and window.
 */
namespace Velmora.Game;

/// <summary>Fills the pig bank while the player spends, and pays it out when it is bought. A full one that is left standing is emptied.</summary>
public sealed class PigBankController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IPigBank, ITutorialControlled
{
    public const string OfferId = "PigBank", UpgradeOfferId = "PigBankUpgrade";

    private const string Reported = "pig bank";

    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IVipClub _club = null!;
    [Inject] private IShop _shop = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;
    [Inject] private ActivatePigBankPanelButton _button = null!;
    [Inject] private PigBankWindow _window = null!;

    private PigBankDataContainer _data = null!;
    private DbValue<PigBankSnapshot?> _saved = null!;

    /// <summary>Crystals that fly to the bank once the workshop's window has closed.</summary>
    private int _delayedCount;

    public Type ContainerType => typeof(PigBankDataContainer);

    public int Collected => Bank.Collected;

    public bool Is081ActiveInTest => _data.IsPiggyBank081ActiveInTest;

    public bool CanOpen => State.CanOpen;

    /// <summary>
    /// Nothing saved yet gives a new bank at level 1, created on first use.
    /// </summary>
    private PigBankSnapshot Bank => _saved.Value ??= new();

    private BasicGameData.PigBank Settings => _data.PigBankData;

    /// <summary>
    /// Built anew on each read. With levels, MinCollectedForOpen is enough to open the bank;
    /// without them it has to be full.
    /// </summary>
    private PigBankState State => new(Collected, Capacity(), Capacity(forceVipClubPurchased: true), _club.Purchased, Bank.UntilReset is not null,
        Is081ActiveInTest ? null : new(Bank.Level, Settings.MaxLevel, Settings.MinCollectedForOpen, Capacity(isCurrentLevel: false)));

    public void AcquireDatabase(IDataBase db) => _saved = new(db, "PigBank", null, SaveType.CityIndependent);

    /// <summary>
    /// The cast holds as long as ContainerType names the same class.
    /// </summary>
    public void AcquireGameData(IPartialGameDataContainer container) => _data = (PigBankDataContainer)container;

    public void Init()
    {
        // The upgrade is sold for a bank with levels, however little it holds; the plain offer
        // needs CanOpen.
        _shop.Checkout.Add(PurchaseAmountType.PigBank, Grant, offer => offer.ItemID == UpgradeOfferId ? !Is081ActiveInTest : CanOpen);
        _button.SetButtonCallback(_window.Activate);
        _club.SetOnPurchasedStateChangedCallback(FollowClub);
        _updates.Every(1, CheckReset);
        AddCheats();
        // The capacity may be smaller than when the bank was saved, for instance without the club,
        // so the amount is cut to fit.
        Bank.Collected = Math.Min(Collected, Capacity());
        Show();
    }

    public void Save() => _saved.Save();

    /// <summary>A new tier begins with a new bank.</summary>
    public void Reset() => _saved.Save(new());

    public void DisableTutorial(TutorialStep stepName)
    {
        if (stepName == TutorialStep.HireBerryTruck)
            _analytics.OnPigBankStateChanged(true, Bank.Index, Is081ActiveInTest ? Bank.Index : 0, Capacity());
    }

    /// <summary>
    /// A bank with levels holds the sum of the additions up to its level: with rows of 100, 50 and
    /// 50, level 3 holds 200. Levels beyond the table repeat its last row. The next level stops at
    /// MaxLevel, where it equals the current one. A bank of one size ignores isCurrentLevel.
    /// </summary>
    public int Capacity(bool isCurrentLevel = true, bool forceVipClubPurchased = false)
    {
        bool isVip = _club.Purchased || forceVipClubPurchased;
        if (Is081ActiveInTest) return isVip ? Settings.SizeWithVipClub : Settings.SizeNoVipClub;
        int levels = Math.Min(Bank.Level + (isCurrentLevel ? 0 : 1), Settings.MaxLevel), capacity = 0;
        for (int i = 0; i < levels; i++)
        {
            var row = _data.PigBankLevels[Math.Min(i, _data.PigBankLevels.Length - 1)];
            capacity += isVip ? row.VIPClubAddition : row.DefaultAddition;
        }
        return capacity;
    }

    public void Add(int count, string actionGroup)
    {
        int capacity = Capacity();
        if (Collected == capacity) return;
        Bank.Collected = Math.Min(Collected + count, capacity);
        // A wait that already runs keeps its end.
        if (Collected == capacity) Bank.UntilReset ??= GameTime.Now.AddHours(Settings.TimeUntilReset);
        Save();
        Show();
        // This decides the effect alone, as the crystals are in the bank by now. Workshop spending
        // waits for CheckDelayedEffect, lootbox spending shows nothing, and the rest flies at
        // once.
        if (actionGroup.Contains("workshop", StringComparison.Ordinal)) _delayedCount = _delayedCount > 0 ? _delayedCount : count;
        else if (!actionGroup.Contains("lootbox", StringComparison.Ordinal)) LetFly(count);
    }

    public void CheckDelayedEffect()
    {
        LetFly(_delayedCount);
        _delayedCount = 0;
    }

    private void LetFly(int count)
    {
        // Zero is a normal call: nothing was delayed, or FollowClub added nothing.
        if (count > 0) _rewardEffects.FlyingMoney.EnableRewardEffect("hard", count, _button.Rect);
    }

    private void Show()
    {
        var state = State;
        _button.Show(state);
        _window.Show(state);
        // Writes the time at once, since the button's Show leaves the caption of a waiting bank as
        // it was.
        CheckReset();
    }

    private void CheckReset()
    {
        if (Bank.UntilReset?.WithGrace() is not { } end) return;
        long seconds = GameTime.Now.SecondsUntil(end);
        if (seconds <= 0)
        {
            Burn();
            return;
        }
        _button.UpdateTimerText(seconds);
        _window.UpdateTimer(seconds);
    }

    /// <summary>
    /// Pays nothing and leaves the level as it is; the crystals in the bank are lost.
    /// </summary>
    private void Burn()
    {
        _analytics.OnPigBankStateChanged(false, Is081ActiveInTest ? Bank.Index : 0, 0, Capacity());
        Bank.Index++;
        _analytics.OnPigBankStateChanged(true, Is081ActiveInTest ? Bank.Index : 0, 0, Capacity());
        ResetBank();
    }

    private void Grant(Purchase purchase)
    {
        purchase.Content.Add(purchase.Id);
        OpenBank(withUpgrade: purchase.Id == UpgradeOfferId);
    }

    /// <param name="withUpgrade">It rises a level and pays all that it then holds, whatever was in it.</param>
    private void OpenBank(bool withUpgrade)
    {
        bool rises = withUpgrade && !Is081ActiveInTest;
        // The level rises before the amount is taken. If level 2 holds 150 and level 3 holds 200,
        // an upgrade with 40 inside pays 200, while the plain offer pays 40. At MaxLevel the
        // upgrade pays the full capacity of that level.
        if (rises) Bank.Level = Math.Min(Bank.Level + 1, Settings.MaxLevel);
        int amount = rises ? Capacity() : Collected;
        _hardCurrency.AddHardCurrency(Reported, Reported, Reported, amount, "cash");
        _analytics.OnPigBankBought(withUpgrade && Is081ActiveInTest, Bank.Index, 0, Capacity());
        Bank.Index++;
        _analytics.OnPigBankStateChanged(true, Bank.Index, 0, Capacity());
        ResetBank();
        AudioController.CallTrigger(AudioController.PigBankBreakTrigger);
        _rewardEffects.EnableRewardEffect(amount, TaskRewardType.Hard);
    }

    private void ResetBank()
    {
        // Must be cleared before Show, which calls CheckReset: an end that has passed would lead
        // to Burn and back here without stopping.
        Bank.UntilReset = null;
        Bank.Collected = 0;
        Save();
        _window.Close(false, false, skipIntersTrigger: true);
        Show();
    }

    /// <summary>A member's bank is larger, so a full one has room again.</summary>
    private void FollowClub()
    {
        if (_club.Purchased) Bank.UntilReset = null;
        // Adding nothing still cuts the amount to the capacity. A member with 300 who leaves for a
        // bank of 200 keeps 200, and the wait starts.
        Add(0, "");
        // Add returns early when the amount equals the capacity, so the new state is shown here
        // too.
        Show();
    }

    // ---------- the debug menu ----------

    private void AddCheats()
    {
        CheatItem[] ofOneSize =
        [
            new ButtonCheatItem("Upgrade", () => OpenBank(withUpgrade: true)),
            new ButtonCheatItem("Max level", OpenAtMaxLevel),
            new ButtonCheatItem("Reset pigbank level", StartOver),
        ];
        _cheats.RegisterTab(new CheatTab("Pig bank", [
            new ButtonCheatItem("Fill up piggy", () => Add(Capacity(), "")),
            new ButtonCheatItem("Add 50", () => Add(50, "")),
            .. Is081ActiveInTest ? ofOneSize : [],
            new ButtonCheatItem("Reset piggyBank timer", ShortenWait),
            new ButtonCheatItem("Full reset", StartOver),
        ]));
    }

    private void OpenAtMaxLevel()
    {
        Bank.Level = Settings.MaxLevel;
        OpenBank(withUpgrade: true);
    }

    private void ShortenWait()
    {
        if (Bank.UntilReset is null) return;
        // The check that runs every second reads this end, so nothing else has to be restarted.
        Bank.UntilReset = GameTime.Now.AddSeconds(3);
        Save();
    }

    private void StartOver()
    {
        // Reset saves a new bank but draws nothing, hence the Show after it.
        Reset();
        Show();
    }
}
