using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The door of the station. It rolls up while a person is near.</summary>
internal sealed class StationDoor
{
    /// <summary>Steps: the height of its upper edge, and how near a person has to be.</summary>
    private const float Lintel = 2, Reach = 1.5f;

    /// <summary>Seconds from shut to open, and the share of it that still shows then.</summary>
    private const float Seconds = .3f, RolledUp = .08f;

    /// <summary>On the plan.</summary>
    public static readonly Vector2 At = ParkPlan.Station + new Vector2(0, .3f);

    private readonly SceneObject _leaf;
    private float _opening;

    public StationDoor(SceneObject parent) =>
        _leaf = ParkPlan.Put(parent, "park/station.door", ParkPlan.Station,
            Lintel * ParkPlan.StationScale, -90, ParkPlan.StationScale, ModelUse.Working);

    public void Watch(Stroller[] people)
    {
        bool isNeeded = false;
        foreach (var person in people) isNeeded |= person.IsSeen && Vector2.Distance(person.At, At) < Reach;
        _opening = Math.Clamp(_opening + (isNeeded ? 1 : -1) * Clock.Delta / Seconds, 0, 1);
        _leaf.Pose.LocalScale = new Vector3(1, float.Lerp(1, RolledUp, _opening), 1) * ParkPlan.StationScale;
    }
}
