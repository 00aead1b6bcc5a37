/*
 * Reads the touches in each frame, passes them to a CameraMotion of its own, and writes the
 * resulting position and size to the main camera in OnLate, after the touches are handled.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets one finger drag the main camera and two zoom it, unless they belong to an open window.</summary>
public sealed class CameraHands : Component
{
    private readonly CameraMotion motion = new(Screen.DotsPerInch);
    private MainCameraView view = null!;
    private Vector2 lastPosition;
    private bool canSwipe, zoomActive;

    protected override void OnStart() => view = Get<MainCameraView>()!;

    protected override void OnFrame()
    {
        if (ViewHolder.CurrentPanel is not null)
        {
            // The touch counts as new once the window closes, so lastPosition is read afresh and
            // the camera does not jump.
            canSwipe = false;
            return;
        }
        var touches = Touches.All;
        if (canSwipe ? touches.Length != 1 : touches.Length is 0 or > 2)
        {
            canSwipe = false;
            motion.StopSwipe(view.CurrentPosition);
        }
        else if (!canSwipe) (canSwipe, zoomActive, lastPosition) = (true, false, touches[0].Position);

        if (canSwipe && touches.Length == 1)
        {
            if (!zoomActive) motion.Swipe(touches[0].Position - lastPosition, view.CurrentPosition);
            lastPosition = touches[0].Position;
        }
        if (touches.Length != 2) return;
        zoomActive = true;
        var (one, other) = (touches[0], touches[1]);
        // The former distance less the present one: fingers going from 100 to 120 apart give -20.
        motion.Zoom(Vector2.Distance(one.Position - one.Delta, other.Position - other.Delta) - Vector2.Distance(one.Position, other.Position));
    }

    protected override void OnLate()
    {
        // Exactly zero is taken as no position yet, and the camera stays where it is.
        if (motion.DesiredPosition != Vector3.Zero) view.MovingObject.Pose.LocalPosition = motion.DesiredPosition;
        view.Camera.Size = motion.CurrentZoom;
    }
}
