/*
 * Pairs six of the workshop's record types with the dotted name and the member names they are
 * stored under, in one table that is filled when it is first needed.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How the workshop lies in files.</summary>
internal static class WorkshopStoredTypes
{
    /// <summary>
    /// The compiler checks the type arguments but not the strings, so renaming a class or member in
    /// C# leaves its stored name as it was. Blanks part the names; in the order's longer list line
    /// breaks do too.
    /// </summary>
    public static readonly StoredType[] All =
    [
        StoredType.Of<WorkshopControllerSnapshot>("Data.Snapshots.WorkshopControllerSnapshot", "CurrentOrderIndex Snapshots"),
        StoredType.Of<WorkshopBlueprintOrderSnapshot>("Data.Snapshots.WorkshopBlueprintOrderSnapshot", """
            OrderState BlueprintID IsExpress IsBlueprintLocked Stage Icon SoftRewardRandomRange HardRewardRandomRange
            ProductIncome CanBeCancelled RequirementsProgressiveCalculations EndTimestamp AvailableLimitTimestamp
            MultipleStagesAccepted MultipleStageRequirementsCached ID
            """),
        StoredType.Of<WorkshopDynamicWeights>("Data.Snapshots.WorkshopDynamicWeights",
            "BuildMat1Counter BuildMat2Counter BuildMat1Chance BuildMat2Chance"),
        StoredType.Of<WorkshopBlueprintSnapshots>("Data.WorkshopBlueprintSnapshots", "Snapshots"),
        StoredType.Of<WorkshopBlueprintSnapshot>("Data.WorkshopBlueprintSnapshot",
            "UsedCount Opened CurrentExp Level ConditionPrestige BuiltCount _currentPrestige Fragments ID"),
        StoredType.Of<BlueprintFragment>("Data.BlueprintFragment", "FragmentID Count GridPosition"),
    ];
}
