namespace Velmora.Game;

/// <summary>Who else works for a machine, besides those who work for all of them.</summary>
/// <param name="MedalManager">The club's manager of just this kind of machine.</param>
/// <param name="TreeEntities">What a tree can be good for so that the machine earns more.</param>
/// <param name="OfficeEffects">What a thing in the office can do for it.</param>
public sealed record IncomeHelpers(VipManagerType MedalManager, string[] TreeEntities, params PlayerOfficeItemEffectType[] OfficeEffects);

/// <summary>What a machine earns. Whatever makes it faster leaves what one product pays as it is.</summary>
public abstract partial class ProductManufacturer
{
    private static readonly VipManagerType[] VipManagersOfAll =
        [VipManagerType.IncomePositions, VipManagerType.IncomeAndMedals, VipManagerType.IncomeAndSpeed];

    public IManufacturerManager? ManufacturerManager { get; private set; }

    public IReadOnlyList<IVipManager?> VipManagers { get; private set; } = [];

    public IReadOnlyList<ParkTradePost> ParkTradePosts { get; private set; } = [];

    public IReadOnlyList<string?> TreeIds { get; private set; } = [];

    public double OverallMod { get; private set; } = 1;

    public double ManagerMod { get; private set; } = 1;

    public float VipManagersMod { get; private set; } = 1;

    public float TradePostsMod { get; private set; } = 1;

    public float TreesMod { get; private set; } = 1;

    public float PlayerOfficeMod { get; private set; } = 1;

    public double Income => IncomeAtLevel(Level, OptimizationLevel);

    public double IncomePerMinute => IncomePerMinuteAtLevel(Level, OptimizationLevel);

    public abstract double IncomeWithoutSpeedMod { get; }

    public abstract double IncomePerMinuteWithoutSpeedMod { get; }

    public abstract float ManufactureTimeWithoutSpeedMod { get; }

    public abstract float ManufactureTime(int optimizationLevel);

    public double IncomeAtLevel(int level, int optimizationLevel) =>
        IncomePerMinuteAtLevel(level, optimizationLevel) / 60 * ManufactureTime(optimizationLevel);

    public IReadOnlyDictionary<PlayerOfficeItemSlotType, (PlayerOfficeModuleItem? Module, float Effect)> GetModules() =>
        services.Office.GetEquippedModulesByType(helpers.OfficeEffects);

    protected virtual double IncomePerMinuteAtLevel(int level, int optimizationLevel)
    {
        UpdateMods();
        return OverallMod * PlainIncomePerMinute(level, ManufactureTime(optimizationLevel));
    }

    /// <summary>What everything of the factory earns in the same measure, without what <see cref="UpdateMods"/> counts.</summary>
    /// <param name="seconds">For one product.</param>
    protected double PlainIncomePerMinute(int level, float seconds) =>
        milestones.GetTotalModAtLevel(level) * LevelIncome(level) * services.IncomeMod.IncomeModifier(GameLocation.Factory, -1)
        * (data.BaseManufactureTime / seconds);

    protected virtual double LevelIncome(int level) => (double)data.BaseIncome * level + data.IncomeMod;

    /// <summary>Looks up who works for this machine, and what each of them adds today.</summary>
    protected void UpdateMods()
    {
        ManufacturerManager ??= services.Managers.GetManufacturerManager(StringID);
        if (VipManagers.Count == 0) VipManagers = [.. VipManagersOfAll.Append(helpers.MedalManager).Select(services.VipManagers.GetVipManagerByType)];
        if (ParkTradePosts.Count == 0) ParkTradePosts = services.TradePosts.GetTradePosts(ParkTradePostEffectType.Income, StringID);
        if (TreeIds.Count == 0) TreeIds = [.. helpers.TreeEntities.Select(entity => services.Trees.GetTreeIdByEffect(entity, TreeEffectType.Income))];

        ManagerMod = ManufacturerManager?.Modifier ?? 1;
        VipManagersMod = 1;
        // Who is missing takes away what those before him add.
        foreach (var manager in VipManagers) VipManagersMod = manager is null ? 1 : manager.Effect1 * VipManagersMod;
        TradePostsMod = services.TradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Income, StringID);
        TreesMod = PlayerOfficeMod = 1;
        foreach (string entity in helpers.TreeEntities) TreesMod *= services.Trees.GetTreeEffect(entity, TreeEffectType.Income);
        foreach (var effect in helpers.OfficeEffects) PlayerOfficeMod *= services.Office.GetOfficeEffectByType(effect);
        OverallMod = ManagerMod * VipManagersMod * TradePostsMod * TreesMod * PlayerOfficeMod;
    }
}
