namespace Velmora.Game;

/// <summary>How the window of an offer goes when the player has not closed it.</summary>
internal static class OfferClosing
{
    /// <summary>No advert follows: something was just bought, or the offer has run out.</summary>
    public static void CloseWithoutAdvert(this PanelBase window) => window.CloseInstant(replaced: false, mute: false, skipIntersTrigger: true);
}
