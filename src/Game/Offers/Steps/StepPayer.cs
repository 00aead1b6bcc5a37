using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Pays one step of a cascade or of the week's offer.</summary>
internal sealed class StepPayer
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ISalesManagers _sales = null!;
    [Inject] private IManufacturerManagers _manufacturers = null!;
    [Inject] private ITransportationManagers _transport = null!;
    [Inject] private IStorageManagers _storage = null!;
    [Inject] private IWorkshopManagers _workshopManagers = null!;
    [Inject] private IVipManagers _legends = null!;

    /// <param name="offerType">What the reports call the offer.</param>
    /// <param name="position">The step's place in it, from 1.</param>
    public Payout Pay(CascadeOfferRewardsDataBase step, string offerType, int position)
    {
        string by = step.TypeCost switch { StepCosts.Real => "cash", StepCosts.Advert => "adv", _ => "free" };
        var payout = Payout.From(new("offer", offerType, $"{position}", by));
        foreach (var (reward, count) in step.RewardTypes.Objects.Zip(step.RewardValues.Objects)) Pay(payout, reward, count);
        return payout;
    }

    private void Pay(Payout payout, string reward, int count)
    {
        bool Has(string part) => reward.Contains(part, StringComparison.Ordinal);
        if (Has("LegendaryLootbox") || Has("Trees")) payout.OpenBoxes(reward, count);
        else if (Has("Lootbox")) payout.AddHeldBoxes(reward, count);
        else if (Has("Hard")) payout.AddCrystals(count);
        else if (Has("SkipTime")) payout.AddHeld(reward, count);
        else if (Has("ADS.Skip")) payout.AddTickets(count);
        else if (Has("CoinsManagers")) payout.AddManagerCoins(count);
        else if (Has("FragmentPrints")) Draw(_workshop.AvailableBlueprints ?? [], payout.AddFragmentOf);
        else if (reward is "BM1" or "BM2") payout.AddMaterial(reward, count);
        else if (ManagersOf(reward) is { } managers) Draw(managers, manager => payout.AddCards(manager.ID, 1));
        else payout.AddCards(reward, count);

        void Draw<T>(T[] pool, Action<T> add)
        {
            if (pool.Length == 0) payout.Skip(reward);
            else for (int i = 0; i < count; i++) add(pool[Chance.Shared.Range(0, pool.Length)]);
        }
    }

    /// <summary>Those whose cards a reward is drawn from; null for a reward of another kind.</summary>
    private IManager[]? ManagersOf(string reward) => reward switch
    {
        "CardManagersSales" => [.. _sales.GetActiveSalesManagers],
        "CardManagersProduction" =>
            [.. _manufacturers.GetActiveManufacturerManagers, .. _transport.GetActiveTransportationManagers, .. _storage.GetActiveStorageManagers],
        "CardManagersWorkshop" => _workshopManagers.GetAllWorkshopManagers,
        "CardManagersLegendary" => [.. _legends.GetAllAvailableVipManagers],
        _ => null,
    };
}
