/*
 * Holds delivery tables and turns a player's level into one reward per pool row.
 */
namespace Velmora.Game;

/// <summary>The data of deliveries.</summary>
public sealed class SpecialDeliveryDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<SpecialDeliveryData> Data = new([]);
    public readonly SpecialDeliveryPoolData[] PoolData = [];
    public readonly StringKeyArray<ShopOfferData> Offers = new([]);

    /// <summary>
    /// The row count doubles as the highest level: with 5 rows, level 0 reads entry 1 and level 9
    /// reads entry 5.
    /// </summary>
    public int LastLevel => Data.Length;

    /// <summary>Levels beyond the last have its chances.</summary>
    public SpecialDeliveryRewardAtLevel[] GetRewardsAtLevel(int level) =>
        Array.ConvertAll(PoolData, row => new SpecialDeliveryRewardAtLevel(row.RewardID, row.Value, row.LevelData[Math.Clamp(level, 1, LastLevel)]));
}
