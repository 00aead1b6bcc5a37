/*
 * Makes at most one move a turn, tried in order: open the free case, earn the second case with an
 * advert, or else call OnLevelUp. None of it happens in an event's city, below the first tier of
 * deliveries, while a reward is showing or while the hands are busy.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Opens the cases of the day that cost no crystals, and takes the prize of a level.</summary>
internal sealed class DeliveryHabit : PlayerHabit
{
    private const string FreeCase = "SpecialDelivery1", AdvertCase = "SpecialDelivery2";

    /// <summary>At the game.</summary>
    private const double MinutesOfADay = 60;

    [Inject] private ISpecialDelivery _delivery = null!;
    [Inject] private SpecialDeliveryWindow _window = null!;

    public override void Act()
    {
        if (Player.City != CityEventType.None || Player.Tier < SpecialDeliveryController.FirstTier || QuietMoment.IsRewardShowing || !Hands.AreFree)
            return;
        var delivery = (SpecialDeliveryController)_delivery;
        if (delivery.IsAvailable(FreeCase))
        {
            Hands.Act();
            delivery.OnCaseClick(FreeCase);
            Player.Diary.NoteFirst("special delivery");
        }
        else if (delivery.IsAvailable(AdvertCase) && Game.Window is null && Hands.TryAdvert(AdvertCase, MinutesOfADay))
        {
            Hands.Act();
            _window.Activate();
            Game.Click($"{nameof(SpecialDeliveryWindow)}/{AdvertCase}/{nameof(RewardAdButton)}");
            // Waits for both, the case being spent and the advert gone, so that play does not go
            // on beneath the advert.
            Game.SkipUntil(() => !delivery.IsAvailable(AdvertCase) && !ViewHolder.AdActive, within: 60);
        }
        else
        {
            // Also reached while the advert case is available, if a window is open or TryAdvert
            // declines.
            delivery.OnLevelUp();
        }
    }
}
