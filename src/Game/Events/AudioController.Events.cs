/*
 * Holds the trigger names of event sounds as compile-time constants.
 */
namespace Velmora.Game;

public sealed partial class AudioController
{
    public const string
        EventCallTrigger = "EventCall",
        EventGoalTrigger = "EventGoal",
        EventFanfareTrigger = "EventFanfare";
}
