/*
 * Each turn takes at most one step, outside event cities and only while the shop can show offer
 * windows. A free cascade step goes first; the week's offer is looked at only when there is none.
 * Both end in Take, which clicks through the HUD and waits for a possible advert to go.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Takes the steps of cascades and of the week's offer that cost nothing or an advert, and stops at a price.</summary>
internal sealed class FreeStepsHabit : PlayerHabit
{
    [Inject] private IShop _shop = null!;

    public override void Act()
    {
        if (Player.City != CityEventType.None || !_shop.CanShowOfferWindows) return;
        var week = _shop.Family<WeekOfferFamily>();
        if (_shop.Family<CascadeOfferFamily>().OpenStep is { TypeCost: StepCosts.Free })
            Take(nameof(CascadeOfferActivateButton), $"{nameof(CascadeOfferWindow)}/step 1/free");
        else if (week.NextStep is { } step && (step.TypeCost == StepCosts.Free || step.TypeCost == StepCosts.Advert && Player.Manner.WatchesAdverts))
        {
            // Step numbers run on while places start over: with five steps to a window, step 7 is
            // at place (7 - 1) % 5 + 1 = 2.
            int place = (step.Number - 1) % WeekOfferFamily.StepCount + 1;
            Take(nameof(ActivateWeekOfferButton), $"{nameof(WeekOfferPopup)}/step {place}/{(step.TypeCost == StepCosts.Free ? "free" : "advert")}");
        }
    }

    private void Take(string hudButton, string stepButton)
    {
        Game.Click(hudButton);
        Game.Click(stepButton);
        Game.SkipUntil(static () => !ViewHolder.AdActive, within: 60);
        Player.Diary.NoteFirst("free step of an offer");
    }
}
