namespace Velmora.Game;

/// <summary>A trade post of the park, built or not: it earns credits cycle by cycle, and lends one effect to the factory.</summary>
public sealed class ParkTradePost(ParkTradePostData data, IParkManager? manager, ParkTradePostSnapshot? saved)
{
    private GameTimestamp? _cycleEndTime = saved?.CycleEndTime;

    /// <summary>The blueprint that it is built from.</summary>
    public string ID => data.PostID;

    public IParkManager? Manager => manager;

    public bool IsUnlocked { get; private set; } = saved?.IsUnlocked ?? false;

    /// <summary>0 until it is built.</summary>
    public int Level { get; private set; } = Math.Clamp(saved?.Level ?? 0, 0, data.LevelData.Length);

    public bool IsBuilt => Level > 0;

    public bool CanBeBuilt => IsUnlocked && !IsBuilt;

    public bool IsMaxLevel => Level >= data.LevelData.Length;

    /// <summary>Experience of its blueprint; 0 at the highest level.</summary>
    public int UpgradeCost => At(Level + 1)?.ExperienceCost ?? 0;

    public ParkTradePostEffectType EffectType => data.EffectType;

    /// <summary>Changes nothing until it is built.</summary>
    public float EffectValue => At(Level)?.Effect ?? (EffectType.IsFactor() ? 1 : 0);

    /// <summary>-1 at the highest level.</summary>
    public float NextLevelEffectValue => At(Level + 1)?.Effect ?? -1;

    /// <summary>Minutes.</summary>
    public int CycleLength => At(Level)?.CycleTime ?? 0;

    /// <summary>With its own manager, but without what raises all posts alike.</summary>
    public double OwnIncomePerHour => (At(Level)?.IncomePerHour ?? 0) * (manager?.Modifier ?? 1);

    public bool IsCollectionAutomated => IsBuilt && manager is { IsAutomated: true };

    public bool IsRewardReady => IsBuilt && _cycleEndTime?.IsBefore(GameTime.Now) != false;

    /// <summary>-1 once the reward is ready.</summary>
    public long RewardTimerSeconds => !IsRewardReady && _cycleEndTime is { } end ? GameTime.Now.SecondsUntil(end) : -1;

    public bool Affects(ParkTradePostEffectType type, string entity) => type == EffectType && data.Entities.Contains(entity);

    public void Unlock() => IsUnlocked = true;

    /// <summary>The first level begins the first cycle; later ones leave the running cycle alone.</summary>
    public void Upgrade()
    {
        if (!IsUnlocked || IsMaxLevel) return;

        Level++;
        if (Level == 1) ResetRewardTimer();
    }

    public void ResetRewardTimer() => _cycleEndTime = GameTime.Now.AddTicks(CycleLength * TimeSpan.TicksPerMinute);

    public void SetTimerTo(float seconds) => _cycleEndTime = GameTime.Now.AddSeconds(seconds);

    /// <summary>As if its blueprint had never been seen.</summary>
    public void Clear()
    {
        Level = 0;
        IsUnlocked = false;
    }

    public ParkTradePostSnapshot GetSnapshot() => new() { ID = ID, IsUnlocked = IsUnlocked, Level = Level, CycleEndTime = _cycleEndTime };

    /// <summary>The packer sees to it that the levels are counted from 1 without a gap.</summary>
    private ParkTradePostLevelData? At(int level) => level >= 1 && level <= data.LevelData.Length ? data.LevelData[level - 1] : null;
}

internal static class ParkTradePostEffects
{
    /// <summary>Several of such a kind are multiplied; the others are added.</summary>
    public static bool IsFactor(this ParkTradePostEffectType type) => type is ParkTradePostEffectType.Income or ParkTradePostEffectType.Speed;
}
