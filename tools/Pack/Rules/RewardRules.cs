/*
 * Checks that offers, deliveries and lootboxes give only rewards the game knows, and that the rows
 * they lead to exist. Some ids are fixed names; others are built from the tables, such as the shop
 * row behind each paid step of an offer. Check goes through the offers first and leaves the inside
 * of each lootbox to CheckBox. The checks do not build on each other, so one fault hides none of
 * the rest.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Lootboxes and offers.</summary>
internal static class RewardRules
{
    private const int Stages = 3;

    /// <summary>
    /// Loot is compared letter by letter, and the names do not share one way of using capitals.
    /// </summary>
    private static readonly string[] Loot = ["soft", "hard", "managercoins", "managerCard", "fragmentprints", "treeCard", "-"];

    public static void Check(Inspector tables)
    {
        tables.ExpectRows<BoosterData>("ExtraBerryBoost", "TimerSpeedBoost", "SuddenSaleBoost", "TimerSpeedBoostHard", "SuddenSaleBoostHard");
        tables.ExpectRows<ShopOfferData>(
            "Hard1", "Hard2", "Hard4", "Hard6", "Offline.Manager", "Offline.Manager.Park", "Marketing.Expert", "Vip.Club", "Vip.Club50");
        // Both kinds of offer build on the same type of step, so one loop can check them together.
        CascadeOfferRewardsDataBase[] steps =
        [
            .. tables.All<CascadeOffersData>().SelectMany(static offer => offer.RewardsData),
            .. tables.All<WeekOfferData>().SelectMany(static offer => offer.RewardsData),
        ];
        foreach (var step in steps)
        {
            // Rewards and numbers are two lists that belong together by place, so they must be
            // equally long.
            tables.Expect(step.RewardTypes.Length == step.RewardValues.Length, step, nameof(step.RewardValues), "Every reward needs its number.");
            foreach (string reward in step.RewardTypes.Objects) tables.ExpectReward(step, nameof(step.RewardTypes), reward);
            tables.Expect(step.RewardTypes.Length <= 2, step, nameof(step.RewardTypes), "A step has room for two rewards.");
        }
        // A step paid with real money needs a shop row named after its offer and number: step 3 of
        // an offer called A asks for A3.
        tables.ExpectRows<ShopOfferData>(tables.All<CascadeOffersData>().SelectMany(static offer => PaidSteps(offer.OfferId, offer.RewardsData)));
        // Week offers share one ladder name instead of using their own ids. Two of them with a
        // paid step 3 therefore ask for the same shop row.
        tables.ExpectRows<ShopOfferData>(tables.All<WeekOfferData>()
            .SelectMany(static offer => PaidSteps(WeekOfferFamily.Ladder, offer.RewardsData)));
        tables.ExpectRows<SpecialOfferData>(
            "SpecialOffer1", "SpecialOffer2", "SpecialOffer3",
            WorkshopCampaignFamily.SmallOffer, WorkshopCampaignFamily.BigOffer, ParkCampaignFamily.OfferId);
        foreach (var item in tables.All<SpecialOfferData>().SelectMany(static offer => offer.StageContentData))
            tables.ExpectReward(item, nameof(item.RewardType), item.RewardType);
        foreach (var level in tables.All<SpecialDeliveryData>()) tables.ExpectReward(level, nameof(level.LevelReward), level.LevelReward);
        // One cell can hold several rewards with a slash between them, and each part is checked
        // alone. An empty part passes, as ExpectReward takes it for nothing.
        foreach (var item in tables.All<SpecialDeliveryPoolData>())
            foreach (string reward in item.RewardID.Split('/')) tables.ExpectReward(item, nameof(item.RewardID), reward);
        foreach (var game in tables.All<CrossPromoData>())
            tables.Expect(game.RewardByCountry.ContainsKey("all"), game, nameof(game.RewardByCountry), "\"all\" is missing, for other countries.");

        foreach (var box in tables.All<LootboxData>()) CheckBox(tables, box);
        // A box and its contents are joined by their id, so a new box needs a row in both tables.
        tables.ExpectRows<LootboxContentsData>(tables.All<LootboxData>().Select(static box => box.ID));
    }

    /// <summary>
    /// Steps with another kind of cost are left out, as they need no shop row.
    /// </summary>
    private static IEnumerable<string> PaidSteps(string ladder, CascadeOfferRewardsDataBase[] steps) =>
        steps.Where(static step => step.TypeCost == StepCosts.Real).Select(step => $"{ladder}{step.Number}");

    private static void CheckBox(Inspector tables, LootboxData box)
    {
        tables.Expect(box.MinCardsCount <= box.MaxCardsCount, box, nameof(box.MaxCardsCount), $"It is below {nameof(box.MinCardsCount)}.");
        // Both lists hold one entry per stage, so a stage without a manager card still needs its
        // entry.
        tables.Expect(box.LootChancePerStage.Length == Stages, box, nameof(box.LootChancePerStage), $"A box is opened in {Stages} stages.");
        tables.Expect(box.ManagerChancePerStage.Length == Stages,
            box, nameof(box.ManagerChancePerStage), $"A box is opened in {Stages} stages; \"0:100\" means no card.");
        // Except leaves each unknown name once, so a wrong name in all three stages gives one
        // fault for the box. What is left is already known to be wrong, hence the plain false.
        foreach (string loot in box.LootChancePerStage.SelectMany(static stage => stage.Keys).Except(Loot))
            tables.Expect(false, box, nameof(box.LootChancePerStage), $"There is no loot called \"{loot}\".");
    }
}
