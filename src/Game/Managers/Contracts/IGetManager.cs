namespace Velmora.Game;

/// <summary>Finds any manager of the city.</summary>
public interface IGetManager
{
    IManager? GetManagerByID(string managerId);
}
