namespace Velmora.Game;

/// <summary>The shop, as its families of offers see it.</summary>
public interface IShop
{
    ShopDataContainer Data { get; }

    Checkout Checkout { get; }

    /// <summary>An offer may open its window by itself: nothing else is shown or due, and the last one is ten minutes old.</summary>
    bool CanShowOfferWindows { get; }

    /// <summary>Others find the card under the id of its offer; a later one takes its place.</summary>
    T Register<T>(string offerId, T card) where T : ShopOfferPanel;

    T Family<T>() where T : OfferFamily;

    /// <summary>
    /// Opens an offer in its slot of a session's start, which goes on once: when the window has closed and its rewards are shown, or at once.
    /// After the first that is due, the others wait until offers may show.
    /// </summary>
    /// <param name="panel">Null when none is due.</param>
    void ActivateWindowOnStart(Action onContinue, PanelBase? panel);
}
