using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Pays one step of a cascade or of the week's offer.</summary>
internal sealed class StepPayer
{
    [Inject] private IManufacturerManagers _manufacturers = null!;
    [Inject] private ITransportationManagers _transport = null!;
    [Inject] private IStorageManagers _storage = null!;

    /// <param name="offerType">What the reports call the offer.</param>
    /// <param name="position">The step's place in it, from 1.</param>
    public Payout Pay(CascadeOfferRewardsDataBase step, string offerType, int position)
    {
        string by = step.TypeCost switch { StepCosts.Real => "cash", StepCosts.Advert => "adv", _ => "free" };
        var payout = Payout.From(new("offer", offerType, $"{position}", by));
        foreach (var (text, count) in step.RewardTypes.Objects.Zip(step.RewardValues.Objects))
        {
            var reward = Reward.Parse(text);
            if (reward is DrawnCardReward { Pool: CardPool.Production } cards) cards.Managers = ProductionManagers;
            payout.Add(reward, count);
        }
        return payout;
    }

    /// <summary>Here drivers and storekeepers are among them.</summary>
    private string[] ProductionManagers =>
    [
        .. ((IEnumerable<IManager>)[
            .. _manufacturers.GetActiveManufacturerManagers, .. _transport.GetActiveTransportationManagers, .. _storage.GetActiveStorageManagers,
        ]).Select(static manager => manager.ID),
    ];
}
