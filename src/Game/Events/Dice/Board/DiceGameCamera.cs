using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Looks at the board of the dice game.</summary>
public sealed class DiceGameCamera : BaseCameraView
{
    /// <summary>Half of the visible height, in a window of the usual shape.</summary>
    private const float ViewSize = 80, UsualShape = 16 / 9f;

    /// <summary>So near that the sky which goes with a camera stays behind the board.</summary>
    private const float Distance = 120;

    public static DiceGameCamera Build(SceneObject root)
    {
        var eye = new SceneObject("camera", root);
        eye.Pose.LocalAngles = new Vector3(50, 225, 0);
        eye.Pose.LocalPosition = new Vector3(0, 5.2f, 0) - eye.Pose.Forward * Distance;
        return eye.Add(new DiceGameCamera { Camera = eye.Add(new Camera { Size = ViewSize, Near = -Distance, Far = 550, Enabled = false }) });
    }

    /// <summary>In a narrow window the board shrinks as the canvas does.</summary>
    protected override void OnFrame() => Camera.Size = ViewSize * MathF.Max(1, Screen.Size.Y / Screen.Size.X / UsualShape);
}
