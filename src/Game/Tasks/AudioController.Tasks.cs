/*
 * Adds trigger names to AudioController as constants, so that callers share one spelling; the text
 * is compiled into the code that uses it, and a change needs that code rebuilt.
 */
namespace Velmora.Game;

public sealed partial class AudioController
{
    public const string
        DailyTaskDoneTrigger = "DailyTaskDone",
        MGCardBatteryTrigger = "MGCardBattery",
        MGCardBatteryFlyTrigger = "MGCardBatteryFly",
        MGCardKeyTrigger = "MGCardKey",
        MGCardKeyFlyTrigger = "MGCardKeyFly",
        MGCardMultiplierTrigger = "MGCardMultiplier",
        MGCardMultiplierFlyTrigger = "MGCardMultiplierFly",
        MGLootboxUpgradeTrigger = "MGLootboxUpgrade",
        MGEndTrigger = "MGEnd",
        MGStartTrigger = "MGStart";
}
