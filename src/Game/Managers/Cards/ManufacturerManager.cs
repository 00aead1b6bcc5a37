/*
 * Turns one manager's level into an income multiplier and two gates for the machine's looks,
 * computed anew on each read, so an upgrade counts at once.
 */
namespace Velmora.Game;

/// <summary>Runs one machine: multiplies its income, and lets it grow into its second and third look.</summary>
public interface IManufacturerManager : ISingleModifierManager
{
    bool CanUpgradeToOptimization1 { get; }
    bool CanUpgradeToOptimization2 { get; }
}

public sealed class ManufacturerManager(ManufacturerManagerData data, ManagerSetup setup)
    : ManagerBase<ManufacturerManagerLevelData>(data, setup), IManufacturerManager
{
    /// <summary>
    /// The setup must carry it for this kind: both gates and LevelRequiredFor read it.
    /// </summary>
    private readonly ManagerTierLevelData _tierData = setup.TierData!;

    public override ManagerCardRarity CardRarity => ManagerCardRarity.Rare;
    public double Modifier => Current?.Modifier ?? 1;
    /// <summary>
    /// 0 marks the last level and is no multiplier.
    /// </summary>
    public double NextLevelModifier => Next?.Modifier ?? 0;
    public bool CanUpgradeToOptimization1 => Level >= _tierData.Level1Tier;
    public bool CanUpgradeToOptimization2 => Level >= _tierData.Level2Tier;

    public int LevelRequiredFor(int optimizationMacroLevel) => _tierData.LevelAtMacroLevel(optimizationMacroLevel);
}
