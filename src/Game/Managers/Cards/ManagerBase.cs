using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a card is made from, besides its row.</summary>
/// <param name="TierData">The levels that the player's tier asks of this manager; null for those of whom it asks none.</param>
/// <param name="Snapshot">Null for a new card.</param>
public sealed record ManagerSetup(string AnalyticsId, int Tier, ManagerTierLevelData? TierData = null, ManagerSnapshot? Snapshot = null);

/// <summary>What all managers share: level, cards and unlocking. Every effect is read from the row of the present level.</summary>
public abstract class ManagerBase<TLevel> : IManager where TLevel : ManagerLevelData
{
    /// <summary>Crystals for a missing card of the workshop's staff.</summary>
    protected const int WorkshopCardCost = 75;

    private readonly ManagerData<TLevel> _managerData;
    private readonly Listeners _onAnyStateChanges = new();
    private bool _isUnlocked;

    protected ManagerBase(ManagerData<TLevel> data, ManagerSetup setup)
    {
        _managerData = data;
        AnalyticsId = setup.AnalyticsId;
        NameID = ManagerIds.NameKeyOf(data.ID);
        IconID = data.IconId;
        MaxLevel = data.MaximumLevel;
        if (setup.Snapshot is not { } saved) return;
        Level = Math.Clamp(saved.Level, 0, MaxLevel);
        CardsCollected = saved.CardsCollected;
        UnlockConditionCounter = saved.UnlockConditionCounter;
        IsActive = saved.IsActive;
        _isUnlocked = saved.IsUnlocked;
    }

    public string ID => _managerData.ID;
    public string NameID { get; }
    public string IconID { get; }
    public string AnalyticsId { get; }
    public abstract ManagerCardRarity CardRarity { get; }

    public virtual int HardCurrencyCardCost => CardRarity switch
    {
        ManagerCardRarity.Rare => 25,
        ManagerCardRarity.Epic => 60,
        _ => 100,
    };

    public int Level { get; private set; }
    public int MaxLevel { get; }
    public bool IsMaxLevel => Level >= MaxLevel;
    public virtual bool IsUnlocked => _isUnlocked;
    public bool CanUpgrade => IsUnlocked && CardsCollected >= UpgradeCardCost;
    public int UnlockConditionCounter { get; private set; }
    public int UnlockConditionCountLeft => IsUnlocked || UnlockThreshold == 0 ? 0 : UnlockThreshold - UnlockConditionCounter;
    public int CardsCollected { get; private set; }
    public int UpgradeCardCost => _managerData.UpgradeCardCostAtLevel(Level);
    public int UpgradeCoinCost => _managerData.UpgradeCoinCostAtLevel(Level);

    /// <summary>The switch of those who automate; it is on from the start.</summary>
    protected bool IsActive { get; set; } = true;

    /// <summary>How many counted events unlock the card; 0 for kinds that count nothing.</summary>
    protected virtual int UnlockThreshold => 0;

    /// <summary>Null until hired.</summary>
    protected TLevel? Current => _managerData.At(Level);

    /// <summary>Null at the last level.</summary>
    protected TLevel? Next => _managerData.At(Level + 1);

    public void AddOnManagerAnyStateChangeCallback(Action callback) => _onAnyStateChanges.Add(callback);

    public void Unlock()
    {
        _isUnlocked = true;
        TriggerAnyStateChangeCallback();
    }

    public void IncrementUnlockCondition()
    {
        if (IsUnlocked || UnlockThreshold == 0) return;
        UnlockConditionCounter++;
        TriggerAnyStateChangeCallback();
        if (UnlockConditionCounter >= UnlockThreshold) Unlock();
    }

    public virtual void Upgrade(bool force)
    {
        if (!IsUnlocked || IsMaxLevel || !(force || CanUpgrade)) return;
        CardsCollected -= UpgradeCardCost;
        Level++;
        TriggerAnyStateChangeCallback();
    }

    public virtual void CollectCards(int count) => CardsCollected += count;

    public void Reset(bool silent)
    {
        Level = 0;
        ClearCards();
        if (!silent) TriggerAnyStateChangeCallback();
    }

    public void ClearCards() => CardsCollected = 0;

    public virtual ManagerSnapshot GetSnapshot() => new()
    {
        ID = ID,
        Level = Level,
        CardsCollected = CardsCollected,
        IsUnlocked = IsUnlocked,
        IsActive = IsActive,
        UnlockConditionCounter = UnlockConditionCounter,
    };

    public void TriggerAnyStateChangeCallback() => _onAnyStateChanges.Raise();
}
