namespace Velmora.Game;

/// <summary>Sells a machine from its sheet.</summary>
public interface IManufacturingPanel
{
    void Purchase(ManufacturingType type, int id);
}
