/*
 * Fills the welcome-back dialog for one state name. Fill sets currency, times and prices first,
 * then the manager and club parts; Sell adds the offer details for states other than "plain".
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The greeting after an afternoon away, or after a night that a manager has used.</summary>
internal static class WelcomeSample
{
    private const int Minute = 60, Hour = 60 * Minute;

    public static void Fill(WelcomeDialogView window, string state)
    {
        bool isHired = state == "hired", isVip = state == "vip", isEvent = state == "event";
        HardMoneyButton.OnHardCurrencyChanged(state == "plain" ? 0 : 1240);
        // The absence is 12,000 seconds. The second value is 10,800 when hired, so shorter than
        // the absence, and otherwise 14,400, so longer.
        window.SetTime(3 * Hour + 20 * Minute, isHired ? 3 * Hour : 4 * Hour);
        window.SetReceivedCurrency(1_860_000);
        window.SetX3Price(90, interactable: true);
        if (state != "plain") Sell(window);
        window.SetManagerBought(isHired || isVip, isEvent, eventMod: 6);
        if (isEvent) window.ShowManager("person/merchant", "StartOfferEvents.name");
        window.SetVipClubBought(isVip, isEvent, VipClubType.Permanent);
        ClubBanner(window).ShowPromise(ticketsADay: isHired ? 10 : 0);
    }

    private static void Sell(WelcomeDialogView window)
    {
        window.SetBuyManagerOfferID("Offline.Manager");
        var club = ClubBanner(window);
        club.SetSale(true);
        club.SetTimeText("<sprite=0> 1d 6h");
    }

    /// <summary>
    /// Searches inactive objects too, so the banner is found while hidden; the dialog must contain
    /// one.
    /// </summary>
    private static VipClubOfferBanner ClubBanner(WelcomeDialogView window) => window.Object.GetBelow<VipClubOfferBanner>(inactiveToo: true)!;
}
