using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the template of the loaders between tanks and pit.</summary>
public interface IGetTankLoaderView
{
    SceneObject? GetTankLoaderView();
}
