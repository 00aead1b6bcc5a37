using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>A factory that could have its second line next.</summary>
internal static class ProductionSample
{
    private const double Money = 48_600_000;

    /// <summary>Fills both windows, whose tabs then lead from one to the other.</summary>
    public static void Fill()
    {
        SoftMoneyButton.OnSoftCurrencyChanged(Money);
        var (machines, transport) = (ViewHolder.GetView<EquipmentWindow>()!, ViewHolder.GetView<TransportingWindow>()!);
        Fill(machines);
        Fill(transport);
        machines.TransportTabToggle.SetButtonCallback(() => Open(transport));
        transport.ManufacturingTabToggle.SetButtonCallback(() => Open(machines));
        var statistics = (StatisticsView)ViewHolder.GetView<StatisticsViewBase>()!;
        statistics.EquipmentTabButton.SetButtonCallback(() => Open(machines));
        statistics.TransportTabButton.SetButtonCallback(() => Open(transport));
    }

    private static void Open(PanelBase window)
    {
        window.Activate();
        window.OpenFast();
    }

    private static void Fill(EquipmentWindow window)
    {
        EquipmentOffer bought = new(EquipmentStatus.Bought), later = new(EquipmentStatus.Locked);
        EquipmentOffer[] offers =
        [
            bought,
            bought, new(EquipmentStatus.Offered, 12_500_000) { IsAdvised = true }, new(EquipmentStatus.Locked) { RequiredBuilding = (ManufacturingType.Oven, 1, 50) },
            new(EquipmentStatus.Offered, 34_000_000),
            bought, new(EquipmentStatus.Offered, 86_200_000), new(EquipmentStatus.Hidden),
            later, new(EquipmentStatus.Hidden), new(EquipmentStatus.Hidden),
        ];
        foreach (var (panel, offer) in window.Panels.Zip(offers)) panel.Show(offer);
        window.UpdateStickersState(manufacture: false, transport: true);
    }

    private static void Fill(TransportingWindow window)
    {
        Fill(window, Tab.BuyBerryTruck, new SampleFleet { Count = 4, Capacity = 12, MaxCapacity = 40 }, 2_100_000);
        Fill(window, Tab.UpgradeBerryTruck, new SampleFleet { Count = 4, Capacity = 12, MaxCapacity = 40, Level = 4, Speed = 8.5f }, 0);
        Fill(window, Tab.UpgradeTankLoader, new SampleFleet { Level = 3, Speed = 3.2f }, 860_000);
        Fill(window, Tab.UpgradePitLoader, new SampleFleet { Level = 2, Speed = 2.8f }, 1_400_000);
        Fill(window, Tab.BuyOvenLoader, new SampleFleet { Count = 2, MaxCount = 6 }, 5_600_000);
        Fill(window, Tab.UpgradeOvenLoader, new SampleFleet { Count = 2, MaxCount = 6, Level = 2 }, 720_000);
        Fill(window, Tab.BuyWarehouseLoader, new SampleFleet { Count = 3, MaxCount = 6, Capacity = 8 }, 48_900_000);
        Fill(window, Tab.UpgradeWarehouseLoader, new SampleFleet { Count = 3, MaxCount = 6, Capacity = 8, Level = 30, IsMaxUpgradeLevel = true }, 0);
        Fill(window, Tab.UpgradeOrderLoader, new SampleFleet { Level = 6, Speed = 5 }, 0);
        Fill(window, Tab.UpgradeWorkshopLoader, new SampleFleet(), 0);
        window.AdviseCheapest();
        window.SnapToTransportViewItem(TransportType.FieldToBoxesDepotTransport);
    }

    private static void Fill(TransportingWindow window, Tab row, SampleFleet fleet, double price)
    {
        window[row].SetParameters(fleet);
        window[row].BuyButton.SetPrice(price);
    }
}
