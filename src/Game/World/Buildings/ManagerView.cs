using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A place where the same manager always stands.</summary>
public sealed class ManagerView : Component
{
    [SceneData] public ManagerAnimations _manager_obj = null!;

    /// <summary>1 shows the manager, 0 does not.</summary>
    public void SetActiveManager(int value)
    {
        if (value >= 2)
        {
            Journal.Error($"{Object.Name} have only 1 manager. Error value = {value}.");
            return;
        }
        _manager_obj.Object.SetActive(value != 0);
        if (value != 0) _manager_obj.SetShown(true);
    }
}
