using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Takes the camera to a place in a quarter of a second, gently at both ends.</summary>
internal sealed class CameraGlide
{
    private const float Seconds = .25f, CloseEnough = .1f;

    public bool IsUnderWay { get; private set; }

    public IEnumerator To(ICamera camera, Vector3 target, Action? onArrival = null)
    {
        IsUnderWay = true;
        try
        {
            var start = camera.GetMovingObjectPosition();
            for (float passed = 0; passed < Seconds && Vector3.Distance(start, target) > CloseEnough; passed += Clock.Delta)
            {
                float way = passed / Seconds;
                camera.SetPosition(Vector3.Lerp(start, target, way * way * (3 - 2 * way)));
                var shown = camera.GetMovingObjectPosition();
                yield return null;
                if (camera.GetMovingObjectPosition() != shown) yield break; // a lesson has begun that shows its own place
            }
            camera.SetPosition(target);
        }
        finally
        {
            // Also when the routine is stopped half way, as by a trip to the park.
            IsUnderWay = false;
        }
        onArrival?.Invoke();
    }
}
