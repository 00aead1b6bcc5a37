/*
 * Tells legendary managers apart; VipManager.IsGiver relies on their numeric order.
 */
namespace Velmora.Game;

/// <summary>What a legendary manager does.</summary>
public enum VipManagerType : byte
{
    Hard,
    PrestigeMedals,
    Offline,
    MaterialOrder,
    IncomeOrder,
    IncomePositions,
    Fields,
    /// <summary>
    /// From here through Module all are givers, so a member inserted between becomes one too.
    /// </summary>
    CardWorkshop,
    CardSales,
    CardTrees,
    Module,
    OrderStorage,
    IncomeAndMedals,
    IncomeAndSpeed,
    MedalOrderStorage,
    MedalExp,
    IncomePark,
    SyrupMedal,
    FurnaceMedal,
    SlicingMedal,
    TemperingMedal,
}
