namespace Velmora.Game;

/// <summary>The window of single machines.</summary>
public interface IManufacturingWindow
{
    void EnableView(int id, ManufacturingType type);

    void UpdateInfoView(ManufacturingType type, int id);
}
