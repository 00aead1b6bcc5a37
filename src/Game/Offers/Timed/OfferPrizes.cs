namespace Velmora.Game;

/// <summary>Turns the rewards that the sheets of offers name into what their tiles show.</summary>
/// <param name="findManager">Null for an id that is no manager's.</param>
public sealed class OfferPrizes(ShopDataContainer data, Func<string, IManager?> findManager)
{
    public Prize[] Of(SpecialOfferData row) => Array.ConvertAll(row.StageContentData, item => Of(item.RewardType, item.RewardCount));

    public Prize Of(string reward, int count)
    {
        var prize = Prize.Of(reward, count);
        if (LookOf(reward) is { } look) return prize with { Icon = look.Icon, Rarity = look.Rarity, Hint = look.Hint };
        if (reward.Contains("Lootbox", StringComparison.OrdinalIgnoreCase)) return Box(reward, count);
        if (data.Offers.TryGetValue(reward) is { AmountType: PurchaseAmountType.Time } skip)
            return prize with { Icon = "reward/timeskip", Tag = Phrase.Time(skip.Amount * 60L, units: 1) };
        if (BlueprintLooks.All.TryGetValue(reward, out var print)) return new(print.Model, prize.Amount, Rarity.Legendary, IsSpecial: true, "offer.hint.blueprint");
        if (findManager(reward) is { } manager) return prize with { Icon = manager.IconID, Rarity = manager.CardRarity.Look(), Hint = manager.NameID };
        return prize with { IsSpecial = true };
    }

    internal static (string Icon, Rarity Rarity, string? Hint)? LookOf(string reward) => reward switch
    {
        "CoinsManagers" => ("currency/manager", Rarity.Rare, null),
        "Cubes" => ("dice/move", Rarity.Epic, "offer.hint.dice"),
        "rank" => ("event/battlepass", Rarity.Legendary, null),
        "ADS.Skip" => ("ticket/advert", Rarity.Epic, null),
        "FragmentPrints" => ("reward/fragment", Rarity.Epic, "offer.hint.fragments"),
        "CardManagersProduction" => ("rarity/rare.card", Rarity.Rare, "offer.hint.cards.production"),
        "CardManagersWorkshop" => ("rarity/rare.card", Rarity.Rare, "offer.hint.cards.workshop"),
        "CardManagersSales" => ("rarity/epic.card", Rarity.Epic, "offer.hint.cards.sales"),
        "CardManagersLegendary" => ("rarity/legendary.card", Rarity.Legendary, "offer.hint.cards.legendary"),
        _ => null,
    };

    private Prize Box(string id, int count)
    {
        var box = data.DefaultLootboxes.TryGetValue(id);
        var rarity = id.Contains("Legendary", StringComparison.Ordinal) ? Rarity.Legendary : Rarity.Epic;
        return Prize.Of(id, count, rarity) with { Hint = new UnifiedLootboxData(id, box?.MinCardsCount ?? 0, box?.MaxCardsCount ?? 0).Description };
    }
}
