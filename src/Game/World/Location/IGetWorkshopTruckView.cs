using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the template of the workshop's trucks.</summary>
public interface IGetWorkshopTruckView
{
    SceneObject? GetWorkshopTruckView();
}
