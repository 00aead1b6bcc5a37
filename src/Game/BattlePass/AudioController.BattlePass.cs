/*
 * Names the audio trigger that BattlePassController calls when a level is gained.
 */
namespace Velmora.Game;

public sealed partial class AudioController
{
    public const string PassLevelTrigger = "PassLevel";
}
