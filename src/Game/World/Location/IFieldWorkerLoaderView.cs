using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the templates of the people in the fields of this city.</summary>
public interface IFieldWorkerLoaderView
{
    SceneObject? GetPickerView();

    SceneObject? GetWatererView();
}
