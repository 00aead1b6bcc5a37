namespace Velmora.Game;

/// <summary>Buys and upgrades the machines of one kind.</summary>
public interface IPurchaseManufacturer
{
    ManufacturingType ManufacturingType { get; }

    /// <summary>What the machines make.</summary>
    ProductType ProductType { get; }

    /// <summary>The tier and the other machines allow it; the price is another matter.</summary>
    bool CanBePurchased(int id);

    double PurchasePrice(int id);

    /// <param name="isFromEquipmentWindow">That window closes, and the camera shows the new machine.</param>
    void PurchaseManufacturer(int id, bool isFromEquipmentWindow);

    void UpgradeManufacturer(int id);

    void UpgradeManufacturerOptimization(int id);

    /// <summary>Gives a machine a level for nothing.</summary>
    void CheatUpgrade(int id, int level);

    /// <summary>The machine of a production line; null until it is bought.</summary>
    IProductManufacturer? Manufacturer(int id);

    void CenterCameraOnManufacturer(int id);
}
