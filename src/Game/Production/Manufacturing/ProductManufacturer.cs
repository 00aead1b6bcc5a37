using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A machine that pays for what it makes, and grows: levels raise its income, optimisation makes it faster and in the end better looking.
/// Its controller takes the price for both. Whatever makes it faster leaves the pay for one product as it is.
/// </summary>
public abstract class ProductManufacturer(
    int id, BuildingsData data, BuildingsUpgradeData milestones, ManufacturerServices services, IncomeHelpers helpers) : IProductManufacturer
{
    /// <summary>No product takes less, whatever the tables and the boosts say.</summary>
    protected const float ShortestSeconds = .05f;

    private const int Looks = 3;

    private static readonly VipManagerType[] VipManagersOfAll =
        [VipManagerType.IncomePositions, VipManagerType.IncomeAndMedals, VipManagerType.IncomeAndSpeed];

    public int Id => id;

    public string StringID => data.BuildingID;

    public bool IsBuilt => true;

    public int Level { get; protected set; } = 1;

    public int OptimizationLevel { get; protected set; } = 1;

    public abstract int AnalyticsItemNumber { get; }

    public abstract Vector3 ViewCameraPosition { get; }

    public abstract bool LacksMaterial { get; }

    public abstract bool LacksRoom { get; }

    public abstract bool HasNoStock { get; }

    public bool IsMaxUpgradeLevel => Level >= BuildingsData.MaxLevel;

    public int PrevMacroStartLevel => milestones.PreviousModLevel(Level);

    public int NextMacroStartLevel => milestones.NextModLevel(Level);

    public double NextLevelMacroMod => milestones.GetLevelMod(NextMacroStartLevel);

    public double UpgradePrice => UpgradePriceAtLevel(Level);

    public bool IsMaxOptimizationLevel => OptimizationLevel >= data.MaximumOptimizationLevel;

    public int OptimizationUpgradeMacroLevel => Math.Min(OptimizationLevel / OptimizationsPerLook + 1, Looks);

    public int PrevMacroStartOptimizationLevel => Math.Max((OptimizationUpgradeMacroLevel - 1) * OptimizationsPerLook, 1);

    public int NextMacroStartOptimizationLevel =>
        OptimizationUpgradeMacroLevel < Looks ? OptimizationUpgradeMacroLevel * OptimizationsPerLook : data.MaximumOptimizationLevel;

    public double UpgradeOptimizationPrice => UpgradeOptimizationPriceAtLevel(OptimizationLevel);

    /// <summary>The step to the next look needs its manager at a certain level.</summary>
    public bool CanUpgradeOptimization => OptimizationUpgradeMacroLevel switch
    {
        Looks => !IsMaxOptimizationLevel,
        _ when OptimizationLevel + 1 < NextMacroStartOptimizationLevel => true,
        1 => services.Managers.CanUpgradeToOptimization1(StringID),
        _ => services.Managers.CanUpgradeToOptimization2(StringID),
    };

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

    public virtual float NextManufactureTime => ManufactureTime(OptimizationLevel + 1);

    public double IncomeAtLevel(int level, int optimizationLevel) =>
        IncomePerMinuteAtLevel(level, optimizationLevel) / 60 * ManufactureTime(optimizationLevel);

    public IReadOnlyDictionary<PlayerOfficeItemSlotType, (PlayerOfficeModuleItem? Module, float Effect)> GetModules() =>
        services.Office.GetEquippedModulesByType(helpers.OfficeEffects);

    public double UpgradePriceAtLevel(int level) => data.LevelPrice(level, PriceReduction);

    public double UpgradeOptimizationPriceAtLevel(int level) => data.OptimizationPrice(level, PriceReduction);

    public abstract void ActivateWindowView();

    public void UpgradeLevel()
    {
        if (IsMaxUpgradeLevel) return;
        int next = NextMacroStartLevel;
        Level++;
        if (NextMacroStartLevel > next) FillPigBank();
    }

    public void UpgradeOptimization()
    {
        if (IsMaxOptimizationLevel || !CanUpgradeOptimization) return;
        int look = OptimizationUpgradeMacroLevel;
        OptimizationLevel++;
        OnOptimized(OptimizationUpgradeMacroLevel - 1);
        if (OptimizationUpgradeMacroLevel == look) return;
        ShowManager(services.Managers.FigureAt(StringID, id));
        FillPigBank();
    }

    /// <summary>Gives it a level for nothing.</summary>
    public void CheatSetLevel(int level) => Level = level;

    /// <summary>How many steps of speed lie between two looks.</summary>
    protected virtual int OptimizationsPerLook => 25;

    protected float SpeedMod => services.SpeedMod.WorkingSpeed();

    private float PriceReduction => services.TradePosts.GetTradePostEffectValue(ParkTradePostEffectType.UpgradeCost, StringID);

    /// <summary>It has just become faster.</summary>
    /// <param name="grade">How it looks now, from 0.</param>
    protected abstract void OnOptimized(int grade);

    /// <param name="figure">0 for no manager.</param>
    protected abstract void ShowManager(int figure);

    protected virtual double IncomePerMinuteAtLevel(int level, int optimizationLevel)
    {
        UpdateMods();
        return OverallMod * PlainIncomePerMinute(level, ManufactureTime(optimizationLevel));
    }

    /// <summary>The income of a level with the factory's general multiplier, but without those of <see cref="UpdateMods"/>.</summary>
    /// <param name="seconds">For one product.</param>
    protected double PlainIncomePerMinute(int level, float seconds) =>
        milestones.GetTotalModAtLevel(level) * LevelIncome(level) * services.IncomeMod.IncomeModifier(GameLocation.Factory, -1)
        * (data.BaseManufactureTime / seconds);

    protected virtual double LevelIncome(int level) => data.LevelIncome(level);

    /// <summary>Looks up who works for this machine, and what each of them adds today.</summary>
    protected void UpdateMods()
    {
        ManufacturerManager ??= services.Managers.GetManufacturerManager(StringID);
        if (VipManagers.Count == 0) FindHelpers();
        if (ParkTradePosts.Count == 0) ParkTradePosts = services.TradePosts.GetTradePosts(ParkTradePostEffectType.Income, StringID);

        ManagerMod = ManufacturerManager?.Modifier ?? 1;
        VipManagersMod = 1;
        // A missing manager cancels the factors of those before him in the list.
        for (int i = 0; i < VipManagers.Count; i++) VipManagersMod = VipManagers[i] is { } manager ? manager.Effect1 * VipManagersMod : 1;
        TradePostsMod = services.TradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Income, StringID);
        TreesMod = PlayerOfficeMod = 1;
        foreach (string entity in helpers.TreeEntities) TreesMod *= services.Trees.GetTreeEffect(entity, TreeEffectType.Income);
        foreach (var effect in helpers.OfficeEffects) PlayerOfficeMod *= services.Office.GetOfficeEffectByType(effect);
        OverallMod = ManagerMod * VipManagersMod * TradePostsMod * TreesMod * PlayerOfficeMod;
    }

    /// <summary>An amount that is not a finite number would ruin the balance, and is not paid.</summary>
    protected void Pay(double amount)
    {
        if (double.IsFinite(amount)) services.SoftCurrency.EarnSoftCurrency("", "", amount);
        else Journal.Error($"{StringID} would have paid {amount}");
    }

    private void FindHelpers()
    {
        VipManagers = [.. VipManagersOfAll.Append(helpers.MedalManager).Select(services.VipManagers.GetVipManagerByType)];
        TreeIds = [.. helpers.TreeEntities.Select(entity => services.Trees.GetTreeIdByEffect(entity, TreeEffectType.Income))];
    }

    private void FillPigBank() => services.PigBank.Add(services.PigBank.Is081ActiveInTest ? 10 : 3, "");
}
