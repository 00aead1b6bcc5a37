/*
 * Holds the tutorial's tables and reads single settings from their first rows.
 */
namespace Velmora.Game;

/// <summary>The data of lessons.</summary>
public sealed class TutorialDataContainer : IPartialGameDataContainer
{
    public readonly BasicGameData[] BasicGameData = [];
    public readonly PlayerOfficeBasicGameData[] PlayerOfficeBasicGameData = [];
    public readonly StringKeyArray<TutorialCharacterData> CharacterOnText = new([]);
    public readonly StringKeyArray<ABTestData> ABData = new([]);

    /// <summary>
    /// Needs a filled table: on an empty one the index throws.
    /// </summary>
    public BasicGameData Basic => BasicGameData[0];

    public PlayerOfficeBasicGameData OfficeBasic => PlayerOfficeBasicGameData[0];

    public bool IsBoostersByHardInTest => ABData.IsOn("0.8.2", static row => row.A1);

    /// <summary>
    /// VipClubDataContainer asks for the same row and column, so one switch governs both.
    /// </summary>
    public bool IsMiniGameInTest => ABData.IsOn("0.9", static row => row.A1);
}
