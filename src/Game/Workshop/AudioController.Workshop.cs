/*
 * Adds three trigger names for moments in the workshop to the audio controller.
 */
namespace Velmora.Game;

public sealed partial class AudioController
{
    public const string
        WorkshopOrderTakenTrigger = "WorkshopOrderTaken",
        WorkshopStageStartTrigger = "WorkshopStageStart",
        WorkshopOrderSentTrigger = "WorkshopOrderSent";
}
