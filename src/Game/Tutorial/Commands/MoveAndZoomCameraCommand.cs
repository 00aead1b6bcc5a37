using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads the camera softly to where a place of the town is seen above the tutor.</summary>
/// <param name="place">Asked for when the way begins; without one the camera stays where it is.</param>
/// <param name="zoom">Without one it stays as near as it is.</param>
public class MoveAndZoomCameraCommand(Action executeCallback, ICamera camera, float moveTime, Func<Vector3?> place, float? zoom)
    : CommandBase(executeCallback)
{
    /// <summary>A quicker way is a jump.</summary>
    private const float ShortestMove = .1f;

    private (Vector3 Position, float Zoom) _start;
    private (Vector3? Position, float Zoom) _target;
    private float _time;

    public override void Execute()
    {
        float targetZoom = zoom ?? camera.CurrentZoom;
        _start = (camera.GetMovingObjectPosition(), camera.CurrentZoom);
        _target = (place() is { } spot ? MachineCamera.Above(spot, targetZoom) : null, targetZoom);
        _time = 0;
        if (moveTime < ShortestMove) Show(1);
    }

    public override void Tick()
    {
        _time += Clock.Delta;
        Show(Math.Min(_time / moveTime, 1));
    }

    /// <summary>The zoom comes first: how far the camera may go depends on it.</summary>
    private void Show(float share)
    {
        float eased = Ease.InOut.At(share);
        camera.HeadFor(_target.Position ?? _start.Position, _target.Zoom, moveTime - _time);
        camera.SetZoom(float.Lerp(_start.Zoom, _target.Zoom, eased));
        if (_target.Position is { } end) camera.SetPosition(Vector3.Lerp(_start.Position, end, eased));
        if (share >= 1) Complete();
    }
}

/// <summary>Moves the camera, as near as it is.</summary>
public sealed class MoveCameraCommand(Action executeCallback, ICamera camera, float moveTime, Func<Vector3?> place)
    : MoveAndZoomCameraCommand(executeCallback, camera, moveTime, place, zoom: null);

/// <summary>Zooms the camera where it is.</summary>
public sealed class CameraZoomCommand(Action executeCallback, ICamera camera, float zoom, float zoomTime)
    : MoveAndZoomCameraCommand(executeCallback, camera, zoomTime, static () => null, zoom);
