using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The fleets of a factory in its middle years.</summary>
internal static class TransportSample
{
    public const double Money = 48_600_000;

    private static readonly (Tab Row, FleetOffer Offer)[] Offers =
    [
        (Tab.BuyBerryTruck, new(3, 4, 14.5f, 4, 1) { CapacityWithManager = 12, Price = 2_100_000 }),
        (Tab.UpgradeBerryTruck, new(3, 4, 14.5f, 4, 1) { CapacityWithManager = 12 }),
        (Tab.UpgradeTankLoader, new(1, 1, 11.9f, 3, 22) { NextCapacity = (4, 30), Price = 860_000 }),
        (Tab.UpgradePitLoader, new(1, 1, 12.6f, 4, 21) { NextCapacity = (5, 30), Price = 1_400_000 }),
        (Tab.BuyOvenLoader, new(2, 2, 13.4f, 3, 18) { NextCapacity = (4, 20) }),
        (Tab.UpgradeOvenLoader, new(2, 2, 13.4f, 3, 18) { NextCapacity = (4, 20), Price = 720_000 }),
        (Tab.BuyWarehouseLoader, new(1, 2, 47.4f, 7, 50) { Price = 48_900_000 }),
        (Tab.UpgradeWarehouseLoader, new(1, 2, 47.4f, 7, 50)),
        (Tab.UpgradeOrderLoader, new(1, 1, 16.8f, 6, 1) { CapacityWithManager = 12 }),
        (Tab.UpgradeWorkshopLoader, new(1, 1, 18, 4, 1) { CapacityWithManager = 12 }),
    ];

    /// <param name="isSale">Both boosters run, of which the rush hour speeds up the capsule loaders and the order loaders alone.</param>
    /// <param name="ordered">What the warehouse's loaders fetch first.</param>
    public static void Fill(TransportingWindow window, bool areTrucksAsleep = false, bool isSale = false, ProductType? ordered = null)
    {
        foreach (var (row, offer) in Offers)
            window[row].Show(offer with
            {
                IsAsleep = areTrucksAsleep && row == Tab.UpgradeBerryTruck,
                Preferred = row == Tab.UpgradeWarehouseLoader ? ordered : null,
                Boost = !isSale ? 1 : row is Tab.UpgradePitLoader or Tab.UpgradeOrderLoader ? 4 : 2,
            });
        window.ShowManagers([.. SampleManagers.Roster().All.OfType<ITransportationManager>()], withCards: true);
        window.Advise(TransportType.FieldToBoxesDepotTransport);
        window.SnapToTransportViewItem(TransportType.FieldToBoxesDepotTransport);
    }
}
