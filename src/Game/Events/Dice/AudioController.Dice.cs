/*
 * Names the sounds of the dice game as constants and picks one of three for a falling die.
 */
namespace Velmora.Game;

public sealed partial class AudioController
{
    public const string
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
        DiceGameDiceFall3Trigger = "DiceGameDiceFall3";

    /// <summary>
    /// DiceGameDiceFallTrigger draws from this array at each read, so a further fall sound needs an
    /// entry here besides its constant, and a caller that needs the same name twice must keep it.
    /// </summary>
    private static readonly string[] _diceFallTriggers = [DiceGameDiceFall1Trigger, DiceGameDiceFall2Trigger, DiceGameDiceFall3Trigger];

    /// <summary>Another one each time.</summary>
    public static string DiceGameDiceFallTrigger => _diceFallTriggers.RandomElement();
}
