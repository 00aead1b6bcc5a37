using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Where the camera goes for a machine.</summary>
public static class MachineCamera
{
    /// <summary>The screen that windows are laid out for, and how far above its middle the foot of the machine is to stand.</summary>
    private const float Width = 1080, Height = 1920, AboveMiddle = 370;

    /// <summary>From there, at the present zoom, the machine is seen in the free part of the screen above its sheet.</summary>
    public static Vector3 Above(SceneObject place) =>
        Above(place.Pose.Position, ViewHolder.GetView<MainCameraView>()?.Camera.Size ?? CameraMotion.MinZoom);

    /// <summary>From there, at the given zoom, a place is seen in the free part of the screen above a sheet.</summary>
    public static Vector3 Above(Vector3 place, float zoom)
    {
        float halfScreen = Math.Max(Height, Width * Screen.Height / Screen.Width) / 2;
        var up = Vector3.Transform(Vector3.UnitY, Turn.FromAngles(MainCameraView.Angles));
        return MainCameraView.Facing(place - up * (zoom * AboveMiddle / halfScreen));
    }
}
