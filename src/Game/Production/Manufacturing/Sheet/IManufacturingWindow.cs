namespace Velmora.Game;

/// <summary>The window of single machines.</summary>
public interface IManufacturingWindow : IEnableWindowByID
{
    void UpdateAll();

    void UpdateInfoView(ManufacturingType type, int id);
}
