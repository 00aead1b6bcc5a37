/*
 * Holds the levels of the pig bank and one test switch; PigBankData comes from the first settings
 * row and throws without one.
 */
namespace Velmora.Game;

/// <summary>The data of the pig bank.</summary>
public sealed class PigBankDataContainer : IPartialGameDataContainer
{
    public readonly BasicGameData[] BasicGameData = [];
    public readonly PigBankLevel[] PigBankLevels = [];
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);

    public BasicGameData.PigBank PigBankData => BasicGameData[0].PigBankData;

    public bool IsPiggyBank081ActiveInTest => ABDatas.IsOn("0.8.1", static row => row.A5);
}
