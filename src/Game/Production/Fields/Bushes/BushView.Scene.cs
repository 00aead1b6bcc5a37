using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class BushView
{
    /// <summary>People stand in the lane before the bush, a little to the side, so that those at the bush across have room.</summary>
    private static readonly Vector3 Picker = new(-1.1f, 0, 3.5f), Waterer = new(1.3f, 0, 3.5f);

    /// <summary>So thick that no worker walks between two bushes of a row.</summary>
    private const float Thickness = 4.8f;

    /// <param name="at">Seen from the bed.</param>
    /// <param name="yaw">Where its front points, which is to a lane.</param>
    /// <param name="sounds">Shared by the whole field.</param>
    public static void Build(SceneObject bed, Vector3 at, float yaw, float size, CityAudioSource sounds)
    {
        var bush = Add("bush", bed, at, yaw);
        var tree = Add("tree", bush, default, -yaw);
        tree.Pose.LocalScale = new(size);
        var box = Add("box", bush, new(1.6f, 0, 2.6f), 20);
        box.Pose.LocalScale = new(.6f);
        box.Add(new ModelView { Model = "produce/box", Use = ModelUse.Travelling });
        bush.Add(new Obstacle { Size = new(Thickness) });
        bush.Add(new BushView
        {
            _sway = tree.Add<BushSway>(),
            _berryBox = box,
            _audioSource = sounds,
            _pickingPoint = Standing(Picker),
            _wateringPoint = Standing(Waterer),
        });

        Pose Standing(Vector3 place)
        {
            var spot = Add("place", bush, place, 0).Pose;
            spot.LocalRotation = Turn.Along(-place);
            return spot;
        }
    }

    private static SceneObject Add(string name, SceneObject to, Vector3 at, float yaw)
    {
        var added = new SceneObject(name, to);
        (added.Pose.LocalPosition, added.Pose.LocalAngles) = (at, new(0, yaw, 0));
        return added;
    }
}
