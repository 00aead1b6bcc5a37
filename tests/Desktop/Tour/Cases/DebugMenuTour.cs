/*
 * Opens the developer tools one by one from the cheats menu, in sandbox mode. Use picks an item by
 * tab and name, and Look adds the usual look and close for items that open a window. The rating
 * popup is handled apart, because it is answered with its own buttons.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class DebugMenuTour() :
    TourCase(typeof(CheatsWindow), typeof(SaveLoaderWindow), typeof(SavedGamesWindow), typeof(MediationDebuggerWindow), typeof(RateUsPopup))
{
    protected override void Play()
    {
        Data.Services = new ServiceSettings { Sandbox = true };
        Visit<CheatsWindow>(nameof(ActivateCheatsWindowButton));
        Use("General", "Toggle FPS overlay");
        Game.See(nameof(FrameRateInfoView));
        // Toggling the overlay leaves the menu open, so it is looked at without another click and
        // then closed by hand.
        LookAt<CheatsWindow>();
        Close<CheatsWindow>();
        Look<SaveLoaderWindow>("General", "Open save loader");
        Look<MediationDebuggerWindow>("General", "Mediation Debugger");
        Look<SavedGamesWindow>("CLOUD SAVE", "Open Save UI");

        Use("Extras", "Show rate us");
        LookAt<RateUsPopup>();
        Game.Click($"{nameof(RateUsPopup)}/dislike");
        Game.Click($"{nameof(RateUsPopup)}/later");
        Game.SeeNo(nameof(RateUsPopup));
    }

    private void Look<TWindow>(string tab, string item) where TWindow : PanelBase
    {
        Use(tab, item);
        LookAt<TWindow>();
        Close<TWindow>();
    }

    /// <summary>
    /// Starts from the menu's button each time, so the menu must be closed when this is called.
    /// </summary>
    private void Use(string tab, string item)
    {
        Game.Click(nameof(ActivateCheatsWindowButton));
        Game.Click($"{nameof(CheatsWindow)}/tabs/{tab}");
        Game.Click($"{nameof(CheatsWindow)}/items/{item}");
    }
}
