/*
 * Fills a transport window with fixed offers, managers and advice. Fill is the one way in: it
 * hands each offer of the table to the window row of the same tab, then adds the managers and the
 * advice, and last snaps the view to the field transport.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The fleets of a factory in its middle years.</summary>
internal static class TransportSample
{
    public const double Money = 48_600_000;

    /// <summary>
    /// Buy and upgrade rows of the same fleet repeat the same figures and differ only in Price. The
    /// warehouse loader costs 48,900,000, just above Money at 48,600,000.
    /// </summary>
    private static readonly (Tab Row, FleetOffer Offer)[] Offers =
    [
        (Tab.BuyBerryTruck, new(3, 4, 14.5f, 4, 12, 1) { Price = 2_100_000 }),
        (Tab.UpgradeBerryTruck, new(3, 4, 14.5f, 4, 12, 1)),
        (Tab.UpgradeTankLoader, new(1, 1, 11.9f, 3, 9, 22) { Price = 860_000 }),
        (Tab.UpgradePitLoader, new(1, 1, 12.6f, 4, 9, 21) { Price = 1_400_000 }),
        (Tab.BuyOvenLoader, new(2, 2, 13.4f, 3, 6, 18)),
        (Tab.UpgradeOvenLoader, new(2, 2, 13.4f, 3, 6, 18) { Price = 720_000 }),
        (Tab.BuyWarehouseLoader, new(1, 2, 47.4f, 8, 8, 50) { Price = 48_900_000 }),
        (Tab.UpgradeWarehouseLoader, new(1, 2, 47.4f, 8, 8, 50)),
        (Tab.UpgradeOrderLoader, new(1, 1, 16.8f, 6, 12, 1)),
        (Tab.UpgradeWorkshopLoader, new(1, 1, 18, 4, 12, 1)),
    ];

    public static void Fill(TransportingWindow window)
    {
        foreach (var (row, offer) in Offers) window[row].Show(offer);
        window.ShowManagers([.. SampleManagers.Roster().All.OfType<ITransportationManager>()], withCards: true);
        window.ShowAdvice();
        window.SnapToTransportViewItem(TransportType.FieldToBoxesDepotTransport);
    }
}
