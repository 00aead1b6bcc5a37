namespace Velmora.Game;

/// <summary>A legendary manager. Most change numbers all over the factory; givers pay a reward whenever their cooldown has run out.</summary>
public interface IVipManager : IManager
{
    VipManagerType ManagerType { get; }
    bool IsGiver { get; }

    /// <summary>1 until hired. Of a giver: the amount of a reward.</summary>
    float Effect1 { get; }

    /// <summary>1 until hired. Of a giver: the minutes between two rewards.</summary>
    float Effect2 { get; }

    /// <summary>0 at the last level.</summary>
    float NextLevelEffect1 { get; }

    /// <inheritdoc cref="NextLevelEffect1"/>
    float NextLevelEffect2 { get; }

    /// <summary>A reward that waits keeps the amount of the level at which it became due.</summary>
    float CurrentReward { get; }

    /// <summary>Null before the first reward.</summary>
    GameTimestamp? CooldownEnd { get; set; }

    /// <summary>A hired giver's reward waits.</summary>
    bool IsRewardDue { get; }

    void TriggerAnyStateChangeCallback();

    /// <summary>The next reward is that of the present level.</summary>
    void ClearCache();
}

public sealed class VipManager(VipManagerData data, ManagerSetup setup, VipManagerType type)
    : ManagerBase<VipManagerLevelData>(data, setup), IVipManager
{
    private VipManagerLevelData? _cachedLevel;

    public VipManagerType ManagerType => type;
    public override ManagerCardRarity CardRarity => ManagerCardRarity.Legendary;
    public override bool IsUnlocked => true;
    public bool IsGiver => type is VipManagerType.Hard or (>= VipManagerType.CardWorkshop and <= VipManagerType.Module);
    public float Effect1 => Current?.Effect1 ?? 1;
    public float Effect2 => Current?.Effect2 ?? 1;
    public float NextLevelEffect1 => Next?.Effect1 ?? 0;
    public float NextLevelEffect2 => Next?.Effect2 ?? 0;
    public float CurrentReward => _cachedLevel?.Effect1 ?? Effect1;
    public GameTimestamp? CooldownEnd { get; set; } = setup.Snapshot?.CooldownEnd;
    public bool IsRewardDue => IsGiver && Level > 0 && !(CooldownEnd is { } end && GameTime.Now.IsBefore(end));

    public override void Upgrade(bool force)
    {
        if (IsRewardDue) _cachedLevel ??= Current;
        base.Upgrade(force);
    }

    public void ClearCache() => _cachedLevel = null;

    public override ManagerSnapshot GetSnapshot()
    {
        var snapshot = base.GetSnapshot();
        snapshot.CooldownEnd = CooldownEnd;
        return snapshot;
    }
}
