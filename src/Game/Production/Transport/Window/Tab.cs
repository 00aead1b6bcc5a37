namespace Velmora.Game;

/// <summary>The rows of the transport window: one more vehicle of a fleet, or better ones.</summary>
public enum Tab
{
    UpgradeBerryTruck,
    BuyBerryTruck,
    UpgradeTankLoader,
    UpgradePitLoader,
    BuyOvenLoader,
    UpgradeOvenLoader,
    BuyWarehouseLoader,
    UpgradeWarehouseLoader,
    UpgradeOrderLoader,
    UpgradeWorkshopLoader,
}
