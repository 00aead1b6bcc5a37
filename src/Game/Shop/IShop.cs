namespace Velmora.Game;

/// <summary>The shop, as its families of offers see it.</summary>
public interface IShop
{
    ShopDataContainer Data { get; }

    Checkout Checkout { get; }

    /// <summary>Nothing has the player's attention, and he has played for a moment since something had: he may be given what is his.</summary>
    bool IsQuiet { get; }

    /// <summary>An offer may open its window by itself: the screen is free, and ten minutes have passed since the last one did.</summary>
    bool CanShowOfferWindows { get; }

    /// <summary>Opens the window of an offer that the player has not asked for.</summary>
    void OpenByItself(PanelBase window);

    /// <summary>Others find the card under the id of its offer; a later one takes its place.</summary>
    T Register<T>(string offerId, T card) where T : ShopOfferPanel;

    T Family<T>() where T : OfferFamily;

    /// <summary>
    /// Opens the window of an offer in a slot of the session's start, which goes on once: when it closes in any way, or at once if it does not
    /// open. Between the first lessons, or where the player is to be spared, it waits for a later break instead.
    /// </summary>
    void OpenAtStart(PanelBase window, Func<bool> isDue, Action? onContinue);

    /// <summary>Opens the window of an offer in the player's next break, if it is still due then and he has not opened it himself.</summary>
    void OpenInBreak(PanelBase window, Func<bool> isDue);
}
