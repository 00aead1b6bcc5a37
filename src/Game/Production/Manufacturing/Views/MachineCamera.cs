using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Where the camera goes for a machine.</summary>
public static class MachineCamera
{
    /// <summary>World units by which the camera stands back, so that the machine is seen in the upper part of the screen at every zoom.</summary>
    private const float StepBack = 30;

    /// <summary>From there the machine is seen above its sheet.</summary>
    public static Vector3 Above(SceneObject place)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, Turn.FromAngles(0, MainCameraView.Angles.Y, 0));
        return MainCameraView.Facing(place.Pose.Position - forward * StepBack);
    }
}
