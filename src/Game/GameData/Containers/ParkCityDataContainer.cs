/*
 * Brings together the park's settings, trade posts and accumulator stages with two test switches.
 */
namespace Velmora.Game;

/// <summary>The data of the park.</summary>
public sealed class ParkCityDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);
    public readonly BasicGameData[] BasicGameData = [];
    public readonly StringKeyArray<ParkTradePostData> ParkTradePostData = new([]);
    public readonly StringKeyArray<ParkAccumulatorStageData> AccumulatorStageData = new([]);

    public BasicGameData Basic => BasicGameData[0];

    /// <summary>
    /// Both switches read column A1 and differ only in the key: 0.8.8 here, 0.9 for the
    /// accumulator.
    /// </summary>
    public bool IsParkOfflineManagerOfferActive => ABDatas.IsOn("0.8.8", static row => row.A1);

    public bool IsAccumulatorInTest => ABDatas.IsOn("0.9", static row => row.A1);
}
