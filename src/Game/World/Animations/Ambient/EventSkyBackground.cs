using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The sky below a city that floats: three layers go along with the camera, the farthest all the way, the nearest the least.</summary>
public sealed partial class EventSkyBackground : Component
{
    /// <summary>Far enough for a camera to see all layers.</summary>
    private const float FarPlane = 550;

    private Vector3 _l2_rest, _l3_rest;
    private Camera _defaultCam = null!, _currentCam = null!;

    /// <summary>Shares of the camera's way by which the nearer layers stay behind.</summary>
    [field: SceneData] public float L2ShiftBlend { get; set; } = .3f;

    [field: SceneData] public float L3ShiftBlend { get; set; } = .7f;

    [field: SceneData] public Camera? DiceGameCam { get; set; }

    /// <summary>Lays the sky anew behind what another camera shows.</summary>
    public void SwitchCam(bool diceGameState)
    {
        _currentCam = diceGameState ? DiceGameCam! : _defaultCam;
        _currentCam.Far = FarPlane;
        var eye = _currentCam.Pose;
        foreach (var layer in (SceneObject[])[_layer1, _layer2, _layer3]) (layer.Pose.Position, layer.Pose.Rotation) = (eye.Position, eye.Rotation);
        _l2_rest = _l3_rest = eye.Position;
    }

    protected override void OnCreate() => ViewHolder.AddView(this, 0);

    protected override void OnStart()
    {
        _defaultCam = ViewHolder.GetView<MainCameraView>()!.Camera;
        SwitchCam(false);
    }

    /// <summary>When the camera has moved.</summary>
    protected override void OnLate()
    {
        var eye = _currentCam.Pose.Position;
        _layer1.Pose.Position = eye;
        _layer2.Pose.Position = Vector3.Lerp(eye, _l2_rest, Math.Clamp(L2ShiftBlend, 0, 1));
        _layer3.Pose.Position = Vector3.Lerp(eye, _l3_rest, Math.Clamp(L3ShiftBlend, 0, 1));
    }
}
