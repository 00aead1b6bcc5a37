using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds a manager with a place of their own in the town, where they stand as long as they are hired.</summary>
internal static class HiredManager
{
    /// <summary>Degrees to the camera.</summary>
    private const float Yaw = 45;

    public static void Build(SceneObject place, string person) =>
        place.Add(new ManagerView { _manager_obj = Manager.Build(place, person, default, Yaw) });
}
