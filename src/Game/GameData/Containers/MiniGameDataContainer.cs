/*
 * Keeps the variants of chests, the daily and weekly tasks and the offers together with the
 * settings row that Basic returns.
 */
namespace Velmora.Game;

/// <summary>The data of the game of chests and the tasks of the day.</summary>
public sealed class MiniGameDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<ABTestData> ABData = new([]);
    private readonly BasicGameData[] _bgd = [];
    public readonly StringKeyArray<DailyTaskData> DailyTaskData = new([]);
    public readonly StringKeyArray<WeeklyTaskData> WeeklyTaskData = new([]);
    public readonly StringKeyArray<ChestItemsVariantData> ChestItemsVariantData = new([]);
    public readonly StringKeyArray<ShopOfferData> Offers = new([]);

    public BasicGameData Basic => _bgd[0];

    /// <summary>
    /// ShopDataContainer has a switch of this name with the same key and column over its own table;
    /// change both together.
    /// </summary>
    public bool IsMiniGameInTest => ABData.IsOn("0.9", static row => row.A1);
}
