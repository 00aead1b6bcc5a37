namespace Velmora.Game;

/// <summary>Finds the machines of a production line; lines are counted from 0.</summary>
public interface IGetManufacturerView
{
    ManufacturerView GetOvenManufacturerView(int id);

    ManufacturerView GetSlicingManufacturerView(int id);

    ManufacturerView GetTemperingManufacturerView(int id);
}
