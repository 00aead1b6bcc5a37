namespace Velmora.Game;

/// <summary>Collects things for the office.</summary>
public interface IPlayerOfficeInventory
{
    void ActivateInventoryWindow(bool force);
}
