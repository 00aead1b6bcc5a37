using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the template of the workshop's loaders.</summary>
public interface IGetWorkshopLoaderView
{
    SceneObject? GetWorkshopLoaderView();
}
