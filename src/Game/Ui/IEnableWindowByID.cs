namespace Velmora.Game;

/// <summary>Opens a window at one of the machines it shows.</summary>
public interface IEnableWindowByID
{
    void EnableView(int id, ManufacturingType type);
}
