using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The camera over the location: a rig that stays where it is, and on it an object that moves and carries the camera.</summary>
public sealed class MainCameraView : BaseCameraView
{
    /// <summary>Where the rig stands over the factory, and where its camera begins.</summary>
    private static readonly Vector3 Root = new(0, 100, 0), Start = new(-70, 0, 45);

    private static readonly Vector3 Angles = new(40.6f, 212.76f, 0);

    private const float FarPlane = 350;

    [SceneData] private SceneObject? _movingObject;

    public SceneObject MovingObject { get => _movingObject!; init => _movingObject = value; }

    /// <summary>On the rig.</summary>
    public Vector3 CurrentPosition => MovingObject.Pose.LocalPosition;

    public static SceneObject Build()
    {
        var rig = new SceneObject("main camera");
        rig.Pose.LocalPosition = Root;
        var moving = new SceneObject("moving object", rig);
        (moving.Pose.LocalPosition, moving.Pose.LocalAngles) = (Start, Angles);
        var camera = moving.Add(new Camera { Size = CameraMotion.MinZoom, Far = FarPlane });
        rig.Add(new MainCameraView { Camera = camera, MovingObject = moving });
        rig.Add<CameraHands>();
        return rig;
    }
}
