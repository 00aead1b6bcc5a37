using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the template of the trucks that drive orders away.</summary>
public interface IGetOrderTruckView
{
    SceneObject? GetOrderTruckView();
}
