using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the template of the loaders that carry orders.</summary>
public interface IGetOrderLoaderView
{
    SceneObject? GetOrderLoaderView();
}
