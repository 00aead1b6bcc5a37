using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the template of the trucks that fetch berries.</summary>
public interface IGetBerryTruckView
{
    SceneObject? GetTransportViewPrefab();
}
