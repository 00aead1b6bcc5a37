using System.Numerics;

namespace Velmora.Game;

/// <summary>
/// A machine that pays for what it makes, and grows: levels raise its income, optimisation makes it faster and in the end better looking.
/// Whoever lets it grow has taken the price.
/// </summary>
public abstract partial class ProductManufacturer(
    int id, BuildingsData data, BuildingsUpgradeData milestones, ManufacturerServices services, IncomeHelpers helpers) : IProductManufacturer
{
    private const int Looks = 3;

    public int Id => id;

    public string StringID => data.BuildingID;

    public bool IsBuilt => true;

    public int Level { get; protected set; } = 1;

    public int OptimizationLevel { get; protected set; } = 1;

    public abstract int AnalyticsItemNumber { get; }

    public abstract Vector3 ViewCameraPosition { get; }

    public abstract IStorage FinishedProductStorage { get; }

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

    /// <summary>The step to another look takes a manager who knows how.</summary>
    public bool CanUpgradeOptimization => OptimizationUpgradeMacroLevel switch
    {
        Looks => !IsMaxOptimizationLevel,
        _ when OptimizationLevel + 1 < NextMacroStartOptimizationLevel => true,
        1 => services.Managers.CanUpgradeToOptimization1(StringID),
        _ => services.Managers.CanUpgradeToOptimization2(StringID),
    };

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

    private float PriceReduction => services.TradePosts.GetTradePostEffectValue(ParkTradePostEffectType.UpgradeCost, StringID);

    /// <summary>It has just become faster.</summary>
    /// <param name="grade">How it looks now, from 0.</param>
    protected abstract void OnOptimized(int grade);

    /// <param name="figure">0 for nobody.</param>
    protected abstract void ShowManager(int figure);

    private void FillPigBank() => services.PigBank.Add(services.PigBank.Is081ActiveInTest ? 10 : 3, "");
}
