using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the template of the loaders between depot and tanks.</summary>
public interface IGetTankStorageLoaderView
{
    SceneObject? GetTankStorageLoaderView();
}
