using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the template of the loaders between pit and ovens.</summary>
public interface IGetCapsuleStorageLoaderView
{
    SceneObject? GetStorageLoaderView();
}
