/*
 * Finds five boosters in one table by fixed keys, which have to match the keys of its rows.
 */
namespace Velmora.Game;

/// <summary>The data of short boosts.</summary>
public sealed class BoosterOfferDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);
    public readonly StringKeyArray<BoosterData> Boosters = new([]);

    public BoosterData AddBerriesBooster => Boosters["ExtraBerryBoost"];

    public BoosterData SpeedUpBooster => Boosters["TimerSpeedBoost"];

    public BoosterData SuddenSaleBooster => Boosters["SuddenSaleBoost"];

    /// <summary>
    /// A hard variant is a row of its own, not a flag: SuddenSaleBoost and SuddenSaleBoostHard are
    /// looked up separately.
    /// </summary>
    public BoosterData SuddenSaleBoosterHard => Boosters["SuddenSaleBoostHard"];

    public BoosterData SpeedUpBoosterHard => Boosters["TimerSpeedBoostHard"];

    public bool IsBoostersByHardInTest => ABDatas.IsOn("0.8.2", static row => row.A1);
}
