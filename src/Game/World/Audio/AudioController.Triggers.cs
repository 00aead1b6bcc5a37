/*
 * Names the triggers by which the game asks for music and sounds. A caller passes one of them to a
 * static method such as CallTrigger or CallTriggerAt, and Play looks it up as a key in the sound
 * table. The row found there gives the clip and the audio type, which decides whether a source is
 * required and how the clip is played. A trigger without a row logs an error and stays silent.
 */
namespace Velmora.Game;

/// <summary>What can be called for. The sound table says for each what plays, and how.</summary>
public sealed partial class AudioController
{
    /// <summary>
    /// The text is the key, so it has to match the table exactly, while the constant's own name is
    /// free to differ: TruckBreakTrigger stands for "TruckBreaks" and CraneMoving1Trigger for
    /// "WarehouseCrane1". "Music" is also an audio type, but Play compares that with the row's type
    /// and not with the trigger.
    /// </summary>
    public const string
        MusicTrigger = "Music",
        AnyButtonClickTrigger = "AnyButtonClick",
        BuyButtonClickTrigger = "BuyButtonClick",
        UpgradeButtonClickTrigger = "UpgradeButtonClick",
        RewardTrigger = "Reward",
        CashGainTrigger = "CashGain",
        HelicopterTrigger = "HelicopterArrive",
        WindowOpenTrigger = "WindowOpen",
        WindowCloseTrigger = "WindowClose",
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
        ForklifterMovingTrigger = "ForklifterMoving",
        TutorGuyAppearTrigger = "TutorGuyAppear",
        TutorPhraseSkipTrigger = "TutorPhraseSkip",
        TutorStageCompletedTrigger = "TutorStageCompleted",
        DiceGameCarIdleTrigger = "DiceGameCarIdle",
        DiceGameCarSpeedUpTrigger = "DiceGameCarSpeedUp",
        DiceGameSlotsClickTrigger = "DiceGameSlotsClick",
        DiceGameSlotsRatchetTrigger = "DiceGameSlotsRatchet",
        DiceGameSlotsStopTrigger = "DiceGameSlotsStop",
        DiceGameSpecialEventChimeTrigger = "DiceGameSpecialEventChime",
        DiceGameSuperGameIntroTrigger = "DiceGameSuperGameIntro",
        DiceGameSuperGameOutroTrigger = "DiceGameSuperGameOutro",
        DiceGameDiceFall1Trigger = "DiceGameDiceFall1",
        DiceGameDiceFall2Trigger = "DiceGameDiceFall2",
        DiceGameDiceFall3Trigger = "DiceGameDiceFall3",
        MGCardBatteryTrigger = "MGCardBattery",
        MGCardBatteryFlyTrigger = "MGCardBatteryFly",
        MGCardKeyTrigger = "MGCardKey",
        MGCardKeyFlyTrigger = "MGCardKeyFly",
        MGCardMultiplierTrigger = "MGCardMultiplier",
        MGCardMultiplierFlyTrigger = "MGCardMultiplierFly",
        MGLootboxUpgradeTrigger = "MGLootboxUpgrade",
        MGEndTrigger = "MGEnd",
        MGStartTrigger = "MGStart";

    /// <summary>
    /// Each entry needs its own row in the sound table, and a further dice sound has to be added
    /// here to be drawn. DiceGameDiceFallTrigger draws anew on every read, so keep the result in a
    /// local if the same trigger is needed twice.
    /// </summary>
    private static readonly string[] _diceFallTriggers = [DiceGameDiceFall1Trigger, DiceGameDiceFall2Trigger, DiceGameDiceFall3Trigger];

    /// <summary>Another one each time.</summary>
    public static string DiceGameDiceFallTrigger => _diceFallTriggers.RandomElement();
}
