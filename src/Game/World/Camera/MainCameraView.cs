using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The camera over the location: a rig that stays where it is, and on it an object that moves and carries the camera.</summary>
public sealed class MainCameraView : BaseCameraView
{
    /// <summary>Where the rig stands over a city, and where its camera begins: over the factory, from the first field to the syrup pit.</summary>
    public static readonly (Vector3 Root, Vector3 Start) City = (new(0, 100, 0), new(-44, 0, 93));

    /// <summary>Where the camera's root and its start are in the park, which lies high above the town.</summary>
    public static readonly (Vector3 Root, Vector3 Start) Park = (new(0, 600, 0), new(65, 0, 144.5f));

    /// <summary>It never turns; what lies in the world and is to be read turns the same way.</summary>
    public static readonly Vector3 Angles = new(40.6f, 212.76f, 0);

    /// <summary>The usual far plane, and one so near that the camera draws nothing.</summary>
    private const float FarPlane = 350, BlindFarPlane = 50;

    [SceneData] private SceneObject? _movingObject;

    public SceneObject MovingObject { get => _movingObject!; init => _movingObject = value; }

    /// <summary>On the rig.</summary>
    public Vector3 CurrentPosition => MovingObject.Pose.LocalPosition;

    /// <summary>Whether it shows the world, which costs much behind a window that covers it all.</summary>
    public void Look(bool state) => Camera.Far = state ? FarPlane : BlindFarPlane;

    /// <summary>Where on its rig the camera stands when it looks at a place of a city, or of the park above it.</summary>
    public static Vector3 Facing(Vector3 place)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, Turn.FromAngles(Angles));
        var root = place.Y > City.Root.Y ? Park.Root : City.Root;
        var from = place + forward * ((root.Y - place.Y) / forward.Y);
        return from - root;
    }

    public static SceneObject Build(CityEventType city = CityEventType.None)
    {
        var rig = new SceneObject("main camera");
        rig.Pose.LocalPosition = City.Root;
        var moving = new SceneObject("moving object", rig);
        (moving.Pose.LocalPosition, moving.Pose.LocalAngles) = (city == CityEventType.None ? City.Start : Facing(CityPlan.Arrival), Angles);
        var camera = moving.Add(new Camera { Size = CameraMotion.MinZoom, Far = FarPlane });
        rig.Add(new MainCameraView { Camera = camera, MovingObject = moving });
        new SceneObject("ears", moving).Add<SingleAudioListener>();
        return rig;
    }
}
