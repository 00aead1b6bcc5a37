/*
 * Turns a drawn case reward or the prize of a level into a payout and shows it. PayCase filters
 * the pool, draws one entry by its chance and hands it to Add, which settles money and manager
 * cards itself and sends other IDs through Reward.Parse. PayLevel uses the same parsing for its
 * single prize. No state is kept between calls.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Draws and pays what lies in a case, and pays the prize of a level.</summary>
internal sealed class DeliveryRewards
{
    public const string Group = "special delivery";

    private const string OfCase = "case reward", OfLevel = "level reward";

    [Inject] private IInvestorPanelButton _investor = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IManufacturerManagers _machineManagers = null!;
    [Inject] private IWorkshopManagers _workshopManagers = null!;
    [Inject] private ISalesManagers _salesManagers = null!;

    /// <summary>What only the workshop needs is left out until that stands.</summary>
    public void PayCase(SpecialDeliveryRewardAtLevel[] pool, string priceType)
    {
        var possible = Array.FindAll(pool, reward => reward.Chance > 0 && (_workshop.IsCompleted || reward.ID is not ("BM1/BM2" or "RecipeLootbox")));
        if (possible.Length == 0) return;
        // The chances are read from the filtered array, so each lines up with its entry. The last
        // entry stands in when the draw answers null.
        var drawn = possible.RandomElement(possible.Select(static reward => reward.Chance)) ?? possible[^1];
        Journal.Log($"Special delivery generated: {drawn.ID}_{drawn.Amount()}");
        string by = priceType switch { PriceTypes.FreeTime => "free", PriceTypes.Hard => "hard", PriceTypes.Advert => "adv", _ => "" };
        var payout = Payout.From(new(Group, OfCase, OfCase, by) { CoinsGroup = Group });
        Add(payout, drawn);
        payout.Show();
    }

    public void PayLevel(SpecialDeliveryData level)
    {
        var payout = Payout.From(new(Group, OfLevel, $"{level.LevelSpecialDelivery}", "free") { CoinsGroup = Group });
        Add(payout, level.LevelReward, level.ValueReward);
        payout.Show();
    }

    /// <summary>Boxes and time skips come one at a time.</summary>
    private static void Add(Payout payout, string text, int amount)
    {
        var reward = Reward.Parse(text);
        payout.Add(reward, reward is BoxReward or TimeSkipReward ? 1 : amount);
    }

    private void Add(Payout payout, SpecialDeliveryRewardAtLevel drawn)
    {
        switch (drawn.ID)
        {
            case "Soft":
                payout.AddMoney(_investor.CurrentReward); // as much as the investor would offer
                break;
            case "CardManagersProduction":
                AddCards(payout, _machineManagers.GetAllManufacturerManagers, drawn.Amount());
                break;
            case "CardManagersWorkshop/CardManagersSales":
                // Pays one half of the ID, not both. Amounts follow the order of the names in it,
                // so sales cards, named second, take the amount at place 1.
                if (Chance.Shared.Value <= .5f)
                    AddCards(payout, _workshopManagers.GetAllWorkshopManagers.Select(static manager => manager.ID), drawn.Amount());
                else AddCards(payout, _salesManagers.GetActiveSalesManagersStr, drawn.Amount(1));
                break;
            default:
                // Here every part of the ID is paid: "BM1/BM2" gives BM1 with the amount at place
                // 0 and BM2 with that at place 1.
                foreach (var (place, text) in drawn.ID.Split('/').Index()) Add(payout, text, drawn.Amount(place));
                break;
        }
    }

    /// <summary>All for one manager. While there is no such manager, the case holds money.</summary>
    private void AddCards(Payout payout, IEnumerable<string> managers, int count)
    {
        if (managers.RandomElementNullable() is { } id) payout.Add(id, count);
        else payout.AddMoney(_investor.CurrentReward);
    }
}
