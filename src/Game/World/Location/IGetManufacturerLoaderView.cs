using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the template of the loaders between production and warehouse.</summary>
public interface IGetManufacturerLoaderView
{
    SceneObject? GetManufacturerLoaderView();
}
