/*
 * At home, each turn takes at most one step or purchase: the cascade's open step first, then the
 * week's next step, then the first campaign found in the shop. ButtonOf turns a step's cost into
 * the button to click, or into null, which lets the next source have its turn; Take does the
 * clicking. Asking ButtonOf can itself use up a decision that Hands remembers.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Takes the steps of cascades and of the week's offer as far as the style allows; a paying player buys the campaigns too.</summary>
internal sealed class TimedOffersHabit : PlayerHabit
{
    private static readonly string[] Campaigns =
    [
        SpecialOfferFamily.OfferId, ReinforcementCampaignFamily.OfferId, WorkshopCampaignFamily.SmallOffer, WorkshopCampaignFamily.BigOffer,
        ParkCampaignFamily.OfferId,
    ];

    /// <summary>At the game.</summary>
    private const double MinutesOfADay = 60;

    [Inject] private IShop _offers = null!;
    [Inject] private IShopController _shop = null!;

    private bool Pays => Player.Manner.Style == Style.Paying;

    public override void Act()
    {
        if (Player.City != CityEventType.None || !IsAtLeisure || !Hands.AreFree) return;
        // Both sources ask about adverts under one kind, so a person who declines the cascade's
        // step also passes over the week's for 60 minutes of play. The week's step numbers wrap:
        // StepCount + 1 is clicked as step 1.
        if (ButtonOf(_offers.Family<CascadeOfferFamily>().OpenStep) is { } next)
            Take(nameof(CascadeOfferActivateButton), $"{nameof(CascadeOfferWindow)}/step 1/{next}");
        else if (_offers.Family<WeekOfferFamily>().NextStep is { } step && ButtonOf(step) is { } button)
            Take(nameof(ActivateWeekOfferButton), $"{nameof(WeekOfferPopup)}/step {(step.Number - 1) % WeekOfferFamily.StepCount + 1}/{button}");
        else if (Pays && Array.Find(Campaigns, IsInShop) is { } campaign && Hands.TryShop() && Hands.TryAct())
            _shop.OnProductPurchase(campaign);
    }

    /// <summary>
    /// A shown card counts only while its buy button carries this very id.
    /// </summary>
    private bool IsInShop(string offerId) =>
        _shop.GetOfferPanel<OfferBanner>(offerId) is { IsShown: true } card && card.BuyButton.OfferName == offerId;

    /// <summary>Null for a step that the player does not take.</summary>
    private string? ButtonOf(CascadeOfferRewardsDataBase? step) => step?.TypeCost switch
    {
        StepCosts.Free => "free",
        StepCosts.Advert when Hands.TryAdvert("step of an offer", MinutesOfADay) => "advert",
        StepCosts.Real when Pays && Hands.TryShop() => "buy",
        _ => null,
    };

    private void Take(string hudButton, string stepButton)
    {
        Hands.Act();
        Game.Click(hudButton);
        Game.Click(stepButton);
        Player.AwaitAdvert();
        Player.Diary.NoteFirst("step of an offer");
    }
}
