/*
 * Holds the trigger names of the production sounds as constants, so that callers share one
 * spelling. For the crane a caller passes its Chance to CraneMovingTrigger, which gives the first
 * name for a value of .5 or more and the second below that.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class AudioController
{
    /// <summary>
    /// A constant's name and its text can differ, as in CraneMoving1Trigger and "WarehouseCrane1",
    /// so search for both before changing one.
    /// </summary>
    public const string
        CashGainTrigger = "CashGain",
        HarvestStartTrigger = "HarvestStart",
        HarvestProcessTrigger = "HarvestProcess",
        HarvestEndTrigger = "HarvestEnd",
        WateringProcessTrigger = "WateringProcess",
        BushGrowTrigger = "BushGrow",
        BarrelProcessTrigger = "BarrelProcess",
        OvenProcessTrigger = "OvenProcess",
        CraneMoving1Trigger = "WarehouseCrane1",
        CraneMoving2Trigger = "WarehouseCrane2",
        BerryBoxPlaceTrigger = "BerryBoxPlace",
        BerryCapsulePlaceTrigger = "BerryCapsulePlace",
        BerryBarPlaceTrigger = "BerryBarPlace",
        TruckMovingTrigger = "TruckMoving",
        TruckBreakTrigger = "TruckBreaks",
        TruckEngineIdleTrigger = "TruckEngineIdle",
        TruckSpeedUpTrigger = "TruckSpeedUp",
        AnyTransportWakeUpTrigger = "AnyTransportWakeUp",
        ForklifterMovingTrigger = "ForklifterMoving";

    /// <summary>One of two.</summary>
    public static string CraneMovingTrigger(Chance chance) => chance.Value >= .5f ? CraneMoving1Trigger : CraneMoving2Trigger;
}
