/*
 * Meets both legendary offers after a completed event. Prepare goes through the event's window
 * until the small offer's panel is open, then enables the big offer. Play awaits the big window,
 * closes it, and buys the small offer from its HUD button, which has to vanish.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>At home after an event, with both legendary offers waiting.</summary>
public sealed class LegendaryOffersTour() : TourCase(typeof(EventLegendaryOfferPanel), typeof(EventBigLegendaryOfferWindow))
{
    protected override GameSetup Setup => new() { Event = CityEventType.Asia, EventState = CityEventState.Completed, Goals = 17, Crystals = 100 };

    protected override void Prepare(GameDriver game)
    {
        game.Until(() => game.Window is CityEventsWindow);
        game.Click($"{nameof(CityEventsWindow)}/action");
        // Condition and step in one: each round presses Escape on a window that is not the offer
        // panel and ends the shop's pause, until that panel is the current window.
        game.SkipUntil(() =>
        {
            if (game.Window is EventLegendaryOfferPanel) return true;
            if (game.Window is not null) game.Host.Press(Engine.Key.Escape);
            ShopController.EndPause();
            return false;
        });
        game.Get<IShopController>().EnableBigLegendaryOffer();
    }

    protected override void Play()
    {
        AwaitOffer(nameof(EventBigLegendaryOfferWindow));
        LookAt<EventBigLegendaryOfferWindow>();
        Close<EventBigLegendaryOfferWindow>();
        Game.See(nameof(ActivateEventBigLegendaryOfferButton));
        Game.Picture("hud with both offers");
        Visit<EventLegendaryOfferPanel>(nameof(ActivateLegendaryEventOfferButton));
        Game.Click(nameof(ActivateLegendaryEventOfferButton));
        Game.Click($"{nameof(EventLegendaryOfferPanel)}/buy");
        Game.SeeNo(nameof(ActivateLegendaryEventOfferButton));
    }
}
