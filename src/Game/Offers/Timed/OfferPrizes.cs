namespace Velmora.Game;

/// <summary>Turns the rewards that the sheets of offers name into what their tiles show.</summary>
/// <param name="findManager">Null for an id that is no manager's.</param>
public sealed class OfferPrizes(ShopDataContainer data, Func<string, IManager?> findManager)
{
    public Prize[] Of(SpecialOfferData row) => Array.ConvertAll(row.StageContentData, item => Of(item.RewardType, item.RewardCount));

    public Prize Of(string text, int count)
    {
        var reward = Reward.Parse(text);
        var prize = Prize.Of(reward, count) with { IsSpecial = reward is CrystalReward or MaterialReward or BoxReward or WholeBlueprintReward };
        return reward switch
        {
            BoxReward => prize with { Hint = UnifiedLootboxData.Of(text, data).Description },
            TimeSkipReward when data.Offers.TryGetValue(text) is { } skip => prize with { Tag = Phrase.Time(skip.Amount * 60L, units: 1) },
            ManagerCardReward when findManager(text) is { } manager =>
                prize with { Icon = manager.IconID, Rarity = manager.CardRarity.Look(), Hint = manager.NameID },
            _ => prize,
        };
    }
}
