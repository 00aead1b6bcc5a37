namespace Velmora.Game;

public sealed partial class AudioController
{
    public const string
        OfferOpenTrigger = "OfferOpen",
        ClubJoinTrigger = "ClubJoin",
        PigBankBreakTrigger = "PigBankBreak";
}
