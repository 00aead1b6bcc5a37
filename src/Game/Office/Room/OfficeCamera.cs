using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Takes the camera into the office, and back to where it came from.</summary>
internal sealed class OfficeCamera(ICamera camera, PlayerOfficeView? view)
{
    private const double Seconds = .25;

    private (Vector3 Position, float Zoom) _start;
    private bool _isInside;
    private Routine? _move;

    public void Enter()
    {
        if (view is null) return;

        // On its way back the camera has not yet reached the place that it came from.
        if (!_isInside && _move is null) _start = (camera.GetMovingObjectPosition(), camera.CurrentZoom);
        _isInside = true;
        CenterCamera(view.CameraPosition, PlayerOfficeView.Zoom);
    }

    public void Leave()
    {
        if (!_isInside) return;

        _isInside = false;
        CenterCamera(_start.Position, _start.Zoom);
    }

    private void CenterCamera(Vector3 target, float zoom)
    {
        if (!view.Exists() || !view!.Object.ActiveInScene) return;

        view.Stop(_move);
        _move = view.Run(Move(target, zoom));
    }

    private IEnumerator Move(Vector3 target, float zoom)
    {
        // A window opens meanwhile, and to fill it is enough for its first frame.
        yield return null;

        var (from, fromZoom) = (camera.GetMovingObjectPosition(), camera.CurrentZoom);
        for (double passed = 0; passed < Seconds;)
        {
            yield return null;

            passed += Clock.RealDelta;
            float time = (float)Math.Min(1, passed / Seconds), way = time * time * (3 - 2 * time);
            camera.SetZoom(float.Lerp(fromZoom, zoom, way));
            camera.SetPosition(Vector3.Lerp(from, target, way));
        }
        _move = null;
    }
}
