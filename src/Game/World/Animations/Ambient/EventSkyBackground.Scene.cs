/*
 * Lays out the sky that hangs below a floating city. Build picks the models by the kind of city
 * and has Layer strew them over three grids, each at its own depth below the camera. It then hands
 * the three layers to the component, whose SwitchCam puts them where the camera is and whose
 * OnLate lets them follow it. Their order counts: the first is the farthest and goes along all the
 * way.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class EventSkyBackground
{
    /// <summary>How far below the camera each layer lies, and how far apart things float there.</summary>
    private static readonly (float Below, float Every)[] Depths = [(212, 70), (190, 95), (160, 130)];

    /// <summary>What floats in each layer, from far to near, and how large it is.</summary>
    private static readonly (string Model, float Size)[][]
        OverClouds =
        [
            [("sky/cloud", 1.5f)],
            [("sky/cloud", 2)],
            [("sky/cloud", 2.7f), ("sky/airship.blue", 1), ("sky/cloud", 3.2f), ("sky/balloon", .9f), ("sky/cloud", 2.4f), ("sky/airship.pink", 1)],
        ],
        InSpace =
        [
            [("space/star", 1.6f), ("space/rock", .6f)],
            [("space/star", 2), ("space/rock", 1), ("space/rock", .8f)],
            [("space/rock", 1.8f), ("space/saucer.pink", 1), ("space/rock", 1.4f), ("space/saucer.teal", 1)],
        ];

    [SceneData] private SceneObject _layer1 = null!, _layer2 = null!, _layer3 = null!;

    public static void Build(SceneObject location, CityEventType city)
    {
        var sky = new SceneObject("sky", location);
        SceneObject[] layers = [.. (city == CityEventType.Space ? InSpace : OverClouds).Select((things, number) => Layer(sky, number, things))];
        sky.Add(new EventSkyBackground { _layer1 = layers[0], _layer2 = layers[1], _layer3 = layers[2] });
    }

    /// <summary>It leans with the camera, but what floats in it stays upright; it reaches as far as the camera can leave it behind.</summary>
    private static SceneObject Layer(SceneObject sky, int number, (string Model, float Size)[] things)
    {
        const float Seen = 230, Left = 100;
        var (below, every) = Depths[number];
        // The middle of the view meets the layer's depth this far ahead: at a pitch of 45 degrees,
        // 212 below is also 212 ahead. Nearer layers stay behind more, so their reach grows from
        // 230 to 330 and 430.
        float pitch = MainCameraView.Angles.X, reach = Seen + Left * number, ahead = below / MathF.Tan(float.DegreesToRadians(pitch));
        var layer = new SceneObject("layer", sky);
        var upright = new SceneObject("upright", layer);
        // SwitchCam gives the layer the camera's rotation; this takes the pitch out again, so that
        // down is down for what floats.
        upright.Pose.LocalAngles = new Vector3(-pitch, 0, 0);
        // Seeded with the layer's number, so the sky does not change from one visit to the next.
        // One more draw in the loop would shift all that follow it.
        var chance = new Random(number);
        // Seven steps each way in each layer, so 49 things: the first goes from -230 by 70 up to
        // 190.
        for (float right = -reach; right < reach; right += every)
            for (float front = -reach; front < reach; front += every)
            {
                var (model, size) = things[chance.Next(things.Length)];
                var thing = new SceneObject(model, upright);
                thing.Pose.LocalPosition = new Vector3(right + chance.NextSingle() * every, -below, ahead + front + chance.NextSingle() * every);
                thing.Pose.LocalAngles = new Vector3(0, chance.Next(8) * 45, 0);
                thing.Pose.LocalScale = new Vector3(size);
                thing.Add(new ModelView { Model = model, Use = ModelUse.Travelling, ThrowsShadow = false });
            }
        return layer;
    }
}
