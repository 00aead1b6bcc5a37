namespace Velmora.Game;

/// <summary>Finds the machines of a production line; lines are counted from 0.</summary>
public interface IGetManufacturerView
{
    OvenManufacturerView GetOvenManufacturerView(int id);

    PanelSlicingManufacturerView GetSlicingManufacturerView(int id);

    PanelTemperingManufacturerView GetTemperingManufacturerView(int id);
}
